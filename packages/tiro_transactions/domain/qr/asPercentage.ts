import { Decimal } from 'decimal.js';

/** 0.025 is "2.5%", 0.02 is "2.0%". No interest is "0%". */
export function asPercentage(rate: number): string {
  const percentage = new Decimal(rate).times(100);
  return `${percentage.isInteger() && !Number.isInteger(rate) ? percentage.toFixed(1) : percentage}%`;
}
