/*
 * Turns tracking calls into events for `EventTrackingService`. The view, click and enter methods
 * fix the action and go through `trackAnalyticsEvent`, which merges the dimensions and passes the
 * event on; the two error methods build their label first and then use the view and click methods.
 * Screen events skip that path but get the same default dimensions.
 */
import { token } from 'sarvo_core';
import type { Dimensions, EventDetails, EventTrackingService } from './EventTrackingService.ts';
import { getFormattedAnalyticsText } from './getFormattedAnalyticsText.ts';

export interface AnalyticsEvent {
  readonly action: string;
  readonly category: string;
  readonly label: string;
  readonly event?: EventDetails['event'];
  readonly userPropertyMap?: Dimensions | undefined;
}

type EventOfAction = Omit<AnalyticsEvent, 'action'>;

/** Sends analytics events. A package's own tracking service extends it with a method for each of its events. */
export class SarvoTrackingService {
  readonly #events: EventTrackingService;
  readonly #defaultDimensions: Dimensions;

  /** `defaultDimensions` go with every event; an event's own replace them. */
  constructor(events: EventTrackingService, defaultDimensions: Dimensions = {}) {
    this.#events = events;
    this.#defaultDimensions = defaultDimensions;
  }

  trackAnalyticsEvent({ action, category, label, event, userPropertyMap }: AnalyticsEvent): void {
    // The later spread wins, so an event's own value replaces the default; spreading undefined
    // adds nothing.
    const userProperty = { ...this.#defaultDimensions, ...userPropertyMap };
    // The category doubles as the event's name, and the label travels as `label1`.
    this.#events.trackEvent(category, { category, action, label1: label }, { event, userProperty });
  }

  trackViewEvent(event: EventOfAction): void {
    this.trackAnalyticsEvent({ ...event, action: 'view' });
  }

  trackClickEvent(event: EventOfAction): void {
    this.trackAnalyticsEvent({ ...event, action: 'click' });
  }

  trackEnterEvent(event: EventOfAction): void {
    this.trackAnalyticsEvent({ ...event, action: 'enter' });
  }

  /** A screen failed to load. */
  trackGenericErrorView(screenName: string): void {
    // The prefix is added before formatting, so "Home page" gives "error_home_page".
    const label = getFormattedAnalyticsText(`error_${screenName}`);
    this.trackViewEvent({ category: 'error_view', label, event: 'genericError' });
  }

  /** The customer tries again to load it. */
  trackErrorReloadClick(screenName: string): void {
    const label = getFormattedAnalyticsText(`reload_${screenName}`);
    this.trackClickEvent({ category: 'user_action_universal_error', label });
  }

  trackScreenEvent(screenName: string, userPropertyMap?: Dimensions): void {
    this.#events.trackScreenEvent(screenName, { ...this.#defaultDimensions, ...userPropertyMap });
  }
}
/**
 * The class already takes the plain name as a value, so the token needs another.
 */
export const SarvoTrackingServiceToken = token<SarvoTrackingService>('SarvoTrackingService');
