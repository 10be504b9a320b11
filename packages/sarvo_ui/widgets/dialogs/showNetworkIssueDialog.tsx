import type { SarvoNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { PrimaryButton } from '../buttons/PrimaryButton.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { showSarvoOverlay } from './showSarvoOverlay.tsx';

interface NetworkIssueOptions {
  readonly dismissible?: boolean;
}

/** Tells that there is no connection. Gives `true` when the customer tried again. */
export async function showNetworkIssueDialog(
  navigator: SarvoNavigator,
  onRetry?: () => void,
  { dismissible }: NetworkIssueOptions = {},
): Promise<true | undefined> {
  const result = await showSarvoOverlay<true>(
    navigator,
    (dialog) => <PrimaryButton text={L10nSarvoUi.tryAgain} onPressed={() => dialog.close(true)} />,
    { title: L10nSarvoUi.seemsOffline, body: <Advice />, dismissible },
  );
  // After the dialog is gone, so that another one may follow.
  if (result) onRetry?.();
  return result;
}

function Advice() {
  const l10n = useL10n(L10nSarvoUi);
  return <SarvoText.body1 textAlign="center">{l10n.checkYourInternet}</SarvoText.body1>;
}
