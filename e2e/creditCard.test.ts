/*
 * Reads the pages of a credit card's account: why it is blocked, what is due, its transactions and
 * its bills. Every test comes in by the loans tab and picks an account, mostly by the last digits
 * of its number. Slow or failing replies are set before the account opens, and long lists are
 * scrolled until they are complete.
 */
import { readFile } from 'node:fs/promises';
import { expect, test } from 'vitest';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

test('a blocked card tells why and leads to payment', async () => {
  const { page } = await openHomeOf('credit cards and credit lines, each overdue, blocked');
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await page.getByRole('button', { name: /Thẻ tín dụng.*Đã khóa/ }).click();
  await page.getByText('Thẻ của bạn bị khóa do thanh toán trễ hạn').waitFor();
  await page.getByTestId('__creditCardDetailScreenPayNow__').click();
  await page.getByText('Phương thức thanh toán').filter({ visible: true }).first().waitFor();
});

test('what is due can be read and paid before the purchases are there; without them, the page says so', async () => {
  const { page, control } = await openHomeOf('an account of each kind that a credit card can have');
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  const history = { path: '/v2/credit-card/6100022104101/history/*', times: 99 };
  // Late as well as failing: during the delay of 4000 the amount due and the payment button can be
  // there already, and the retry button comes after it.
  await control('POST', 'faults', { ...history, delay: 4000, status: 500 });
  await press(page, /4101/);
  await page.getByTestId('__creditCardDetailScreenPayNow__').waitFor();
  await page.getByText('Số tiền thanh toán tối thiểu').filter({ visible: true }).first().waitFor();
  await page.getByRole('button', { name: 'Thử lại' }).waitFor();
  // Taken away before the retry, as 99 repetitions would let that fail too.
  await control('DELETE', 'faults');
  await press(page, 'Thử lại');
  await page.getByText('3 giao dịch').first().waitFor();
});

test('a card that its holder blocks is shown as blocked on the page of its account too', async () => {
  const { page } = await openHomeOf('an account of each kind that a credit card can have');
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await press(page, /4101/);
  await press(page, 'Cài đặt thẻ');
  await page.getByTestId('__card_block__').click();
  await press(page, 'Có, khóa thẻ');
  // The row changes a moment before; until it is told, Back is held.
  await page.getByText('Tạm khóa', { exact: true }).waitFor();
  await page.getByTestId('__card_unblock__').waitFor();
  await page.goBack();
  await page.getByText('Thẻ của bạn đang bị khóa, vui lòng mở khóa').waitFor();
});

test('of five hundred transactions, each comes by itself, is there once, and opens', async () => {
  const { page } = await openHomeOf('an account of each kind that a credit card can have');
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await press(page, /4102/);
  await page.getByTestId('__creditCardDetailTransactionsHistoryButton__').click();
  await page.getByTestId('__creditCardTransactionsScreen__').waitFor();
  await page.setViewportSize({ width: 1280, height: 1200 });
  // Rows are known by the currency sign in their name. Hidden ones are left out, since a page
  // underneath may hold such buttons too.
  const rows = page.getByRole('button', { name: /₫/ }).filter({ visible: true });
  // What is pending fills the window with its first page. What is booked comes without a touch.
  await expect.poll(() => rows.count()).toBeGreaterThan(25);
  // Moves to the middle of the 1280 by 1200 window, because the wheel turns whatever is under the
  // pointer. It returns the count, so polling it scrolls again each time until enough rows have
  // come.
  const scroll = async () => {
    await page.mouse.move(640, 600);
    await page.mouse.wheel(0, 20_000);
    return rows.count();
  };
  // An exact number: 499 would mean a lost row and 501 one that is there twice.
  await expect.poll(scroll).toBe(500);

  await rows.last().click();
  await page.getByText('Chi tiết giao dịch').waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Trả góp linh hoạt' }).click();
  // The same scrolling on the other tab, whose list is complete at 23.
  await expect.poll(scroll).toBe(23);
  await rows.last().click();
  await page.getByText('3 trên 3 kỳ đã thanh toán').waitFor();
  await press(page, 'Xem lịch thanh toán');
  await press(page, /3 trong tổng số 3/);
  await page.getByText('Trạng thái khoản trả góp').waitFor();
});

test('a bill of last year is found, and can be read and kept', async () => {
  const { page } = await openHomeOf('an account of each kind that a credit card can have');
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await press(page, /4101/);
  await press(page, 'Sao kê hàng tháng');
  // Reckoned from today, so the bill stays one of last year: in 2031 the name looked for contains
  // "/10/2030 - ".
  const lastYear = new Date().getFullYear() - 1;
  await press(page, new RegExp(`/10/${lastYear} - `));
  await page.getByRole('region', { name: 'creditCardStatement6100022104101' }).waitFor();
  // The wait starts before the press, or a quick download could be over before anybody listens.
  const [download] = await Promise.all([page.waitForEvent('download'), press(page, 'Chia sẻ')]);
  expect(download.suggestedFilename()).toBe('creditCardStatement6100022104101.pdf');
  // latin1 turns every byte into one character, so a binary PDF can be searched like text.
  expect(await readFile(await download.path(), 'latin1')).toContain(`${lastYear}-10-`);
});
