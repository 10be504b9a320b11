/*
 * Sets the contract for sending a batch of events, where a failure comes back in the Result as one
 * of two cases.
 */
import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import type { EventData } from './EventData.ts';

export const ForwarderFailure = union('ForwarderFailure', {
  unexpected: () => ({}),
  unauthorized: () => ({}),
});
export type ForwarderFailure = CaseOf<typeof ForwarderFailure>;

export interface IForwarderRepository {
  /** Sends events in one request. */
  logBulk(events: readonly EventData[]): Promise<Result<void, ForwarderFailure>>;
}
