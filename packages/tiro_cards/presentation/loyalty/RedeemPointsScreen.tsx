/*
 * Lets the customer choose how many points to give and sends the redemption. The balance from the
 * overview is shown until a fresh one has loaded. One amount, capped by that balance, goes to the
 * view, the order and the success page, so all three agree.
 */
import { useState } from 'react';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { now } from 'sarvo_shared_core';
import { useTracking } from 'tiro_tracking';
import { fewestPoints, redeemable, redemptionOf } from '../../domain/CardTransaction.ts';
import { CardsScreens, type RedeemPointsArguments } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { showCardFailure } from '../actions/showCardFailure.ts';
import { RedeemPointsView } from './RedeemPointsView.tsx';
import { usePoints } from './usePoints.ts';
import { useRedemption } from './useRedemption.ts';

/** The customer gives points for money: once, and as many as are on the screen. */
export function RedeemPointsScreen({ contractNumber, available: seen }: RedeemPointsArguments) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroCards);
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  // The balance passed in stands in for as long as the load has no value, also when it fails.
  const { value: available = seen } = usePoints(contractNumber, (points) =>
    points.getAvailablePoints(contractNumber),
  );
  const [wished, setWished] = useState(fewestPoints);
  // Worked out on each render instead of stored: if 120,000 were wished and only 100,000 could be
  // redeemed, 100,000 would be shown and sent. A fresh, lower balance thus corrects the amount by
  // itself, and the wish is kept.
  const amount = Math.min(wished, redeemable(available));

  const redemption = useRedemption(contractNumber);
  const redeem = async () => {
    const end = await redemption.submit(amount);
    // A refusal is tracked and explained, and the customer stays on the form.
    if (end.is === 'refused') {
      track('screenViewCreditCardLoyaltyRedeemPointsError');
      return showCardFailure(navigator, end.failure, 'redeemPoints');
    }
    // Any other end that isn't done leaves the form as it is, with neither a message nor the
    // success page.
    if (end.is !== 'done') return;
    void navigator.pushTyped(CardsScreens.RedeemPointsSuccessScreen, {
      arguments: { transaction: redemptionOf(amount, now()) },
    });
  };
  return (
    <RedeemPointsView
      available={available}
      amount={amount}
      isSending={redemption.isSending}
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
