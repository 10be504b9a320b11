/*
 * Shows one screen for two reasons why pictures were not read, told apart by isOffline, and leaves
 * sending again and retaking to its caller. Only the offline case is tracked, on opening and on a
 * press of the retry button.
 */
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { InfoScreen } from 'sarvo_ui_components';
import { trackCard } from '../../infrastructure/trackCapture.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';

interface UnsentCardProps {
  /**
   * Picks the texts as well as the tracking: true speaks of the connection, false says that
   * reading is not possible now and that the pictures are kept.
   */
  readonly isOffline: boolean;
  readonly onRetry: () => void;
  readonly onRetake: () => void;
}

/** There is no connection, or nobody there who can read them. The pictures are kept, and can be sent again. */
export function UnsentCard({ isOffline, onRetry, onRetake }: UnsentCardProps) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroInnovatrics);
  const { seemsOffline, checkYourInternet } = useL10n(L10nSarvoUi);
  useOnOpened(() => isOffline && trackCard(di, 'timeoutView'));
  return (
    <InfoScreen
      testID="__idCardUnsentScreen__"
      appBarTitle={l10n.idDocument}
      leading="goBack"
      image="star1"
      title={isOffline ? seemsOffline : l10n.notReadNow}
      subtitle={isOffline ? checkYourInternet : l10n.picturesAreKept}
      primaryButtonText={l10n.tryAgain}
      onPrimaryButtonPressed={() => {
        // Comes before onRetry, so the click is reported whatever the retry does next.
        if (isOffline) trackCard(di, 'timeoutClick');
        onRetry();
      }}
      secondaryButtonText={l10n.retake}
      onSecondaryButtonPressed={onRetake}
    />
  );
}
