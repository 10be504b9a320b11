/*
 * Walks through repaying a loan from home, once with choices of the customer's own and once from a
 * loan's pay button. The second also shows that failing contracts leave a way back home.
 */
import { test } from 'vitest';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

test('a customer chooses the contract, the way, an amount of their own and the wallet', async () => {
  const { page } = await openHomeOf('every product at once');
  await page.getByText('Thanh toán khoản vay').click();
  await press(page, /3402210031/);
  await press(page, 'Tiếp tục');
  await press(page, /Ví điện tử/);
  await press(page, /Nhập số tiền muốn thanh toán/);
  const amount = page.getByRole('textbox');
  // The keys below turn 500.000 into 100.000: the 5 is deleted in front, leaving five zeros, and a
  // 1 is typed before them. The zeros must survive in between.
  await amount.fill('500000');
  // The first digit is another one.
  for (const key of ['Home', 'Delete', '1']) await amount.press(key);
  await press(page, 'Tiếp tục');
  await page.getByTestId('__dueAmountWarningContinueButton__').click();
  await page.getByText('100.000').last().waitFor();
  await press(page, /Momo/);
  await press(page, 'Xem tóm tắt thông tin thanh toán');
  await page.getByText('Xem tóm tắt thông tin thanh toán').waitFor({ state: 'hidden' });
});

test('the pay button of a loan leads on with what is due for it; without an answer, home is the way', async () => {
  const { page, control } = await openHomeOf('an instalment overdue');
  await press(page, 'Thanh toán');
  await press(page, /Thẻ ATM/);
  // The overdue amount must be selected already, without a tap.
  await page.getByRole('button', { name: /1\.462\.000/, pressed: true }).waitFor();
  await page.goBack();
  await page.goBack();
  // Nine times, so that repeated requests fail too and do not hide the error.
  await control('POST', 'faults', { path: '/repayment/contracts', times: 9, status: 500 });
  await press(page, 'Thanh toán');
  await press(page, 'Quay lại Trang chủ');
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
});
