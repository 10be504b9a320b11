import type { ServiceLocator } from 'sarvo_core';
import { type Dimensions, EventTrackingService, SarvoTrackingService } from 'sarvo_shared_core';
import type { EventTable } from '../domain/eventTable.ts';
import {
  appDimensions,
  type KnownDimensions,
  known,
  TiroTrackingServiceToken,
} from './TiroTrackingService.ts';

export interface Tracking<E extends string> {
  /** `gaps`: what fills those of the event's label. */
  track(event: E, gaps?: Dimensions, dimensions?: KnownDimensions): void;
  /** For what is a screen to analytics, but has no route. */
  trackScreen(name: string): void;
}

/** Tells analytics what a customer does, by a package's table. `own` dimensions go with every event. */
export function trackingOf<E extends string>(
  di: ServiceLocator,
  { events, tells = [], isOfJourney }: EventTable<E>,
  own: KnownDimensions = {},
): Tracking<E> {
  const sender = () =>
    new SarvoTrackingService(di.get(EventTrackingService), isOfJourney ? {} : appDimensions);
  const withUser = (send: (user: Dimensions) => void) => {
    // At once where nothing has to be looked up.
    if (tells.length === 0) send({});
    else void di.get(TiroTrackingServiceToken).userDimensions(tells).then(send);
  };
  return {
    track(name, gaps = {}, dimensions) {
      const { category, label, ...event } = events[name];
      withUser((user) =>
        sender().trackAnalyticsEvent({
          ...event,
          category: fill(category, gaps),
          label: fill(label, gaps),
          userPropertyMap: known({ ...own, ...dimensions, ...user }),
        }),
      );
    },
    trackScreen: (name) => withUser((user) => sender().trackScreenEvent(name, known({ ...own, ...user }))),
  };
}

const fill = (text: string, gaps: Dimensions): string =>
  text.replace(/(_?)\{(\w+)\}/g, (_, before, gap) => (gaps[gap] ? before + gaps[gap] : ''));
