/*
 * Checks the address formatter with pasted text, single keystrokes and a deletion.
 */
import { edit } from 'sarvo_ui';
import { expect, test } from 'vitest';
import { addressFormatter } from './addressFormatter.ts';

// In the second row a space and the bracket after it become two spaces, because only the bracket
// is replaced.
test.each([
  ['12', '12/3 Trần Phú', '12/3 Trần Phú'],
  ['', 'Số 5 (hẻm 3)', 'Số 5  hẻm 3 '],
  ['12 (', '12 (a#b', '12 (a b'],
  ['12', '12#', '12'],
  ['12 (A)', '12 (A', '12 (A'],
  ['12 (', '12 ((', '12 ('],
])('"%s" that becomes "%s" is shown as "%s"', (before, after, shown) => {
  expect(addressFormatter.formatEditUpdate(edit(before), edit(after)).text).toBe(shown);
});
