import { randomUuid } from 'kub_platform';
import type { Dimensions } from 'sarvo_shared_core';
import type { CampaignDetails, IFirebaseAnalytics } from './IFirebaseAnalytics.ts';

/** Posts each event as JSON. The browser sends it by itself, also when the page is closed meanwhile. */
export class BrowserAnalytics implements IFirebaseAnalytics {
  readonly #url: string;
  readonly #clientId = randomUuid();
  #userId: string | undefined;
  #userProperties: Dimensions = {};

  constructor(url: string) {
    this.#url = url;
  }

  /** Each event brings all that holds for it: what was cleared before it is gone. */
  async setUserProperties(properties: Dimensions): Promise<void> {
    this.#userProperties = properties;
  }

  async setUserId(id: string | null): Promise<void> {
    const userId = id ?? undefined;
    if (userId !== this.#userId) this.#userProperties = {};
    this.#userId = userId;
  }

  async logEvent(name: string, parameters: Dimensions): Promise<void> {
    const client = { clientId: this.#clientId, userId: this.#userId, userProperties: this.#userProperties };
    navigator.sendBeacon(this.#url, JSON.stringify({ name, parameters, ...client }));
  }

  logScreenView(screenName: string): Promise<void> {
    return this.logEvent('screen_view', { screenName });
  }

  logCampaignDetails(details: CampaignDetails): Promise<void> {
    return this.logEvent('campaign_details', details);
  }
}
