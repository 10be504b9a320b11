import type { UserSecondIdType } from 'identityapi/common';
import type { VindarIdentifierPairingSessionResponse } from 'identityapi/pairing';
import type { SetEmailSecondIdentifierRequest, StartUserSignUpSessionResponse } from 'identityapi/signUp';
import type { Result } from 'neverthrow';
import type { Unanswered } from 'sarvo_http';
import type { SignUpFailure } from '../failures/SignUpFailure.ts';

type Outcome<T = void> = Promise<Result<T, SignUpFailure>>;

/** What a finished registration leads to. */
export interface PasswordSignUpCompleteResponse {
  readonly newUserName: string;
  /** Set when the new account may be linked to contracts that the customer already has. */
  readonly vindarIdentifierPairingSession?: VindarIdentifierPairingSessionResponse | undefined;
  readonly authorizeLoginSessionId?: string | undefined;
}

/** The steps of a registration, and changes of what the customer proved there. */
export interface ITiroSignUpRepository {
  signUpV5InitSession(verificationSessionId: string): Outcome<StartUserSignUpSessionResponse>;
  signUpV5SecondaryIdentifier(type: UserSecondIdType, sessionId: string, value: string): Outcome;
  postSignupVerifiedEmail(email: SetEmailSecondIdentifierRequest, sessionId: string): Outcome;
  /** Creates the account and signs its owner in. */
  signUpV5Complete(password: string, sessionId: string): Outcome<PasswordSignUpCompleteResponse>;
  /** For a customer who is signed in, like the two below. There is no session, so its id is empty. */
  getAllowedSecondIds(): Outcome<StartUserSignUpSessionResponse>;
  postChangedSecondId(type: UserSecondIdType, value: string | undefined): Outcome;
  postChangeVerifiedEmail(
    email: SetEmailSecondIdentifierRequest,
  ): Promise<Result<void, SignUpFailure | Unanswered>>;
}
