/*
 * Sends events to the social SDK, with the current user's id added to their parameters. Some names
 * are also reported as one of the network's standard events, before the plain one. The table's
 * switch decides by the event, whereas the standard form is looked up by the name, so an event
 * needs both to be sent twice. Screens pass neither check.
 */
import type { Dimensions, EventDetails } from 'sarvo_shared_core';
import type { Moment, TrackingChannel } from '../../domain/TrackingChannel.ts';
import type { ISocialEvents } from '../sdks/ISocialEvents.ts';
import type { EventSwitch } from './ChannelTable.ts';

interface FacebookOptions {
  readonly social: ISocialEvents;
  readonly takes: EventSwitch;
}

/** Events that the network also wants to hear as its own standard ones. */
const standardEvents: Readonly<
  Record<string, 'logViewContent' | 'logAddToCart' | 'logAddToWishlist' | 'logPurchase'>
> = {
  user_action_loan_product: 'logViewContent',
  user_action_pellor_card_limit: 'logAddToCart',
  user_action_lumar_card_limit: 'logPurchase',
  'user_action_Flexible Personal Loan': 'logAddToWishlist',
  'user_action_Pellor Card': 'logAddToWishlist',
  'user_action_Personal Loan': 'logAddToWishlist',
};

export class FacebookEventTrackingService implements TrackingChannel {
  readonly name = 'facebook';
  readonly #options: FacebookOptions;

  constructor(options: FacebookOptions) {
    this.#options = options;
  }

  async trackEvent(
    name: string,
    properties: Dimensions,
    { event, userProperty }: EventDetails,
    moment: Moment,
  ): Promise<void> {
    const { social, takes } = this.#options;
    if (!takes(event)) return;
    const parameters = withUser({ ...properties, ...userProperty }, moment);
    const standard = standardEvents[name];
    // logPurchase takes other arguments than the remaining three, which can share one call.
    if (standard === 'logPurchase') await social.logPurchase({ amount: 0, currency: 'xzy', parameters });
    else if (standard)
      await social[standard]({ content: parameters, id: '', type: '', currency: '', price: 0 });
    // Runs for standard events too: user_action_loan_product gives logViewContent and then
    // logEvent. The calls are awaited in turn, so a failed standard call keeps this one from being
    // made.
    await social.logEvent(name, parameters);
  }

  async trackScreenEvent(screenName: string, userProperty: Dimensions, moment: Moment): Promise<void> {
    await this.#options.social.logEvent(screenName, withUser(userProperty, moment));
  }
}

/**
 * The id from the moment replaces an event's own: Prop_userid '' becomes 'u-1' when the global
 * user is 'u-1'. Only an undefined id leaves the parameters as they are.
 */
function withUser(parameters: Dimensions, { global: { userId } }: Moment): Dimensions {
  return userId === undefined ? parameters : { ...parameters, Prop_userid: userId };
}
