/*
 * Runs the classic screens against a stubbed API and checks what the customer sees and where they
 * are led. The open helper registers the services, renders one screen and returns spies on
 * navigation, so the tests read the next screen from the spies instead of opening it. Replies of
 * the API, messages and visibility events then stand for changes that happen while a screen is
 * open. Button names are the Vietnamese texts.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { ImageServiceBase } from 'kub_platform';
import { ok } from 'neverthrow';
import type { ReactElement } from 'react';
import { Subject } from 'rxjs';
import { IIdentityRepository } from 'sarvo_auth';
import { noteFailure, SarvoNavigator } from 'sarvo_core';
import { IPushMessages, type PushMessage } from 'sarvo_shared';
import { IFeatureFlagRepository, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { VnRepaymentPtpApi } from 'selfcareapi/promiseToPay';
import { RepaymentApi } from 'selfcareapi/repayment';
import { vietnamRepayment } from 'tiro_config';
import { afterEach, expect, test, vi } from 'vitest';
import { RepaymentSettingsToken } from '../../domain/RepaymentSettingsToken.ts';
import { RepaymentSelectAmountScreen } from './amount/RepaymentSelectAmountScreen.tsx';
import { RepaymentContractListScreen } from './contracts/RepaymentContractListScreen.tsx';
import { RepaymentMethodSelectionScreen } from './methods/RepaymentMethodSelectionScreen.tsx';

// The navigator is spied on through its prototype, so without this a spy would leak into the next
// test.
afterEach(() => void vi.restoreAllMocks());

/**
 * Without a third argument the whole debt is due: loan('7', 900_000) has 900,000 for both.
 */
const loan = (contractNumber: string, debt: number, due = debt) => ({
  contractType: 'cel' as const,
  loanContract: {
    contractNumber,
    totalOutstandingDebt: new Decimal(debt),
    dueAmount: new Decimal(due),
  },
});

/**
 * Has the shape of the API's answer, which lists the inner loans without their contractType
 * wrapper.
 */
const reply = (...loans: ReturnType<typeof loan>[]) => ({
  loanContracts: loans.map(({ loanContract }) => loanContract),
});

/**
 * Takes only the API methods that a test needs; calling another one fails, as it is undefined.
 */
async function open(shown: ReactElement, api: Partial<RepaymentApi>) {
  const received = new Subject<PushMessage>();
  // Set on the prototype before the screen opens, because a screen may replace itself while it is
  // still opening and the instance isn't available yet.
  const replaced = vi.spyOn(SarvoNavigator.prototype, 'pushReplacementTyped').mockResolvedValue(undefined);
  const navigator = await openScreen(shown, {
    isSecond: true,
    register: (locator) => {
      locator.registerSingleton(RepaymentApi, api as RepaymentApi);
      locator.registerSingleton(VnRepaymentPtpApi, {} as never);
      locator.registerSingleton(IIdentityRepository, {
        currentUser: async () => ok({ accessLevel: 'Public' }),
        userCuid: async () => '9',
      } as never);
      // One subject serves received and tapped messages alike, so a message sent by a test reaches
      // listeners of both.
      locator.registerSingleton(IPushMessages, { received, tapped: received });
      locator.registerSingleton(SarvoTrackingServiceToken, { trackGenericErrorView() {} } as never);
      locator.registerSingleton(ImageServiceBase, { getUrlFromId: () => null });
      locator.registerSingleton(RepaymentSettingsToken, vietnamRepayment);
      // Every flag is on, except those with 'banner' in their name.
      locator.registerSingleton(IFeatureFlagRepository, {
        changes: new Subject(),
        isEnabledCached: (flag: string) => !flag.includes('banner'),
      } as never);
    },
  });
  // Spied on only after opening, so pushes made by openScreen itself aren't counted.
  const opened = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  // Lets pending promises settle, such as a first request, before the test looks at the screen.
  await act(async () => {});
  return { navigator, received, opened, replaced };
}

const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Sets the whole value in one change event, without focusing or leaving the field.
 */
const type = (amount: string) =>
  act(async () => void fireEvent.change(screen.getByRole('textbox'), { target: { value: amount } }));

