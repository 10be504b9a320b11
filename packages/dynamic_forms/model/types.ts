/*
 * Holds the rules for each type of value that a property can have. A type checks values at run
 * time, reads them from the JSON of a definition and writes them as text. Reading answers
 * undefined for what doesn't fit instead of throwing, which lets the list type drop single members
 * and lets declarations fall back to a default.
 */
import { Decimal } from 'decimal.js';
import { type JsonValue, NumberToken } from 'sarvo_http/json';
import { type DateTime, parseDateTime, toIsoText } from 'sarvo_shared_core/DateTime';
import { formatDate, parseDate } from 'sarvo_shared_core/formatDate';
import type { Kind, ValueType } from './ValueType.ts';

/**
 * No type is optional at first; `optionalType` derives a changed copy.
 */
const type = <T>(name: string, kind: Kind, rules: Omit<ValueType<T>, 'name' | 'kind' | 'isOptional'>) => ({
  name,
  kind,
  isOptional: false,
  ...rules,
});

export const textType: ValueType<string> = type('text', 'text', {
  accepts: (value) => typeof value === 'string',
  read: (json) => (typeof json === 'string' ? json : undefined),
  toText: (value) => value,
});

export const booleanType: ValueType<boolean> = type('boolean', 'boolean', {
  accepts: (value) => typeof value === 'boolean',
  read(json) {
    // Every text is readable here: "TRUE" is true, and "yes" is false rather than undefined.
    if (typeof json === 'string') return json.toLowerCase() === 'true';
    return typeof json === 'boolean' ? json : undefined;
  },
  toText: String,
});

export const integerType: ValueType<number> = type('integer', 'integer', {
  accepts: Number.isSafeInteger,
  read(json) {
    // A text such as "12.0" isn't converted, stays a string and fails the next check.
    const number = typeof json === 'string' && /^\s*[+-]?\d+\s*$/.test(json) ? Number(json) : json;
    return typeof number === 'number' && Number.isSafeInteger(number) ? number : undefined;
  },
  toText: String,
});

/** No amount has an exponent of four digits, and writing one out would take minutes. */
const isNumeral = (text: string) => /^\s*[+-]?(\d+(\.\d*)?|\.\d+)(e[+-]?\d{1,3})?\s*$/i.test(text);

/** 5 is no real number, 5.0 is one. */
export const realType: ValueType<number> = type('real', 'real', {
  accepts: (value) => typeof value === 'number',
  read(json) {
    // A text needs no decimal point: "5" is read, though the bare number 5 is not.
    if (typeof json === 'string') return isNumeral(json) ? Number(json) : undefined;
    return json instanceof NumberToken && /[.e]/i.test(json.text) ? Number(json.text) : undefined;
  },
  // Keeps the point on whole numbers, so 5 is written as "5.0".
  toText: (value) => (Number.isInteger(value) ? value.toFixed(1) : String(value)),
});

export const decimalType: ValueType<Decimal> = type('decimal', 'decimal', {
  accepts: Decimal.isDecimal,
  read(json) {
    const isNumber = typeof json === 'number' || json instanceof NumberToken;
    // Anything else becomes an empty text, which is no numeral and so ends as undefined.
    const text = isNumber || typeof json === 'string' ? String(json) : '';
    // The check allows blanks around the numeral, but Decimal does not.
    return isNumeral(text) ? new Decimal(text.trim()) : undefined;
  },
  // Without an argument this writes all digits and never an exponent, as `toString` would for
  // 1e21.
  toText: (value) => value.toFixed(),
});

/** Read and written by the pattern where there is one; ISO 8601 is always understood. */
export const dateTimeType = (pattern?: string): ValueType<DateTime> =>
  type('dateTime', 'dateTime', {
    accepts: (value) => typeof value === 'object' && value !== null && 'toPlainDate' in value,
    read(json) {
      if (typeof json !== 'string') return undefined;
      try {
        // ISO is tried where there is no pattern or `parseDate` returns nothing; an exception from
        // either parser ends as undefined.
        return (pattern && parseDate(json, pattern)) || parseDateTime(json.trim());
      } catch {
        return undefined;
      }
    },
    toText: (value) => (pattern ? formatDate(value, pattern) : toIsoText(value)),
  });

/** A member is named alone or behind a name of its type, in any letter case. */
export const enumerationType = <M extends string>(name: string, members: readonly M[]): ValueType<M> =>
  type(name, 'enumeration', {
    accepts: (value) => members.some((member) => member === value),
    read(json) {
      // Only what follows the last point counts, so "Color.Red" and "RED" both find the member
      // `red`. The name before it isn't compared.
      const text = typeof json === 'string' ? json.toLowerCase().split('.').at(-1) : undefined;
      return members.find((member) => member.toLowerCase() === text);
    },
    toText: (member) => `${name}.${member}`,
  });

/** What in the list doesn't fit is left out. */
export const listType = <T>(of: ValueType<T>): ValueType<readonly T[]> =>
  type(`list of ${of.name}`, 'list', {
    // Stricter than `read`: one unfit member refuses the whole list.
    accepts: (value) => Array.isArray(value) && value.every((member) => of.accepts(member)),
    read: (json) =>
      Array.isArray(json)
        ? json.map((member: JsonValue) => of.read(member)).filter((member) => member !== undefined)
        : undefined,
    toText: (value) => `[${value.map((member) => of.toText(member)).join(', ')}]`,
  });

/** Elements are part of the definition: nothing sets them, and they are never sent back. */
const nestedType = <T>(name: string, kind: Kind): ValueType<T> =>
  type(name, kind, { accepts: () => false, read: () => undefined, toText: String });

/**
 * `E` exists only for the compiler. That an element really has the type is checked where it is
 * read, by `instanceof`.
 */
export const elementType = <E>() => nestedType<E>('element', 'element');
export const elementsType = <E>() => nestedType<readonly E[]>('list of elements', 'elements');
