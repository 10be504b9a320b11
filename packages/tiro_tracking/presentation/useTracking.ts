import { useMemo } from 'react';
import { useSarvoCore } from 'sarvo_core';
import type { EventTable } from '../domain/eventTable.ts';
import type { KnownDimensions } from '../infrastructure/TiroTrackingService.ts';
import { type Tracking, trackingOf } from '../infrastructure/trackingOf.ts';

/**
 * Tells analytics what the customer does on a screen: `const { track } = useTracking(cardEvents)`. `track` stays the
 * same from one drawing to the next, so that lists keep their rows.
 */
export function useTracking<E extends string>(events: EventTable<E>, own: KnownDimensions = {}): Tracking<E> {
  const { di } = useSarvoCore();
  const dimensions = JSON.stringify(own);
  return useMemo(() => trackingOf(di, events, JSON.parse(dimensions)), [di, events, dimensions]);
}
