import { type DateTime, now, toLocal } from 'sarvo_shared_core';
import { Temporal } from 'temporal-polyfill';

/** Six days before a payment; the last day for it where those are over. None once it is past due. */
export function dayToRemind(dueDate: DateTime | undefined, today: DateTime = now()): DateTime | undefined {
  if (dueDate === undefined) return undefined;
  const lastDay = toLocal(dueDate);
  const isToCome = (day: DateTime) =>
    Temporal.PlainDate.compare(toLocal(day).toPlainDate(), toLocal(today).toPlainDate()) >= 0;
  return [lastDay.subtract({ days: 6 }), lastDay].find(isToCome);
}
