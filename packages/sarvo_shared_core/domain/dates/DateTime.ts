import { Temporal } from 'temporal-polyfill';
import { localDateTime, ReceivedDateTime } from './ReceivedDateTime.ts';

/** A date-time as the back-end gave it, with a zone or without. Its fields are always those of the device's clock. */
export type DateTime = Temporal.PlainDateTime | ReceivedDateTime;

const parsed = (value: DateTime) => (value instanceof ReceivedDateTime ? value.value : value);

/** Reads an ISO 8601 date or date-time; "2024-01-31 08:05:00" too. Throws a `RangeError` for any other text. */
export const parseDateTime = (text: string): DateTime => new ReceivedDateTime(text);

/** The same for texts that may be anything: nothing where there is no date. */
export function readDateTime(text = ''): DateTime | undefined {
  try {
    return parseDateTime(text);
  } catch {
    return undefined;
  }
}

/** The instant that `epochMilliseconds` tells. */
export const instantAt = (milliseconds: number): DateTime =>
  parseDateTime(new Date(milliseconds).toISOString());

/** The text that the back-end reads: to the microsecond, with "Z" where the value has a zone. */
export function toIsoText(value: DateTime): string {
  const text = parsed(value).toString({ fractionalSecondDigits: 6 });
  return text.replace(/000(?=Z?$)/, '');
}

/** For a date that is reckoned with, or sent back without its zone. To read it needs none of this. */
export function toLocal(value: DateTime): Temporal.PlainDateTime {
  return value instanceof ReceivedDateTime ? value.local : value;
}

export function now(): Temporal.PlainDateTime {
  return localDateTime(new Date());
}

export function epochMilliseconds(value: DateTime): number {
  const it = parsed(value);
  if (it instanceof Temporal.Instant) return it.epochMilliseconds;
  const { year, month, day, hour, minute, second, millisecond } = it;
  return new Date(year, month - 1, day, hour, minute, second, millisecond).getTime();
}
