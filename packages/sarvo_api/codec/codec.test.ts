/*
 * Checks the codecs from JSON text to typed values and back, mostly through one model that uses
 * many kinds of field. Digits must survive the reading, errors must name the exact place, and
 * absent fields must be written as null.
 */
import { Decimal } from 'decimal.js';
import { parseJson, stringifyJson } from 'sarvo_http/json';
import { expect, test } from 'vitest';
import type { Codec } from './Codec.ts';
import { listOf, mapOf } from './collections.ts';
import { required } from './fields.ts';
import { json } from './json.ts';
import { model } from './model.ts';
import { oneOf } from './oneOf.ts';
import { boolean, dateTime, decimal, id, integer, number, text } from './scalars.ts';

const Fee = model({ label: text, amount: decimal });
const Plan = model({
  id,
  code: required(text),
  term: integer,
  rate: number,
  state: oneOf({ newPlan: 'new', paid: 'paid' }),
  signedAt: dateTime,
  fees: listOf(Fee),
  flags: mapOf(boolean),
});

/**
 * Supplies the required `code`, so each test names only the fields it is about.
 */
const read = (fields: string) => Plan.fromJson(parseJson(`{"code":"A",${fields}}`));

test('a model reads its fields, leaves absent ones out, and writes every key in order', () => {
  const plan = read(`"flags":{"a":true,"b":null},"fees":[{"amount":0.1}],"state":"new","term":null,
    "id":9007199254740993,"rate":30.0,"signedAt":"2024-01-31 08:05:00","unknown":1`);
  // The id is 2^53 + 1, which a JavaScript number cannot hold exactly, so it is read as text.
  // 'new' comes back under its name in the table, `newPlan`.
  expect(plan).toMatchObject({
    id: '9007199254740993',
    state: 'newPlan',
    fees: [{ amount: new Decimal('0.1') }],
    flags: { a: true, b: undefined },
  });
  expect('term' in plan).toBe(false);
  // The number keeps its written form; a plain number would print as 30.
  expect(String(plan.rate)).toBe('30.0');
  // Keys follow the model's order and not the input's. The absent `term` and `label` become null,
  // and `unknown` is dropped.
  expect(stringifyJson(Plan.toJson(plan))).toBe(
    '{"id":9007199254740993,"code":"A","term":null,"rate":30.0,"state":"new",' +
      '"signedAt":"2024-01-31T08:05:00.000","fees":[{"label":null,"amount":0.1}],"flags":{"a":true,"b":null}}',
  );
});

test.each([
  ['"term":12.0', 'term: expected an integer, got a number with a fraction'],
  ['"id":1e3', 'id: expected an integer'],
  ['"rate":"3"', 'rate: expected a number, got a text'],
  ['"state":"NEW"', 'state: `NEW` is not one of the supported values: new, paid'],
  ['"signedAt":"soon"', 'signedAt: expected a date-time'],
  ['"fees":[{},{"amount":"3"}]', 'fees[1].amount: expected a number, got a text'],
  ['"fees":[null]', 'fees[0]: expected an object, got nothing'],
  ['"fees":{}', 'fees: expected a list'],
  ['"flags":{"a":1}', 'flags.a: expected true or false, got a number'],
  ['"code":null', 'code: is missing'],
])('%s fails the whole model', (fields, message) => {
  // `toThrow` looks for a part of the message, so rows may give just its beginning. The row with
  // `code` null works because the later of two equal keys wins over the 'A' from `read`.
  expect(() => read(fields)).toThrow(message);
});

test('amounts keep the digits that the back-end wrote, and go out as the nearest number', () => {
  // As a plain number, 12345678901234567 would be rounded to 12345678901234568.
  const amounts = ['1500000', '0.1', '1e+21', '12345678901234567'].map((digits) =>
    decimal.fromJson(parseJson(digits)),
  );
  expect(amounts.map((amount) => amount.toFixed())).toEqual([
    '1500000',
    '0.1',
    '1000000000000000000000',
    '12345678901234567',
  ]);
  // The extra digits lie closer to the double for 0.1 than to any other, so 0.1 is sent.
  expect(decimal.toJson(new Decimal('0.1000000000000000055511'))).toBe(0.1);
});

test('a model without values is written with every key, and the like of it read', () => {
  const written = Fee.toJson({});
  expect(written).toEqual({ label: null, amount: null });
  // Null reads as absent, so writing and reading an empty model gives an empty one again.
  expect(Fee.fromJson(written)).toEqual({});
});

test.each<[string, Codec<unknown>]>([['json', json]])('%s refuses null', (_, codec) => {
  expect(() => codec.fromJson(null)).toThrow();
});
