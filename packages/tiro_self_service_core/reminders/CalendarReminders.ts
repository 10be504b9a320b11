import { doubleTapMilliseconds, token } from 'sarvo_core';
import type { DateTime, Logger } from 'sarvo_shared_core';
import type { TiroTrackingService } from 'tiro_tracking';
import type { IDeviceCalendar } from './IDeviceCalendar.ts';

export interface Reminder {
  readonly title: string;
  /** When the payment is due. */
  readonly date: DateTime | undefined;
  readonly isMonthly: boolean;
  /** Some contracts have nothing to be reminded of. */
  readonly isAllowed: boolean;
}

export type ReminderOutcome = 'added' | 'saved' | 'notAdded' | 'noDate' | 'noPermission';

interface ReminderServices {
  /** None where the device has no calendar. */
  readonly calendar: IDeviceCalendar | undefined;
  readonly tracking: Pick<TiroTrackingService, 'trackAnalyticsEvent'>;
  readonly logger: Logger;
}

/** Puts the days on which payments are due into the customer's own calendar. */
export class CalendarReminders {
  readonly #services: ReminderServices;
  #isAdding = false;

  constructor(services: ReminderServices) {
    this.#services = services;
  }

  /** Nothing where another is being added: a double tap adds one. */
  async add(reminder: Reminder): Promise<ReminderOutcome | undefined> {
    if (this.#isAdding) return undefined;
    this.#isAdding = true;
    try {
      return await this.#add(reminder);
    } catch (error) {
      this.#services.logger.e('A reminder could not be added to the calendar', error);
      return 'notAdded';
    } finally {
      // The second tap may come when the reminder is there already.
      setTimeout(() => {
        this.#isAdding = false;
      }, doubleTapMilliseconds);
    }
  }

  async #add({ title, date, isMonthly, isAllowed }: Reminder): Promise<ReminderOutcome> {
    const { calendar } = this.#services;
    if (!isAllowed || calendar === undefined) return 'notAdded';
    if (date === undefined) return 'noDate';
    const { isGranted, wasAsked } = await calendar.allowAccess(() =>
      this.#track('view', 'overlay_impression', 'app_permission_calender'),
    );
    if (wasAsked) {
      this.#track('click', 'overlay_click', `permission_calender_${isGranted ? 'allow' : 'deny'}`);
    }
    if (!isGranted) return 'noPermission';
    const day = date.toPlainDate();
    return (await calendar.addEvent({ title, day, isMonthly })) ?? 'notAdded';
  }

  #track(action: string, category: string, label: string): void {
    this.#services.tracking.trackAnalyticsEvent({ action, category, label });
  }
}
export const CalendarRemindersToken = token<CalendarReminders>('CalendarReminders');
