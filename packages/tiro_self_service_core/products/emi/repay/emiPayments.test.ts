/*
 * Runs `readPayments`, `levelOf` and `messageOf` on small made-up replies. `read` builds each
 * reply from pairs of a type and a number, and the tests then check the level and message for one
 * amount, or the stops and levels of the dial. The cases sit on the exact bounds or break the
 * usual order of the amounts, as that is where the rules differ.
 */
import { Decimal } from 'decimal.js';
import type { SpeedometerPointType } from 'selfcareapi/emi';
import { expect, test } from 'vitest';
import { levelOf, messageOf, readPayments } from './emiPayments.ts';

type Point = readonly [SpeedometerPointType | undefined, number];

/**
 * The currency is fixed because `readPayments` throws without one. The order of the points is
 * kept, and it matters: a point's stop depends on the point before it.
 */
const read = (...points: readonly Point[]) =>
  readPayments({
    contractIdList: ['1'],
    currency: 'INR',
    checkpoints: points.map(([type, value]) => ({ type, value: new Decimal(value) })),
  });

const usual = [
  ['minPayment', 100.5],
  ['lastMonthPayment', 300],
  ['fullPayment', 500],
  ['basic', 900],
  ['maxPayment', 2000],
] as const satisfies readonly Point[];

// All amounts but the first lie exactly on a bound and already count as having reached it: 100 is
// too little, while 100.5 is the minimum.
test.each([
  [100, 'tooLittle', 'payAtLeatMinAmount'],
  [100.5, 'minimum', 'youArePayingMinimumAmount'],
  [300, 'more', 'speedometerYourePayingMore'],
  [500, 'full', 'speedometerYourePayingAll'],
  [900, 'full', 'youAreRepayingOffOneOfYourLoans'],
  [2000, 'full', 'speedometerWellDone'],
])('who pays %d reads what that means', (amount, level, message) => {
  const payments = read(...usual);
  expect(levelOf(payments, new Decimal(amount))).toBe(level);
  expect(messageOf(payments, new Decimal(amount))).toBe(message);
});

// 500 as both minimum and full payment gives a single stop and lowers the minimum level to 0. 800
// paid last month against 500 due now gives neither a stop nor a `more` level.
test.each<[string, readonly Point[], readonly number[], Record<string, number>]>([
  ['all in order', usual, [100.5, 300, 500, 900], { minimum: 100.5, more: 300, full: 500 }],
  [
    'the minimum is all that is due',
    [
      ['minPayment', 500],
      ['fullPayment', 500],
      ['maxPayment', 2000],
    ],
    [500],
    { minimum: 0, full: 500 },
  ],
  [
    'more was paid last month than is due now',
    [
      ['minPayment', 100],
      ['fullPayment', 500],
      ['lastMonthPayment', 800],
      ['maxPayment', 2000],
    ],
    [100, 500],
    { minimum: 100, full: 500 },
  ],
  [
    'an amount without a meaning',
    [
      ['minPayment', 100],
      [undefined, 200],
      ['fullPayment', 500],
      ['maxPayment', 2000],
    ],
    [100, 500],
    { minimum: 100, full: 500 },
  ],
])('%s', (_, points, stops, levels) => {
  const { scale, levels: found } = read(...points);
  expect(scale.stops?.map(Number)).toEqual(stops);
  // Converts each level to a number. A level that is present but undefined would become NaN and
  // fail here, so a missing level must have no key at all.
  expect(Object.fromEntries(Object.entries(found).map(([name, amount]) => [name, Number(amount)]))).toEqual(
    levels,
  );
});

test('where nothing is due, nobody is praised before they have chosen an amount', () => {
  const payments = read(
    ['minPayment', 0],
    ['lastMonthPayment', 0],
    ['fullPayment', 900],
    ['maxPayment', 900],
  );
  // Without the check for zero, 0 would count as no less than last month's 0 and read as paying
  // more.
  expect(messageOf(payments, new Decimal(0))).toBeUndefined();
});

test('without a full payment nobody is told that they pay all', () => {
  const payments = read(['minPayment', 100], ['basic', 900]);
  // There is no `maxPayment` here, so the largest of the points, 900, becomes the end of the dial.
  expect(payments.scale.max).toEqual(new Decimal(900));
  expect(messageOf(payments, new Decimal(200))).toBeUndefined();
});
