/*
 * Defines what the operators and functions of form expressions do. Both tables lead from a symbol
 * or name to a list of rows, and each row states the kinds it takes, the kind it gives and the
 * code that computes the result, so a type can be settled before anything runs. Numbers are
 * computed as Fractions. Dates and durations go through plain milliseconds and are turned back at
 * the end.
 */
import {
  type DateTime,
  epochMilliseconds,
  instantAt,
  now,
  parseDateTime,
  toIsoText,
  toLocal,
} from 'sarvo_shared_core/DateTime';
import { Temporal } from 'temporal-polyfill';
import type { FormElement } from '../model/FormElement.ts';
import { Fraction } from './Fraction.ts';

/** What an expression can be. It is known before the expression runs. */
interface Values {
  text: string;
  boolean: boolean;
  /**
   * Has the same representation as `decimal`, so only the kind tells the two apart.
   */
  integer: Fraction;
  decimal: Fraction;
  dateTime: DateTime;
  duration: Temporal.Duration;
  element: FormElement;
  list: readonly FormElement[];
}
export type ValueKind = keyof Values;

/** An expression whose type is known before it runs. */
export interface TypedExpression {
  readonly kind: ValueKind;
  readonly isOptional: boolean;
  readonly evaluate: () => unknown;
}

/** What an operation takes: a kind, any number, or what may be missing. */
interface Taken extends Values {
  /**
   * Stands for `integer` and `decimal` alike; one row serves both, because both are Fractions.
   */
  number: Fraction;
  'text?': string | undefined;
  /**
   * May be undefined, so a row that takes it has to cope with that, as `toString` does by giving
   * an empty text.
   */
  any: unknown;
}

export interface Operation {
  readonly takes: readonly (keyof Taken)[];
  /** "number" is an integer where all that it is made of are. */
  readonly gives: ValueKind | 'number';
  /**
   * The parameters are `never` so that rows with different parameters fit into one list. The
   * compiler therefore checks no call: values must match `takes` in number, order and kind
   * beforehand.
   */
  readonly run: (...values: never[]) => unknown;
}

/**
 * Ties the parameters of `run` to `takes` by position: `['text', 'number']` makes them a string
 * and a Fraction. `const` keeps the literal kinds, without which every parameter would have the
 * union of all types.
 */
function operation<const T extends readonly (keyof Taken)[], G extends ValueKind | 'number'>(
  takes: T,
  gives: G,
  run: (...values: { [I in keyof T]: Taken[T[I]] }) => Taken[G],
): Operation {
  return { takes, gives, run };
}

const zero = new Fraction(0n);
/**
 * A divisor nearer to zero than this counts as zero.
 */
const smallest = Fraction.parse('0.000000000000001');

/**
 * Returns the divisor itself, sign included, so that it can be wrapped in place: -0.5 passes
 * through, while 0 and 0.0000000000000001 throw.
 */
function divisor(value: Fraction, message = 'Division by zero'): Fraction {
  const size = value.compare(zero) < 0 ? value.negated() : value;
  if (size.compare(smallest) < 0) throw new RangeError(message);
  return value;
}

/**
 * Also the basis of `%`: for 7.5 % 2 the quotient is 3, and 7.5 - 3 * 2 leaves 1.5.
 */
const quotient = (a: Fraction, b: Fraction) => new Fraction(a.dividedBy(b).truncated());
const toNumber = (value: Fraction) => Number(value.truncated());
/**
 * BigInt throws on a number with a fraction, hence the truncation first. NaN and the infinities
 * still throw.
 */
const toInteger = (value: number) => new Fraction(BigInt(Math.trunc(value)));

/**
 * Months and years have no fixed length, and Temporal refuses to total them without a starting
 * date. Counted from this one, P1M is the 31 days of January and P2M is 59 days, so P1M and P31D
 * compare as equal.
 */
const milliseconds = (duration: Temporal.Duration) =>
  duration.total({ unit: 'milliseconds', relativeTo: '1970-01-01' });
/**
 * Temporal accepts no fractional milliseconds, so they are cut off. Days are the largest unit of
 * the result: 90000000 becomes P1DT1H, and P1M + P1M becomes P62D.
 */
const lasting = (time: number) =>
  Temporal.Duration.from({ milliseconds: Math.trunc(time) }).round({ largestUnit: 'days' });

/** A local time stays local. */
function later(time: DateTime, by: number): DateTime {
  const moved = instantAt(epochMilliseconds(time) + by);
  // The Z at the end of the ISO text is what tells a UTC time from a local one.
  return toIsoText(time).endsWith('Z') ? moved : toLocal(moved);
}

function readDateTime(text: string): DateTime {
  try {
    return parseDateTime(text);
  } catch {
    // Replaces whatever the parser threw, so an expression fails with the same message for every
    // unreadable text.
    throw new RangeError('Invalid format of date-time string');
  }
}

/**
 * Positive where `a` is the later one. Only the instants count, so a local and a UTC time of the
 * same moment are equal.
 */
const span = (a: DateTime, b: DateTime) => epochMilliseconds(a) - epochMilliseconds(b);

/** A comparison of whatever has an order. */
const ordered = (holds: (difference: number) => boolean) => [
  operation(['number', 'number'], 'boolean', (a, b) => holds(a.compare(b))),
  operation(['dateTime', 'dateTime'], 'boolean', (a, b) => holds(span(a, b))),
  operation(['duration', 'duration'], 'boolean', (a, b) => holds(milliseconds(a) - milliseconds(b))),
];

