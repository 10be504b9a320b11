/*
 * Runs the whole repayment screen against a faked back-end and checks what happens when contracts
 * or amounts change under the customer. Each test opens the screen through open, waits for the
 * first contract, then changes what the back-end answers or what is typed. The fakes cover just
 * the calls that are needed here, hence the casts to never.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { ImageServiceBase } from 'kub_platform';
import { KubStorageProvider } from 'kub_storage';
import { ok } from 'neverthrow';
import { Subject } from 'rxjs';
import { IIdentityRepository } from 'sarvo_auth';
import { IPushMessages, type PushMessage } from 'sarvo_shared';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { VnRepaymentPtpApi } from 'selfcareapi/promiseToPay';
import { RepaymentApi } from 'selfcareapi/repayment';
import { vietnamRepayment } from 'tiro_config';
import { expect, test, vi } from 'vitest';
import { RepaymentSettingsToken } from '../../domain/RepaymentSettingsToken.ts';
import { RepaymentMainScreen } from './RepaymentMainScreen.tsx';

/**
 * Without a third argument the whole debt is due.
 */
const loan = (contractNumber: string, debt: number, due = debt) => ({
  contractNumber,
  productName: `Loan ${contractNumber}`,
  totalOutstandingDebt: new Decimal(debt),
  dueAmount: new Decimal(due),
});

/**
 * Opens with loan 7 at a debt of 0, while the back-end answers with other amounts, so what a test
 * sees comes from the fetched contracts. A test that sends push messages passes its own subject.
 */
function open(getRepaymentContracts: () => unknown, received = new Subject<PushMessage>()) {
  return openScreen(
    <RepaymentMainScreen
      viewType="methodSelection"
      isFromPayNow
      selectedContract={{ contractType: 'cel', loanContract: loan('7', 0) }}
    />,
    {
      isSecond: true,
      // Flags are all off, so no payment methods are offered and the voucher section is hidden.
      // Storage answers null, so nothing is remembered from before.
      register: (locator) => {
        locator.registerSingleton(RepaymentSettingsToken, vietnamRepayment);
        locator.registerSingleton(RepaymentApi, { getRepaymentContracts } as never);
        locator.registerSingleton(VnRepaymentPtpApi, {} as never);
        locator.registerSingleton(KubStorageProvider, { get: async () => null } as never);
        locator.registerSingleton(IIdentityRepository, {
          currentUser: async () => ok({ signOnState: 'client' }),
          userCuid: async () => '9',
        } as never);
        locator.registerSingleton(IPushMessages, { received, tapped: received });
        locator.registerSingleton(ImageServiceBase, { getUrlFromId: () => null });
        locator.registerSingleton(IFeatureFlagRepository, {
          changes: new Subject(),
          isEnabledCached: () => false,
        } as never);
      },
    },
  );
}

test('a loan that is paid off gives way to the next, but not while the receipt lies above', async () => {
  const received = new Subject<PushMessage>();
  const getContracts = vi.fn(async () => ({ loanContracts: [loan('7', 900_000), loan('8', 70_000)] }));
  const navigator = await open(getContracts, received);
  await screen.findByText('Loan 7');

  // The empty dialog stands for the receipt. Its promise is dropped with void, because waiting for
  // it would hold the test until the dialog closes.
  await act(async () => void navigator.showDialog(() => null));
  getContracts.mockResolvedValue({ loanContracts: [loan('7', 0), loan('8', 70_000)] });
  const data = { notificationType: 'contractsAccountBalanceChanged' };
  // Must come before the message: the delay of 500 ms in the screen starts its timer when the
  // message arrives, and RxJS uses setInterval for it. Other timers stay real. Advancing by 1000
  // ms carries the test past the delay.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  received.next({ id: '', isDataMessage: true, data });
  await act(() => vi.advanceTimersByTimeAsync(1000));
  vi.useRealTimers();
  // Once on opening and once after the message: the contracts are fetched again even while the
  // dialog lies on top, and just the news is held back.
  expect(getContracts).toHaveBeenCalledTimes(2);
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();

  await act(async () => navigator.pop());
  await tap(await screen.findByRole('button', { name: 'OK' }));
  await screen.findByText('Loan 8');
});

test('whoever tries an amount that is too small still pays what they have typed', async () => {
  // 20,000 of the 900,000 is due. The test finds a text field right away, so the custom amount is
  // already selected for this loan.
  await open(async () => ({ loanContracts: [loan('7', 900_000, 20_000)] }));
  await screen.findByText('Loan 7');
  await act(async () => void fireEvent.change(screen.getByRole('textbox'), { target: { value: '70000' } }));
  // Tries the due amount of 20,000, which brings up the warning. Continuing from there must keep
  // the typed 70,000 and put the focus back in the field.
  await tap(screen.getByTestId('__CelAmountOptionsMain__'));
  await tap(screen.getByTestId('__selectAmountCelPopupLessThanMinThresholdAmountContinueButton__'));
  expect(screen.getByTestId('__mainAmountRichText__').textContent).toContain('70,000');
  expect(document.activeElement).toBe(screen.getByRole('textbox'));
});

test('whom a link leads away as they read that nothing is left to pay is not led home', async () => {
  const getContracts = vi.fn(async () => ({ loanContracts: [loan('7', 900_000)] }));
  const navigator = await open(getContracts);
  // Stubbed before the dialog appears, so that a call made as the dialog closes is recorded and
  // leads nowhere.
  const goHome = vi.spyOn(navigator, 'toMainScreen').mockResolvedValue(undefined);
  await screen.findByText('Loan 7');
  getContracts.mockResolvedValue({ loanContracts: [] });
  // Stands for coming back to the app, which makes the screen fetch again and find no contracts.
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  await screen.findByRole('dialog');
  // Closes the dialog from outside, as a link would, and not by its button.
  await act(async () => navigator.pop());
  expect(goHome).not.toHaveBeenCalled();
});
