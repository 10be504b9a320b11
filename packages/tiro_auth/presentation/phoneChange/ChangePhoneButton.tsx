/*
 * Puts a button behind a feature flag that starts a change of phone number and opens the screen
 * that the back-end's answer calls for. A tap is tracked and then goes through the button's own
 * Submission, which runs startPhoneChange and supplies the loading state. That function gets a
 * session first, checks that the customer is still on the same screen, and then shows a dialog or
 * pushes the next screen with the session's id.
 */
import { Submission, useBloc } from 'sarvo_bloc';
import {
  type NavigatorEntry,
  type SarvoCore,
  useEntry,
  useOwnBloc,
  useSarvoCore,
  whenOnTop,
} from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoOtp } from 'sarvo_otp/screen';
import { FeatureFlagWidget } from 'sarvo_shared_core';
import { TertiaryButton } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import { RecoveryScreens } from '../../domain/recovery/screens.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { changePhoneRepository } from '../../infrastructure/recovery/changePhoneRepository.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';

interface ChangePhoneButtonProps {
  /** Names the screen that the button stands on. */
  readonly trackingCategory: string;
}

/** For customers whom no code can reach any more: leads to a new phone number. */
export function ChangePhoneButton(props: ChangePhoneButtonProps) {
  // The hooks sit in the inner component, so they run only once the flag's widget renders it.
  return (
    <FeatureFlagWidget featureFlag="f_27967_change_phone">
      <NoAccessButton {...props} />
    </FeatureFlagWidget>
  );
}

function NoAccessButton({ trackingCategory }: ChangePhoneButtonProps) {
  const core = useSarvoCore();
  const { track } = useTracking(authEvents);
  const l10n = useL10n(L10nSarvoOtp);
  const { entry } = useEntry();
  const phoneChange = useOwnBloc(() => new Submission(() => startPhoneChange(core, entry)));
  const { isLoading } = useBloc(phoneChange);
  return (
    <TertiaryButton
      text={l10n.otpPhoneNoAccess}
      testID="__noAccessToPhoneNumberButton__"
      isLoading={isLoading}
      onPressed={() => {
        track('authOnNoAccessToPhoneClick', { screen: trackingCategory });
        void phoneChange.submit();
      }}
    />
  );
}

/** Settles when the customer is back, so that a second tap opens nothing twice. */
async function startPhoneChange(core: SarvoCore, entry: NavigatorEntry): Promise<void> {
  const { di, navigator } = core;
  const started = await changePhoneRepository(di).initSession();
  // The request takes time, and the customer may have moved on meanwhile. This check comes before
  // the one for errors, so that neither a dialog nor a screen opens over whatever they went on to.
  if (!(await whenOnTop(navigator, entry))) return;
  if (started.isErr()) {
    await showAuthDialog(core, 'unexpectedError');
    return;
  }
  const { sessionId = '', result } = started.value;
  // With 'setPhoneNumber' the question whose number it is falls away and the new number is asked
  // for at once. Each other result starts at the entry screen.
  if (result === 'setPhoneNumber') {
    await navigator.pushTyped(RecoveryScreens.ChangePhoneNewPhoneScreen, {
      arguments: { sessionId, showSuccessScreen: true },
    });
  } else {
    await navigator.pushTyped(RecoveryScreens.ChangePhoneEntryScreen, { arguments: { sessionId } });
  }
}
