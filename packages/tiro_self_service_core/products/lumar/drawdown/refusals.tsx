/*
 * Two full-screen answers to a drawdown that didn't go through: one for a general failure, one for
 * an amount beyond what is available. Neither holds state or sends the order again. They report
 * the click and leave the next step to the caller's callback, or navigate themselves where the way
 * leads home or to repayment.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, spacing } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import type { LumarRouteArguments } from '../../../domain/screens.ts';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { hasGateway } from '../../../gateway/hasGateway.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { useDrawdownTracking } from './useDrawdownTracking.ts';

interface WithdrawalFailedProps {
  /**
   * Called after the click is reported. What trying again means is up to the caller.
   */
  readonly onTryAgain: () => void;
}

/** The lender has said no, without a reason that the customer could mend. */
export function WithdrawalFailed({ onTryAgain }: WithdrawalFailedProps) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroSelfService);
  const { click } = useDrawdownTracking();
  return (
    <InfoScreen
      appBarTitle={l10n.drawdownFailed}
      image="star2"
      title={l10n.drawdownFailedTitle}
      subtitle={l10n.notYourFaultBroken}
      primaryButtonText={l10n.tryAgain}
      onPrimaryButtonPressed={() => {
        // Only this button is reported here. Going to the homepage sends no click from this
        // screen.
        click('try_again');
        onTryAgain();
      }}
      secondaryButtonText={l10n.goToHomepage}
      onSecondaryButtonPressed={() => void navigator.toMainScreen()}
    />
  );
}

/**
 * The contract is needed for the repayment screen, which is opened with the same `contractInfo`.
 */
interface InsufficientFundsProps extends LumarRouteArguments {
  readonly onOtherAmount: () => void;
}

/**
 * Offers two ways on: another amount, which the caller handles, or repaying, which opens a screen
 * from here.
 */
export function InsufficientFunds({ contractInfo, onOtherAmount }: InsufficientFundsProps) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroSelfService);
  const { click } = useDrawdownTracking();
  // Without a gateway the repay button gets no text, though its handler is passed either way. The
  // advice below the title still mentions repaying in both cases.
  return (
    <InfoScreen
      appBarTitle={l10n.error}
      image="paymentOptionError"
      title={l10n.insufficientFunds}
      subtitle={l10n.lumarLowDrawdownLimit}
      primaryButtonText={l10n.selectOtherAmount}
      onPrimaryButtonPressed={() => {
        click('select_other_amount');
        onOtherAmount();
      }}
      secondaryButtonText={hasGateway ? l10n.repayOustandingAmount : undefined}
      onSecondaryButtonPressed={() => {
        click('repay_outstanding_amount');
        void navigator.pushTyped(SelfServiceScreens.LumarRepayScreen, { arguments: { contractInfo } });
      }}
    >
      <SarvoText.subtitle2 style={{ padding: spacing.m }}>{l10n.basicTroubleshooting}</SarvoText.subtitle2>
      <SarvoText.body2 style={{ paddingHorizontal: spacing.m }}>
        {`${l10n.selectLowerAmount}\n${l10n.repayYourOustandingAmount}`}
      </SarvoText.body2>
    </InfoScreen>
  );
}
