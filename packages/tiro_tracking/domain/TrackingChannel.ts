import type { Dimensions, EventDetails, GlobalTrackingProperties, TrackedUser } from 'sarvo_shared_core';

/** The back-ends that a market can feed. The lender's own collector goes with "googleAnalytics360". */
export type EventTrackingOption =
  | 'firebase'
  /** Reports crashes; takes no events. */
  | 'crashlytics'
  | 'googleAnalytics360'
  | 'facebook'
  | 'sas360'
  | 'appsflyer';

/** When something happened, and the global properties as they were then. It may be sent much later. */
export interface Moment {
  /** In milliseconds since 1970. */
  readonly time: number;
  readonly global: Readonly<GlobalTrackingProperties>;
}

export const momentOf = (global: GlobalTrackingProperties): Moment => ({
  time: Date.now(),
  global: { ...global },
});

/** One analytics back-end. It decides by itself which events it takes. */
export interface TrackingChannel {
  readonly name: EventTrackingOption | 'forwarder';
  init?(): Promise<void>;
  trackEvent(name: string, properties: Dimensions, details: EventDetails, moment: Moment): Promise<void>;
  trackScreenEvent(screenName: string, userProperty: Dimensions, moment: Moment): Promise<void>;
  setUser?(user: TrackedUser): Promise<void>;
  trackInstallReferrer?(referrer: string): Promise<void>;
  trackCampaignFromUrl?(url: string): Promise<void>;
}
