import { useDependency } from 'sarvo_core';
import type { AnalyticsEvent } from 'sarvo_shared_core';
import { type TiroTrackingService, TiroTrackingServiceToken } from 'tiro_tracking';

/** Sends an event, and with it what kind of customer it is about. */
export type Track = (event: AnalyticsEvent) => void;

export const trackWith =
  (service: TiroTrackingService): Track =>
  (event) =>
    void service.trackEvent({ ...event, customDimensions: ['cd_isprod', 'cd_signon_status'] });

export function useTrack(): Track {
  return trackWith(useDependency(TiroTrackingServiceToken));
}
