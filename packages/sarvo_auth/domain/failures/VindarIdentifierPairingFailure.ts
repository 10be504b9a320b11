/*
 * Tells a pairing that is locked until a known time from a failure that carries no detail at all.
 */
import { type CaseOf, union } from 'sarvo_bloc';
import type { DateTime } from 'sarvo_shared_core';

export const VindarIdentifierPairingFailure = union('VindarIdentifierPairingFailure', {
  tooManyRequests: (lockedUntil: DateTime) => ({ lockedUntil }),
  unexpected: () => ({}),
});
export type VindarIdentifierPairingFailure = CaseOf<typeof VindarIdentifierPairingFailure>;
