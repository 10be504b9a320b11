import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { customers } from '../sandbox/index.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

const situation = 'one cash loan';
const seeReceipt = (page: Page) => page.getByText('Thanh toán thành công!').waitFor();

/** Home with repayment on a single screen. */
const open = () =>
  openHomeOf(situation, {
    prepare: ({ control }) => control('PUT', 'flags/us_81850_new_repayment', { enabled: true }),
  });

async function choose(page: Page, method: RegExp): Promise<void> {
  await press(page, /Thanh toán khoản vay/);
  await press(page, 'Chọn');
  await press(page, method);
  await press(page, 'Tiếp tục thanh toán');
}

/** Confirms, and does something on the provider's page. */
async function pay(page: Page, action: string): Promise<Page> {
  const opened = page.context().waitForEvent('page');
  await page.getByRole('button', { name: 'Xác nhận' }).dblclick();
  const provider = await opened;
  await provider.getByRole('button', { name: action, exact: true }).click();
  return provider;
}

async function paymentsOf(control: (method: string, path: string) => Promise<unknown>): Promise<number> {
  const requests = (await control('GET', 'requests')) as readonly { method: string; path: string }[];
  return requests.filter((it) => it.method === 'POST' && it.path.startsWith('/repayment/transactions/'))
    .length;
}

test('a wallet leads back to the receipt, and the loan is paid', async () => {
  const { page, control } = await open();
  await choose(page, /^Momo/);
  await pay(page, 'Thanh toán');
  await seeReceipt(page);
  await page.getByText('1.735.000').last().waitFor();
  await press(page, 'Đã xong');
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  expect(await paymentsOf(control)).toBe(1);
});

test('a double tap on the way to the summary leaves it to be read', async () => {
  const { page } = await openHomeOf('an instalment overdue');
  await press(page, 'Thanh toán');
  await press(page, /Thẻ ATM/);
  const next = page.getByRole('button', { name: 'Tiếp tục', exact: true });
  // "Confirm" stands there next.
  await next.dblclick({ position: { x: 300, y: 20 }, delay: 50 });
  await pay(page, 'Thanh toán');
  await seeReceipt(page);
});

test('a refused card says why, and another way can be chosen', async () => {
  const { page } = await open();
  await choose(page, /Thẻ ATM/);
  await pay(page, 'Thẻ bị từ chối');
  await page.getByText(/Ngân hàng phát hành thẻ từ chối/).waitFor();
  await press(page, 'Thử lại');
  await page.getByTestId('__repaymentMainScreen__').waitFor();
});

test('who paid, but was not sent back, is not asked to pay again', async () => {
  const { page, control } = await open();
  await choose(page, /^Viettel/);
  await pay(page, 'Thanh toán, không quay lại');
  // Back in the app's tab, which a browser without windows does not tell.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await seeReceipt(page);
  expect(await paymentsOf(control)).toBe(1);
});

test('an app that was closed meanwhile still finds out', async () => {
  const { page, restart } = await open();
  await choose(page, /^Momo/);
  const opened = page.context().waitForEvent('page');
  await press(page, 'Xác nhận');
  const provider = await opened;
  await page.close();
  await provider.getByRole('button', { name: 'Thanh toán', exact: true }).click();
  const { password = '' } = customers.find((it) => it.situation.startsWith(situation)) ?? {};
  await provider.getByLabel('Mật khẩu', { exact: true }).fill(password);
  await press(provider, 'Đăng nhập');
  await seeReceipt(provider);

  const forged = await restart('/repayment/result/zalopay?code=1');
  await forged.getByLabel('Mật khẩu', { exact: true }).fill(password);
  await press(forged, 'Đăng nhập');
  await forged.getByText('Đang xử lý...').waitFor();
});

test('the code for a transfer can be kept', async () => {
  const { page } = await open();
  await choose(page, /Chuyển khoản ngân hàng/);
  const saved = page.waitForEvent('download');
  await press(page, 'Tải về');
  expect((await saved).suggestedFilename()).toMatch(/^qz_\d+\.png$/);
  await press(page, 'Đóng');
  await press(page, 'Quay lại Trang chủ');
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
});
