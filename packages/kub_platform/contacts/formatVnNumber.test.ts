/*
 * Pins how numbers from an address book become national ones, and that short and foreign ones lose
 * only their signs.
 */
import { expect, test } from 'vitest';
import { formatVnNumber } from './formatVnNumber.ts';

// "084 912 3456" keeps its 84: without it seven digits would be left, and the pattern wants nine
// or ten after the prefix.
test.each([
  ['+84 912 345 678', '0912345678'],
  ['(084) 91234 5678', '0912345678'],
  ['0912.345.678', '0912345678'],
  ['084 912 3456', '0849123456'],
  ['+84 (0) 28 3822 1234', '02838221234'],
  ['19001', '19001'],
  ['\u202a0084 912 345 678\u202c', '0912345678'],
  ['+1 415 555 2671', '14155552671'],
])('%s is %s at home', (written, expected) => expect(formatVnNumber(written)).toBe(expected));
