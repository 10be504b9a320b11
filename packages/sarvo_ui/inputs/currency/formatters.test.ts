import type { NumberLocale } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { parseEdit, showEdit } from '../editing/testEdit.ts';
import { CurrencyTextInputDecimalFormatter } from './CurrencyTextInputDecimalFormatter.ts';
import { CurrencyTextInputFormatter } from './CurrencyTextInputFormatter.ts';

test.each<[string, NumberLocale, number, string, string, string]>([
  ['groups by the locale', 'vi', 0, '|', '1234567|', '1.234.567|'],
  ['groups lakhs', 'hi', 0, '|', '1234567|', '12,34,567|'],
  ['keeps the caret where the digit was typed', 'vi', 0, '1|.234', '19|.234', '19|.234'],
  ['pushes the last digit out of a full field', 'vi', 6, '1|23.456', '19|23.456', '19|2.345'],
  ['leaves a separator that backspace met', 'vi', 0, '1.|234', '1|234', '1.|234'],
  ['takes the digit before a selected separator', 'vi', 0, '12[.]345', '12|345', '1|.345'],
  ['keeps a minus sign', 'en_US', 0, '|', '-1234|', '-1,234|'],
  ['leaves the minus sign of a deleted digit', 'vi', 0, '-5|', '-|', '-|'],
  ['a second zero clears the field', 'vi', 0, '0|', '00|', '|'],
  ['counts every pasted digit', 'vi', 0, '|', '1,234,567.00|', '123.456.700|'],
  ['cuts what was pasted', 'vi', 6, '|', '1,234,567.00|', '123.456|'],
  ['knows no largest number', 'vi', 0, '|', '12345678901234567890123|', '12.345.678.901.234.567.890.123|'],
])('an amount %s', (_, locale, maxDigits, oldValue, newValue, shown) => {
  const formatter = new CurrencyTextInputFormatter({ locale, maxDigits });
  expect(showEdit(formatter.formatEditUpdate(parseEdit(oldValue), parseEdit(newValue)))).toBe(shown);
});

test.each<[string, NumberLocale, number | undefined, string, string, string]>([
  ['stops at the largest amount', 'vi', 5_000_000, '600.000|', '600.0000|', '5.000.000|'],
  ['refuses the decimal separator', 'vi', undefined, '1.234|', '1.234,|', '1.234|'],
  ['drops other marks', 'vi', undefined, '1.234|', '1.234.|', '1.234|'],
  ['loses a tenth digit', 'en_US', undefined, '123,456,789|', '123,456,7891|', '123,456,789|'],
  ['refuses pasted decimals', 'hi', undefined, '|', '1,234,567.00|', '|'],
  ['regroups what was pasted', 'hi', undefined, '|', '1,234,567|', '12,34,567|'],
  ['forgets leading zeros', 'vi', undefined, '0|', '07|', '7|'],
  [
    'keeps the caret behind what pushes the last digit out',
    'vi',
    undefined,
    '12|5.000.000',
    '123|5.000.000',
    '123|.500.000',
  ],
  ['keeps the caret in the middle', 'vi', undefined, '1|.234', '15|.234', '15|.234'],
])('an amount in a form field %s', (_, locale, maxValue, oldValue, newValue, shown) => {
  const formatter = new CurrencyTextInputDecimalFormatter({ locale, maxValue });
  expect(showEdit(formatter.formatEditUpdate(parseEdit(oldValue), parseEdit(newValue)))).toBe(shown);
});
