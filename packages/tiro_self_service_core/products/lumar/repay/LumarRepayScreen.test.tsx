/*
 * Opens the repayment screen on a made-up debt, types into its field, taps the pay button and
 * checks the amount handed to the next screen. Navigation is replaced by a spy, so nothing is
 * really opened. The fake API reads the debt object anew at each request, which lets a test change
 * the debt and have the page load it again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { Subject } from 'rxjs';
import { SarvoNavigator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { SalesApi } from 'selfcareapi/sales';
import { ContractInfo } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import { ContractRepositoryToken } from '../../../overview/ContractRepository.ts';
import { LumarRepayScreen } from './LumarRepayScreen.tsx';

// The tests look for English texts and amounts such as '2,000' and ₹521, which depend on the
// locale.
beforeAll(() => Messages.setLocale('en_IN'));

const contractInfo = ContractInfo({
  contractType: 'lumar',
  contractNumber: '64',
  contractStatus: 'active',
  accountStatus: 'unknown',
  currency: 'INR',
  isBlocked: false,
  isTerminated: false,
});

async function openPage(debt: { outstandingAmount: Decimal; readonly checkpoints?: readonly unknown[] }) {
  // The spy sits on the prototype, which all tests share. Without the reset, a call from an
  // earlier test could be taken for one from this test.
  const push = vi.spyOn(SarvoNavigator.prototype, 'pushTyped').mockReset().mockResolvedValue(undefined);
  const refreshed = new Subject<void>();
  await openScreen(<LumarRepayScreen contractInfo={contractInfo} />, {
    register: (locator) => {
      const read = () => ({ contractIdList: ['64'], currency: 'INR', ...debt });
      const v2LumarAccountNumberSpeedometerDataGet = async () => ({ read });
      locator.registerSingleton(SalesApi, { v2LumarAccountNumberSpeedometerDataGet } as never);
      locator.registerSingleton(ContractRepositoryToken, { refreshed } as never);
      recordTracking(locator);
    },
  });
  return { push, refreshed };
}

test.each([
  ['all of it is overdue', 520.75, undefined, '520.75'],
  ['the next rupee is typed', 0, '521', '520.75'],
  ['part of it is typed', 0, '520', '520'],
  ['more than it is typed', 0, '5200', undefined],
  ['part of it is overdue', 100.25, undefined, '101'],
])('a debt with paise can be paid off: where %s', async (_when, overdue, typed, paid) => {
  const { push } = await openPage({
    outstandingAmount: new Decimal(520.75),
    checkpoints: [{ value: new Decimal(overdue), type: 'overDuePayment' }],
  });
  const field = screen.getByRole('textbox');
  fireEvent.focus(field);
  if (typed) fireEvent.change(field, { target: { value: typed } });
  await tap(screen.getByText('Pay now'));
  // With 5200 typed the button does nothing, and the message names the debt rounded up. Leaving
  // the field sets the amount to the whole debt, so the second tap pays 520.75.
  if (paid === undefined) {
    expect(push).not.toHaveBeenCalled();
    screen.getByText(/Maximum amount is ₹521/);
    fireEvent.blur(field);
    await tap(screen.getByText('Pay now'));
  }
  const amount = new Decimal(paid ?? 520.75);
  expect(push.mock.lastCall?.[1]).toMatchObject({ arguments: { amount } });
});

test('who chose to pay all, and paid most of it elsewhere, can pay the rest at once', async () => {
  const debt = { outstandingAmount: new Decimal(13_515) };
  const { push, refreshed } = await openPage(debt);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.change(field, { target: { value: '13515' } });
  // Changed in place, because the fake API copies from this very object when the page loads again.
  debt.outstandingAmount = new Decimal(2000);
  refreshed.next();
  // The new debt arrives asynchronously: the load has to end, the choice of 13,515 is cut to 2000,
  // and only then is the text rewritten.
  await waitFor(() => expect(field.value).toBe('2,000'));
  await tap(screen.getByText('Pay now'));
  expect(push.mock.lastCall?.[1]).toMatchObject({ arguments: { amount: new Decimal(2000) } });
});
