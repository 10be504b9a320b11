/*
 * Shows a fixed information screen with a way back; its primary button hands the app core to
 * leaveRepayment, so the way out of repayment is decided there and not in this component.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroRepayment } from '../l10n/L10nTiroRepayment.ts';
import { leaveRepayment } from './leaveRepayment.ts';

/** For customers who have no contract to pay for. */
export function RepaymentNoLoanScreen() {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  return (
    <InfoScreen
      testID="__noLoanScreen__"
      appBarTitle={l10n.repaymentLoanRepayment}
      leading="goBack"
      image="star3"
      title={l10n.repaymentThereIsNoAvailableLoan}
      primaryButtonText={l10n.backToHomepage}
      onPrimaryButtonPressed={() => leaveRepayment(core)}
    />
  );
}
