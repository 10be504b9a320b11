/*
 * Reports the start of the app to the tracking service through one helper that fills in the shared
 * action and category.
 */
import { randomUuid } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { type AnalyticsEvent, GlobalTrackingProperties, SarvoTrackingServiceToken } from 'sarvo_shared_core';

/**
 * Does nothing where no tracking service is registered.
 */
function track(di: ServiceLocator, event: Pick<AnalyticsEvent, 'label' | 'userPropertyMap'>): void {
  di.getIfRegistered(SarvoTrackingServiceToken)?.trackAnalyticsEvent({
    action: 'start_session',
    category: 'ga_session',
    ...event,
  });
}

/** One session a run, however often the splash is shown. */
export function trackSessionStart(di: ServiceLocator): void {
  const properties = di.get(GlobalTrackingProperties);
  if (properties.sessionId !== undefined) return;
  // Set before the events go out: it is also the mark that makes a later call return early.
  properties.sessionId = randomUuid();
  track(di, { label: 'sessionID', userPropertyMap: { sessionID: properties.sessionId } });
  track(di, { label: 'start_session' });
}

/** In whole seconds. */
export function trackTimeOnSplash(di: ServiceLocator, startedAt: number): void {
  // Cuts off rather than rounds: 2999 ms give 2, and 999 ms give 0.
  const seconds = Math.trunc((Date.now() - startedAt) / 1000);
  track(di, { label: 'session_start', userPropertyMap: { session_timestamp: String(seconds) } });
}
