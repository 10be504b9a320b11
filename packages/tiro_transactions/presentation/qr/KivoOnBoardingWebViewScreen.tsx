import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen, WebViewScreen } from 'sarvo_ui_components';
import { hosts } from 'tiro_config';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { askToCancelOrder } from './qrDialogs.ts';

/** Here customers apply for the account that pays their order. The scanner finds out by itself whether they got it. */
export function KivoOnBoardingWebViewScreen() {
  const navigator = useNavigator();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroTransactions);
  const leave = async () => {
    if (await askToCancelOrder(navigator)) void navigator.toMainScreen();
  };
  // Not every lender has a page where they can apply.
  if (!hosts.payLaterOnboardingUrl) {
    return (
      <InfoScreen
        image="star3"
        title={l10n.payLaterNeededTitle}
        subtitle={l10n.payLaterNeededText}
        primaryButtonText={l10n.payLaterNeededButton}
        onPrimaryButtonPressed={() => close()}
      />
    );
  }
  return (
    <WebViewScreen
      title={l10n.qrTransactionKivoPaylater}
      arguments={{ url: hosts.payLaterOnboardingUrl, headers: { token: hosts.payLaterToken } }}
      onClose={() => void leave()}
    />
  );
}
