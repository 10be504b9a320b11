/*
 * Drives the repayment screen that a flag switches on: choosing an amount, a way to pay, an
 * account or a voucher, and seeing the total follow. An opener sets the flags before home loads
 * and then enters the screen, so each test begins there. The total is read from the screen, while
 * requests recorded by the back-end show what a double tap really sent.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { customers } from '../sandbox/index.ts';
import { openHomeOf } from './openHome.ts';
import { press, tapOff } from './press.ts';

const choose = (page: Page, name: RegExp) => page.getByRole('radio', { name }).click();
const screen = (page: Page) => page.getByTestId('__repaymentMainScreen__');
/** What will be paid. */
const seeTotal = (page: Page, hasText: string | RegExp) =>
  page.getByTestId('__mainAmountRichText__').filter({ hasText }).waitFor();
const proceed = 'Tiếp tục thanh toán';

async function openRepayment(situation: string, ...flags: readonly string[]) {
  const app = await openHomeOf(situation, {
    prepare: async ({ control }) => {
      // The first flag is on in each test here; a test names only what it needs beyond that.
      for (const flag of ['us_81850_new_repayment', ...flags])
        await control('PUT', `flags/${flag}`, { enabled: true });
    },
  });
  await press(app.page, /Thanh toán khoản vay/);
  return app;
}

test('a part of a loan is paid by the wallet of last time, after a warning', async () => {
  const { page } = await openRepayment('one cash loan');
  await seeTotal(page, '1.735.000');
  await press(page, 'Chọn');
  await press(page, /^Momo/);
  await choose(page, /Tùy chọn/);
  // Typed without naming a field, so choosing the option must have put the focus into the amount.
  await page.keyboard.type('49999');
  await tapOff(page, proceed);
  const amount = page.getByRole('textbox');
  await amount.fill('2200000');
  // The first digit is another one, and the old one goes last.
  for (const key of ['Home', '9']) await amount.press(key);
  await tapOff(page, proceed);
  // The added 9 makes 92.200.000 of 2.200.000, which must not be left standing. It is polled
  // because the field may be corrected a little later.
  await expect.poll(() => amount.inputValue()).not.toBe('92.200.000');
  // Starts again from 2.200.000. Typing 1 in front gives 12.200.000 for a moment, and Delete then
  // takes the 2 behind it, which leaves 1.200.000. The amount passes through a value that is too
  // high, and the digits must survive that.
  await amount.fill('2200000');
  for (const key of ['Home', '1', 'Delete']) await amount.press(key);
  // The second tap lands beside the warning, and does not close it.
  await page.getByRole('button', { name: proceed }).dblclick({ delay: 50 });
  await page.getByRole('dialog').getByRole('button', { name: proceed }).click();
  await screen(page).waitFor({ state: 'hidden' });

  await page.goBack();
  // One step back keeps the amount as typed. Leaving the screen and entering it again, as below,
  // brings back the full debt but remembers the wallet.
  expect(await page.getByRole('textbox').inputValue()).toBe('1.200.000');
  await page.goBack();
  await press(page, /Thanh toán khoản vay/);
  await page.getByText('Momo').waitFor();
  await seeTotal(page, '1.735.000');
});

test('an account is chosen among several; two taps ask for one transfer', async () => {
  const { page, control } = await openRepayment('every product at once');
  await press(page, /6300022100321/);
  // This debt of 24.000 lies below the least amount of 50.000, so choosing it brings up a dialog.
  await choose(page, /24\.000/);
  await page
    .getByRole('dialog', { name: /tối thiểu là 50\.000/ })
    .getByRole('button')
    .click();
  await press(page, 'Chọn');
  await press(page, /Chuyển khoản ngân hàng/);
  await page.getByRole('button', { name: proceed }).dblclick();
  // The requests are counted only once the screen is gone, when the transfer has been asked for.
  await screen(page).waitFor({ state: 'hidden' });
  const requests = (await control('GET', 'requests')) as readonly { path: string }[];
  expect(requests.filter(({ path }) => path.startsWith('/repayment/v2/virtualAccounts/'))).toHaveLength(1);
});

test('a voucher takes its amount off, as long as enough is paid', async () => {
  const { page } = await openRepayment('one cash loan', 'us_77218_repayment_direct_discount');
  await page.getByTestId('__directDiscountActionButton__').click();
  await choose(page, /Giảm giá 50k/);
  await press(page, 'Áp dụng');
  // Both amounts have to appear, the reduced one first: 1.735.000 less 50.000 is 1.685.000.
  await seeTotal(page, /1\.685\.000.*1\.735\.000/);
  await choose(page, /Tùy chọn/);
  await page.keyboard.type('60000');
  await page.getByTestId('__voucherInApplicableWarning__').waitFor();
  // With 60.000 the voucher no longer applies, so the total is the typed amount with nothing taken
  // off.
  await seeTotal(page, /^60\.000/);
});

test('who has paid everything back is told so', async () => {
  const { page } = await openRepayment('finished loans only');
  await press(page, 'Quay lại Trang chủ');
  await page.getByRole('tab', { name: 'Trang chủ', selected: true }).waitFor();
});

test('an open screen hears of a debt that was paid in a shop', async () => {
  const { page, control } = await openRepayment('one cash loan');
  await seeTotal(page, '1.735.000');
  const { loans: [loan] = [] } = customers.find((it) => it.situation.startsWith('one cash loan')) ?? {};
  // Paid past the open page: 1.735.000 less 735.000 leaves 1.000.000, which must appear without a
  // reload or a tap.
  await control('POST', 'repayments', { contractNumber: loan?.contractNumber, amount: 735_000 });
  await seeTotal(page, '1.000.000');
});
