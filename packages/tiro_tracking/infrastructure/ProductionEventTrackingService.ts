/*
 * Turns each tracking call into a task that LateChannels runs for every channel, at once or after
 * loading. The properties object is shared state: users and campaigns are written into it in
 * place, and later events read it. It has to be updated before the channels are used, since
 * LateChannels takes its copy of the properties it holds at that call.
 */
import type {
  Dimensions,
  EventDetails,
  EventTrackingService,
  GlobalTrackingProperties,
  TrackedUser,
} from 'sarvo_shared_core';
import { campaignIn } from './campaign.ts';
import type { LateChannels } from './LateChannels.ts';

/** What a customer's journeys leave behind. */
const noJourney = {
  journeyType: undefined,
  loanType: undefined,
  offerId: undefined,
  contractNumber: undefined,
  transactionNumber: undefined,
};

/** Hands every event to each of the market's channels, and keeps what goes along with all events. */
export class ProductionEventTrackingService implements EventTrackingService {
  readonly #properties: GlobalTrackingProperties;
  readonly #channels: LateChannels;

  constructor(properties: GlobalTrackingProperties, channels: LateChannels) {
    this.#properties = properties;
    this.#channels = channels;
  }

  trackEvent(name: string, properties: Dimensions, { event, userProperty }: EventDetails): void {
    // Completed outside the task, so an event that waits keeps the timestamp and campaign of its
    // own time.
    const details = { event, userProperty: this.#complete(userProperty) };
    this.#channels.use((channel, moment) => channel.trackEvent(name, properties, details, moment));
  }

  trackScreenEvent(screenName: string, userProperty: Dimensions): void {
    const dimensions = this.#complete(userProperty);
    this.#channels.use((channel, moment) => channel.trackScreenEvent(screenName, dimensions, moment));
  }

  setUser(user: TrackedUser): void {
    const { isExistingUser, isInsider, userId, cuid, phoneNumber } = user;
    const userType = isExistingUser ? 'existing_user' : 'new_user';
    const lastUserId = this.#properties.userId;
    // Journey data goes when one known user follows another. From no user to "u-1" it stays; from
    // "u-1" to "u-2" it is cleared, so it cannot be counted to the wrong customer.
    if (lastUserId && lastUserId !== userId) Object.assign(this.#properties, noJourney);
    // Comes after the comparison above, which needs the previous userId.
    Object.assign(this.#properties, { userId, isInsider, cuid, phoneNumber, userType });
    this.#channels.use((channel) => channel.setUser?.(user));
  }

  trackInstallReferrer(referrer: string): void {
    this.#channels.use((channel) => channel.trackInstallReferrer?.(referrer));
  }

  trackCampaignFromUrl(url: string): void {
    const campaign = campaignIn(url);
    // A link without a campaign leaves the earlier campaign in place.
    if (campaign === undefined) return;
    this.#properties.utmProperties = campaign;
    this.#channels.use((channel) => channel.trackCampaignFromUrl?.(url));
  }

  /**
   * The campaign is spread last, so its values win where names are equal.
   */
  #complete(userProperty: Dimensions): Dimensions {
    const { isInsider, utmProperties } = this.#properties;
    return {
      ...userProperty,
      Prop_epoch_timestamp: String(Date.now()),
      cd_isprod: isInsider ? '1' : '0',
      ...utmProperties,
    };
  }
}
