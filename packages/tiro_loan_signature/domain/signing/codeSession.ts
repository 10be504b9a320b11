import { OtpResponse } from 'sarvo_otp';
import { type DateTime, instantAt } from 'sarvo_shared_core';

const validity = 600_000;
const attempts = 3;

/** When a code expires that is sent now. */
export const codeExpiry = (): DateTime => instantAt(Date.now() + validity);

/** Who sends and checks these codes doesn't tell how long they are valid. Until then, no other is sent. */
export const codeSession = (
  validTo: DateTime | undefined,
  fields: { readonly validationToken?: string; readonly remainingAttempts?: number } = {},
): OtpResponse =>
  new OtpResponse({
    sessionId: 'signature',
    validTo,
    lockedUntil: validTo,
    remainingAttempts: attempts,
    remainingResendAttempts: attempts,
    ...fields,
  });
