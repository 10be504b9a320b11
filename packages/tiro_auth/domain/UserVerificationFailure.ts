import type { Failure } from 'sarvo_shared_core';

/** Why a step failed in which a customer proves who they are. */
export type UserVerificationFailureType =
  | 'invalid'
  /** A staff account in the public app. */
  | 'insiderUserUsedForPublicAccount'
  | 'permanentlyBlocked'
  | 'sessionNotFoundOrExpired'
  | 'invalidOtp'
  | 'sessionStartsRateExceeded'
  /** No answer, where a session is started. */
  | 'requestTimedOut'
  | 'unexpected';

export type UserVerificationFailure = Failure<UserVerificationFailureType>;
