import type { UserSecondIdType } from 'identityapi/common';

/** A way back into an account, once a one-time code has proved whose it is. */
export interface RecoverySession {
  /** None: a locked account is open already. */
  readonly sessionId?: string | undefined;
  /** None: no further proof is asked for. */
  readonly allowed2ndIds: readonly UserSecondIdType[];
  /** Set for someone who never finished their registration: the password is set there. */
  readonly signupSessionId?: string | undefined;
}
