/*
 * Sends events and screens to the SAS collector and keeps its tenant and identity in step with the
 * user. Events are not filtered by the event table, which serves only to find their codes. A
 * change of user first chooses the tenant, then attaches or detaches the identity, and for a known
 * customer ends with an event that asks for new offers. These changes go through #inTurn, because
 * two of them running at once would mix their steps on the one collector.
 */
import { inTurn } from 'sarvo_bloc';
import type { Dimensions, EventDetails, TrackedUser } from 'sarvo_shared_core';
import type { SasCollector } from 'sas_collector';
import type { TiroTrackingSettings } from '../../domain/TiroTrackingSettings.ts';
import type { TrackingChannel } from '../../domain/TrackingChannel.ts';
import type { ChannelTable } from './ChannelTable.ts';

interface Sas360Options {
  readonly collector: SasCollector;
  readonly settings: TiroTrackingSettings['sas360'];
  readonly codeOf: ChannelTable['codeOf'];
}

/** Feeds marketing, which wants all events. The lender's own staff have a tenant of their own there. */
export class Sas360EventTrackingService implements TrackingChannel {
  readonly name = 'sas360';
  readonly #options: Sas360Options;
  #tenant: 'production' | 'test' | undefined;
  /** The tenant changes in several steps. */
  readonly #inTurn = inTurn();

  constructor(options: Sas360Options) {
    this.#options = options;
  }

  async trackEvent(
    name: string,
    properties: Dimensions,
    { event, userProperty }: EventDetails,
  ): Promise<void> {
    const { collector, codeOf } = this.#options;
    const eventName = codeOf(event) ?? name;
    await collector.addAppEvent(eventName, { ...properties, ...userProperty });
  }

  async trackScreenEvent(screenName: string): Promise<void> {
    const { collector, settings } = this.#options;
    if (!settings.skippedScreens.includes(screenName)) await collector.addScreenEvent(screenName);
  }

  setUser(user: TrackedUser): Promise<void> {
    return this.#inTurn(() => this.#changeUser(user));
  }

  async #changeUser({ isInsider, cuid }: TrackedUser): Promise<void> {
    // The tenant comes first, because a switch shuts the collector down; an identity attached
    // earlier would belong to the old tenant.
    await this.#chooseTenant(isInsider ? 'test' : 'production');
    const { collector } = this.#options;
    // Without a cuid there is nobody to attach, so the event for new offers is not sent either.
    if (!cuid) {
      await collector.detachIdentity();
      return;
    }
    await collector.attachIdentity(cuid);
    const category = 'dashboard';
    // Sent after the identity is attached, and on every change to a user with a cuid, even if the
    // tenant stays the same.
    await this.trackEvent(
      category,
      { category, action: 'view', label1: 'sas_recalculate_offers_after_login' },
      { event: 'sasRecalculateCustomerOffers', userProperty: {} },
    );
  }

  async #chooseTenant(tenant: 'production' | 'test'): Promise<void> {
    const { collector, settings } = this.#options;
    // #tenant counts only while the collector says that one is set; otherwise the tenant is set
    // again, even if it is the same. For staff, staff, customer the steps are: set test, do
    // nothing, shut down and set production.
    if (collector.isTenantSet) {
      if (this.#tenant === tenant) return;
      await collector.shutdown();
    }
    this.#tenant = tenant;
    const { name, id, endpoint } = settings[tenant];
    await collector.setTenant({ tagServer: endpoint, appId: name, tenantId: id });
    await collector.setPushNotificationChannelId();
  }
}
