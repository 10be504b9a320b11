import type { SarvoEvent } from './SarvoEvent.ts';

/**
 * The table of all events, which only the channels need: for each its code, a colon, and the letters of
 * the channels that take it in Vietnam.
 */
export async function loadSarvoEvents(): Promise<Readonly<Record<SarvoEvent, string>>> {
  return (await import('./sarvoEvents.json')).default;
}
