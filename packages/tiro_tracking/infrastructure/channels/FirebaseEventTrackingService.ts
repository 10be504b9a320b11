/*
 * Logs events, screens, users and campaigns with Firebase Analytics. The SDK holds user properties
 * apart from events, so each event or screen first sets those that apply to it and is logged right
 * after. Campaigns take a separate call, and their keys are kept out of the user properties.
 */
import type { Dimensions, EventDetails, TrackedUser } from 'sarvo_shared_core';
import type { Moment, TrackingChannel } from '../../domain/TrackingChannel.ts';
import { campaignIn, isCampaignKey } from '../campaign.ts';
import type { IFirebaseAnalytics } from '../sdks/IFirebaseAnalytics.ts';
import type { EventSwitch } from './ChannelTable.ts';
import { globalDimensions } from './globalDimensions.ts';

interface FirebaseOptions {
  readonly analytics: IFirebaseAnalytics;
  readonly takes: EventSwitch;
}

/**
 * Taken out of the global dimensions only. An event that brings a value of its own for one of
 * these still sends it.
 */
const notSent = ['cd_offerid', 'cd_loan_type'];

export class FirebaseEventTrackingService implements TrackingChannel {
  readonly name = 'firebase';
  readonly #options: FirebaseOptions;

  constructor(options: FirebaseOptions) {
    this.#options = options;
  }

  async trackEvent(
    name: string,
    properties: Dimensions,
    { event, userProperty }: EventDetails,
    moment: Moment,
  ): Promise<void> {
    const { analytics, takes } = this.#options;
    if (!takes(event)) return;
    const { category, label1 } = properties;
    // Category 'home_dashboard' with label1 'inbox' is logged as 'home_dashboard_inbox'. If either
    // is missing, the event keeps its name.
    const hasLabel = category !== undefined && label1 !== undefined;
    // Both calls start in this order with no await between them. The properties must stay first,
    // or the event would be logged with those of an earlier one.
    await Promise.all([
      this.#setUserProperties(userProperty, moment),
      analytics.logEvent(hasLabel ? `${category}_${label1}` : name, properties),
    ]);
  }

  async trackScreenEvent(screenName: string, userProperty: Dimensions, moment: Moment): Promise<void> {
    await Promise.all([
      this.#setUserProperties(userProperty, moment),
      this.#options.analytics.logScreenView(screenName),
    ]);
  }

  async setUser({ userId }: TrackedUser): Promise<void> {
    // An empty id, as set when nobody is signed in, becomes null.
    await this.#options.analytics.setUserId(userId || null);
  }

  trackInstallReferrer(referrer: string): Promise<void> {
    // The referrer is treated as a bare query string. The question mark lets campaignIn read it
    // like the query of a link.
    return this.trackCampaignFromUrl(`?${referrer}`);
  }

  async trackCampaignFromUrl(url: string): Promise<void> {
    const campaign = campaignIn(url);
    if (campaign === undefined) return;
    // A key that the link lacks is sent as an empty string.
    const value = (key: string) => campaign[`utm_${key}`] ?? '';
    await this.#options.analytics.logCampaignDetails({
      source: value('source'),
      medium: value('medium'),
      campaign: value('campaign'),
      term: value('term'),
      content: value('content'),
    });
  }

  /**
   * An event's own dimensions replace the global ones, unless they are empty. Campaigns are told apart. They hold for all
   * that is logged next: whoever waited for them would log with those of a later event.
   */
  #setUserProperties(userProperty: Dimensions, moment: Moment): Promise<void> {
    const global = globalDimensions(moment);
    const sent = Object.entries(global).filter(([key]) => !notSent.includes(key));
    // An empty Prop_userid does not overwrite a global 'u-1', but an empty value under a key that
    // the global dimensions lack is kept.
    const own = Object.entries(userProperty).filter(
      ([key, value]) => !isCampaignKey(key) && (value !== '' || !(key in global)),
    );
    return this.#options.analytics.setUserProperties(Object.fromEntries([...sent, ...own]));
  }
}
