/*
 * Checks what is reported for a payment whose screens are gone, depending on how it was settled
 * and whether it has a number. Only a paid one is done; a failed or unclear one with a number
 * stays open.
 */
import { ServiceLocator } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { expect, test } from 'vitest';
import {
  type PaymentSettlement,
  PaymentSettlementToken,
} from '../../application/payment/PaymentSettlement.ts';
import { findPaymentEnd } from './findPaymentEnd.ts';

test.each([
  ['7', 'paid', 'done'],
  ['7', 'failed', 'open'],
  ['7', 'unclear', 'open'],
  // The lender can't be asked about it, now or later.
  ['', 'unclear', undefined],
] as const)(
  'of a payment with the number "%s" that is %s, who was led away reads: %s',
  async (transactionId, is, end) => {
    const di = new ServiceLocator();
    const store = testBegunStore();
    di.registerSingleton(BegunStoreToken, store);
    // Only `settle` is needed, hence the cast. The test relies on this stub staying in place when
    // `findPaymentEnd` calls `registerRepayment` on the same locator.
    di.registerSingleton(PaymentSettlementToken, {
      settle: async () => ({ is }),
    } as never as PaymentSettlement);
    // Begun in the registered store, because `findPaymentEnd` makes that store forget a failed
    // payment.
    const begun = await store.begin({
      kind: 'payment',
      name: 'Payment',
      details: { method: 'momo', transactionId },
      shownAt: 0,
      mayGoOn: async () => true,
    });
    expect(begun && (await findPaymentEnd(di, begun))).toBe(end);
  },
);
