import { Decimal } from 'decimal.js';
import { type DateTime, epochMilliseconds, instantAt, toLocal } from 'sarvo_shared_core/DateTime';
import { now, type World } from '../World.ts';

export const currency = 'VND';

/** As a contract has it: what is due is what the customer signed for. */
export const exactly = (amount: number): Decimal => new Decimal(amount);

/** To whole thousands, as amounts are set. */
export const vnd = (amount: number): Decimal => new Decimal(Math.round(amount / 1000) * 1000);

/** A day counted from today, as it begins. To whoever forgets the time zone, it is the day before. */
export function onDay(world: World, days: number, months = 0): DateTime {
  const today = toLocal(instantAt(now(world))).toPlainDate();
  const { year, month, day } = today.add({ days }).add({ months });
  return instantAt(new Date(year, month - 1, day).getTime());
}

export const daysBetween = (start: DateTime, end: DateTime): number =>
  Math.round((epochMilliseconds(end) - epochMilliseconds(start)) / 86_400_000);
