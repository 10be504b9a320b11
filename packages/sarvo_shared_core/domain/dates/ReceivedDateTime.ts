import { Temporal } from 'temporal-polyfill';

type Parsed = Temporal.PlainDateTime | Temporal.Instant;

/** What is sure to be a date without looking closer; the 31st and the leap day are not. */
const isPlain =
  /^\d{4}-(?:(?:0[1-9]|1[0-2])-(?:0[1-9]|1\d|2[0-8])|(?:0[13-9]|1[0-2])-(?:29|30))[T ](?:[01]\d|2[0-3]):[0-5]\d:[0-5]\d(?:\.\d{1,9})?Z?$/;

/** Taken apart when somebody looks at it: in a long list that takes longer than reading all the rest. */
export class ReceivedDateTime {
  readonly text: string;
  #value: Parsed | undefined;
  #local: Temporal.PlainDateTime | undefined;

  /** Throws a `RangeError` where the text is no date. */
  constructor(text: string) {
    this.text = text;
    if (!isPlain.test(text)) this.#value = parse(text);
  }

  /** An instant where the text named a zone. */
  get value(): Parsed {
    this.#value ??= parse(this.text);
    return this.#value;
  }

  /** By the device's clock, as customers read it. It is as exact as the text, by which the back-end may find it again. */
  get local(): Temporal.PlainDateTime {
    this.#local ??=
      this.value instanceof Temporal.PlainDateTime
        ? this.value
        : localDateTime(new Date(this.value.epochMilliseconds)).add({ microseconds: this.#microseconds });
    return this.#local;
  }

  /** Those after the last whole millisecond. `Date` has none. */
  get #microseconds(): number {
    return Number(/\.\d{3}(\d{1,3})/.exec(this.text)?.[1]?.padEnd(3, '0') ?? 0);
  }

  get year(): number {
    return this.local.year;
  }

  get month(): number {
    return this.local.month;
  }

  get day(): number {
    return this.local.day;
  }

  get hour(): number {
    return this.local.hour;
  }

  get minute(): number {
    return this.local.minute;
  }

  get second(): number {
    return this.local.second;
  }

  toPlainDate(): Temporal.PlainDate {
    return this.local.toPlainDate();
  }

  equals({ value }: ReceivedDateTime): boolean {
    return String(this.value) === String(value);
  }

  toString(): string {
    return this.text;
  }
}

function parse(text: string): Parsed {
  return /\d[T ].*(Z|[+-]\d{2}(:?\d{2})?)$/i.test(text)
    ? Temporal.Instant.from(text)
    : Temporal.PlainDateTime.from(text);
}

/** `Date` knows the device's zone on every platform, without the host's zone tables. */
export function localDateTime(date: Date): Temporal.PlainDateTime {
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
