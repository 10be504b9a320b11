/*
 * Checks how the codes of a redemption turn into failures, and that an overview survives the loss
 * of its transactions.
 */
import { parseJson } from 'sarvo_http';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { loyaltyRepository } from './loyaltyRepository.ts';

/**
 * Gives the same reply to every request, whichever method asks.
 */
const open = (reply: object) =>
  loyaltyRepository(testServices(() => ({ body: parseJson(JSON.stringify(reply)) })).di);

test.each([
  [0, undefined],
  [88, 'lessThanMinimumRedeemPoints'],
  [5000, 'systemBusy'],
  [500, 'unanswered'],
  [80, 'unanswered'],
  [92, 'unanswered'],
  [4711, 'unanswered'],
])('a redemption that is answered with code %i is %s', async (code, failure) => {
  const answer = await open({ code }).redeem('9', 100_000, { signedToken: 't', recipient: '09' });
  expect(answer.isErr() ? answer.error.case : undefined).toBe(failure);
});

// The reply's data is an object and not a list, so both reads of transactions fail while the
// balance is read.
test('points are shown though what earned them could not be had', async () => {
  const overview = await open({ code: 0, data: { availableBalance: 7.0 } }).getOverview('9');
  expect(overview._unsafeUnwrap()).toEqual({
    available: 7,
    latest: { earning: undefined, spending: undefined },
  });
});
