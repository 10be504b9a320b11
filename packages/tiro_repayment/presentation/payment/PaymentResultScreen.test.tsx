import { act, screen } from '@testing-library/react';
import { SarvoNavigator } from 'sarvo_core';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { PaymentSettlementToken, type SettledPayment } from '../../application/payment/PaymentSettlement.ts';
import { PaymentResultScreen } from './PaymentResultScreen.tsx';

const payment = { mark: 'm', at: 0, method: 'viettel', transactionId: '7' } as const;

test.each([
  ['failed', false, 'RepaymentTransactionFailedScreen'],
  ['failed', true, undefined],
  ['paid', true, 'RepaymentTransactionSuccessScreen'],
] as const)('a payment that has %s, where the customer is elsewhere: %s', async (is, isElsewhere, shown) => {
  const replace = vi.spyOn(SarvoNavigator.prototype, 'pushReplacementTyped').mockResolvedValue(undefined);
  const settled = { payment, outcome: { is, transaction: {} } } as SettledPayment;
  const navigator = await openScreen(null, {
    isSecond: isElsewhere,
    register: (locator) =>
      locator.registerSingleton(PaymentSettlementToken, { settleLink: async () => settled } as never),
  });
  const { length } = navigator.stack.entries;
  await act(async () => void navigator.showDialog(() => <PaymentResultScreen />));
  expect(replace.mock.lastCall?.[0]).toEqual(shown && expect.objectContaining({ screen: shown }));
  expect(screen.queryByTestId('__paymentResultScreen__') === null).toBe(shown === undefined);
  expect(navigator.stack.entries).toHaveLength(shown ? length + 1 : length);
  replace.mockRestore();
});
