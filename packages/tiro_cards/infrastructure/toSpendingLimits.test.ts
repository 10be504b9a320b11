/*
 * Checks how the back-end's limits become the app's, and what the domain's `isRaised`,
 * `startOfNew` and `latestEnd` then make of them.
 */
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import { isRaised, latestEnd, startOfNew } from '../domain/SpendingLimit.ts';
import { toSpendingLimits } from './toSpendingLimits.ts';

const activeLimit = { validTo: '2025-03-05' };

test('limits are told as they hold today, the last word on each, and none that the app does not know', () => {
  // The lower-case type is dropped as unknown. Of the two entries for `ATM_DRAW_CR` the later one
  // wins: 3, not 2.
  const limits = toSpendingLimits([
    { limitTypeId: 'atm_draw_cr', activeValue: 1 },
    { limitTypeId: 'ATM_DRAW_CR', activeValue: 2 },
    {
      limitTypeId: 'ATM_DRAW_CR',
      activeValue: 3,
      maximumValue: 9,
      defaultValue: 2,
      isSettingLimit: true,
      activeLimit,
    },
    { limitTypeId: 'POS_PURCHASE', isSettingLimit: false, activeLimit },
    { limitTypeId: 'CNP_PURCHASE', isSettingLimit: true, activeLimit: { validTo: 'soon' } },
  ]);
  expect(Object.keys(limits)).toEqual(['ATM_DRAW_CR', 'POS_PURCHASE', 'CNP_PURCHASE']);
  expect(limits.ATM_DRAW_CR).toMatchObject({ value: 3, usual: 2, highest: 9 });
  // What is above the usual ends, and wants a code each time.
  expect([2, 3].map((it) => limits.ATM_DRAW_CR && isRaised(limits.ATM_DRAW_CR, it))).toEqual([false, true]);
  // The second has a readable date but isn't temporary; the third is temporary, but "soon" is no
  // date. So neither ends.
  expect(Object.values(limits).map(({ endsOn }) => String(endsOn))).toEqual([
    '2025-03-05',
    'undefined',
    'undefined',
  ]);
});

// From 31 January to 2 March are 30 days. Where a limit was set already, the new one starts a day
// later, and its last day moves along with it.
test.each([
  [false, '2025-01-31', '2025-03-02'],
  [true, '2025-02-01', '2025-03-03'],
])(
  'where a limit was set already: %s, a new one holds from %s to %s at most',
  (isSettingLimit, first, last) => {
    const { ATM_DRAW_CR: limit } = toSpendingLimits([{ limitTypeId: 'ATM_DRAW_CR', isSettingLimit }]);
    const start = limit && startOfNew(limit, Temporal.PlainDate.from('2025-01-31'));
    expect([String(start), String(start && latestEnd(start))]).toEqual([first, last]);
  },
);
