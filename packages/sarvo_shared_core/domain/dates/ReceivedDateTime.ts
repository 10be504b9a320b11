import { Temporal } from 'temporal-polyfill';

type Parsed = Temporal.PlainDateTime | Temporal.ZonedDateTime;

/** What is sure to be a date without looking closer; the 31st and the leap day are not. */
const isPlain =
  /^\d{4}-(?:(?:0[1-9]|1[0-2])-(?:0[1-9]|1\d|2[0-8])|(?:0[13-9]|1[0-2])-(?:29|30))[T ](?:[01]\d|2[0-3]):[0-5]\d:[0-5]\d(?:\.\d{1,9})?Z?$/;

/** Taken apart when somebody looks at it: in a long list that takes longer than reading all the rest. */
export class ReceivedDateTime {
  readonly text: string;
  #value: Parsed | undefined;

  /** Throws a `RangeError` where the text is no date. */
  constructor(text: string) {
    this.text = text;
    if (!isPlain.test(text)) this.#value = parse(text);
  }

  /** In UTC where the text named a zone. */
  get value(): Parsed {
    this.#value ??= parse(this.text);
    return this.#value;
  }

  get year(): number {
    return this.value.year;
  }

  get month(): number {
    return this.value.month;
  }

  get day(): number {
    return this.value.day;
  }

  get hour(): number {
    return this.value.hour;
  }

  get minute(): number {
    return this.value.minute;
  }

  get second(): number {
    return this.value.second;
  }

  toPlainDate(): Temporal.PlainDate {
    return this.value.toPlainDate();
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
    ? Temporal.Instant.from(text).toZonedDateTimeISO('UTC')
    : Temporal.PlainDateTime.from(text);
}
