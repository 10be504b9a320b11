/*
 * Runs edits through two currency formatters and checks both the text and the caret that come
 * back. A case writes the field before the edit, the raw text after it and the expected answer as
 * short strings with the caret drawn in. parseEdit makes the first two into edits for
 * formatEditUpdate, and showEdit draws the answer again, so a misplaced caret fails just like a
 * wrong digit. The last test chains two edits: what the formatter answers to the first is the old
 * value of the second.
 */
import type { NumberLocale } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import type { TextEdit } from '../editing/TextEdit.ts';
import { edit } from '../editing/TextEdit.ts';
import { CurrencyTextInputDecimalFormatter } from './CurrencyTextInputDecimalFormatter.ts';
import { CurrencyTextInputFormatter } from './CurrencyTextInputFormatter.ts';

/** Reads "1.2|34": a text with its caret, or "1[.]234" with a selection. */
function parseEdit(shown: string): TextEdit {
  const start = shown.search(/[|[]/);
  const text = shown.replace(/[|[\]]/g, '');
  // The closing bracket's place counts the opening one, which the text has lost, hence one less.
  // "12[3.]456" has its brackets at 2 and 5, so the selection runs from 2 to 4 in "123.456" and
  // covers "3.". Without a closing bracket the selection is empty.
  return { text, selection: { start, end: shown.includes(']') ? shown.indexOf(']') - 1 : start } };
}

/**
 * The reverse of parseEdit. An answer that gives back the old value shows its selection in
 * brackets again, as "[5.000]" does after a refused paste.
 */
function showEdit({ text, selection: { start, end } }: TextEdit): string {
  const selected = start === end ? '|' : `[${text.slice(start, end)}]`;
  return text.slice(0, start) + selected + text.slice(end);
}

// The number in a row is the digit limit. With a limit of 6, a 9 typed into "1|23.456" makes a
// seventh digit that may stay, as the one behind it may be deleted next; an 8 typed after that is
// refused.
test.each<[string, NumberLocale, number, string, string, string]>([
  ['groups by the locale', 'vi', 0, '|', '1234567|', '1.234.567|'],
  ['groups lakhs', 'hi', 0, '|', '1234567|', '12,34,567|'],
  ['keeps the caret where the digit was typed', 'vi', 0, '1|.234', '19|.234', '19|.234'],
  ['takes a digit in front of those of a full field', 'vi', 6, '1|23.456', '19|23.456', '1.9|23.456'],
  ['takes a digit over a selected one like it', 'vi', 6, '12[3.]456', '123|456', '123|.456'],
  ['takes no second one there', 'vi', 6, '1.9|23.456', '1.98|23.456', '1.9|23.456'],
  ['takes one in place of another there', 'vi', 6, '1.[9]23.456', '1.8|23.456', '1.8|23.456'],
  ['loses the digit before a separator that backspace met', 'vi', 0, '12.|345', '12|345', '1|.345'],
  ['loses the digit behind a separator that was deleted', 'vi', 0, '12|.345', '12|345', '1.2|45'],
  ['takes the digit before a selected separator', 'vi', 0, '12[.]345', '12|345', '1|.345'],
  ['has no sign', 'en_US', 0, '|', '-1234|', '1,234|'],
  ['a second zero clears the field', 'vi', 0, '0|', '00|', '|'],
  ['is not cut where a longer one is pasted', 'vi', 6, '[5.000]', '1,234,567|', '[5.000]'],
  ['knows no largest number', 'vi', 0, '|', '12345678901234567890123|', '12.345.678.901.234.567.890.123|'],
])('an amount %s', (_, locale, maxDigits, oldValue, newValue, shown) => {
  // A 0 in the table stands for no limit and is left out here.
  const formatter = new CurrencyTextInputFormatter({ locale, maxDigits: maxDigits || undefined });
  expect(showEdit(formatter.formatEditUpdate(parseEdit(oldValue), parseEdit(newValue)))).toBe(shown);
});

test.each<[string, NumberLocale, number | undefined, string, string, string]>([
  ['can be above the largest one', 'vi', 5_000_000, '|5.000.000', '7|5.000.000', '7|5.000.000'],
  ['drops marks that group', 'vi', undefined, '1.234|', '1.234.|', '1.234|'],
  ['loses a tenth digit', 'en_US', undefined, '123,456,789|', '123,456,7891|', '123,456,789|'],
  ['forgets leading zeros', 'vi', undefined, '0|', '07|', '7|'],
  ['loses none to a digit in the middle', 'vi', undefined, '12|5.000.000', '123|5.000.000', '1.23|5.000.000'],
  ['has no end of a pasted number', 'vi', undefined, '1.234|', '1.234567890|', '1.234|'],
  ['keeps the caret in the middle', 'vi', undefined, '1|.234', '15|.234', '15|.234'],
  ['is regrouped after an edit', 'vi', undefined, '1.500.000|', '1.500.00|', '150.000|'],
  ['loses one digit by one deletion', 'vi', undefined, '1|.000.000', '|.000.000', '|000.000'],
  ['takes a digit in place of a deleted one', 'vi', undefined, '|000.000', '2|000.000', '2|.000.000'],
  ['does not begin with a typed zero', 'vi', undefined, '|500', '0|500', '|500'],
  ['is ended by the decimal mark', 'hi', undefined, '675|', '675.|', '675.|'],
  ['takes nothing behind the decimal mark', 'hi', undefined, '675.|', '675.7|', '675.|'],
  ['goes on without the decimal mark', 'hi', undefined, '675.|', '675|', '675|'],
  ['goes on in front of the decimal mark', 'hi', undefined, '675|.', '6752|.', '6,752|.'],
  ['begins with the decimal mark', 'vi', undefined, '|', ',|', '0,|'],
  ['loses pasted decimals', 'vi', undefined, '|', '1500000.50|', '1.500.000,|'],
  ['loses pasted decimals of nothing', 'hi', undefined, '|', '₹ 1.234.567,00|', '12,34,567|'],
  ['takes the place of a selected one', 'hi', undefined, '[1,500]', '675.75|', '675.|'],
  ['is none where several numbers are pasted', 'vi', 5_000_000, '[500]', 'Trả 1.500.000 trước 5/1|', '[500]'],
  ['is not cut where a longer one is pasted', 'vi', undefined, '|', '1.500.000.000|', '|'],
  [
    'is whole where one above the largest is pasted',
    'vi',
    5_000_000,
    '|',
    '1.500.000.000|',
    '1.500.000.000|',
  ],
  ['may begin with its decimals', 'hi', undefined, '|', '.75|', '0.|'],
  ['may have its sign and words', 'hi', undefined, '|', 'Rs.50/-|', '50|'],
  ['may have a currency behind it', 'vi', undefined, '|', '1.500.000 VNĐ|', '1.500.000|'],
  ['is none before a word for thousands', 'vi', undefined, '[200]', '500k|', '[200]'],
  ['is none before a word for millions', 'vi', undefined, '|', '1,5 triệu|', '|'],
  ['is none where such a one is pasted into another', 'vi', undefined, '2|', '215tr|', '2|'],
  ['is left where no number is pasted', 'vi', undefined, '[200]', 'xin chào|', '[200]'],
  ['may be grouped in another way', 'hi', undefined, '|', 'Rs. 1.500|', '1,500|'],
])('an amount in a form field %s', (_, locale, maxValue, oldValue, newValue, shown) => {
  const formatter = new CurrencyTextInputDecimalFormatter({ locale, maxValue });
  expect(showEdit(formatter.formatEditUpdate(parseEdit(oldValue), parseEdit(newValue)))).toBe(shown);
});

// Each amount is above the maximum of 1000, so this also proves that a correction works while the
// amount is too large.
test.each([
  ['vi', '1.500.000', '2.500.000'],
  ['hi', '1,500', '2,500'],
  ['vi', '1.000.000', '2.000.000'],
  ['vi', '150.000.000', '250.000.000'],
] as const)('in %s, %s becomes %s, whichever digit is typed or deleted first', (locale, before, after) => {
  const formatter = new CurrencyTextInputDecimalFormatter({ locale, maxValue: 1000 });
  const type = (old: TextEdit) => {
    // The new digit goes in at the caret that the formatter left, so a misplaced caret after the
    // deletion would spoil the result too.
    const { end } = old.selection;
    return formatter.formatEditUpdate(old, edit(`${old.text.slice(0, end)}2${old.text.slice(end)}`, end + 1));
  };
  const remove = (old: TextEdit, place: number) =>
    formatter.formatEditUpdate(old, edit(old.text.slice(0, place) + old.text.slice(place + 1), place));
  // Deleting the 1 of "1.000.000" has to leave "000.000": if the zeros went as well, the 2 would
  // stand alone.
  expect(type(remove(edit(before, 1), 0)).text).toBe(after);
  expect(remove(type(edit(before, 0)), 1).text).toBe(after);
});
