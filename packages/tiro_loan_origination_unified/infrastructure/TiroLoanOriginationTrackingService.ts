/*
 * Turns a typed event name into a complete analytics event and passes it to the base class for
 * sending. The table of events is flattened once, when the module loads, into a map by event name;
 * track looks a row up there and fills the placeholders in its category and label. The global
 * tracking properties are shared state: nameJourney writes the journey and offer to them, and
 * filling a text reads the user type from them at that moment.
 */
import type { ServiceLocator } from 'sarvo_core';
import {
  type AnalyticsEvent,
  EventTrackingService,
  GlobalTrackingProperties,
  SarvoTrackingService,
} from 'sarvo_shared_core';
import { loanEvents, loanScreens } from './loanEvents.ts';

type Categories = typeof loanEvents;
/**
 * The union of the event names in all categories, so callers need not say which category an event
 * is in.
 */
export type LoanTrackingEvent = { [C in keyof Categories]: keyof Categories[C] }[keyof Categories];
export type LoanScreen = keyof typeof loanScreens;

/**
 * Keyed by event name alone: if two categories held the same name, the later one would win.
 */
const events = new Map<LoanTrackingEvent, AnalyticsEvent>(
  Object.entries(loanEvents).flatMap(([category, rows]) =>
    Object.entries(rows).map(([name, row]) => {
      const event = name as LoanTrackingEvent;
      // A bare text is the label of a click, so 'confirm' becomes ['click', 'confirm']; other
      // actions are written out as a pair.
      const [action, label] = typeof row === 'string' ? ['click', row] : row;
      return [event, { event, category, action, label }] as const;
    }),
  ),
);

/** What customers do on their way to a loan. */
export class TiroLoanOriginationTrackingService extends SarvoTrackingService {
  readonly #properties: GlobalTrackingProperties;

  constructor(channels: EventTrackingService, properties: GlobalTrackingProperties) {
    super(channels);
    this.#properties = properties;
  }

  /** `name`: of what the customer saw or chose, for events that tell it. */
  track(event: LoanTrackingEvent, name?: string): void {
    const row = events.get(event);
    if (row === undefined) return;
    this.trackAnalyticsEvent({
      ...row,
      category: this.#fill(row.category, name),
      label: this.#fill(row.label, name),
    });
  }

  /** What comes after tells which loan the customer is after. */
  nameJourney(journeyType: string, offerId = this.#properties.offerId): void {
    // Leaving out offerId, or passing undefined, keeps the offer that is already set.
    this.#properties.journeyType = journeyType;
    this.#properties.offerId = offerId;
  }

  trackScreen(screen: LoanScreen, name?: string): void {
    const label = `loan_origination_${screen}`;
    const event = loanScreens[screen];
    // The view event carries the plain label; the name of the product goes into the screen name
    // below.
    if (event) this.trackViewEvent({ category: 'screen_view', label, event });
    this.trackScreenEvent(this.#fill(`${label}_{name}`, name));
  }

  /**
   * Takes the underscore before "{name}" along with the placeholder, so an empty name leaves no
   * trailing "_". "view_details_{name}" becomes "view_details_cash_loan" for "Cash Loan" and
   * "view_details" for none. One place of each kind is replaced per text, and an unknown user type
   * counts as "new_user".
   */
  #fill(text: string, name = ''): string {
    const normalized = name.toLowerCase().replaceAll(' ', '_');
    return text
      .replace(/_?\{name\}/, (place) => normalized && place.replace('{name}', normalized))
      .replace('{user}', this.#properties.userType ?? 'new_user');
  }
}

export const loanTracking = (di: ServiceLocator) =>
  new TiroLoanOriginationTrackingService(di.get(EventTrackingService), di.get(GlobalTrackingProperties));