// With 20,000 due the text field is there from the start, so no option is tapped first.
test('a debt with a fraction can be paid to the last of it, once, by a transfer', async () => {
  const getVirtualAccountV2 = vi.fn(async () => ({ responseCode: '1' }));
  const contract = loan('7', 30_000.5, 20_000);
  const { opened } = await open(
    <RepaymentSelectAmountScreen contract={contract} methodType="bankTransfer" />,
    { getVirtualAccountV2 },
  );
  // 30,000 would leave 0.5 of the debt, and the button stays off.
  await type('30000');
  expect(button('Tiếp tục').getAttribute('aria-disabled')).toBe('true');
  // More than the debt can't be paid either while the field still holds it.
  await type('99000');
  expect(button('Tiếp tục').getAttribute('aria-disabled')).toBe('true');
  // Leaving the field brings 99,000 down to the debt of 30,000.5, which can be paid.
  await act(async () => void fireEvent.blur(screen.getByRole('textbox')));
  // Both clicks fall into one act, before the screen has settled, to prove that a double tap asks
  // for one account only.
  await act(async () => {
    fireEvent.click(button('Tiếp tục'));
    fireEvent.click(button('Tiếp tục'));
  });
  const amount = new Decimal(30_000.5);
  // The request carries the whole number 30,000, while the next screen gets the exact 30,000.5.
  expect(getVirtualAccountV2).toHaveBeenCalledExactlyOnceWith({ contractNumber: '7', minAmount: 30_000 });
  expect(opened).toHaveBeenCalledOnce();
  expect(opened.mock.lastCall).toMatchObject([
    { screen: 'RepaymentBankTransferQrScreen' },
    { arguments: { contract, amount, method: 'bankTransferQr' } },
  ]);
});

// The screen opens with 300,000 due and the API answers 200,000, so the first return finds a
// difference.
test('who comes back to the app reads that another debt is left, and finds what they have typed', async () => {
  const getRepaymentContracts = vi.fn(async () => reply(loan('7', 900_000, 200_000)));
  await open(<RepaymentSelectAmountScreen contract={loan('7', 900_000, 300_000)} methodType="atmCard" />, {
    getRepaymentContracts,
  });
  await tap(screen.getByTestId('__selectCustomAmountOption__'));
  await type('60000');
  // Stands for a return to the app, which makes the screen ask for the contracts again.
  const comeBack = () => act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  await comeBack();
  // The notice names the old amount first, then the new one.
  expect(screen.getByRole('dialog', { name: 'Số tiền bạn cần trả đã thay đổi' }).textContent).toMatch(
    /300,000.*200,000/,
  );
  await tap(button('Đã hiểu'));
  expect((screen.getByRole('textbox') as HTMLInputElement).value).toBe('60.000');
  await comeBack();
  // The second return asks again but gets the same 200,000, so no notice appears.
  expect(getRepaymentContracts).toHaveBeenCalledTimes(2);
  expect(screen.queryByRole('dialog')).toBeNull();
});

// The due amount is selected at first. Once it drops from 300,000 to 12,000 it can't be chosen,
// and the screen falls back to typing without a tap.
test('who comes back to an amount due that is too small to be paid types one of their own', async () => {
  await open(<RepaymentSelectAmountScreen contract={loan('7', 900_000, 300_000)} methodType="atmCard" />, {
    getRepaymentContracts: async () => reply(loan('7', 612_000, 12_000)),
  });
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  await tap(button('Đã hiểu'));
  expect(screen.getByRole('textbox')).toBeTruthy();
});

