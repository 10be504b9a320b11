/*
 * Shows the question before an account is disabled and sends the two answers on their way. The
 * primary button closes the screen and changes nothing; the secondary one goes ahead. Nothing is
 * disabled here: going ahead just opens the next screen.
 */
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoScreen } from 'sarvo_ui_components';
import { AuthScreens, navigateToLogoutScreen } from 'tiro_auth';
import type { DisableUserScreenArguments } from '../../domain/screens.ts';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';

/** Asks whether the account really is to go. A customer has to prove who they are next. */
export function DisableUserScreen({ isAnonymous }: DisableUserScreenArguments) {
  const core = useSarvoCore();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroPersonal);
  // Guests go straight to the logout screen, with userDisabling as the reason. Others go to the
  // confirmation screen, which gets this screen's translated title as its reason. The result of
  // that push is dropped, so nothing here waits for it.
  const confirm = () =>
    isAnonymous
      ? navigateToLogoutScreen(core, 'userDisabling')
      : void core.navigator.pushTyped(AuthScreens.ConfirmUserDisablingScreen, {
          arguments: { reason: l10n.tiroPersonalDisableUserScreenTitle },
        });
  return (
    <InfoScreen
      testID="__disableUserScreen__"
      appBarTitle={l10n.tiroPersonalDisableUserScreenTitle}
      image="star1"
      title={l10n.tiroPersonalDisableUserContentTitle}
      subtitle={l10n.tiroPersonalDisableUserContentSubtitle}
      primaryButtonText={l10n.tiroPersonalDisableUserPrimaryButton}
      primaryButtonKey="__goBackButton__"
      onPrimaryButtonPressed={() => close()}
      secondaryButtonText={l10n.tiroPersonalDisableUserSecondaryButton}
      secondaryButtonKey="__confirmButton__"
      onSecondaryButtonPressed={confirm}
    />
  );
}
