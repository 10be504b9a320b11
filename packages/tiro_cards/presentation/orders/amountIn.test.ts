/*
 * Checks that bare digits become an amount, while a text with a dot or letters stays as it is.
 */
import { expect, test } from 'vitest';
import { amountIn } from './amountIn.ts';

test.each([
  ['50000', '₫50,000'],
  ['60.000', '60.000'],
  ['tiro_cards.fee', 'tiro_cards.fee'],
])('a fee that is written as "%s" reads "%s"', (text, amount) => expect(amountIn(text)).toBe(amount));
