/*
 * Pins down which texts pass as a holder's name or an account number.
 */
import { expect, test } from 'vitest';
import { isAccountNumber, isHolderName } from './ManualEntryForm.ts';

// `Jr.` passes before another name but not as the last piece. Outer and doubled blanks don't
// count.
test.each([
  ["Mary-Jane O'Neil", true],
  ['A. K. Sharma', true],
  [' Jr.  Sharma ', true],
  ['Sharma Jr.', false],
  ['Ravi2', false],
  ["O''Neil", false],
  ['-Ravi', false],
  ['', false],
  [`${'a'.repeat(49)}1`, false],
])('"%s" is a holder’s name: %s', (text, isRight) => expect(isHolderName(text)).toBe(isRight));

test('an account number has ten digits or more', () =>
  expect(['123456789', '1234567890', '12345678901234567890'].map(isAccountNumber)).toEqual([
    false,
    true,
    true,
  ]));
