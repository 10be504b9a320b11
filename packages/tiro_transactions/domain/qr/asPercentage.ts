/*
 * Turns a rate into a percentage text, with one decimal where a fractional rate gives a whole
 * percentage.
 */
import { Decimal } from 'decimal.js';
import { localDecimal } from 'sarvo_shared_core';

/** 0.025 is "2,5%", 0.02 is "2,0%". No interest is "0%". */
export function asPercentage(rate: number): string {
  // Plain numbers would make 7.000000000000001 of 0.07.
  const percentage = new Decimal(rate).times(100);
  // Whole rates get no added decimal: 1 becomes "100%", not "100,0%".
  const isShare = !Number.isInteger(rate);
  return `${localDecimal(percentage.isInteger() && isShare ? percentage.toFixed(1) : percentage.toString())}%`;
}
