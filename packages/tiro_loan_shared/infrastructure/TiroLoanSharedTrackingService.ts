import type { ServiceLocator } from 'sarvo_core';
import {
  type Dimensions,
  EventTrackingService,
  GlobalTrackingProperties,
  SarvoTrackingService,
} from 'sarvo_shared_core';
import { sharedLoanEvents } from './sharedLoanEvents.ts';

export type SharedLoanEvent = keyof typeof sharedLoanEvents;

/** What analytics call the signature of a contract. */
export const signatureJourney = 'EXTERNAL_SIGNATURE';

/** What customers do in steps that can belong to the application for a loan or to its signature. */
export class TiroLoanSharedTrackingService extends SarvoTrackingService {
  readonly #properties: GlobalTrackingProperties;

  constructor(channels: EventTrackingService, properties: GlobalTrackingProperties) {
    super(channels);
    this.#properties = properties;
  }

  track(event: SharedLoanEvent, userPropertyMap?: Dimensions): void {
    const [action, category, label] = sharedLoanEvents[event];
    this.trackAnalyticsEvent({ action, category, label, event, userPropertyMap });
  }

  /** The customer is asked for the camera. */
  trackCameraPermission(purpose: 'idCard' | 'selfie'): void {
    if (this.#properties.journeyType === signatureJourney)
      this.track('externalSignatureCameraPermissionView');
    else if (purpose === 'selfie') this.track('loanOriginationSelfiePageView');
    else this.track('loanOriginationIdCardPagePermissionsView');
  }

  /** The customer has read why. */
  trackCameraExplained(): void {
    if (this.#properties.journeyType === signatureJourney)
      this.track('externalSignatureCameraPermissionClick');
  }
}

export const sharedLoanTracking = (di: ServiceLocator) =>
  new TiroLoanSharedTrackingService(di.get(EventTrackingService), di.get(GlobalTrackingProperties));
