/*
 * Checks the way of an answer from the link into the store and out again: keepGatewayAnswer files
 * it under the mark of a begun payment, and findGatewayEnd reads it from the entry found by that
 * mark. A link with no answer at all must end like an empty one, as undefined and not as 'open'.
 */
import { ServiceLocator } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { expect, test } from 'vitest';
import { findGatewayEnd, keepGatewayAnswer } from './gatewayAnswer.ts';

test.each([
  ['?answer=Success', 'done'],
  ['?answer=Failure', 'notDone'],
  ['?answer=Cancelled', 'notDone'],
  // Whoever left may have paid before.
  ['?answer=', undefined],
  ['', undefined],
])('a gateway that sends the customer back with "%s" has said: %s', async (query, end) => {
  const store = testBegunStore();
  const di = new ServiceLocator();
  di.registerSingleton(BegunStoreToken, store);
  const order = { kind: 'gateway payment', subject: '65', name: 'Payment', shownAt: 0 } as const;
  const begun = await store.begin({ ...order, mayGoOn: async () => true });
  await keepGatewayAnswer(di, `tiro://gateway/result/${begun?.mark}${query}`);
  const known = await store.find(({ mark }) => mark === begun?.mark);
  expect(known && findGatewayEnd(known)).toBe(end);
});
