import { type DateTime, now, toLocal } from 'sarvo_shared_core';
import { Temporal } from 'temporal-polyfill';

/** Six days before a payment, while there is time to find the money. */
export const daysBefore = (dueDate: DateTime): DateTime => toLocal(dueDate).subtract({ days: 6 });

/** Six days before a payment; the last day for it where those are over. None once it is past due. */
export function dayToRemind(dueDate: DateTime | undefined, today: DateTime = now()): DateTime | undefined {
  if (dueDate === undefined) return undefined;
  const isToCome = (day: DateTime) => Temporal.PlainDate.compare(day.toPlainDate(), today.toPlainDate()) >= 0;
  return [daysBefore(dueDate), dueDate].find(isToCome);
}
