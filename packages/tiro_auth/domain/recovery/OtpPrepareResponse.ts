import type { Failure } from 'sarvo_shared_core';

export interface OtpPrepareResponse {
  /** Has the code sent, as the recipient. */
  readonly sessionId: string;
  /** As the back-end shows it to someone who may not be its owner. */
  readonly phoneNumber: string;
}

export type OtpPrepareFailure = Failure<'invalidUsername' | 'limitsExceeded' | 'unexpected'>;
