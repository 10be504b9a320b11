/*
 * Reports events and screens to the Google Analytics 360 plugin, which knows custom dimensions by
 * number and not by name. Both paths go through #numbered, which joins the event's dimensions with
 * the global ones and translates the keys with the market's settings. It may have to wait for the
 * client id, so the plugin can get an event later than other channels do. Referrers and campaign
 * links are handed over whole.
 */
import type { Dimensions, EventDetails } from 'sarvo_shared_core';
import type { TiroTrackingSettings } from '../../domain/TiroTrackingSettings.ts';
import type { Moment, TrackingChannel } from '../../domain/TrackingChannel.ts';
import type { IGa360Plugin, NumberedDimensions } from '../sdks/IGa360Plugin.ts';
import type { EventSwitch } from './ChannelTable.ts';
import { globalDimensions } from './globalDimensions.ts';

interface GoogleAnalytics360Options {
  readonly plugin: IGa360Plugin;
  readonly settings: TiroTrackingSettings['ga360'];
  readonly takes: EventSwitch;
}

export class GoogleAnalytics360EventTrackingService implements TrackingChannel {
  readonly name = 'googleAnalytics360';
  readonly #options: GoogleAnalytics360Options;

  constructor(options: GoogleAnalytics360Options) {
    this.#options = options;
  }

  async init(): Promise<void> {
    const { plugin, settings } = this.#options;
    const isReady = await plugin.init({ trackingId: settings.trackingId });
    // The plugin tells of a failed start by its result. Throwing turns that into a rejection that
    // the caller can handle.
    if (!isReady) throw new Error('The tracker is not ready');
  }

  async trackEvent(
    eventName: string,
    properties: Dimensions,
    { event, userProperty }: EventDetails,
    moment: Moment,
  ): Promise<void> {
    const { plugin, takes } = this.#options;
    // Checked before the dimensions are built, so that an event not meant for this channel does
    // not ask for the client id.
    if (!takes(event)) return;
    const numbered = await this.#numbered(userProperty, moment);
    await plugin.trackEvent({ eventName, properties, userProperty: numbered });
  }

  async trackScreenEvent(screenName: string, userProperty: Dimensions, moment: Moment): Promise<void> {
    const numbered = await this.#numbered(userProperty, moment);
    await this.#options.plugin.trackScreenEvent({ screenName, userProperty: numbered });
  }

  trackInstallReferrer(referrerUrl: string): Promise<void> {
    return this.#options.plugin.trackInstallReferrer({ referrerUrl });
  }

  trackCampaignFromUrl(campaignUrl: string): Promise<void> {
    return this.#options.plugin.trackCampaignFromUrl({ campaignUrl });
  }

  /** The global dimensions replace an event's own. Those without a number are left out. */
  async #numbered(userProperty: Dimensions, moment: Moment): Promise<NumberedDimensions> {
    const { plugin, settings } = this.#options;
    // The spread order is the reverse of Firebase's: the global value wins whatever the event
    // says. The result is a new object, so setting the client id below leaves the event's map
    // unchanged.
    const all = { ...userProperty, ...globalDimensions(moment) };
    // The plugin is asked only where the market has a number for the client id. An empty answer
    // leaves the value that is already there.
    const clientId = 'Prop_clientid' in settings.dimensions ? await plugin.getClientId() : '';
    if (clientId) all.Prop_clientid = clientId;
    // With number 2 set for Prop_userid, the value 'u-1' is sent as { 2: 'u-1' }. A name that the
    // settings lack gets undefined here and is filtered out next.
    const numbered = Object.entries(all).map(([key, value]) => [settings.dimensions[key], value] as const);
    return Object.fromEntries(numbered.filter(([number]) => number !== undefined));
  }
}
