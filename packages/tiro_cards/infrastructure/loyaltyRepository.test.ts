import { ServiceLocator } from 'sarvo_core';
import { parseJson } from 'sarvo_http';
import { testClient } from 'sarvo_http/testing';
import { Logger } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { expect, test } from 'vitest';
import { loyaltyRepository } from './loyaltyRepository.ts';

function open(reply: object) {
  const { client } = testClient(() => ({ body: parseJson(JSON.stringify(reply)) }));
  const di = new ServiceLocator();
  di.registerSingleton(CardContractControllerApi, CardContractControllerApi.over(client));
  di.registerSingleton(Logger, recordingLogger());
  return loyaltyRepository(di);
}

test.each([
  [0, undefined],
  [88, 'lessThanMinimumRedeemPoints'],
  [5000, 'systemBusy'],
  [500, 'unanswered'],
  [4711, 'unanswered'],
])('a redemption that is answered with code %i is %s', async (code, failure) => {
  const answer = await open({ code }).redeem('9', 100_000, { signedToken: 't', recipient: '09' });
  expect(answer.isErr() ? answer.error.case : undefined).toBe(failure);
});

test('points are shown though what earned them could not be had', async () => {
  const overview = await open({ code: 0, data: { availableBalance: 7.0 } }).getOverview('9');
  expect(overview._unsafeUnwrap()).toEqual({
    available: 7,
    latest: { earning: undefined, spending: undefined },
  });
});
