/*
 * Checks isSafePin on refused and accepted PINs; each row filters out the misjudged ones, so a
 * failure lists them.
 */
import { expect, test } from 'vitest';
import { isSafePin } from './isSafePin.ts';

test.each([
  [false, ['1111', '1234', '4321', '6789', '9876', '1011', '1112', '2122', '135', '13579', '']],
  [true, ['1122', '1212', '1357', '8901', '0912', '2580']],
])('whether a PIN is hard to guess: %s', (isSafe, pins) => {
  expect(pins.filter((pin) => isSafePin(pin) !== isSafe)).toEqual([]);
});
