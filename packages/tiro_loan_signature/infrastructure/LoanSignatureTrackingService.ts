import type { ServiceLocator } from 'sarvo_core';
import { EventTrackingService, SarvoTrackingService } from 'sarvo_shared_core';
import { signatureEvents } from './signatureEvents.ts';

/** What customers do on their way to a signed contract. */
class LoanSignatureTrackingService extends SarvoTrackingService {
  /** `screen`: the event says that it is seen. */
  track(event: keyof typeof signatureEvents, screen?: string): void {
    if (screen) this.trackScreenEvent(screen);
    const [action, category, label] = signatureEvents[event];
    this.trackAnalyticsEvent({ action, category, label, event });
  }
}

export const signatureTracking = (di: ServiceLocator) =>
  new LoanSignatureTrackingService(di.get(EventTrackingService));
