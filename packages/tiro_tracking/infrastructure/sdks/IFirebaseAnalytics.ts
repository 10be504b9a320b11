import type { Dimensions } from 'sarvo_shared_core';

/**
 * The web-analytics SDK. A build for phones brings it as a native module of the name "KubFirebaseAnalytics". Nobody waits
 * for its answers: calls must take effect in the order in which they are made.
 */
export interface IFirebaseAnalytics {
  /** For all events from then on. */
  setUserProperties(properties: Dimensions): Promise<void>;
  logEvent(name: string, parameters: Dimensions): Promise<void>;
  logScreenView(screenName: string): Promise<void>;
  /** Another user begins without the last one's properties. */
  setUserId(id: string | null): Promise<void>;
  logCampaignDetails(details: CampaignDetails): Promise<void>;
}

export type CampaignDetails = Readonly<Record<'source' | 'medium' | 'campaign' | 'term' | 'content', string>>;
