/*
 * Checks where a customer ends up who returns from a provider by a link. The settlement is
 * replaced by a fixed outcome and the navigator's replacement by a spy, so a test reads which
 * screen would have opened, with what arguments, and whether the waiting screen is still there.
 */
import { act, screen } from '@testing-library/react';
import { SarvoNavigator } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { now } from 'sarvo_shared_core';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { PaymentSettlementToken, type SettledPayment } from '../../application/payment/PaymentSettlement.ts';
import { PaymentResultScreen } from './PaymentResultScreen.tsx';

/** A customer comes back from their payment, of which the back-end says this. */
async function comeBack(outcome: object, isSecond = false) {
  // Set on the prototype before the navigator is made, so that it covers the instance under test.
  // The reset drops calls of earlier tests, which lastCall would otherwise return.
  const replace = vi
    .spyOn(SarvoNavigator.prototype, 'pushReplacementTyped')
    .mockReset()
    .mockResolvedValue(undefined);
  const settled = { payment, outcome } as SettledPayment;
  const navigator = await openScreen(null, {
    isSecond,
    register(locator) {
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      // Ignores the link and answers at once, so the screen can be opened without arguments.
      locator.registerSingleton(PaymentSettlementToken, { settleLink: async () => settled } as never);
    },
  });
  // Counted before the screen opens, so the difference is what the return itself has left on the
  // stack.
  const { length } = navigator.stack.entries;
  // The void keeps act from waiting for the dialog's own result, while the effects still run
  // inside it.
  await act(async () => void navigator.showDialog(() => <PaymentResultScreen />));
  return { opened: replace.mock.lastCall, added: navigator.stack.entries.length - length };
}

const payment = { mark: 'm', at: 0, method: 'viettel', transactionId: '7' } as const;

// Only a failure met elsewhere is kept quiet; a paid one is shown wherever the customer is.
test.each([
  ['failed', false, 'RepaymentTransactionFailedScreen'],
  ['failed', true, undefined],
  ['paid', true, 'RepaymentTransactionSuccessScreen'],
] as const)('a payment that has %s, where the customer is elsewhere: %s', async (is, isElsewhere, shown) => {
  const { opened, added } = await comeBack({ is, transaction: {} }, isElsewhere);
  expect(opened?.[0]).toEqual(shown && expect.objectContaining({ screen: shown }));
  expect(screen.queryByTestId('__paymentResultScreen__') === null).toBe(shown === undefined);
  // The spy replaces nothing, so a shown outcome leaves the waiting screen as the one added entry;
  // a quiet one has popped it.
  expect(added).toBe(shown ? 1 : 0);
});

test('a receipt tells when the money came, and the provider’s number where the lender has given none', async () => {
  const { opened } = await comeBack({ is: 'paid', transaction: { partnerTransactionId: 'P1' } });
  // Comparing the year alone spares the test from having to match the exact moment.
  const { year } = now();
  const receipt = { transactionNo: 'P1', date: expect.objectContaining({ year }) };
  expect(opened?.[1]).toMatchObject({ arguments: receipt });
});
