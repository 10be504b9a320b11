/*
 * Ends a failed payment, or a repayment that cannot go on, with a way out. Whether `message` was
 * passed decides the buttons and the survey; `isOffline` changes title, subtitle and app bar.
 * Trying again returns to the last choice of a way to pay, and the other button leaves repayment.
 */
import { useBackGuard, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { InfoScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { RepaymentTransactionFailedRouteArgs } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { leaveRepayment } from '../leaveRepayment.ts';
import { chooseAgain } from './chooseAgain.ts';
import { useSurvey } from './useSurvey.ts';

/** A payment failed, or repayment can't go on at all: then home is the only way. */
export function RepaymentTransactionFailedScreen({
  message,
  isOffline = false,
}: Partial<RepaymentTransactionFailedRouteArgs>) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  // An empty message still counts as a failed payment: `''` offers another try and shows the
  // generic text, because the subtitle uses `||`. Only a missing message leaves home as the single
  // button.
  const canTryAgain = message !== undefined;
  const { seemsOffline, checkYourInternet } = useL10n(L10nSarvoUi);
  // Back is refused, so the way out leads through the tracked buttons.
  useBackGuard(() => false);
  useSurvey(canTryAgain);
  const goHome = () => {
    track('repaymentOwnTransactionErrorClickBackToHome');
    leaveRepayment(core);
  };
  const tryAgain = () => {
    track('repaymentOwnTransactionErrorClickTryAgain');
    // Falls back to home when the stack holds no screen for choosing.
    chooseAgain(core);
  };
  return (
    <InfoScreen
      testID="__transactionFailedScreen__"
      appBarTestID="__transactionFailedAppBar__"
      // Nobody has begun one.
      appBarTitle={isOffline ? undefined : l10n.transactionDetailsSection}
      image="star1"
      title={isOffline ? seemsOffline : l10n.repaymentTransactionFailedSomethingWentWrong}
      subtitle={isOffline ? checkYourInternet : message || l10n.repaymentTransactionFailedGenericMessage}
      primaryButtonText={canTryAgain ? l10n.transactionFailedTryAgain : l10n.backToHomepage}
      onPrimaryButtonPressed={canTryAgain ? tryAgain : goHome}
      secondaryButtonText={canTryAgain ? l10n.backToHomepage : undefined}
      onSecondaryButtonPressed={goHome}
    />
  );
}
