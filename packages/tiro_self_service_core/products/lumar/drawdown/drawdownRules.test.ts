/*
 * Checks the arithmetic of fees, limits and rates against worked amounts. The cases start from one
 * set of terms, two percent rounded to whole rupees on a limit of 20000, and each row changes only
 * the fields it is about. Results are compared as text, so a lost or extra decimal shows up as a
 * failure.
 */
import { Decimal } from 'decimal.js';
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import type { LumarDrawdownDetail } from '../LumarDrawdown.ts';
import {
  divide,
  feeOf,
  feePercentage,
  firstDrawdown,
  hasNoLimit,
  largestDrawdown,
  remainingLimit,
  withAmount,
  yearlyRate,
} from './drawdownRules.ts';

const money = (amount: string | number) => new Decimal(amount);
/**
 * A set time, so that no result depends on when the tests run.
 */
const today = Temporal.PlainDateTime.from('2026-12-31T08:00:00');

/** Two percent, in whole rupees. */
const terms = (changes: Partial<LumarDrawdownDetail> = {}): LumarDrawdownDetail => ({
  availableLimit: money(20_000),
  currency: 'INR',
  transactionFee: money('0.02'),
  transactionFeeCalculationMethod: 'percentage',
  transactionFeeRoundingType: 'up',
  transactionFeeRoundingScale: money(1),
  ...changes,
});
/**
 * `isFree` decides what becomes of a fee that doesn't exceed the least one: dropped to zero if
 * true, raised to the least if false.
 */
const atLeast = (least: number, isFree = false) => ({
  transactionFeeMinAmount: money(least),
  transactionFeeMinAmountToZero: isFree,
});
/**
 * The rate is a fraction, so "0.015" means 1.5 percent. Leaving out `rounding` still sets the key
 * to undefined, which overrides the "up" of the basic terms and turns rounding off.
 */
const percent = (rate: string, rounding?: LumarDrawdownDetail['transactionFeeRoundingType'], unit = 1) => ({
  transactionFee: money(rate),
  transactionFeeRoundingType: rounding,
  transactionFeeRoundingScale: money(unit),
});

test.each<[string, number | string, Partial<LumarDrawdownDetail>, string | undefined]>([
  ['two percent', 12_000, {}, '240'],
  ['what is missing to the least fee is charged', 12_000, atLeast(300), '300'],
  ['a fee below the least is dropped', 12_000, atLeast(300, true), '0'],
  ['so is one that just reaches it', 5000, atLeast(100, true), '0'],
  ['a fee above the least stays', 5050, atLeast(100, true), '101'],
  ['no more than the highest', 12_000, { transactionFeeMaxAmount: money(200) }, '200'],
  ['up: from the half on', 5010, percent('0.0125', 'up'), '63'],
  ['up: below the half', 5010, percent('0.0124', 'up'), '62'],
  ['down: never to the customer’s good', 5001, percent('0.015', 'down'), '76'],
  ['truncate', 5033, percent('0.015', 'truncate'), '75'],
  ['math: the half', 5100, percent('0.015', 'math'), '77'],
  ['no rounding', '5001', percent('0.015'), '75.015'],
  ['to tens', 5510, percent('0.02', 'up', 10), '110'],
  ['to paise', 5001, percent('0.015', 'truncate', 0.01), '75.01'],
  ['thirds of a unit are cut', 5000, percent('0.02', undefined, 3), '99.99'],
  [
    'a fixed fee, whatever the amount',
    9000,
    { ...percent('250.5'), transactionFeeCalculationMethod: 'fixed' },
    '250.5',
  ],
  ['no fee named', 9000, { transactionFee: undefined }, undefined],
])('fee: %s', (_, amount, changes, fee) => {
  expect(feeOf(money(amount), terms(changes))?.toFixed()).toBe(fee);
});

/**
 * The rounding of the basic terms stays in place but has no effect, because a fixed fee is
 * returned before any rounding.
 */
const fixed = (fee: number) => ({
  transactionFee: money(fee),
  transactionFeeCalculationMethod: 'fixed' as const,
});

// The limit must cover amount and fee: 20000 ÷ 1.02 is cut to 19607.84, then to whole units of 1,
// 10 or 0.01. For 5099.99 that leaves 4999, one short of the smallest drawdown. A fixed fee is
// simply subtracted, and its result keeps its decimals.
test.each<[string, string | number, Partial<LumarDrawdownDetail>, string, boolean]>([
  ['whole rupees', 20_000, {}, '19607', false],
  ['tens', 20_000, percent('0.02', 'up', 10), '19600', false],
  ['paise', 20_000, percent('0.02', 'up', 0.01), '19607.84', false],
  ['a quotient that ends', 5100, {}, '5000', false],
  ['just too little', '5099.99', {}, '4999', true],
  ['a fixed fee', 5250, fixed(250), '5000', false],
  ['a fixed fee that leaves too little', '5249.99', fixed(250), '4999.99', true],
  ['nothing', 0, {}, '0', true],
])('the most that can be drawn: %s', (_, available, changes, largest, isTooLittle) => {
  const detail = terms({ availableLimit: money(available), ...changes });
  expect(largestDrawdown(detail).toFixed()).toBe(largest);
  // A largest amount of exactly 5000 still counts as enough.
  expect(hasNoLimit(firstDrawdown('1', detail, today))).toBe(isTooLittle);
});

// Multiplying back tells the two kinds apart: 0.666… × 3 doesn't give 2 again, so it is cut to
// 0.66, while 1 ÷ 1024 does come back and keeps its ten decimals.
test('a quotient without an end is cut, a long one with an end is not', () => {
  expect(divide(money(2), money(3)).toFixed()).toBe('0.66');
  expect(divide(money(1), money(1024)).toFixed()).toBe('0.0009765625');
  expect(divide(money('123456789012345678.99'), money('0.01')).toFixed()).toBe('12345678901234567899');
});

test('the fee follows the amount, and what is left never falls below zero', () => {
  // What is left is 20000 − 5000. The fee of 100 isn't taken off it.
  const first = firstDrawdown('1', terms(), today);
  expect([first.drawdown, first.transactionFee, remainingLimit(first)].map(String)).toEqual([
    '5000',
    '100',
    '15000',
  ]);
  // The share is 240 ÷ (12000 ÷ 100), which is 2. Drawing 20001 would leave −1, which is raised to
  // zero.
  const more = withAmount(first, money(12_000));
  expect([more.transactionFee, remainingLimit(more)].map(String)).toEqual(['240', '8000']);
  expect(feePercentage(more)).toBe('2.00%');
  expect(remainingLimit(withAmount(first, money(20_001))).toFixed()).toBe('0');
  expect(feePercentage({ ...more, transactionFee: undefined })).toBe('NA');
});

test('the yearly rate has its own decimals, or two', () => {
  // 0.175 becomes 17.5 and is padded only when decimals are asked for. Terms without a rate count
  // as zero.
  const detail = terms({ annualisedRateOfInterest: money('0.175') });
  expect([yearlyRate(detail), yearlyRate(detail, 2), yearlyRate(terms())]).toEqual(['17.5%', '17.50%', '0%']);
});
