import { useSarvoCore } from 'sarvo_core';
import { askForCode } from 'sarvo_otp';
import { useOrder } from 'sarvo_shared/once';
import { ProductChangesToken } from 'tiro_domain';
import { cardStateOf } from '../../domain/CardInfo.ts';
import type { CardArguments } from '../../domain/screens.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { inGroups } from '../cards/shownNumber.ts';
import { orderFor } from './cardOrders.ts';

/** Orders a plastic card in the place of another, once. */
export function useCardOrder({ contractNumber, card }: CardArguments) {
  const core = useSarvoCore();
  const { pcid, isVirtualCard, cardNumber } = card;
  const repository = cardRepository(core.di);
  return useOrder({
    kind: 'card replacement',
    parts: () => [pcid],
    name: (_cancelsNow: boolean) => `${texts[orderFor(card).appBarTitle]}: ${inGroups(cardNumber)}`,
    prove: () => askForCode(core, 'cardReplacement'),
    send: (cancelOriginalCard, proof) =>
      repository.replaceCard({ contractNumber, pcid }, proof, {
        cancelOriginalCard,
        suppressFee: isVirtualCard,
      }),
    details: () => ({ contractNumber, pcid, replaced: cardStateOf(card) }),
    onEnd({ is }) {
      if (is !== 'refused') core.di.get(ProductChangesToken).underWay.next('card');
      if (is === 'done' && isVirtualCard) void repository.changeIncentives(contractNumber);
    },
  });
}
