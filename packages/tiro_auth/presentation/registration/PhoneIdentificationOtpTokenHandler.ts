/*
 * Takes the token of a one-time code, verifies it against the phone number's session and opens the
 * screen that the result calls for. That is a second identifier for a login, a password for a
 * registration, or a second identifier within a registration. If the verification fails, the
 * code's screen is closed with the error, which hands the reason back to its opener.
 */
import type { SarvoCore } from 'sarvo_core';
import type { IOtpTokenHandler, OtpScreenContext } from 'sarvo_otp';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { AuthScreens } from '../../domain/screens.ts';
import type { UserVerificationRepository } from '../../infrastructure/userVerificationRepository.ts';
import type { PhoneSession } from '../phone/usePhoneSteps.ts';

/** Goes on from a proven phone number, in place of the one-time code's screen. */
export class PhoneIdentificationOtpTokenHandler implements IOtpTokenHandler {
  readonly #core: SarvoCore;
  readonly #repository: UserVerificationRepository;
  readonly #session: PhoneSession;

  constructor(core: SarvoCore, repository: UserVerificationRepository, session: PhoneSession) {
    this.#core = core;
    this.#repository = repository;
    this.#session = session;
  }

  async onTokenRecieved(token: string, { navigator, screen }: OtpScreenContext): Promise<void> {
    const { phoneNumber, sessionId } = this.#session;
    // Set before the request, so the number is in place by the time a next screen opens.
    this.#core.di.get(RegistrationLegalLogData).verifiedIdentifier = phoneNumber;
    const verified = await this.#repository.usernameVerifyWithOtp(token, sessionId);
    if (verified.isErr()) return screen.close(verified.error);
    const { result, signUpSessionId, allowed2ndIds = [] } = verified.value;
    const { entry } = screen;
    // Shared by two of the cases. The phone number stands in for the user name, being what the
    // customer identified themselves with.
    const known = { sessionId, allowed2ndIds, prefilledInfo: { username: phoneNumber } };
    switch (result) {
      case 'need2ndId':
        void navigator.pushReplacementTyped(AuthScreens.Login2ndIdScreen, { arguments: known, entry });
        break;
      case 'signUpProspect':
        // Gets only the sign-up session; the phone number's own session is not passed on here.
        void navigator.pushReplacementTyped(AuthScreens.RegistrationSetPasswordScreen, {
          arguments: { sessionId: signUpSessionId ?? '' },
          entry,
        });
        break;
      case 'signUp':
        // Gets both sessions: sessionId from known, and signUpSessionId next to it.
        void navigator.pushReplacementTyped(AuthScreens.RegistrationSecondIdNonVindarScreen, {
          arguments: { ...known, signUpSessionId },
          entry,
        });
    }
  }
}
