import type { ServiceLocator } from 'sarvo_core';
import { EventTrackingService, GlobalTrackingProperties, SarvoTrackingService } from 'sarvo_shared_core';
import { signatureEvents } from './signatureEvents.ts';

export type SignatureEvent = keyof typeof signatureEvents;

/** What customers do on their way to a signed contract. */
export class LoanSignatureTrackingService extends SarvoTrackingService {
  readonly #properties: GlobalTrackingProperties;

  constructor(channels: EventTrackingService, properties: GlobalTrackingProperties) {
    super(channels);
    this.#properties = properties;
  }

  /** `screen`: the event says that it is seen. */
  track(event: SignatureEvent, screen?: string): void {
    const { journeyType = 'TIRO' } = this.#properties;
    // Within the application for a loan, the journey stays that one.
    if (journeyType === 'TIRO') this.#properties.journeyType = 'EXTERNAL_SIGNATURE';
    if (screen) this.trackScreenEvent(screen);
    const [action, category, label] = signatureEvents[event];
    this.trackAnalyticsEvent({ action, category, label, event });
  }
}

export const signatureTracking = (di: ServiceLocator) =>
  new LoanSignatureTrackingService(di.get(EventTrackingService), di.get(GlobalTrackingProperties));
