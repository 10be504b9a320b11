/*
 * Runs sample texts through the rules for card fields, market by market, and through those for the
 * fields that only other markets ask for. The tables look rules up by country code or field name
 * and expect a plain yes or no. A last test feeds very long texts to the rules with the more
 * involved patterns, to show that their running time stays bounded.
 */
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import { type CardFacts, type CountryCode, fieldRules, otherFieldRules } from './fieldRules.ts';

const born = Temporal.PlainDate.from('1990-08-05');
const man: CardFacts = { dateOfBirth: born, gender: 'male' };

// For somebody born on 5 August 1990, an 'id' number must contain 050890 after its sixth digit if
// the gender is male, and 450890 otherwise, also when the gender is absent. The pattern '(' is no
// valid expression, so the usual 9 or 12 digits decide. Without a `length`, no 'ph' number passes.
test.each<readonly [CountryCode, string, CardFacts, boolean]>([
  ['vn', '012345678', {}, true],
  ['vn', '001090012345', {}, true],
  ['vn', '0010900123', {}, false],
  ['vn', '12345678a', {}, false],
  ['vn', '', {}, false],
  // The back-end's pattern is tied to the beginning only.
  ['vn', '0010900123456', { pattern: '\\d{12}' }, true],
  ['vn', '012345678', { pattern: '\\d{12}' }, false],
  ['vn', '012345678', { pattern: '(' }, true],
  ['id', '3171010508901234', man, true],
  ['id', '3171010508901234', { dateOfBirth: born }, false],
  ['id', '3171014508901234', { dateOfBirth: born, gender: 'female' }, true],
  ['id', '3171010508900000', man, false],
  ['id', '3171010508901234', {}, false],
  ['ph', '123456789012', { length: 12 }, true],
  ['ph', '12345678901', { length: 12 }, false],
  ['ph', '123456789012', {}, false],
])('%s: identity number "%s" with %j', (country, text, card, isRight) => {
  expect(fieldRules[country].idNumber(text, card)).toBe(isRight);
});

// 'A ' and 88 letters make exactly the 90 characters that 'vn' allows. A tilde apart from its
// letter is refused for 'ph', where only the joined character is listed.
test.each<readonly [CountryCode, string, boolean]>([
  ['vn', 'Nguyễn Thị Ánh', true],
  ['vn', "H'Hen Niê-Kdăm", true],
  ['vn', 'Nguyễn', false],
  ['vn', 'Nguyễn  Ánh', false],
  ['vn', 'Nguyễn Ánh 2', false],
  ['vn', `A ${'b'.repeat(88)}`, true],
  ['vn', `A ${'b'.repeat(89)}`, false],
  ['id', 'Budi', true],
  ['id', 'Budi2', false],
  ['ph', 'Niño', true],
  ['ph', 'Ng\u0303o', false],
  ['ph', '', false],
])('%s: name "%s"', (country, text, isRight) => {
  expect(fieldRules[country].name(text)).toBe(isRight);
});

test.each<readonly [CountryCode, string, boolean]>([
  ['vn', '12/3 Ngõ 5', true],
  ['vn', '12;3', false],
  ['vn', '1'.repeat(20), true],
  ['vn', '1'.repeat(21), false],
  ['vn', '', false],
  ['ph', '12;3', true],
  ['ph', '12  3', false],
  ['id', 'Blok A/12', true],
])('%s: house number "%s"', (country, text, isRight) => {
  expect(fieldRules[country].houseNumber(text)).toBe(isRight);
});

test.each<readonly [keyof typeof otherFieldRules, string, boolean]>([
  ['email', 'a@b.cd', false],
  ['email', 'ab@b.cd', true],
  ['areaCode', '12345', true],
  ['areaCode', '1234a', false],
  ['unitNumber', '001', true],
  ['unitNumber', '01', false],
  ['landmark', 'near the market', true],
  ['landmark', 'near  the market', false],
  ['placeOfBirth', 'Jakarta', true],
  ['placeOfBirth', '', false],
])('%s "%s"', (field, text, isRight) => {
  expect(otherFieldRules[field](text)).toBe(isRight);
});

// Both endings put what a rule may refuse at the very end, where a pattern that backtracks badly
// would try the long text over and over.
test('no text keeps the app busy, however long it is', () => {
  const long = 100_000;
  const texts = [
    'a'.repeat(long),
    ' '.repeat(long),
    'ab '.repeat(long),
    'g\u0303'.repeat(long),
    '1'.repeat(long),
  ];
  const start = performance.now();
  for (const text of texts.flatMap((it) => [`${it}  x`, `${it}\n_`])) {
    for (const rules of Object.values(fieldRules)) {
      rules.name(text);
      rules.streetName(text);
      // `man` brings a birthday, without which the 'id' rule would return before it runs its
      // pattern.
      rules.idNumber(text, man);
    }
    for (const isRight of Object.values(otherFieldRules)) isRight(text);
  }
  expect(performance.now() - start).toBeLessThan(5000);
});
