/*
 * Gives tests an event tracking service that sends nothing and instead appends events and screens
 * to one array, in the order of the calls. The test hands over `events` and reads `sent`, which is
 * the same live array throughout.
 */
import type {
  Dimensions,
  EventDetails,
  EventTrackingService,
} from '../domain/tracking/EventTrackingService.ts';

interface RecordedEvent extends EventDetails {
  readonly name: string;
  readonly properties: Dimensions;
}

/** Analytics for tests: `new SarvoTrackingService(events)` sends, `sent` has it. Screens are events named "screen_view". */
export function recordingEvents() {
  const sent: RecordedEvent[] = [];
  const events: EventTrackingService = {
    trackEvent: (name, properties, details) => void sent.push({ name, properties, ...details }),
    trackScreenEvent: (screenName, userProperty) =>
      void sent.push({ name: 'screen_view', properties: { screenName }, userProperty }),
    // Users, referrers and campaigns leave no trace in `sent`.
    setUser: () => {},
    trackInstallReferrer: () => {},
    trackCampaignFromUrl: () => {},
  };
  return { events, sent };
}
