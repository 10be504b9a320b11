/*
 * Starts the one-time code for changing a password or opening a locked account, knowing only the
 * user name. The reply's session id then stands in for the phone number when the code is proved.
 * HTTP errors become an OtpPrepareFailure by status.
 */
import { TIROUserOtpPhoneVerificationV2Api } from 'identityapi/oneTimeCodes';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, byStatus } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import type { OtpPrepareFailure, OtpPrepareResponse } from '../../domain/recovery/OtpPrepareResponse.ts';

const unexpected: OtpPrepareFailure = Failure('unexpected');
/**
 * 400 is put down to the user name; 404 is not listed and gives unexpected.
 */
const refused = byStatus<OtpPrepareFailure>(
  { 400: Failure('invalidUsername'), 429: Failure('limitsExceeded') },
  unexpected,
);

/** Prepares a one-time code for someone who tells a user name: the app does not know their phone number. */
export function prepareOtpRepository(di: ServiceLocator) {
  const api = di.get(TIROUserOtpPhoneVerificationV2Api);
  const logger = di.get(Logger);
  return {
    initOtpSession(otpType: 'changePasswordTiro' | 'unblockAccountTiro', username: string) {
      const prepare = async () => {
        const reply = await api.tiroV2UsersPrepareOtpPost({ body: { username, otpType } });
        // The reply is spread last so that its fields replace the defaults, which remain only for
        // fields it leaves out.
        return { sessionId: '', phoneNumber: '', ...reply };
      };
      const message = 'Unexpected error in prepare otp repository';
      return attempt<OtpPrepareResponse, OtpPrepareFailure>(prepare, {
        onHttpError: refused,
        unexpected,
        logger,
        message,
      });
    },
  };
}
