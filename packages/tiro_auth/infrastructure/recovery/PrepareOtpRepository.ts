/*
 * Asks the back-end to prepare a one-time code for a user name and one of two purposes, and gives
 * back the session the code belongs to. Refusals are sorted by status through one table, and
 * anything else is unexpected.
 */
import type { TIROUserOtpPhoneVerificationV2Api } from 'identityapi/oneTimeCodes';
import type { Result } from 'neverthrow';
import { attempt, byStatus } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';
import type { OtpPrepareFailure, OtpPrepareResponse } from '../../domain/recovery/OtpPrepareResponse.ts';

const unexpected: OtpPrepareFailure = Failure('unexpected');
/**
 * For example, 429 gives limitsExceeded, while 404 is not listed and gives unexpected.
 */
const refused = byStatus<OtpPrepareFailure>(
  { 400: Failure('invalidUsername'), 429: Failure('limitsExceeded') },
  unexpected,
);

/** Prepares a one-time code for someone who tells a user name: the app does not know their phone number. */
export class PrepareOtpRepository {
  readonly #api: TIROUserOtpPhoneVerificationV2Api;
  readonly #logger: Logger;

  constructor(api: TIROUserOtpPhoneVerificationV2Api, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  initOtpSession(
    otpType: 'changePasswordTiro' | 'unblockAccountTiro',
    username: string,
  ): Promise<Result<OtpPrepareResponse, OtpPrepareFailure>> {
    const prepare = async () => {
      const reply = await this.#api.tiroV2UsersPrepareOtpPost({ body: { username, otpType } });
      // The defaults stand before the spread so that the reply's own fields win; after it they
      // would overwrite a real session id.
      return { sessionId: '', phoneNumber: '', ...reply };
    };
    const message = 'Unexpected error in prepare otp repository';
    return attempt(prepare, { onHttpError: refused, unexpected, logger: this.#logger, message });
  }
}
