import { useState } from 'react';
import { Submission, useBloc } from 'sarvo_bloc';
import { useBackGuard, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { CodeProof } from 'sarvo_otp';
import { once } from 'sarvo_shared/once';
import { now } from 'sarvo_shared_core';
import { ProductChangesToken } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { fewestPoints, redeemable, redemptionOf } from '../../domain/CardTransaction.ts';
import { CardsScreens, type RedeemPointsArguments } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { loyaltyRepository } from '../../infrastructure/loyaltyRepository.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { proveCustomer } from '../actions/proveCustomer.ts';
import { showCardFailure } from '../actions/showCardFailure.ts';
import { RedeemPointsView } from './RedeemPointsView.tsx';
import { usePoints } from './usePoints.ts';

/** The customer gives points for money: once, and as many as are on the screen. */
export function RedeemPointsScreen({ contractNumber, available: seen }: RedeemPointsArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroCards);
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  const { value: available = seen } = usePoints(contractNumber, (points) =>
    points.getAvailablePoints(contractNumber),
  );
  const [wished, setWished] = useState(fewestPoints);
  const amount = Math.min(wished, redeemable(available));

  const redemption = useOwnBloc(() => {
    const repository = loyaltyRepository(di);
    const redeemOnce = once(core, `redemption ${contractNumber}`, {
      send: (points: number, proof: CodeProof) => repository.redeem(contractNumber, points, proof),
      list: () => repository.getSpent(contractNumber),
    });
    return new Submission(async (points: number) => {
      const proof = await proveCustomer(core, 'cardRedeemReward');
      if (!proof) return undefined;
      const answer = await redeemOnce(points, proof);
      // Also after a refusal: there may be fewer than were shown.
      di.get(ProductChangesToken).points.next(contractNumber);
      return answer;
    });
  });
  const isSending = useBloc(redemption).isLoading;
  // Whoever left now would not learn what came of it.
  useBackGuard(() => !isSending);

  const redeem = async () => {
    const answer = await redemption.submit(amount);
    if (!answer) return;
    if (answer.isErr()) {
      track('screenViewCreditCardLoyaltyRedeemPointsError');
      return showCardFailure(navigator, answer.error, 'redeemPoints');
    }
    void navigator.pushTyped(CardsScreens.RedeemPointsSuccessScreen, {
      arguments: { transaction: redemptionOf(amount, now()) },
    });
  };
  return (
    <RedeemPointsView
      available={available}
      amount={amount}
      isSending={isSending}
      onAmountChanged={setWished}
      onTerms={() =>
        void navigator.pushTyped(CardsScreens.PdfViewerScreen, {
          arguments: {
            title: l10n.tiroCardsTermsAndConditions,
            url: l10n.tiroCardsTermsAndConditionsLink,
          },
        })
      }
      onConfirm={redeem}
    />
  );
}
