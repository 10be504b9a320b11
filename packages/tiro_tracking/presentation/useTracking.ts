import { useSarvoCore } from 'sarvo_core';
import type { Dimensions } from 'sarvo_shared_core';
import type { EventTable } from '../domain/eventTable.ts';
import { type Tracking, trackingOf } from '../infrastructure/trackingOf.ts';

/** Tells analytics what the customer does on a screen: `const { track } = useTracking(cardEvents)`. */
export function useTracking<E extends string>(events: EventTable<E>, own?: Dimensions): Tracking<E> {
  return trackingOf(useSarvoCore().di, events, own);
}
