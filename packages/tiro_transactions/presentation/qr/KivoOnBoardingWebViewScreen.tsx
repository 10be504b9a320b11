import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { WebViewScreen } from 'sarvo_ui_components';
import { hosts } from 'tiro_config';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { askToCancelOrder } from './qrDialogs.ts';

/** Here customers apply for the account that pays their order. The scanner finds out by itself whether they got it. */
export function KivoOnBoardingWebViewScreen() {
  const navigator = useNavigator();
  const { qrTransactionKivoPaylater } = useL10n(L10nTiroTransactions);
  const leave = async () => {
    if (await askToCancelOrder(navigator)) void navigator.toMainScreen();
  };
  return (
    <WebViewScreen
      arguments={{
        title: qrTransactionKivoPaylater,
        url: hosts.payLaterOnboardingUrl,
        headers: { token: hosts.payLaterToken },
      }}
      onClose={() => void leave()}
    />
  );
}
