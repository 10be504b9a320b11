import { NEVER } from 'rxjs';
import type { Presence } from '../domain/Presence.ts';

/** Phones run the app once. */
export const watchPresence = (): Presence => ({
  startsBehind: false,
  setOpen: () => {},
  onActivity: () => {},
  activityElsewhere: NEVER,
  isInFrontElsewhere: async () => false,
  wasInFrontElsewhere: async () => false,
  answerNewTabs: () => {},
  isInUseElsewhere: async () => false,
});
