/*
 * Answers as a sole tab would: nothing is stored, and no other use is reported.
 */
import type { Clock } from '../domain/Clock.ts';
import type { Presence } from '../domain/Presence.ts';

/** Phones run the app once. */
export const watchPresence = (_clock: Clock): Presence => ({
  startsBehind: false,
  startedAgo: 0,
  tell: () => {},
  isUsedLast: () => true,
  others: async () => [],
});
