/*
 * Shows a message before an account is deleted, with one button that leads a guest straight to the
 * logout screen and anybody else to the confirmation.
 */
import { type ScreenArguments, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { AuthScreens, navigateToLogoutScreen } from 'tiro_auth';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { MessageView } from '../presentation/MessageView.tsx';

/** Guests have no password to confirm the deletion with. */
function ComingDisableUser({ isGuest }: { readonly isGuest: boolean }) {
  const l10n = useL10n(L10nTiroApp);
  const core = useSarvoCore();
  const goOn = () =>
    isGuest
      ? navigateToLogoutScreen(core, 'userDisabling')
      : void core.navigator.pushTyped(AuthScreens.ConfirmUserDisablingScreen);
  return (
    <MessageView
      title={l10n.comingTitle}
      text={l10n.comingText}
      action={{ label: l10n.comingGoOn, onPress: goOn }}
    />
  );
}

/**
 * Only the value true makes a guest: without arguments, or with any other value, the confirmation
 * screen follows.
 */
export const comingDisableUser = (screenArguments?: ScreenArguments) => (
  <ComingDisableUser isGuest={screenArguments?.value === true} />
);
