import type { Dimensions } from 'sarvo_shared_core';

/** The web-analytics tracker, reached through the app's own native module "ga360_plugin". */
export interface IGa360Plugin {
  /** Answers whether the tracker is ready. */
  init(options: { readonly trackingId: string }): Promise<boolean | null>;
  trackEvent(event: {
    readonly eventName: string;
    readonly properties: Dimensions;
    readonly userProperty: NumberedDimensions;
  }): Promise<void>;
  trackScreenEvent(event: {
    readonly screenName: string;
    readonly userProperty: NumberedDimensions;
  }): Promise<void>;
  trackInstallReferrer(referrer: { readonly referrerUrl: string }): Promise<void>;
  trackCampaignFromUrl(campaign: { readonly campaignUrl: string }): Promise<void>;
  /** By what the tracker knows this installation. */
  getClientId(): Promise<string>;
}

export type NumberedDimensions = Readonly<Record<number, string>>;
