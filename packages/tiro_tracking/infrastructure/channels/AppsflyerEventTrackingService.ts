/*
 * Passes events to the attribution service under their short code from the event table, or under
 * their own name where they have none. Events have to pass the channel's switch first; screens
 * have no such check and are sent under the screen's name.
 */
import type { Dimensions, EventDetails, IAppsflyerService, TrackedUser } from 'sarvo_shared_core';
import type { TrackingChannel } from '../../domain/TrackingChannel.ts';
import type { ChannelTable, EventSwitch } from './ChannelTable.ts';

interface AppsflyerOptions {
  readonly attribution: IAppsflyerService;
  readonly takes: EventSwitch;
  readonly codeOf: ChannelTable['codeOf'];
}

const longestName = 45;

/** Tells the install-attribution service what became of the customers that campaigns brought. */
export class AppsflyerEventTrackingService implements TrackingChannel {
  readonly name = 'appsflyer';
  readonly #options: AppsflyerOptions;

  constructor(options: AppsflyerOptions) {
    this.#options = options;
  }

  async trackEvent(
    name: string,
    properties: Dimensions,
    { event, userProperty }: EventDetails,
  ): Promise<void> {
    const { attribution, takes, codeOf } = this.#options;
    if (!takes(event)) return;
    const eventName = codeOf(event) ?? name;
    // A name of 45 characters goes out whole, while one of 46 is cut to its first 44. Where both
    // maps have a key, the user property wins.
    await attribution.logEvent(
      eventName.length > longestName ? eventName.slice(0, longestName - 1) : eventName,
      { ...properties, ...userProperty },
    );
  }

  async trackScreenEvent(screenName: string, userProperty: Dimensions): Promise<void> {
    await this.#options.attribution.logEvent(screenName, userProperty);
  }

  /**
   * The id is passed on as it is, also when it is empty.
   */
  async setUser({ userId }: TrackedUser): Promise<void> {
    await this.#options.attribution.setCustomerUserId(userId);
  }
}
