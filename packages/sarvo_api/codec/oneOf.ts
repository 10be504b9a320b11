/*
 * Makes a codec for a closed set of texts, given as a list or as an object from member to wire
 * text. Both forms end up in one map for writing, and its reverse serves reading.
 */
import type { Codec } from './Codec.ts';
import { DecodingError, mismatch } from './DecodingError.ts';

interface Enumeration<T extends string> extends Codec<T> {
  /** In order. */
  readonly values: readonly T[];
}

/** A closed set of texts. Members that the back-end calls otherwise: `oneOf({ newPlastic: 'new', used: 'used' })`. */
export function oneOf<const T extends string>(members: Readonly<Record<T, string>>): Enumeration<T>;
export function oneOf<const T extends string>(...values: T[]): Enumeration<T>;
export function oneOf<T extends string>(...values: [Readonly<Record<T, string>>] | T[]): Enumeration<T> {
  const [first] = values;
  const wireValues = new Map(
    typeof first === 'object'
      ? (Object.entries(first) as [T, string][])
      : (values as T[]).map((value) => [value, value]),
  );
  // Where two members share a wire text, the later one is read: with `{ a: 'x', b: 'x' }`, 'x'
  // gives `b`, though both are written as 'x'.
  const members = new Map([...wireValues].map(([member, wireValue]) => [wireValue, member]));
  return {
    kind: 'text',
    isHarmless: true,
    values: [...wireValues.keys()],
    fromJson(json) {
      // The cast is harmless: a `Map` compares without converting, so the number 1 doesn't find
      // '1' and falls through to the type check.
      const member = members.get(json as string);
      if (member !== undefined) return member;
      if (typeof json !== 'string') throw mismatch('a text', json);
      throw new DecodingError(
        `\`${json}\` is not one of the supported values: ${[...members.keys()].join(', ')}`,
      );
    },
    toJson: (value) => wireValues.get(value) ?? null,
    example: () => [...wireValues.keys()][0] as T,
  };
}
