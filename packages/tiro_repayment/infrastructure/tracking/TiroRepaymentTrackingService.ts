/*
 * Turns the table of repayment events into an object with one tracking method for each row. The
 * method names are taken from the table by type and again at run time, so a new row needs no
 * change here. The one event whose label depends on a number is written by hand.
 */
import { token } from 'sarvo_core';
import { type EventTrackingService, SarvoTrackingService } from 'sarvo_shared_core';
import { repaymentEvents } from './repaymentEvents.ts';

type Events = typeof repaymentEvents;
/**
 * First gives each category the union of its row names, then joins these unions into one.
 */
type EventName = { [C in keyof Events]: keyof Events[C] }[keyof Events];

/** The analytics of all repayment screens, a method for each event. */
export type TiroRepaymentTrackingService = Readonly<Record<EventName, () => void>> & {
  trackPromiseToPayPlanClickAfterNumberOfDay(numberOfDays: number): void;
};
export const TiroRepaymentTrackingServiceToken = token<TiroRepaymentTrackingService>(
  'TiroRepaymentTrackingService',
);

export function createRepaymentTracking(events: EventTrackingService): TiroRepaymentTrackingService {
  const tracking = new SarvoTrackingService(events, {
    Prop_clientid: '',
    Prop_userid: '',
    Prop_journey_type: 'TIRO',
    Prop_property_type: 'app_tiro',
  });
  // The categories are flattened into one list of names, so a name must be unique in the whole
  // table: of two equal names, the later row would silently replace the earlier. A row without a
  // third entry is sent as a click.
  const methods = Object.entries(repaymentEvents).flatMap(([category, rows]) =>
    Object.entries(rows).map(([name, [event, label, action = 'click']]) => [
      name,
      () => tracking.trackAnalyticsEvent({ event, label, action, category }),
    ]),
  );
  return {
    ...(Object.fromEntries(methods) as Record<EventName, () => void>),
    // A label made from an argument can't stand in the table: 3 gives "after_3_day".
    trackPromiseToPayPlanClickAfterNumberOfDay: (numberOfDays) =>
      tracking.trackClickEvent({
        event: 'repaymentPromiseToPayPlanClickAfterNumberOfDay',
        category: 'promise_to_pay_plan',
        label: `after_${numberOfDays}_day`,
      }),
  };
}
