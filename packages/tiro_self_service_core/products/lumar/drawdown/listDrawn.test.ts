import { ServiceLocator } from 'sarvo_core';
import { testClient } from 'sarvo_http/testing';
import { Logger } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { SalesApi } from 'selfcareapi/sales';
import { expect, test } from 'vitest';
import { listDrawn } from './listDrawn.ts';

const facts = { amount: 7000, currency: 'INR' };

test('money that was promised before is not new once it is booked, and the next of the same amount is', async () => {
  let promised: readonly string[] = [];
  let booked: readonly string[] = [];
  // The lists are read at each request, so assigning new ones changes the next answer.
  const { client } = testClient(() => {
    const authorizations = promised.map((authorizationId) => ({
      ...facts,
      authorizationId,
      authorizationDateTime: '2026-12-30T00:00:00',
    }));
    const transactions = booked.map((transactionId) => ({
      ...facts,
      transactionId,
      transactionDateTime: '2026-12-30T10:00:00',
    }));
    return { status: 200, body: { authorizations, transactions } };
  });
  const di = new ServiceLocator();
  di.registerSingleton(SalesApi, SalesApi.over(client));
  di.registerSingleton(Logger, recordingLogger());
  // Sorted because the newer of two equal amounts comes first with the higher number: "7000 2"
  // stands before "7000 1".
  const list = async () => (await listDrawn(di, '64'))?.map(({ id }) => id).sort();

  promised = ['A1'];
  const before = await list();
  expect(before).toHaveLength(1);
  // The number changes from A1 to T9, yet there is still one entry of 7000, so its id stays "7000
  // 1".
  [promised, booked] = [[], ['T9']];
  expect(await list()).toEqual(before);
  promised = ['A2'];
  expect(await list()).toEqual([...(before ?? []), expect.anything()]);
});
