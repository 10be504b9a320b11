import type { AuthenticationStartResponse } from 'identityapi/authentication';
import { useBlocListener } from 'sarvo_bloc';
import { type SarvoCore, useSarvoCore } from 'sarvo_core';
import { type IOtpTokenHandler, OtpScreenArguments } from 'sarvo_otp';
import { showOtpDialog } from 'sarvo_otp/screen';
import type { PhoneWithVerificationBloc } from '../../application/phone/PhoneWithVerificationBloc.ts';
import { AuthScreens, CodeProofScreen } from '../../domain/screens.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { withPhoneChange } from '../phoneChange/withPhoneChange.tsx';
import { usePhoneHint } from './usePhoneHint.ts';

/** A session that goes on once the customer has read a code. */
export interface PhoneSession {
  readonly phoneNumber: string;
  readonly sessionId: string;
  readonly passwordLength: number | undefined;
}

/**
 * Leads on from a phone number: to the password when only that is missing, else to a one-time code.
 * The handler takes the code's token. It may close the code's screen with a failure, which is told here.
 */
export function usePhoneSteps(
  bloc: PhoneWithVerificationBloc<AuthenticationStartResponse>,
  createHandler: (session: PhoneSession) => IOtpTokenHandler,
): void {
  const core = useSarvoCore();
  usePhoneHint(bloc);
  useBlocListener(bloc, (previous, { phoneNumber, response }) => {
    if (response === undefined || response === previous.response) return;
    const { sessionId, loginSessionId, passwordLength } = response;
    if (loginSessionId !== undefined) {
      const screenArguments = { loginSessionId, username: phoneNumber };
      void core.navigator.pushTyped(AuthScreens.LoginPinScreen, { arguments: screenArguments });
    } else if (sessionId !== undefined) {
      const session = { phoneNumber, sessionId, passwordLength };
      void askForCode(core, session, createHandler(session));
    }
  });
}

async function askForCode(
  core: SarvoCore,
  { phoneNumber, sessionId }: PhoneSession,
  otpTokenHandler: IOtpTokenHandler,
): Promise<void> {
  const { navigator } = core;
  const failure = await navigator.pushTyped(CodeProofScreen, {
    arguments: withPhoneChange(
      OtpScreenArguments(phoneNumber, 'usernameVerificationTiro', { secret: sessionId, otpTokenHandler }),
    ),
  });
  if (failure?.case === 'insiderUserUsedForPublicAccount')
    await showAuthDialog(core, 'insiderUserUsedForPublicAccount');
  else if (failure) await showOtpDialog(navigator, 'notAccepted');
}
