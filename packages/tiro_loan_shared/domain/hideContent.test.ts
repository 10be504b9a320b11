/*
 * Checks the masking: twelve digits keep three, and shorter texts stay whole.
 */
import { expect, test } from 'vitest';
import { hideContent } from './hideContent.ts';

test.each([
  ['079095000011', '*********011'],
  ['012', '012'],
  ['01', '01'],
  [undefined, ''],
])('of %j, %j can be read', (text, shown) => {
  expect(hideContent(text)).toBe(shown);
});
