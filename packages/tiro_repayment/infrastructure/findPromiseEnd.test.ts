/*
 * Checks how the lender's latest promise is read for one that was begun for 10 January. ON_HOLD
 * shows that an unknown status counts as pending, and the last row that a promise for another day
 * says nothing.
 */
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { findPromiseEnd } from './findPromiseEnd.ts';

test.each([
  ['PROCESSING', '2027-01-10T08:00:00Z', 'pending'],
  ['ON_HOLD', '2027-01-10T08:00:00Z', 'pending'],
  ['ACTIVE', '2027-01-10T08:00:00Z', 'done'],
  ['REJECTED', '2027-01-10T08:00:00Z', 'notDone'],
  ['ACTIVE', '2027-01-08T08:00:00Z', undefined],
])(
  'a promise for 10 January is told as what it is while the lender has one that is %s for %s',
  async (status, promiseDate, end) => {
    const { di } = testServices(() => ({
      headers: { 'content-type': 'application/json' },
      body: { entityId: '7', ptpEligible: false, hasActivePTP: true, lastPTP: { status, promiseDate } },
    }));
    // Cast because only the fields that `findPromiseEnd` reads are given.
    const begun = { subject: '7', details: { day: '2027-01-10' } } as unknown as Parameters<
      typeof findPromiseEnd
    >[1];
    expect(await findPromiseEnd(di, begun)).toBe(end);
  },
);
