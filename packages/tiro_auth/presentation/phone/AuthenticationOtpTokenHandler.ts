/*
 * Checks the code with the back-end and chooses the screen that follows from the answer. A failure
 * goes back to the code's screen; a success leads to setting a password, to a selfie or to another
 * identifier. The next screen replaces the code's screen through its entry, so going back doesn't
 * return to a used code.
 */
import type { SarvoCore } from 'sarvo_core';
import type { IOtpTokenHandler, OtpScreenContext } from 'sarvo_otp';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { AuthScreens } from '../../domain/screens.ts';
import type { AuthenticationRepository } from '../../infrastructure/authenticationRepository.ts';
import { proveBySelfie } from './proveBySelfie.ts';
import type { PhoneSession } from './usePhoneSteps.ts';

/** Puts what the back-end wants next in the place of the code's screen. */
export class AuthenticationOtpTokenHandler implements IOtpTokenHandler {
  readonly #core: SarvoCore;
  readonly #repository: AuthenticationRepository;
  readonly #session: PhoneSession;

  constructor(core: SarvoCore, repository: AuthenticationRepository, session: PhoneSession) {
    this.#core = core;
    this.#repository = repository;
    this.#session = session;
  }

  async onTokenRecieved(token: string, { navigator, screen }: OtpScreenContext): Promise<void> {
    const { phoneNumber, sessionId, passwordLength } = this.#session;
    this.#core.di.get(RegistrationLegalLogData).verifiedIdentifier = phoneNumber;
    const answer = await this.#repository.authenticationVerifyWithOtp(token, sessionId);
    if (answer.isErr()) return screen.close(answer.error);
    const { allowed2ndIds, canEscape } = answer.value;
    const { entry } = screen;
    // Undefined means that no second proof is asked for and leads to a new password. An empty list
    // is something else and would go to the last branch.
    if (allowed2ndIds === undefined) {
      void navigator.pushReplacementTyped(AuthScreens.RegistrationSetPasswordScreen, {
        arguments: { sessionId },
        entry,
      });
    } else if (allowed2ndIds.includes('selfie')) {
      // The selfie goes first: with ['idNumber', 'selfie'] the camera opens and the list of
      // identifiers is not shown.
      void proveBySelfie(navigator, this.#session, entry);
    } else {
      void navigator.pushReplacementTyped(AuthScreens.Authentication2ndIdentifierScreen, {
        arguments: {
          allowed2ndIds,
          sessionId,
          passwordLength,
          canEscape,
          prefilledInfo: { username: phoneNumber },
        },
        entry,
      });
    }
  }
}
