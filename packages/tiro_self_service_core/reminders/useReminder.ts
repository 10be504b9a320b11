/*
 * Connects a screen to the shared `CalendarReminders` and turns the outcome of an attempt into a
 * toast. The outcome picks a text key, and the key picks the translated text.
 */
import { useDependency } from 'sarvo_core';
import { showToast } from 'sarvo_ui';
import type { SelfServiceText } from '../cards/CardLook.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { CalendarRemindersToken, type Reminder, type ReminderOutcome } from './CalendarReminders.ts';

/**
 * The `Record` type makes a new outcome fail to compile until it has a text here.
 */
const texts: Readonly<Record<ReminderOutcome, SelfServiceText>> = {
  added: 'addedToCalendar',
  saved: 'reminderDownloaded',
  notAdded: 'cannotAddToCalendar',
  noDate: 'dueDateNotAvailable',
  noPermission: 'enableCalendarPermission',
};

/** For the bell of a product's screen: adds the reminder, and tells what came of it. */
export function useReminder(): (reminder: Reminder) => Promise<void> {
  const reminders = useDependency(CalendarRemindersToken);
  return async (reminder) => {
    const outcome = await reminders.add(reminder);
    // No outcome means that another reminder was still being added. That tap stays silent, as the
    // first one shows its own toast.
    if (outcome)
      showToast(L10nTiroSelfService[texts[outcome]], {
        isFailure: outcome !== 'added' && outcome !== 'saved',
      });
  };
}
