/*
 * Checks that tellLater stops asking about a payment once another customer is in the app. A store
 * whose customer can be swapped and a counted settle are put into the locator, and fake timers
 * carry the wait past the change.
 */
import { SarvoCore, ServiceLocator } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { afterEach, expect, test, vi } from 'vitest';
import {
  type PaymentSettlement,
  PaymentSettlementToken,
} from '../../application/payment/PaymentSettlement.ts';
import { paymentOf } from '../../domain/payment/BegunPayment.ts';
import { tellLater } from './tellLater.ts';

vi.mock('sarvo_shared/once', () => ({ tellEnds: async () => {} }));
afterEach(() => void vi.useRealTimers());

test('nobody asks about a payment in the name of the next customer', async () => {
  vi.useFakeTimers();
  // The store reads this through a callback, so assigning another name later changes the customer
  // under the running wait.
  let customer = 'Lan';
  const store = testBegunStore(undefined, () => customer);
  const details = { method: 'momo', transactionId: '1' };
  const begun = await store.begin({ kind: 'payment', details, shownAt: 0, mayGoOn: async () => true });
  const payment = begun && paymentOf(begun);
  if (!payment) throw new Error('Nothing was begun');
  // 'unclear' keeps the wait going, so that it is still asking when the customer changes.
  const settle = vi.fn<PaymentSettlement['settle']>(async () => ({ is: 'unclear' }));
  const di = new ServiceLocator();
  di.registerSingleton(BegunStoreToken, store);
  di.registerSingleton(PaymentSettlementToken, { settle } as unknown as PaymentSettlement);
  const telling = tellLater(new SarvoCore(di, []), payment);
  await vi.advanceTimersByTimeAsync(10_500);
  expect(settle).toHaveBeenCalledOnce();
  customer = 'Nam';
  await vi.advanceTimersByTimeAsync(30_000);
  // The wait must also come to an end by itself, otherwise the test would hang here.
  await telling;
  expect(settle).toHaveBeenCalledOnce();
});
