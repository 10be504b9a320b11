/*
 * Checks that the question about an unclear earlier payment appears only while the customer is
 * still on the screen where they want to pay again. An earlier payment is put into the store, Pay
 * is tapped, and the settlement's answer is held back until the customer has left or stayed.
 */
import { act, screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { RepaymentApi, VnRepaymentPtpApi, VnRepaymentTxnApi } from 'selfcareapi';
import { expect, test, vi } from 'vitest';
import { PaymentSettlementToken } from '../../application/payment/PaymentSettlement.ts';
import { usePayment } from './usePayment.ts';

const contract = { contractType: 'cel', loanContract: { contractNumber: '1' } } as const;

function Summary() {
  const { pay } = usePayment('momo', { contract, amount: new Decimal(50_000), method: 'momo' });
  return (
    <button type="button" onClick={pay}>
      Pay
    </button>
  );
}

// The second value is the number of dialogs expected: none after being led away, one otherwise.
test.each([
  [true, 0],
  [false, 1],
])(
  'whether a payment before was made is asked only where the next one is: led away: %s',
  async (isLedAway, questions) => {
    const store = testBegunStore();
    // Its subject is the contract number used in the order, '1', so the new payment meets this
    // earlier one.
    await store.begin({
      kind: 'payment',
      subject: '1',
      details: { method: 'momo', transactionId: '7' },
      shownAt: 0,
      mayGoOn: async () => true,
    });
    // Held open so that the screen can be popped between the question to the settlement and its
    // answer.
    const outcome = Promise.withResolvers<object>();
    const settle = vi.fn(() => outcome.promise);
    const navigator = await openScreen(<Summary />, {
      isSecond: true,
      register(locator) {
        locator.registerSingleton(BegunStoreToken, store);
        locator.registerSingleton(PaymentSettlementToken, { settle } as never);
        locator.registerSingleton(RepaymentApi, {} as never);
        locator.registerSingleton(VnRepaymentPtpApi, {} as never);
        locator.registerSingleton(VnRepaymentTxnApi, {} as never);
      },
    });
    await tap(screen.getByRole('button', { name: 'Pay' }));
    await vi.waitFor(() => expect(settle).toHaveBeenCalled());
    const { top } = navigator.stack;
    if (isLedAway && top) await act(async () => void navigator.stack.pop(top));
    await act(async () => outcome.resolve({ is: 'unclear' }));
    // Real time passes here, so a dialog that opens late is counted too. Without it the case that
    // expects none could pass too early.
    await act(async () => void (await new Promise((resolve) => setTimeout(resolve, 50))));
    expect(screen.queryAllByRole('dialog')).toHaveLength(questions);
  },
);
