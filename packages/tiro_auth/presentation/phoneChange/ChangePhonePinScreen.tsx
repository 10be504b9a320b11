/*
 * Asks for the password during a change of phone number and, once it is accepted, opens the screen
 * for the new number. PasswordBloc posts the password together with the session's id, and
 * PasswordScreen reports what came of it through the callbacks given here. onFailure first settles
 * on a dialog and then looks up the tracking event by that dialog's name, so the two can't drift
 * apart.
 */
import { StyleSheet, View } from 'react-native';
import type { AuthFailure } from 'sarvo_auth';
import { useOnTurnedBack, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, spacing } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import { PasswordBloc } from '../../application/signIn/PasswordBloc.ts';
import { type ChangePhonePinScreenArguments, RecoveryScreens } from '../../domain/recovery/screens.ts';
import { type AuthEvent, authEvents } from '../../infrastructure/authEvents.ts';
import { changePhoneRepository } from '../../infrastructure/recovery/changePhoneRepository.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onContactUs } from '../../navigation/journeyEnds.ts';
import type { AuthDialogName } from '../dialogs/authDialogs.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { explain } from '../dialogs/showAuthFailure.ts';
import { PasswordScreen } from '../password/PasswordScreen.tsx';
import { MascotSmile } from '../widgets/Mascot.tsx';

/** A new phone number needs the password, too. */
export function ChangePhonePinScreen({ sessionId, username }: ChangePhonePinScreenArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroAuth);
  const { track } = useTracking(authEvents);
  const bloc = useOwnBloc(
    () => new PasswordBloc((password) => changePhoneRepository(di).postPassword(password, sessionId)),
  );
  // Only a way back is tracked here; going on has an event of its own in onSuccess.
  useOnTurnedBack(() => track('authChangePhoneNumberEnterPassOnGoBackClick'));

  const onFailure = (failure: AuthFailure) => {
    // One case has a dialog that belongs to this journey. The rest go through explain, which turns
    // a failure into a dialog's name.
    const dialog = failure.case === 'userAccessForbiden' ? 'unableToChangePhone' : explain(failure);
    const event = events[dialog];
    // A dialog without an entry in the table is still shown, only not tracked.
    if (event) track(event);
    void showAuthDialog(core, dialog, { username });
  };

  return (
    <PasswordScreen
      bloc={bloc}
      username={username}
      title={l10n.loginPasswordTitle}
      upperContent={
        <View style={styles.heading}>
          <MascotSmile />
          <MainHeading title={l10n.loginPasswordHeading} centerAlign />
        </View>
      }
      onFailure={onFailure}
      // A new password takes a code that goes to the number which the customer has lost.
      onForgotten={() => onContactUs(core)}
      onSuccess={() => {
        // Tracked once the password is accepted, not at the tap, so wrong attempts don't count
        // here.
        track('authChangePhoneNumberEnterPassOnConfirmClick');
        // Pushed on top, so the password screen stays below and the customer can come back to it.
        void navigator.pushTyped(RecoveryScreens.ChangePhoneNewPhoneScreen, {
          arguments: { sessionId, showSuccessScreen: true },
        });
      }}
    />
  );
}

/**
 * Each of these two events serves two dialogs. Tracking thus tells a permanent block from a
 * temporary one, but not which dialog was shown.
 */
const permanent = 'authChangePhoneNumberEnterPassErrorIncorrectPassAccountPermBlockedView';
const temporary = 'authChangePhoneNumberEnterPassErrorIncorrectPassAccountTempBlockedView';
/**
 * Declared below the component but read only when a failure arrives, by which time the module has
 * been loaded. Entries may be missing, while a misspelt dialog or event doesn't compile.
 */
const events: { readonly [D in AuthDialogName]?: AuthEvent } = {
  incorrect: 'authChangePhoneNumberEnterPassErrorTrackIncorrectDialogView',
  causedPermanentBlock: permanent,
  permanentLockAttempt: permanent,
  causedTemporaryBlock: temporary,
  temporaryLockAttempt: temporary,
};

const styles = StyleSheet.create({ heading: { paddingTop: spacing.l } });
