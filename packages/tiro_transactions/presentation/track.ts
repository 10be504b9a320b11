import type { SarvoCore } from 'sarvo_core';
import type { AnalyticsEvent } from 'sarvo_shared_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';

/** All events of this package say whether somebody is signed in. */
export function track({ di }: SarvoCore, event: AnalyticsEvent | undefined): void {
  if (event)
    void di.get(TiroTrackingServiceToken).trackEvent({ ...event, customDimensions: ['cd_signon_status'] });
}
