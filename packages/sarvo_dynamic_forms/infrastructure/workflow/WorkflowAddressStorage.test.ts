import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { epochMilliseconds, now } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { WorkflowAddressStorage } from './WorkflowAddressStorage.ts';

const createStorage = () => {
  const storage = new ReactiveInMemoryStorageProvider(recordingLogger());
  return { storage, address: new WorkflowAddressStorage(storage) };
};

test('the loan application runs unless another workflow was chosen', async () => {
  const { address } = createStorage();
  expect(await address.getFormTypeUnified()).toBe('loan-unified');
  await address.saveFormType('');
  expect([await address.getFormType(), await address.getFormTypeUnified()]).toEqual(['', 'loan-unified']);
  await address.saveFormType('loan-signature');
  expect(await address.getFormTypeUnified()).toBe('loan-signature');
});

test('what a workflow starts with comes back as texts, and as nothing when it is damaged', async () => {
  const { storage, address } = createStorage();
  await address.saveInitData({ amount: 1, offer: { id: 7 } });
  expect(await address.getInitData()).toEqual({ amount: '1', offer: '{"id":7}' });
  for (const damaged of ['{"amount":', '[1]', 'null']) {
    await storage.insert('initData', damaged);
    expect(await address.getInitData()).toEqual({});
  }
});

test('the last retry is remembered to the millisecond', async () => {
  const { address } = createStorage();
  expect(await address.getTimeOfLastRetry()).toBeUndefined();
  const time = now();
  await address.saveTimeOfLastRetry(time);
  const kept = await address.getTimeOfLastRetry();
  expect(kept && epochMilliseconds(kept)).toBe(epochMilliseconds(time));
});
