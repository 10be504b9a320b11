/*
 * Tells the customer that the password is replaced and signs them in when they press the button.
 * The press submits signIn, which either logs in with the session and the new password or succeeds
 * without doing anything. The listener waits for the result: success runs finish, which logs the
 * login, clears the data gathered on the way and ends the journey, while failure opens a dialog
 * that offers another try.
 */
import { ok } from 'neverthrow';
import { IIdentityRepository } from 'sarvo_auth';
import { Submission, useBloc, useBlocListener } from 'sarvo_bloc';
import { type SarvoCore, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository, PhoneNumberConfig } from 'sarvo_shared_core';
import { InfoScreen } from 'sarvo_ui_components';
import { LegalLogTrackingBlocToken, LegalLogTrackingEvent, useTracking } from 'tiro_tracking';
import { clearLegalLogData, RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import type { PinPassRecoverySuccessScreenArguments } from '../../domain/recovery/screens.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onAuthComplete } from '../../navigation/journeyEnds.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { MascotWave } from '../widgets/Mascot.tsx';

/** The forgotten password is replaced; its owner is signed in with the new one on the way home. */
export function PinPassRecoverySuccessScreen({
  loginSessionId,
  newPassword,
}: Partial<PinPassRecoverySuccessScreenArguments>) {
  const core = useSarvoCore();
  const { di } = core;
  const { track } = useTracking(authEvents);
  const l10n = useL10n(L10nTiroAuth);
  const signIn = useOwnBloc(
    () =>
      new Submission(async () => {
        // A login needs the flag and both arguments. If one is missing, ok(undefined) takes the
        // same path as a successful login, so the button still leads home.
        const isOn = di.get(IFeatureFlagRepository).isEnabledCached('f_63806_login_after_reset_pass');
        return isOn && loginSessionId !== undefined && newPassword !== undefined
          ? di.get(IIdentityRepository).loginWithSessionId(newPassword, loginSessionId)
          : ok(undefined);
      }),
  );
  const { isLoading } = useBloc(signIn);

  useBlocListener(signIn, (previous, { result }) => {
    // Each result is acted on once. Without the comparison, a later change of state that still
    // carries the same result could finish the journey or open the dialog again.
    if (result === undefined || result === previous.result) return;
    if (result.isOk()) finish(core);
    else
      void showAuthDialog(core, 'unexpectedTryAgain').then((isConfirmed) => {
        // Another try uses the same session and password. Who declines stays on this screen, where
        // the button submits again.
        if (isConfirmed) void signIn.submit();
      });
  });

  return (
    <InfoScreen
      testID="__pinPassRecoverySuccessScreen__"
      appBarTitle={l10n.pinPassRecoverySuccessScreenTitle}
      customImage={<MascotWave />}
      title={l10n.pinPassRecoverySuccessScreenHeadingTitle}
      subtitle={l10n.pinPassRecoverySuccessScreenHeadingSubtitle}
      primaryButtonText={l10n.continueToHomepageButtonText}
      primaryButtonKey="__pinPassRecoverySuccessContinueButton__"
      isPrimaryButtonLoading={isLoading}
      onPrimaryButtonPressed={() => {
        // Both events go out on every press, before the login is tried, so they count presses and
        // not logins.
        track('authForgotPinSuccessPinResetOnContinueToHomepageClick');
        track('authForgotPasswordSuccessPassResetOnContinueToHomepageClick');
        void signIn.submit();
      }}
    />
  );
}

function finish(core: SarvoCore): void {
  const proven = core.di.get(RegistrationLegalLogData);
  const { verifiedIdentifier = '', secondIdValue, secondIdType } = proven;
  // The identifier may be a user name as well as a phone number. One that doesn't match the
  // pattern leaves verifiedMobileNumber undefined.
  const isPhone = core.di.get(PhoneNumberConfig).phoneNumberPattern.test(verifiedIdentifier);
  const verifiedMobileNumber = isPhone ? verifiedIdentifier : undefined;
  core.di
    .get(LegalLogTrackingBlocToken)
    .add(LegalLogTrackingEvent.trackFullUserLogin({ verifiedMobileNumber, secondIdValue, secondIdType }));
  // Comes after the event is built, since proven is the shared object that the event's values were
  // read from.
  clearLegalLogData(proven);
  void onAuthComplete(core);
}
