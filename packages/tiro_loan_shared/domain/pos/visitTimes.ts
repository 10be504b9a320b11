import type { Temporal } from 'temporal-polyfill';

const opening = 8;
const lastTime = 21.5;

/** The half hours at which a customer can come, 8:00 to 21:30; today, those from the next full hour on. */
export function visitTimes(
  date: Temporal.PlainDate | undefined,
  now: Temporal.PlainDateTime,
): readonly Temporal.PlainDateTime[] {
  const today = now.toPlainDate();
  const isToday = date?.equals(today) ?? false;
  const first = isToday ? Math.max(opening, now.hour + 1) : opening;
  const count = Math.max(0, (lastTime - first) * 2 + 1);
  const start = (date ?? today).toPlainDateTime();
  return Array.from({ length: count }, (_, index) => start.add({ hours: first, minutes: 30 * index }));
}
