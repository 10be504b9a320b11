/*
 * Connects the points overview to its data, tracking and navigation, while LoyalOverviewView does
 * the drawing. Each tap is tracked first and then acted on. The contract number is bound to the
 * tracker once and passed on to the screens that open from here.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { useTracking } from 'tiro_tracking';
import { fewestPoints } from '../../domain/CardTransaction.ts';
import { CardsScreens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { showCardNotice } from '../actions/showCardFailure.ts';
import { LoyalOverviewView } from './LoyalOverviewView.tsx';
import { openPointsTips } from './openPointsTips.ts';
import { usePoints } from './usePoints.ts';

/** The points of a contract, what earned and spent them last, and what they are good for. */
export function LoyalOverviewScreen({ contractNumber }: { readonly contractNumber: string }) {
  const core = useSarvoCore();
  const { navigator } = core;
  const l10n = useL10n(L10nTiroCards);
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  const overview = usePoints(contractNumber, (points) => points.getOverview(contractNumber));
  // The tap is tracked even when there are too few points, so the count covers customers who only
  // get the notice.
  const redeem = (available: number) => {
    track('creditCardLoyaltyDashboardClickRedeemPoints');
    // Exactly fewestPoints is enough; one point less brings up the notice and no screen opens.
    if (available < fewestPoints) {
      void showCardNotice(navigator, l10n.tiroCardsLoyaltyMinimumPoints);
    } else {
      // The balance goes along so that the next screen has a number to show before its own load is
      // done.
      void navigator.pushTyped(CardsScreens.RedeemPointsScreen, { arguments: { contractNumber, available } });
    }
  };
  return (
    <LoyalOverviewView
      overview={overview}
      canRedeem={useFeatureFlag('f_41351_loyalty_redeem')}
      onRedeem={redeem}
      onTips={() => {
        track('creditCardLoyaltyDashboardClickLearnMore');
        openPointsTips(core);
      }}
      onAll={(transactionType) => {
        track(
          transactionType === 'earning'
            ? 'creditCardLoyaltyDashboardClickViewEarnedPoints'
            : 'creditCardLoyaltyDashboardClickViewRedeemedPoints',
        );
        // The kind that was tapped decides which list opens, just as it decides the event above.
        void navigator.pushTyped(CardsScreens.TransactionsScreen, {
          arguments: { contractNumber, transactionType },
        });
      }}
    />
  );
}
