import { token } from 'sarvo_core';
import type { SarvoEvent } from './SarvoEvent.ts';

export type Dimensions = Readonly<Record<string, string>>;

export interface TrackedUser {
  /** Already a customer of the lender. */
  readonly isExistingUser: boolean;
  readonly isInsider: boolean;
  /** Empty when nobody is signed in. */
  readonly userId: string;
  readonly cuid?: string | undefined;
  readonly phoneNumber?: string | undefined;
}

export interface EventDetails {
  /** Without one, no channel of today's markets takes the event. */
  readonly event?: SarvoEvent | undefined;
  readonly userProperty: Dimensions;
}

/** All analytics channels as one. Nobody waits for them, and no call fails. */
export interface EventTrackingService {
  trackEvent(name: string, properties: Dimensions, details: EventDetails): void;
  trackScreenEvent(screenName: string, userProperty: Dimensions): void;
  setUser(user: TrackedUser): void;
  /** Text from the store that tells what led to the installation. */
  trackInstallReferrer(referrer: string): void;
  /** Links without a query are ignored. */
  trackCampaignFromUrl(url: string): void;
}
export const EventTrackingService = token<EventTrackingService>('EventTrackingService');
