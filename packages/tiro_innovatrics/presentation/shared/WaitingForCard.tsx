/*
 * Fills the screen with a waiting message and, on request, reports that it was opened. Without
 * isTracked, nothing is reported.
 */
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { trackCard } from '../../infrastructure/trackCapture.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';

/** While the back-end reads a card, or looks up whose it is. */
export function WaitingForCard({ isTracked = false }: { readonly isTracked?: boolean }) {
  const { di } = useSarvoCore();
  const { loadingTitle } = useL10n(L10nTiroInnovatrics);
  // The hook has to run on each render, so the condition sits inside its callback.
  useOnOpened(() => isTracked && trackCard(di, 'loadingView'));
  return (
    <SarvoScaffold testID="__idCardPreviewLoadingScreen__" body={<WaitingScreen title={loadingTitle} />} />
  );
}
