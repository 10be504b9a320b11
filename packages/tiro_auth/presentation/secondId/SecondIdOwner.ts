import type { UserSecondIdType } from 'identityapi/common';
import type { SetEmailSecondIdentifierRequest } from 'identityapi/signUp';
import type { Result } from 'neverthrow';
import type { IIdentityRepository, SignUpFailure } from 'sarvo_auth';
import type { EntryHandle, SarvoCore } from 'sarvo_core';
import type { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

export type SignUpAnswer<T = void> = Promise<Result<T, SignUpFailure>>;

/** What a registration and a signed-in customer's account have of their own in the step that both share. */
export interface SecondIdOwner {
  readonly title: (l10n: typeof L10nTiroAuth) => string;
  readonly canGoBack: boolean;
  readonly showTermsAgreement: boolean;
  /** Events and a way past the step. */
  readonly isRegistration: boolean;
  readonly post: (
    identity: IIdentityRepository,
    sessionId: string,
    kind: UserSecondIdType,
    value: string,
  ) => SignUpAnswer;
  readonly postEmail: (
    identity: IIdentityRepository,
    sessionId: string,
    email: SetEmailSecondIdentifierRequest,
  ) => SignUpAnswer;
  readonly onSuccess: (core: SarvoCore, sessionId: string, screen: EntryHandle) => void;
}
