/*
 * Declares a failure with two cases, usable as value and as type.
 */
import { type CaseOf, union } from 'sarvo_bloc';

export const ForwarderFailure = union('ForwarderFailure', {
  unexpected: () => ({}),
  unauthorized: () => ({}),
});
export type ForwarderFailure = CaseOf<typeof ForwarderFailure>;
