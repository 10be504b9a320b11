import { useBackGuard, useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

interface LogoutIndicationScreenProps {
  /** The account goes too. */
  readonly isDeleting?: boolean;
  /** Runs once, when the screen is seen. */
  readonly onShown?: () => void;
}

/** Tells the customer to wait until the shell opens what comes after the session. There is no way back. */
export function LogoutIndicationScreen({ isDeleting = false, onShown }: LogoutIndicationScreenProps) {
  const l10n = useL10n(L10nTiroAuth);
  useOnOpened(() => onShown?.());
  useBackGuard(() => false);
  const title = isDeleting ? l10n.logoutScreenHeadingUserDisabling : l10n.logoutScreenHeading;
  return <SarvoScaffold body={<WaitingScreen title={title} />} />;
}
