import { type CaseOf, union } from 'sarvo_bloc';
import type { OtpResponse } from './OtpResponse.ts';

const withResponse = (response: OtpResponse) => ({ response });

/** Why there is no code, or why the typed one was not accepted. */
export const OtpFailure = union('OtpFailure', {
  invalid: withResponse,
  otpExpired: withResponse,
  /** No new code before `lockedUntil`. */
  notAvailableYet: withResponse,
  notFound: () => ({}),
  clientError: () => ({}),
  noConnection: () => ({}),
  /** Nobody knows yet whether the typed code was accepted. Trying it again does no harm. */
  unanswered: () => ({}),
  unexpected: () => ({}),
});
export type OtpFailure = CaseOf<typeof OtpFailure>;
