/*
 * Holds events back and sends them on in batches. A tracked event or screen view passes the
 * feature flag, goes into the storage and starts a timer unless one is running. When the timer
 * fires, all that waits is taken from the storage and handed to the repository in slices. Events
 * left by an earlier run start a timer in the same way. An install referrer is held in memory for
 * as long as the customer's id is unknown.
 */
import {
  type Dimensions,
  type EventDetails,
  type GlobalTrackingProperties,
  type IFeatureFlagRepository,
  instantAt,
  type Logger,
  toIsoText,
  toLocal,
} from 'sarvo_shared_core';
import type { EventData } from '../../domain/EventData.ts';
import { type Moment, momentOf, type TrackingChannel } from '../../domain/TrackingChannel.ts';
import type { EventSwitch } from '../channels/ChannelTable.ts';
import { globalDimensions } from '../channels/globalDimensions.ts';
import type { ForvarderEventStorage } from './ForvarderEventStorage.ts';
import type { ForwarderRepository } from './ForwarderRepository.ts';

interface ForwarderOptions {
  /** As they are now. */
  readonly properties: GlobalTrackingProperties;
  /**
   * Judges the typed event, not its name, and trackEvent drops what it refuses.
   */
  readonly takes: EventSwitch;
  readonly flags: Pick<IFeatureFlagRepository, 'hasFeatureFlag'>;
  readonly logger: Logger;
  readonly repository: Pick<ForwarderRepository, 'logBulk'>;
  readonly storage: ForvarderEventStorage;
}

const batchMilliseconds = 5000;
const longestBatch = 99;

/** Sends the lender's own collector a copy of the events, five seconds' worth at a time. */
export class ForwarderEventTrackingService implements TrackingChannel {
  readonly name = 'forwarder';
  readonly #options: ForwarderOptions;
  #isBatchOpen = false;
  #pendingReferrer: string | undefined;

  constructor(options: ForwarderOptions) {
    this.#options = options;
    void this.#sendSaved();
  }

  async trackEvent(
    eventName: string,
    properties: Dimensions,
    { event, userProperty }: EventDetails,
    moment: Moment,
  ): Promise<void> {
    if (!this.#options.takes(event)) return;
    const { category, label1: label } = properties;
    await this.#add({ eventName, category, label, properties, userProperties: userProperty }, moment);
  }

  /**
   * Screen views do not pass through `takes`; the feature flag alone can hold them back.
   */
  async trackScreenEvent(screenName: string, userProperty: Dimensions, moment: Moment): Promise<void> {
    const category = 'screen_view';
    const properties = { category, action: 'view', label1: screenName };
    const event = { eventName: category, category, label: screenName, properties };
    await this.#add({ ...event, userProperties: userProperty }, moment);
  }

  async setUser(): Promise<void> {
    const referrer = this.#pendingReferrer;
    // Cleared before the call, because trackInstallReferrer puts the referrer back if there is
    // still no id. Clearing it afterwards would lose it.
    this.#pendingReferrer = undefined;
    if (referrer !== undefined) await this.trackInstallReferrer(referrer);
  }

  /** Waits for the customer's id where there is none yet. */
  async trackInstallReferrer(referrer: string): Promise<void> {
    const { properties } = this.#options;
    const { userId } = properties;
    if (userId === undefined) {
      // A later referrer replaces one that still waits.
      this.#pendingReferrer = referrer;
      return;
    }
    const category = 'android_install';
    await this.trackEvent(
      category,
      { category, label1: referrer },
      { event: 'appAndroidGooglePlayInstall', userProperty: { Prop_userid: userId } },
      momentOf(properties),
    );
  }

  async #add(event: Omit<EventData, 'timestamp'>, moment: Moment): Promise<void> {
    const { flags, logger, storage } = this.#options;
    const timestamp = toIsoText(toLocal(instantAt(moment.time)));
    const userProperties = withGlobal(event.userProperties, moment);
    const isEnabled = await flags.hasFeatureFlag('us_17968_events_gapp_to_dwh');
    // A failed flag lookup counts as switched off: the event is dropped, not stored for later.
    if (isEnabled.isErr()) logger.i('trackEvent: forwardLogger is disabled by FF');
    if (!isEnabled.unwrapOr(false)) return;
    storage.insertEventData({ ...event, timestamp, userProperties });
    this.#openBatch();
  }

  /** What the last run could not send. */
  async #sendSaved(): Promise<void> {
    if (await this.#options.storage.hasSaved()) this.#openBatch();
  }

  #openBatch(): void {
    if (this.#isBatchOpen) return;
    this.#isBatchOpen = true;
    setTimeout(() => {
      // Cleared before forwarding, so that an event that comes meanwhile starts a timer of its
      // own.
      this.#isBatchOpen = false;
      void this.#forward();
    }, batchMilliseconds);
  }

  async #forward(): Promise<void> {
    const { storage, repository } = this.#options;
    const events = await storage.takeEventData();
    // 250 events are cut at 0, 99 and 198 into slices of 99, 99 and 52. An empty list makes no
    // request.
    for (let start = 0; start < events.length; start += longestBatch) {
      // Not awaited, so a slice does not wait for the answer to the one before.
      void repository.logBulk(events.slice(start, start + longestBatch));
    }
  }
}

/** The global dimensions replace an event's own, of which the empty ones are left out. */
function withGlobal(userProperty: Dimensions, moment: Moment): Dimensions {
  const { cuid } = moment.global;
  const own = Object.entries(userProperty).filter(([, value]) => value !== '');
  // The order decides: an own Prop_userid 'a' gives way to a global 'b'. Where the global one is
  // undefined it is absent here, and 'a' stays.
  const all = { ...Object.fromEntries(own), ...globalDimensions(moment) };
  return cuid === undefined ? all : { ...all, Prop_clientid: cuid };
}
