import { Temporal } from 'temporal-polyfill';

/**
 * A date-time as the back-end gave it: without a zone it is the device's local time, else UTC.
 * Both show the same fields, so that texts can be written of either.
 */
export type DateTime = Temporal.PlainDateTime | Temporal.ZonedDateTime;

/** Reads an ISO 8601 date or date-time; "2024-01-31 08:05:00" too. Throws a `RangeError` for any other text. */
export function parseDateTime(text: string): DateTime {
  return /\d[T ].*(Z|[+-]\d{2}(:?\d{2})?)$/i.test(text)
    ? Temporal.Instant.from(text).toZonedDateTimeISO('UTC')
    : Temporal.PlainDateTime.from(text);
}

/** The text that the back-end reads: to the millisecond, with "Z" where the value has a zone. */
export function toIsoText(value: DateTime): string {
  const fractionalSecondDigits = value.microsecond === 0 ? 3 : 6;
  return value instanceof Temporal.PlainDateTime
    ? value.toString({ fractionalSecondDigits })
    : value.toInstant().toString({ fractionalSecondDigits });
}

export function toLocal(value: DateTime): Temporal.PlainDateTime {
  return value instanceof Temporal.PlainDateTime ? value : localDateTime(new Date(value.epochMilliseconds));
}

export function now(): Temporal.PlainDateTime {
  return localDateTime(new Date());
}

export function epochMilliseconds(value: DateTime): number {
  if (value instanceof Temporal.ZonedDateTime) return value.epochMilliseconds;
  const { year, month, day, hour, minute, second, millisecond } = value;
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
