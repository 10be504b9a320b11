/*
 * Offers biometric unlock in an overlay and records the choice if the customer enrols. The offer
 * is skipped when the feature is off or the device reports no biometrics. The overlay's promise
 * carries the result: whichever button closes the dialog decides what the offer resumes with.
 */
import { LocalAuthentication } from 'kub_platform';
import { IUserBiometricRepository } from 'sarvo_auth';
import { Submission, useBloc } from 'sarvo_bloc';
import { type SarvoCore, useEntry, useOwnBloc } from 'sarvo_core';
import { ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { PrimaryButton, showSarvoOverlay, TertiaryButton } from 'sarvo_ui';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

/** Lets a new customer unlock the app by fingerprint or face, where the device can. The journey goes on either way. */
export async function offerBiometricUnlock({ di, navigator }: SarvoCore): Promise<void> {
  if (!di.get(IFeatureFlagRepository).isEnabledCached('f_24380_biometric_unlock')) return;
  if ((await LocalAuthentication.getAvailableBiometrics()).length === 0) return;
  const customer = (await di.get(ICurrentUserRepository).userId()) ?? '';
  // The dialog can't be dismissed from outside, so it is left through one of its two buttons. The
  // result is true after a successful enrolment.
  const isEnrolled = await showSarvoOverlay<boolean>(navigator, () => <EnrolButton customer={customer} />, {
    testID: '__enableBiometricDialog__',
    title: L10nTiroAuth.enableBiometricDialogTitle,
    dismissible: false,
    // Closes without a value, so isEnrolled is undefined and the setting below is left alone.
    tertiaryButtonBuilder: (dialog) => (
      <TertiaryButton
        text={L10nTiroAuth.enableBiometricDialogDismissButton}
        onPressed={() => dialog.close()}
      />
    ),
  });
  // Runs after the device has enrolled the customer, so the setting is not switched on for an
  // enrolment that was refused.
  if (isEnrolled) await di.get(IUserBiometricRepository).setCurrentUserBiometricEnabled(true);
}

/**
 * A component of its own because it needs hooks: useEntry gives it the overlay entry to close, and
 * the Submission gives it a loading state while the device prompt is open.
 */
function EnrolButton({ customer }: { readonly customer: string }) {
  const dialog = useEntry();
  // The dialog closes with whatever enrol answers, so a negative answer ends the offer too and
  // does not leave the dialog open for another try.
  const enrol = async () =>
    dialog.close(
      await LocalAuthentication.enrol({
        customer,
        reason: L10nTiroAuth.enableBiometricReason,
        refusal: L10nTiroAuth.enableBiometricDialogDismissButton,
      }),
    );
  const enrolment = useOwnBloc(() => new Submission(enrol));
  const { isLoading } = useBloc(enrolment);
  return (
    <PrimaryButton
      testID="__enableBiometricDialog_confirm__"
      text={L10nTiroAuth.enableBiometricDialogConfirmButton}
      isLoading={isLoading}
      onPressed={() => void enrolment.submit()}
    />
  );
}
