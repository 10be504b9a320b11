/*
 * Checks the decimal comma and when a decimal is shown.
 */
import { expect, test } from 'vitest';
import { asPercentage } from './asPercentage.ts';

test('an interest rate is told as it was meant', () => {
  expect([0, 0.02, 0.025, 0.07, 1].map(asPercentage)).toEqual(['0%', '2,0%', '2,5%', '7,0%', '100%']);
});