/**
 * Comparing the outcome with `isWanted` turns one set of rows into both operators: for `!=`, a
 * difference of 0 gives true === false, hence false. Elements and lists have no row.
 */
const equality = (isWanted: boolean) => [
  ...ordered((difference) => (difference === 0) === isWanted),
  operation(['boolean', 'boolean'], 'boolean', (a, b) => (a === b) === isWanted),
  operation(['text', 'text'], 'boolean', (a, b) => (a === b) === isWanted),
];

/**
 * Converts the whole length and not just one field of it, then drops the fraction: PT90M is 90
 * minutes, 1 hour and 0 days.
 */
const durationIn = (unit: 'days' | 'hours' | 'minutes' | 'seconds') => [
  operation(['duration'], 'integer', (duration) =>
    toInteger(duration.total({ unit, relativeTo: '1970-01-01' })),
  ),
];

/**
 * The text under test comes first. `matches` puts its pattern in a group between the anchors, as
 * `^a|b$` would otherwise accept "ax".
 */
const textTest = (test: (text: string, part: string) => boolean) => [
  operation(['text', 'text'], 'boolean', test),
];

/**
 * A Map has no inherited entries: looking up `constructor` finds nothing, where a plain object
 * would return a function.
 */
const table = (operations: Readonly<Record<string, readonly Operation[]>>) =>
  new Map(Object.entries(operations));

/** By symbol. Each does what its first fitting row says. */
export const operators = table({
  '==': equality(true),
  '!=': equality(false),
  '<': ordered((difference) => difference < 0),
  '<=': ordered((difference) => difference <= 0),
  '>': ordered((difference) => difference > 0),
  '>=': ordered((difference) => difference >= 0),
  '+': [
    operation(['number', 'number'], 'number', (a, b) => a.plus(b)),
    operation(['text', 'text'], 'text', (a, b) => a + b),
    operation(['text', 'number'], 'text', (a, b) => `${a}${b}`),
    operation(['number', 'text'], 'text', (a, b) => `${a}${b}`),
    operation(['dateTime', 'duration'], 'dateTime', (time, duration) => later(time, milliseconds(duration))),
    operation(['duration', 'dateTime'], 'dateTime', (duration, time) => later(time, milliseconds(duration))),
    operation(['duration', 'duration'], 'duration', (a, b) => lasting(milliseconds(a) + milliseconds(b))),
  ],
  '-': [
    operation(['number', 'number'], 'number', (a, b) => a.minus(b)),
    operation(['dateTime', 'duration'], 'dateTime', (time, duration) => later(time, -milliseconds(duration))),
    operation(['duration', 'duration'], 'duration', (a, b) => lasting(milliseconds(a) - milliseconds(b))),
    operation(['number'], 'number', (a) => a.negated()),
    operation(['duration'], 'duration', (a) => a.negated()),
  ],
  '*': [
    operation(['number', 'number'], 'number', (a, b) => a.times(b)),
    operation(['duration', 'integer'], 'duration', (a, b) => lasting(milliseconds(a) * toNumber(b))),
  ],
  '/': [
    operation(['number', 'number'], 'decimal', (a, b) => a.dividedBy(divisor(b))),
    operation(['duration', 'integer'], 'duration', (a, b) => lasting(milliseconds(a) / toNumber(divisor(b)))),
  ],
  '~/': [operation(['number', 'number'], 'integer', (a, b) => quotient(a, divisor(b)))],
  '%': [
    operation(['number', 'number'], 'number', (a, b) =>
      a.minus(quotient(a, divisor(b, 'Modulo by zero')).times(b)),
    ),
  ],
  '!': [operation(['boolean'], 'boolean', (a) => !a)],
});

/** By name. */
export const functions = table({
  round: [
    operation(['number', 'integer'], 'number', (value, places) => value.round(toNumber(places))),
    operation(['number', 'integer', 'integer'], 'number', (value, places, mode) =>
      value.round(toNumber(places), toNumber(mode)),
    ),
    operation(['number', 'integer', 'text'], 'number', (value, places, mode) =>
      value.round(toNumber(places), mode),
    ),
  ],
  length: [operation(['text'], 'integer', (text) => toInteger(text.length))],
  toString: [operation(['any'], 'text', (value) => String(value ?? ''))],
  isNull: [operation(['any'], 'boolean', (value) => value === undefined)],
  isEmpty: [operation(['text'], 'boolean', (text) => text === '')],
  isNullOrEmpty: [operation(['text?'], 'boolean', (text) => !text)],
  count: [operation(['list'], 'integer', (list) => toInteger(list.length))],
  dateTime: [operation(['text'], 'dateTime', readDateTime)],
  duration: [operation(['text'], 'duration', (text) => Temporal.Duration.from(text))],
  now: [operation([], 'dateTime', now)],
  nowInUtc: [operation([], 'dateTime', () => instantAt(Date.now()))],
  diffDateTime: [operation(['dateTime', 'dateTime'], 'duration', (a, b) => lasting(Math.abs(span(a, b))))],
  durationInDays: durationIn('days'),
  durationInHours: durationIn('hours'),
  durationInMinutes: durationIn('minutes'),
  durationInSeconds: durationIn('seconds'),
  matches: textTest((text, pattern) => new RegExp(`^(?:${pattern})$`).test(text)),
  contains: textTest((text, part) => text.includes(part)),
  startsWith: textTest((text, part) => text.startsWith(part)),
  endsWith: textTest((text, part) => text.endsWith(part)),
});
