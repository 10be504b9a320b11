import type { Presence } from '../domain/Presence.ts';

/** Phones run the app once. */
export const watchPresence = (): Presence => ({
  isInFrontElsewhere: async () => false,
  wasInFrontElsewhere: async () => false,
});
