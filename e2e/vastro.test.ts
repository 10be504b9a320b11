/*
 * One journey through a browser: a customer opens an overdue credit line, shares its statement,
 * goes back, pays by card and finds the account without its warning.
 */
import { readFile } from 'node:fs/promises';
import { expect, test } from 'vitest';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

test('who is late on a credit line reads the bill, pays it, and can spend again', async () => {
  const { page } = await openHomeOf('a Vastro credit line of each kind');
  const openAccount = async () => {
    await page.getByRole('tab', { name: 'Khoản vay' }).click();
    await press(page, /6200022104204/);
    await page.getByText('Tổng quan sao kê').waitFor();
  };
  const warning = page.getByText('Hóa đơn của bạn đã quá hạn');
  await openAccount();
  await warning.waitFor();

  await press(page, 'Sao kê hàng tháng');
  await press(page, /Quá hạn/);
  await press(page, 'Xem sao kê hàng tháng');
  await page.getByRole('region', { name: 'vastroStatement6200022104204' }).waitFor();
  // The wait begins together with the press, as a download that started earlier would be missed.
  const [download] = await Promise.all([page.waitForEvent('download'), press(page, 'Chia sẻ')]);
  // `latin1` turns each byte into one character, so plain digits can be found in a binary file.
  expect(await readFile(await download.path(), 'latin1')).toContain('6200022104204');
  // The buttons of the three pages passed on the way in, last one first.
  for (const button of ['Xem sao kê hàng tháng', /Quá hạn/, 'Thanh toán']) {
    await page.goBack();
    await page.getByRole('button', { name: button, exact: true }).waitFor();
  }

  await press(page, 'Thanh toán');
  await press(page, /Thẻ ATM/);
  await press(page, /7\.134\.000/);
  await press(page, 'Tiếp tục');
  const provider = page.context().waitForEvent('page');
  await press(page, 'Xác nhận');
  await press(await provider, 'Thanh toán');
  await page.getByText('Thanh toán thành công!').waitFor();
  await press(page, 'Đã xong');
  await openAccount();
  await page.getByText('25.500.000').filter({ visible: true }).last().waitFor();
  // `count` doesn't wait, so the new sum has to be on the page first.
  expect(await warning.count()).toBe(0);
});
