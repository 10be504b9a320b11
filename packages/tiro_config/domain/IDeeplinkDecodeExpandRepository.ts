import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import { token } from 'sarvo_core';

export const DeeplinkDecodeFailure = union('DeeplinkDecodeFailure', {
  unexpected: () => ({}),
  networkIssue: () => ({}),
});
export type DeeplinkDecodeFailure = CaseOf<typeof DeeplinkDecodeFailure>;

/** Finds out from which shop a QR code comes. Only the back-end can read it. */
export interface IDeeplinkDecodeExpandRepository {
  /** Gives the link that the short code stands for. */
  deeplinkQrExpandV1(code: string): Promise<Result<string, DeeplinkDecodeFailure>>;
  /** Keeps the place that the message names, for the next loan application. */
  deeplinkQrDecodeV1(encryptedMessage: string): Promise<Result<void, DeeplinkDecodeFailure>>;
}
export const IDeeplinkDecodeExpandRepository = token<IDeeplinkDecodeExpandRepository>(
  'IDeeplinkDecodeExpandRepository',
);
