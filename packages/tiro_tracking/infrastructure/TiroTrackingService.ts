/*
 * Builds the app's own analytics events and hands them to the base tracking service with facts
 * about the customer attached. Most events go through trackWithUser, which drops unknown
 * dimensions and asks trackEvent for a fixed pair of user dimensions. trackEvent looks these up,
 * merges them into the event's property map and sends the result. The VAS event skips that path,
 * because it needs another choice of user dimensions. Sending waits for the lookups, so an event
 * leaves only after the repositories have answered.
 */
import type { IIdentityRepository } from 'sarvo_auth';
import { token } from 'sarvo_core';
import {
  type AnalyticsEvent,
  type Dimensions,
  type EventTrackingService,
  type ICurrentUserRepository,
  SarvoTrackingService,
} from 'sarvo_shared_core';

interface TiroTrackingServices {
  readonly events: EventTrackingService;
  readonly currentUser: Pick<ICurrentUserRepository, 'isInsider' | 'getCurrentUser'>;
  readonly identity: Pick<IIdentityRepository, 'isExistingUser'>;
}

type UserDimension = 'cd_isprod' | 'cd_signon_status' | 'Prop_user_type';
type NamedEvent = Pick<AnalyticsEvent, 'event' | 'action' | 'label'>;

/**
 * Prop_user_type is not among them, so trackWithUser never makes the identity repository look up
 * whether the customer exists.
 */
const userDimensions: readonly UserDimension[] = ['cd_isprod', 'cd_signon_status'];

/** Those that are not known are left out. */
export type KnownDimensions = Readonly<Record<string, string | undefined>>;

/**
 * Only undefined is dropped: { a: '', b: undefined } becomes { a: '' }. Callers that want empty
 * text left out must turn it into undefined first.
 */
export const known = (dimensions: KnownDimensions): Dimensions =>
  Object.fromEntries(
    Object.entries(dimensions).filter((entry): entry is [string, string] => entry[1] !== undefined),
  );

/** Those of events that belong to no journey. */
export const appDimensions: Dimensions = {
  Prop_clientid: '',
  Prop_userid: '',
  Prop_journey_type: 'TIRO',
  Prop_property_type: 'app_tiro',
};

/** What all of the app's own events carry, and those of screens that have no tracking service of their own. */
export class TiroTrackingService extends SarvoTrackingService {
  readonly #services: TiroTrackingServices;

  constructor(services: TiroTrackingServices) {
    // The spread makes a new object, so the exported appDimensions stays without a timestamp.
    super(services.events, { ...appDimensions, Prop_epoch_timestamp: String(Date.now()) });
    this.#services = services;
  }

  /** "0" for the lender's own staff. */
  async isProdDimension(): Promise<string> {
    return (await this.#services.currentUser.isInsider()) ? '0' : '1';
  }

  async userSignOnStatus(): Promise<string> {
    // Both a missing user and a user without a sign-on state count as 'anonymous'.
    return (await this.#services.currentUser.getCurrentUser())?.signOnState ?? 'anonymous';
  }

  async existingUser(): Promise<string> {
    return (await this.#services.identity.isExistingUser()) ? 'existing_user' : 'new_user';
  }

  /** `customDimensions` names what is to be told of the customer. */
  async trackEvent({
    customDimensions = [],
    ...event
  }: AnalyticsEvent & { readonly customDimensions?: readonly UserDimension[] }): Promise<void> {
    // If a lookup fails, the promise rejects here and the event is not sent.
    const user = await this.userDimensions(customDimensions);
    // The looked-up values come last, so they win over the same keys in the event's own map.
    this.trackAnalyticsEvent({ ...event, userPropertyMap: { ...event.userPropertyMap, ...user } });
  }

  /**
   * Asks only for the dimensions named, one after the other. An empty list gives an empty object
   * and calls no repository.
   */
  async userDimensions(names: readonly UserDimension[]): Promise<Dimensions> {
    const dimensions: Partial<Record<UserDimension, string>> = {};
    if (names.includes('cd_isprod')) dimensions.cd_isprod = await this.isProdDimension();
    if (names.includes('cd_signon_status')) dimensions.cd_signon_status = await this.userSignOnStatus();
    if (names.includes('Prop_user_type')) dimensions.Prop_user_type = await this.existingUser();
    return dimensions;
  }

  /** Sends an event, and with it what kind of customer it is about. */
  trackWithUser(event: AnalyticsEvent, own: KnownDimensions = {}): Promise<void> {
    // The own dimensions take the place of any userPropertyMap that the event brings along; the
    // two are not merged.
    return this.trackEvent({ ...event, userPropertyMap: known(own), customDimensions: userDimensions });
  }

  trackHomeDashboardEvent(event: NamedEvent): Promise<void> {
    return this.trackWithUser({ ...event, category: 'home_dashboard' });
  }

  trackFeedbackEvent({
    feedbackId,
    featureFeedbackText,
    negativeFeedbackText,
    ...event
  }: Omit<AnalyticsEvent, 'userPropertyMap'> & {
    readonly feedbackId: string | undefined;
    readonly featureFeedbackText?: string | undefined;
    readonly negativeFeedbackText?: string | undefined;
  }): Promise<void> {
    // Empty text becomes undefined, which trackWithUser then drops. Feedback '7' with two empty
    // texts carries cd_feedback_id and neither of the text dimensions.
    return this.trackWithUser(event, {
      cd_feedback_id: feedbackId || undefined,
      cd_neg_feedback_text: negativeFeedbackText || undefined,
      cd_feature_feedback_text: featureFeedbackText || undefined,
    });
  }

  async trackVasEvent(event: Pick<AnalyticsEvent, 'category' | 'action' | 'label'>): Promise<void> {
    // Sends directly, because cd_loan_type has to be in the map as well and Prop_user_type is
    // wanted in place of the sign-on status.
    const user = await this.userDimensions(['cd_isprod', 'Prop_user_type']);
    this.trackAnalyticsEvent({ ...event, userPropertyMap: { ...user, cd_loan_type: '' } });
  }
}
export const TiroTrackingServiceToken = token<TiroTrackingService>('TiroTrackingService');
