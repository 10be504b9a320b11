import { Temporal } from 'temporal-polyfill';
import { ReceivedDateTime } from './ReceivedDateTime.ts';

/**
 * A date-time as the back-end gave it: without a zone it is the device's local time, else UTC.
 * Both show the same fields, so that texts can be written of either.
 */
export type DateTime = Temporal.PlainDateTime | ReceivedDateTime;

const parsed = (value: DateTime) => (value instanceof ReceivedDateTime ? value.value : value);

/** Reads an ISO 8601 date or date-time; "2024-01-31 08:05:00" too. Throws a `RangeError` for any other text. */
export const parseDateTime = (text: string): DateTime => new ReceivedDateTime(text);

/** The instant that `epochMilliseconds` tells. */
export const instantAt = (milliseconds: number): DateTime =>
  parseDateTime(new Date(milliseconds).toISOString());

/** The text that the back-end reads: to the millisecond, with "Z" where the value has a zone. */
export function toIsoText(value: DateTime): string {
  const it = parsed(value);
  const fractionalSecondDigits = it.microsecond === 0 ? 3 : 6;
  return it instanceof Temporal.PlainDateTime
    ? it.toString({ fractionalSecondDigits })
    : it.toInstant().toString({ fractionalSecondDigits });
}

export function toLocal(value: DateTime): Temporal.PlainDateTime {
  const it = parsed(value);
  return it instanceof Temporal.PlainDateTime ? it : localDateTime(new Date(it.epochMilliseconds));
}

export function now(): Temporal.PlainDateTime {
  return localDateTime(new Date());
}

export function epochMilliseconds(value: DateTime): number {
  const it = parsed(value);
  if (it instanceof Temporal.ZonedDateTime) return it.epochMilliseconds;
  const { year, month, day, hour, minute, second, millisecond } = it;
  return new Date(year, month - 1, day, hour, minute, second, millisecond).getTime();
}

/** `Date` knows the device's zone on every platform, without the host's zone tables. */
function localDateTime(date: Date): Temporal.PlainDateTime {
  return new Temporal.PlainDateTime(
    date.getFullYear(),
    date.getMonth() + 1,
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
    date.getSeconds(),
    date.getMilliseconds(),
  );
}
