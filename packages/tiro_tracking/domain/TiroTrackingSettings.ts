import type { EventTrackingOption } from './TrackingChannel.ts';

/** Which analytics back-ends a market feeds, and by what they know the app. */
export interface TiroTrackingSettings {
  readonly enabledChannels: readonly EventTrackingOption[];
  /** Takes the events of the browser; empty where they go nowhere. */
  readonly browserAnalyticsUrl: string;
  readonly ga360: {
    readonly trackingId: string;
    /** The numbers that the dimensions have there. Others are not sent. */
    readonly dimensions: Readonly<Record<string, number>>;
  };
  readonly sas360: {
    readonly production: SasTenantConfig;
    /** For the lender's own staff. */
    readonly test: SasTenantConfig;
    readonly skippedScreens: readonly string[];
  };
}

interface SasTenantConfig {
  readonly name: string;
  readonly id: string;
  readonly endpoint: string;
}
