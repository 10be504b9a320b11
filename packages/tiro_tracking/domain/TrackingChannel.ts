import type { Dimensions, EventDetails, TrackedUser } from 'sarvo_shared_core';

/** The back-ends that a market can feed. The lender's own collector goes with "googleAnalytics360". */
export type EventTrackingOption =
  | 'firebase'
  /** Reports crashes; takes no events. */
  | 'crashlytics'
  | 'googleAnalytics360'
  | 'facebook'
  | 'sas360'
  | 'appsflyer';

/** One analytics back-end. It decides by itself which events it takes. */
export interface TrackingChannel {
  readonly name: EventTrackingOption | 'forwarder';
  init?(): Promise<void>;
  trackEvent(name: string, properties: Dimensions, details: EventDetails): Promise<void>;
  trackScreenEvent(screenName: string, userProperty: Dimensions): Promise<void>;
  setUser?(user: TrackedUser): Promise<void>;
  trackInstallReferrer?(referrer: string): Promise<void>;
  trackCampaignFromUrl?(url: string): Promise<void>;
}
