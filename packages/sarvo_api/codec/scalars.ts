import { Decimal } from 'decimal.js';
import { NumberToken } from 'sarvo_http/json';
import { type DateTime, parseDateTime, toIsoText } from 'sarvo_shared_core/DateTime';
import type { Codec } from './Codec.ts';
import { mismatch } from './DecodingError.ts';

export const text: Codec<string> = {
  kind: 'text',
  fromJson(json) {
    if (typeof json !== 'string') throw mismatch('a text', json);
    return json;
  },
  toJson: (value) => value,
  example: () => 'text',
};

/** A text of the back-end's own vocabulary: a status, a kind, a currency. It tells nothing of a customer. */
export const word: Codec<string> = { ...text, isHarmless: true };

export const boolean: Codec<boolean> = {
  kind: 'boolean',
  isHarmless: true,
  fromJson(json) {
    if (typeof json !== 'boolean') throw mismatch('true or false', json);
    return json;
  },
  toJson: (value) => value,
  example: () => true,
};

/** 3 is one, 3.0 is none. */
export const integer: Codec<number> = {
  kind: 'number',
  isHarmless: true,
  fromJson(json) {
    if (typeof json !== 'number' || !Number.isInteger(json)) throw mismatch('an integer', json);
    return json;
  },
  toJson: (value) => value,
  example: () => 7,
};

const digits = /^-?\d+$/;

/** An integer that names something. Account numbers exceed what a JavaScript number can hold, so it stays a text. */
export const id: Codec<string> = {
  kind: 'number',
  fromJson(json) {
    if (typeof json === 'number' && Number.isInteger(json)) return String(json);
    if (json instanceof NumberToken && digits.test(json.text)) return json.text;
    throw mismatch('an integer', json);
  },
  toJson(value) {
    if (!digits.test(value)) throw new RangeError('An id must consist of digits');
    return Number.isSafeInteger(Number(value)) ? Number(value) : new NumberToken(value);
  },
  example: () => '9007199254740993',
};

/** As it came: 30 and 30.0 stay apart. `Number(value)` and `String(value)` take both forms. */
export type JsonNumber = number | NumberToken;

export const number: Codec<JsonNumber> = {
  kind: 'number',
  isHarmless: true,
  fromJson(json) {
    if (typeof json !== 'number' && !(json instanceof NumberToken)) throw mismatch('a number', json);
    return json;
  },
  toJson: (value) => value,
  example: () => new NumberToken('30.0'),
};

/** An exact amount. It is written as the nearest JSON number. */
export const decimal: Codec<Decimal> = {
  kind: 'number',
  isHarmless: true,
  fromJson(json) {
    if (typeof json === 'number') return new Decimal(json);
    if (!(json instanceof NumberToken)) throw mismatch('a number', json);
    return new Decimal(digits.test(json.text) ? json.text : Number(json.text));
  },
  toJson: (value) => value.toNumber(),
  example: () => new Decimal('1500000.1'),
};

export const dateTime: Codec<DateTime> = {
  kind: 'text',
  isHarmless: true,
  fromJson(json) {
    if (typeof json !== 'string') throw mismatch('a date-time', json);
    try {
      return parseDateTime(json);
    } catch {
      throw mismatch('a date-time', json);
    }
  },
  toJson: toIsoText,
  example: () => parseDateTime('2024-01-31T08:05:00.000Z'),
};
