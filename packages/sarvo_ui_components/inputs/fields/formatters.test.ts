/*
 * Checks the formatters of the fields without drawing anything. Texts are written with a bar for
 * the caret; parse turns them into edits, a formatter gets the old and the new one, and show turns
 * the result back. The phone formatter is tested with different masks, and nationalNumber on its
 * own, since it also serves fields that take more than numbers.
 */
import type { PhoneNumberConfig } from 'sarvo_shared_core';
import { edit, type TextEdit } from 'sarvo_ui';
import { expect, test } from 'vitest';
import { NumericTextInputFormatter } from './NumericTextInputFormatter.ts';
import { nationalNumber } from './nationalNumber.ts';
import { PhoneTextInputFormatter } from './PhoneTextInputFormatter.ts';

/** "1|23": a text with its caret. */
const parse = (shown: string) => edit(shown.replace('|', ''), shown.indexOf('|'));
/**
 * The reverse of parse. It marks the end of the selection, so a selected range would look like a
 * caret.
 */
const show = ({ text, selection }: TextEdit) =>
  `${text.slice(0, selection.end)}|${text.slice(selection.end)}`;

// The caret stays behind the digit it followed: 512|67 becomes 51,2|67. Decimals are dropped but
// their mark stays, so a digit typed behind it has no effect. The last row is the largest number
// allowed, and one digit more leaves it as it was.
test.each([
  ['en', '123|', '1234|', '1,234|'],
  ['en', '1,234|', '1,23|', '123|'],
  ['en', '1,2|34', '1,|34', '1|34'],
  ['en', '5|67', '512|67', '51,2|67'],
  ['vi_VN', '123|', '1234|', '1.234|'],
  ['hi_IN', '|', '1234567|', '12,34,567|'],
  ['en_IN', '|', '1234567|', '12,34,567|'],
  ['en', '|', '-|', '-|'],
  ['en', '-|', '-5|', '-5|'],
  ['en', '0|', '00|', '|'],
  ['vi_VN', '|', '1.500.000,50|', '1.500.000,|'],
  ['vi_VN', '1.500.000,|', '1.500.000,5|', '1.500.000,|'],
  ['vi_VN', '-|', '-1.500.000,50|', '-1.500.000,|'],
  ['en', '9,223,372,036,854,775,807|', '9,223,372,036,854,775,8071|', '9,223,372,036,854,775,807|'],
])('in %s, the number %s edited to %s shows %s', (locale, oldValue, newValue, shown) => {
  const formatter = new NumericTextInputFormatter(locale);
  expect(show(formatter.formatEditUpdate(parse(oldValue), parse(newValue)))).toBe(shown);
});

/**
 * One mask serves all the formats, so a row needs to name only what it varies.
 */
const numbersWith = (mask: string): PhoneNumberConfig => {
  const format = { example: '', mask };
  const formats = { national: format, international: format };
  return {
    phoneNumberLength: 10,
    phoneNumberPattern: /^0\d{9}$/,
    country: { region: 'VN', countryName: 'Vietnam', phoneCode: '84', mobile: formats, fixedLine: formats },
  };
};

// The field is empty before each row, so the whole text counts as inserted. "+84 901 234 567"
// gives 84901234567; without 84 and with a 0 in front it fits the pattern. In the first row no
// form fits, and the mask cuts twelve digits to ten. "008" loses its zeros, since a country's code
// would follow them.
test.each([
  ['0000000000', '090 123 45 67 89|', '0901234567|'],
  ['0000000000', '+84 901 234 567|', '0901234567|'],
  ['0000000000', '84901234567|', '0901234567|'],
  ['0000000000', '0084 912 345 678|', '0912345678|'],
  ['0000000000', '008|', '8|'],
  ['0000000000', '09012|4567', '09012|4567'],
  ['0000 000 000', '0901234|', '0901 234|'],
  ['0000000000', 'SĐT: +84 901–234‑567|', '0901234567|'],
  ['0000000000', 'tel:+84901234567|', '0901234567|'],
])('with the mask %s, the phone number %s shows %s', (mask, typed, shown) => {
  const formatter = new PhoneTextInputFormatter(numbersWith(mask));
  expect(show(formatter.formatEditUpdate(edit(''), parse(typed)))).toBe(shown);
});

// Only the inserted part, "+84901234567", is looked at. It is whole by itself, so the 0 that stood
// there is replaced and not kept in front.
test('a whole number takes the place of one that was begun', () => {
  const formatter = new PhoneTextInputFormatter(numbersWith('0000000000'));
  expect(formatter.formatEditUpdate(edit('0'), edit('0+84901234567'))).toEqual(edit('0901234567'));
});

test.each([
  ['0803123456', 1, '0903123456'],
  ['0803123456', 0, '9803123456'],
  ['0012345678', 2, '0092345678'],
])(
  'in %s, digit %i is corrected by deleting it first, and not by a digit too many',
  (before, place, after) => {
    // An eleventh digit must leave the full number as it was, caret included. Once a digit is
    // deleted, a 9 fits in the gap. In the last row this passes through "002345678", whose zeros
    // must not be taken for the start of a country's code while the caret is inside the number.
    const formatter = new PhoneTextInputFormatter(numbersWith('0000000000'));
    const put = (old: TextEdit, text: string, caret: number) =>
      formatter.formatEditUpdate(old, edit(text, caret));
    const [front, back] = [before.slice(0, place), before.slice(place + 1)];
    const full = edit(before, place);
    expect(put(full, `${front}9${before.slice(place)}`, place + 1)).toEqual(full);
    const deleted = put(edit(before, place + 1), front + back, place);
    expect(put(deleted, `${front}9${back}`, place + 1)).toEqual(edit(after, place + 1));
  },
);

// Only a number that is whole is rewritten, so "+84 901" and "0084912345" stay as typed.
// "09|01234567" is already in its final form and keeps its caret.
test.each([
  ['+84 901-234-567|', '0901234567|'],
  ['84901234567|', '0901234567|'],
  ['(+84) 0901.234.567|', '0901234567|'],
  ['0901 234 567|', '0901234567|'],
  ['0084912345|', '0084912345|'],
  ['0084 912 345 678|', '0912345678|'],
  ['09|01234567', '09|01234567'],
  ['+84 901|', '+84 901|'],
  ['mai.do01|', 'mai.do01|'],
])('in a field that takes user names too, %s becomes %s', (typed, shown) => {
  // The mask is empty because nationalNumber reads only the pattern and the country's code.
  expect(show(nationalNumber(numbersWith('')).formatEditUpdate(edit(''), parse(typed)))).toBe(shown);
});
