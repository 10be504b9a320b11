import { Decimal } from 'decimal.js';
import { type DateTime, parseDateTime } from 'sarvo_shared_core/DateTime';
import { now, type World } from '../World.ts';

export const currency = 'VND';

/** As a contract has it: what is due is what the customer signed for. */
export const exactly = (amount: number): Decimal => new Decimal(amount);

/** To whole thousands, as amounts are set. */
export const vnd = (amount: number): Decimal => new Decimal(Math.round(amount / 1000) * 1000);

/** Noon of a day counted from today, so that no time zone makes it another day. */
export function onDay(world: World, days: number, months = 0): DateTime {
  const date = new Date(now(world));
  date.setDate(date.getDate() + days);
  date.setMonth(date.getMonth() + months);
  date.setHours(12, 0, 0, 0);
  return parseDateTime(date.toISOString());
}