test('whoever pays less than is due is warned first; where no transfer is possible, another way is offered', async () => {
  // Unlike code '1' in the first test, this answer brings no virtual account.
  const getVirtualAccountV2 = vi.fn(async () => ({ responseCode: '7' }));
  const { navigator, opened } = await open(
    <RepaymentSelectAmountScreen contract={loan('7', 900_000)} methodType="bankTransfer" />,
    { getVirtualAccountV2 },
  );
  await tap(screen.getByTestId('__selectCustomAmountOption__'));
  await type('60000');
  await tap(button('Tiếp tục'));
  // 60,000 is less than the 900,000 due, so nothing may be requested until the warning is
  // answered.
  expect(getVirtualAccountV2).not.toHaveBeenCalled();
  await tap(screen.getByTestId('__dueAmountWarningContinueButton__'));
  expect(getVirtualAccountV2).toHaveBeenCalledOnce();
  await tap(screen.getByTestId('__consentPopupContinueButton__'));
  expect(opened).not.toHaveBeenCalled();
  // The amount screen has closed itself and left the entry beneath it, where another method can be
  // chosen.
  expect(navigator.stack.entries).toHaveLength(1);
});

test('a payment that arrives while its receipt lies above closes the list, not the receipt', async () => {
  // Only the first request is answered here; the later answer is set once the list is on screen.
  const getRepaymentContracts = vi.fn().mockResolvedValueOnce(reply(loan('7', 900_000)));
  const { navigator, received, replaced } = await open(<RepaymentContractListScreen />, {
    getRepaymentContracts,
  });
  expect(button('Tiếp tục').getAttribute('aria-disabled')).not.toBe('true');
  // Remembered before the dialog opens, since afterwards the top entry is the dialog.
  const own = navigator.stack.top;
  await act(async () => void navigator.showDialog(() => null));
  // An answer without contracts means that nothing is left to pay.
  getRepaymentContracts.mockResolvedValue({});
  const data = { notificationType: 'contractsAccountBalanceChanged' };
  await act(async () => received.next({ id: '', isDataMessage: true, data }));
  // Naming the entry is the point: replacing whatever is on top would remove the receipt.
  const giveWay = () =>
    expect(replaced.mock.lastCall).toMatchObject([{ screen: 'RepaymentNoLoanScreen' }, { entry: own }]);
  // Messages that come together are one reason to ask anew.
  await vi.waitFor(giveWay, { timeout: 10_000 });
});

// Two ways for contract 7 to be missing: the request fails, or the answer holds only contract 8.
// Both must end on the failure screen instead of using the 900,000 passed in.
test.each([
  ['could not be had', () => Promise.reject(new Error('unreadable'))],
  ['is gone', async () => reply(loan('8', 5))],
])('a contract that %s is not paid for by what the card at home said', async (_, getRepaymentContracts) => {
  const { replaced } = await open(
    <RepaymentMethodSelectionScreen selectedContract={loan('7', 900_000)} isFromPayNow />,
    { getRepaymentContracts },
  );
  expect(replaced.mock.lastCall?.[0]).toMatchObject({ screen: 'RepaymentTransactionFailedScreen' });
});

test('who taps "pay" without a network is asked about again, and reads of no payment that failed', async () => {
  const getRepaymentContracts = vi.fn(async () => {
    // Noted before the throw; the arguments checked at the end must then say that the customer is
    // offline.
    noteFailure(true);
    throw new Error('offline');
  });
  const { replaced } = await open(
    <RepaymentMethodSelectionScreen selectedContract={loan('7', 900_000)} isFromPayNow />,
    { getRepaymentContracts },
  );
  // One failure isn't enough to leave the screen; the replacement comes only after a second
  // request, hence the wait of up to four seconds.
  expect(replaced).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(replaced).toHaveBeenCalled(), { timeout: 4000 });
  expect(getRepaymentContracts).toHaveBeenCalledTimes(2);
  expect(replaced.mock.lastCall?.[1]).toMatchObject({ arguments: { isOffline: true } });
});

// The contract passed in says 900,000, but the API says 0, and the fresh answer has to win.
test('nobody is led to pay for a loan of which nothing is owed', async () => {
  const { opened } = await open(
    <RepaymentMethodSelectionScreen selectedContract={loan('7', 900_000)} isFromPayNow />,
    { getRepaymentContracts: async () => reply(loan('7', 0)) },
  );
  // Picks the wallet method; a popup must appear in place of the next screen.
  await tap(button(/Ví điện tử/));
  expect(opened).not.toHaveBeenCalled();
  expect(screen.getByTestId('__consentPopup__')).toBeTruthy();
});
