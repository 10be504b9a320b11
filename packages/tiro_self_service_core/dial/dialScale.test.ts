/*
 * Checks the sums behind the dial: the way from amount to angle and back, the snapping to stops,
 * and the steps taken by keys.
 */
import { Decimal } from 'decimal.js';
import { expect, test } from 'vitest';
import { amountAtAngle, angleOfAmount, type DialScale, nextAmount } from './dialScale.ts';

/**
 * Takes strings too, for amounts with decimals such as 520.25.
 */
const money = (amount: number | string) => new Decimal(amount);
const even = { max: money(2000) };
/**
 * Gives the first quarter to 0–100, the next half to 100–500 and the last quarter to 500–2000. So
 * 1250, halfway through the last part, lies at 270 + 45 = 315 degrees.
 */
const bent = { max: money(2000), minimum: money(100), full: money(500) };

test.each<[string, DialScale, number, number]>([
  ['even', even, 0, 0],
  ['even', even, 500, 90],
  ['even', even, 2000, 360],
  ['even', even, 9000, 360],
  ['minimum and full payment', bent, 50, 45],
  ['minimum and full payment', bent, 100, 90],
  ['minimum and full payment', bent, 300, 180],
  ['minimum and full payment', bent, 500, 270],
  ['minimum and full payment', bent, 1250, 315],
  ['minimum and full payment', bent, 2000, 360],
  ['only a minimum', { max: money(2000), minimum: money(200) }, 1100, 225],
  ['only a full payment', { max: money(2000), full: money(500) }, 500, 90],
  ['a full payment of all', { max: money(500), minimum: money(100), full: money(500) }, 300, 225],
  ['no minimum to pay', { max: money(2000), minimum: money(0), full: money(500) }, 500, 270],
])('%s: %o has %i at %i degrees, and the other way round', (_, scale, amount, angle) => {
  expect(angleOfAmount(scale, money(amount))).toBeCloseTo(angle);
  // Amounts above the maximum come back as the maximum: 9000 goes to 360 degrees, which sets 2000.
  expect(amountAtAngle(scale, angle)).toEqual(Decimal.min(amount, scale.max));
});

// With a maximum of 0, the scale's first and last points share one amount, so a plain division
// would be 0 by 0.
test('an account without a debt has a dial that sets nothing', () => {
  const empty = { max: money(0) };
  expect(angleOfAmount(empty, money(0))).toBe(0);
  expect(amountAtAngle(empty, 200)).toEqual(money(0));
  expect(nextAmount(empty, money(0), 1)).toEqual(money(0));
});

// The stops lie at about 93.6 and 95.4 degrees, closer than the tolerance of 3.6, so the nearer
// one has to win: 1.5 degrees past the first already sets 530.
test('between its stops the dial sets whole amounts, at them the exact ones', () => {
  const scale = { max: money('2000.40'), stops: [money('520.25'), money('530')] };
  const angle = angleOfAmount(scale, money('520.25'));
  expect(amountAtAngle(scale, angle - 3)).toEqual(money('520.25'));
  expect(amountAtAngle(scale, angle + 1.5)).toEqual(money('530'));
  expect(amountAtAngle(scale, angle - 5)).toEqual(money(492));
  expect(amountAtAngle(scale, 360)).toEqual(money('2000.40'));
  expect(amountAtAngle(scale, 359.99)).toEqual(money(2000));
});

// A twentieth of 2000.40 rounds to steps of 100. From 500 that would reach 600, but the stop at
// 520.25 lies between and holds it.
test('keys go on in steps, and stay at each stop', () => {
  const scale = { max: money('2000.40'), stops: [money('520.25')] };
  expect(nextAmount(scale, money(500), 1)).toEqual(money('520.25'));
  expect(nextAmount(scale, money('520.25'), 1)).toEqual(money(620));
  expect(nextAmount(scale, money(550), -1)).toEqual(money('520.25'));
  expect(nextAmount(scale, money(1990), 1)).toEqual(money('2000.40'));
  expect(nextAmount(scale, money(40), -1)).toEqual(money(0));
});
