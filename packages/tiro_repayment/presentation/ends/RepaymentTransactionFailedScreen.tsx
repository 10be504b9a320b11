/*
 * Tells the customer that the payment failed and offers one button, which tracks the tap and
 * leaves through leaveRepayment.
 */
import { useBackGuard, useDependency, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { TiroRepaymentTrackingServiceToken } from '../../infrastructure/tracking/TiroRepaymentTrackingService.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { leaveRepayment } from '../leaveRepayment.ts';

/** Repayment can't go on: home is the only way. */
export function RepaymentTransactionFailedScreen() {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const tracking = useDependency(TiroRepaymentTrackingServiceToken);
  // Answers false to each attempt to go back, which leaves the button as the way out.
  useBackGuard(() => false);
  return (
    <InfoScreen
      testID="__transactionFailedScreen__"
      appBarTitle={l10n.transactionDetailsSection}
      image="star1"
      title={l10n.repaymentTransactionFailedSomethingWentWrong}
      subtitle={l10n.repaymentTransactionFailedGenericMessage}
      primaryButtonText={l10n.backToHomepage}
      onPrimaryButtonPressed={() => {
        // Comes before leaveRepayment, which clears abTest from the global tracking properties:
        // tracked afterwards, the event would find it gone.
        tracking.trackOwnTransactionErrorClickBackToHome();
        leaveRepayment(core);
      }}
    />
  );
}
