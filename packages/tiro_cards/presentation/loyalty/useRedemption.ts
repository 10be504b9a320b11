import { useSarvoCore } from 'sarvo_core';
import { askForCode } from 'sarvo_otp';
import { useOrder } from 'sarvo_shared/once';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { ProductChangesToken } from 'tiro_domain';
import { fewestPoints } from '../../domain/CardTransaction.ts';
import { loyaltyRepository } from '../../infrastructure/loyaltyRepository.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { showCardNotice } from '../actions/showCardFailure.ts';

/** Gives points for money: with a one-time code, and once. */
export function useRedemption(contractNumber: string) {
  const core = useSarvoCore();
  const repository = loyaltyRepository(core.di);
  return useOrder({
    kind: 'redemption',
    subject: contractNumber,
    name: (points: number) => `${texts.tiroCardsRedeemPoints}: ${CurrencyFormatter.formatCurrency(points)}`,
    async prove(points) {
      if (points >= fewestPoints) return askForCode(core, 'cardRedeemReward');
      // There may be fewer than the overview showed. An earlier redemption that took them is told first.
      await showCardNotice(core.navigator, texts.tiroCardsLoyaltyMinimumPoints);
      return undefined;
    },
    send: (points, proof) => repository.redeem(contractNumber, points, proof),
    amount: (points) => points,
    // Also after a refusal: there may be fewer than were shown.
    onEnd: () => core.di.get(ProductChangesToken).points.next(contractNumber),
  });
}
