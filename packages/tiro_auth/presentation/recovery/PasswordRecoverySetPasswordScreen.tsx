/*
 * Fits the shared set-password screen to the recovery of a forgotten password. createBloc puts
 * together the bloc from the common services, the reset repository, a sign-in check and tracking,
 * and starts it with the recovery session. Once the password is set, the success screen receives
 * the login session id and the new password, because it is there that the customer is signed in.
 */
import { IIdentityRepository } from 'sarvo_auth';
import { type ServiceLocator, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { trackingOf, useTracking } from 'tiro_tracking';
import { PasswordRecoverySetPasswordBloc } from '../../application/recovery/PasswordRecoverySetPasswordBloc.ts';
import { SetPasswordEvent } from '../../application/setPassword/SetPasswordBloc.ts';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { RecoveryScreens } from '../../domain/recovery/screens.ts';
import type { SetPasswordScreenArguments } from '../../domain/screens.ts';
import { authEvents } from '../../infrastructure/authEvents.ts';
import { resetPasswordRepository } from '../../infrastructure/recovery/resetPasswordRepository.ts';
import { setPasswordServices } from '../../infrastructure/setPasswordServices.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { SetPasswordScreen } from '../setPassword/SetPasswordScreen.tsx';

/** Replaces a forgotten password. */
export function PasswordRecoverySetPasswordScreen({ sessionId }: SetPasswordScreenArguments) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroAuth);
  const bloc = useOwnBloc(() => createBloc(di, sessionId));
  const { track } = useTracking(authEvents);
  return (
    <SetPasswordScreen
      bloc={bloc}
      hasWaitingView={false}
      texts={{
        title: l10n.pinPassRecoverySetPassTitle,
        heading: l10n.pinPassRecoverySetPassHeadingTitle,
        subtitle: l10n.pinPassRecoverySetPassHeadingSubtitle,
      }}
      onSuccess={(loginSessionId, newPassword) =>
        void navigator.pushAlone(RecoveryScreens.PinPassRecoverySuccessScreen, {
          arguments: { loginSessionId, newPassword },
        })
      }
      onUsed={(what) => {
        // Only these two uses are reported; another kind passes without an event.
        if (what === 'goBack') track('authForgotPasswordResetPassOnGoBackClick');
        if (what === 'confirm') track('authForgotPasswordResetPassOnConfirmClick');
      }}
    />
  );
}

/**
 * The repository, signIn and tracking stand after the spread, so they win over entries of the same
 * name from setPasswordServices.
 */
function createBloc(di: ServiceLocator, sessionId: string): PasswordRecoverySetPasswordBloc {
  const bloc = new PasswordRecoverySetPasswordBloc({
    ...setPasswordServices(di),
    repository: resetPasswordRepository(di),
    async signIn(password) {
      // The identifier was put into this shared object by proveByCode before the recovery session
      // began. It must not be cleared before the password is set, or the check has no user name to
      // go by.
      const username = di.get(RegistrationLegalLogData).verifiedIdentifier ?? '';
      const signedIn = await di.get(IIdentityRepository).connectWithCredentials({ username, password });
      // A code is asked for once the password was right.
      return signedIn.isOk() || signedIn.error.case === 'verificationRequired';
    },
    tracking: trackingOf(di, authEvents),
  });
  // Added before the bloc is returned, so the session comes ahead of whatever the screen adds.
  bloc.add(SetPasswordEvent.init(sessionId));
  return bloc;
}
