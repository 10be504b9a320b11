/*
 * Checks `parseJson` and `stringifyJson` together: digits survive the round trip, and the rest
 * reads as with `JSON.parse`. Since `parseJson` uses `JsonReader` only for texts with special
 * numbers, several cases add `1.5` to reach it.
 */
import { expect, test } from 'vitest';
import { type JsonValue, NumberToken } from './JsonValue.ts';
import { parseJson } from './parseJson.ts';
import { stringifyJson } from './stringifyJson.ts';

const token = (text: string) => new NumberToken(text);

test.each<[string, JsonValue]>([
  ['3', 3],
  ['3.0', token('3.0')],
  [`3e0`, token('3e0')],
  ['-0.10', token('-0.10')],
  ['9007199254740991', 9007199254740991],
  ['9007199254740993', token('9007199254740993')],
  ['[1,2.5 , -7]', [1, token('2.5'), -7]],
  ['{ "id" : 12345678901234567890 }', { id: token('12345678901234567890') }],
])('%s keeps its digits', (text, value) => {
  expect(parseJson(text)).toEqual(value);
  // Spaces go from the expected text because `stringifyJson` writes none.
  expect(stringifyJson(parseJson(text))).toBe(text.replaceAll(' ', ''));
});

test('beside a special number, everything else reads as it always does', () => {
  // The last brace is left out, so the same members can be closed as they are or after a `rate`.
  const text = `{"a\\"b":"say \\"1,2.5\\" \\\\","list":[ ],"nested":{ },"\\u00e9":"\\ud83d\\ude00",
    "flags":[true,false,null],"twice":1,"twice":2`;
  expect(parseJson(`${text},"rate":1.5}`)).toEqual({ ...JSON.parse(`${text}}`), rate: token('1.5') });
});

// The first text takes the result of `JSON.parse`, the second that of `JsonReader`.
test.each(['{"__proto__":{"isAdmin":true}}', '{"__proto__":{"isAdmin":true},"rate":1.5}'])(
  'a reply cannot change what objects inherit: %s',
  (text) => {
    const value = parseJson(text) as Record<string, JsonValue>;
    expect(value.isAdmin).toBeUndefined();
    expect(Object.keys(value)).toContain('__proto__');
  },
);

test.each(['', '{"a":1.5', '[1.5,]', '1.', 'NaN'])('%s is no JSON', (text) => {
  expect(() => parseJson(text)).toThrow(SyntaxError);
});
