/*
 * Pays a loan in a browser against the sandbox and follows what the app tells when the provider
 * succeeds, refuses, stays silent or is closed. Most tests start with open, let choose pick the
 * way to pay, and confirm through pay or leadToProvider. The provider's page is a second tab of
 * the same context, so the receipt is awaited in the app's tab unless that one was closed. How
 * many payments were started is read from the requests that the sandbox recorded.
 */
import type { BrowserContext, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { customers } from '../sandbox/index.ts';
import { followLink } from './followLink.ts';
import { openHomeOf, signIn } from './openHome.ts';
import { leadToProvider, pay } from './payAtProvider.ts';
import { press } from './press.ts';
import { setInFront } from './setInFront.ts';

/**
 * Also the beginning by which the customer's record is found in the sandbox's list, so both uses
 * have to change together.
 */
const situation = 'one cash loan';
const seeReceipt = (page: Page) => page.getByText('Thanh toán thành công!').waitFor();

/** Home with repayment on a single screen. */
const open = (prepareDevice?: (context: BrowserContext) => Promise<unknown>) =>
  openHomeOf(situation, {
    // A test's own setup of the browser context, such as a clock or a permission, comes first, and
    // then the flag.
    prepare: async ({ context, control }) => {
      await prepareDevice?.(context);
      await control('PUT', 'flags/us_81850_new_repayment', { enabled: true });
    },
  });

/**
 * Goes from home to the chosen way to pay. Confirming is left to pay, leadToProvider or the test,
 * so that something can happen in between.
 */
async function choose(page: Page, method: RegExp): Promise<void> {
  await press(page, /Thanh toán khoản vay/);
  await press(page, 'Chọn');
  await press(page, method);
  await press(page, 'Tiếp tục thanh toán');
}

/**
 * Needed wherever the app starts anew in a tab, since it then asks for the password of the same
 * customer.
 */
async function unlock(page: Page): Promise<void> {
  const { password = '' } = customers.find((it) => it.situation.startsWith(situation)) ?? {};
  await page.getByLabel('Mật khẩu', { exact: true }).fill(password);
  await press(page, 'Đăng nhập');
}

/**
 * Counts payments that were started, whatever became of them, over the whole test. The path of a
 * payment's details begins the same way, so the method is checked too.
 */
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
  // Screens below the front one stay in the page and may show the amount too; the last match is
  // the one in front.
  await page.getByText('1.735.000').last().waitFor();
  await press(page, 'Đã xong');
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  // Confirming was a double click, and still may start only one payment.
  expect(await paymentsOf(control)).toBe(1);
});

test('a double tap on the way to the summary leaves it to be read', async () => {
  const { page } = await openHomeOf('an instalment overdue');
  await press(page, 'Thanh toán');
  await press(page, /Thẻ ATM/);
  // The exact name keeps out the button whose longer name begins with the same words.
  const next = page.getByRole('button', { name: 'Tiếp tục', exact: true });
  // "Confirm" stands there next.
  await next.dblclick({ position: { x: 300, y: 20 }, delay: 50 });
  // This presses the confirm button itself, so it needs a summary that the second tap has not
  // confirmed already.
  await pay(page, 'Thanh toán');
  await seeReceipt(page);
});

test('who needs a while to pay by card reads the receipt without giving the password', async () => {
  // Time in the page can be moved by hand only with this clock in place, so it is installed while
  // the context is prepared.
  const { page } = await open((context) => context.clock.install());
  await choose(page, /Thẻ ATM/);
  const provider = await leadToProvider(page);
  // The app leaves the front before the two minutes pass and returns after the payment, so that
  // the time counts as spent away.
  await setInFront(page, false);
  await page.clock.fastForward('02:00');
  await press(provider, 'Thanh toán');
  await setInFront(page, true);
  await seeReceipt(page);
  // Counting does not wait, so it comes after the receipt: by then a missing button is not just
  // one that is yet to be drawn.
  expect(await page.getByRole('button', { name: 'Đổi tài khoản' }).count()).toBe(0);
});

test('a refused card says why, and another way can be chosen', async () => {
  const { page } = await open();
  await choose(page, /Thẻ ATM/);
  await pay(page, 'Thẻ bị từ chối');
  await page.getByText(/Ngân hàng phát hành thẻ từ chối/).waitFor();
  await press(page, 'Thử lại');
  await page.getByTestId('__repaymentMainScreen__').waitFor();
});

test('who is about to pay what somebody else has paid meanwhile reads so, and is not led to the wallet', async () => {
  const { page, control } = await open();
  await choose(page, /^Momo/);
  // The summary has to stand there with the old amount before the loan changes behind it.
  await page.getByRole('button', { name: 'Xác nhận' }).waitFor();
  const loans = customers.find((it) => it.situation.startsWith(situation))?.loans ?? [];
  const others = loans.map((loan) => ({ ...loan, instalment: 1_000_000 }));
  // The account in the path has to be that of the customer whose loans were looked up above.
  await control('PATCH', 'accounts/nam.bui02', { loans: others });
  await press(page, 'Xác nhận');
  // One text names both amounts, the old 1.735.000 before the new 1.000.000.
  await page.getByText(/1\.735\.000.*1\.000\.000/).waitFor();
  // The provider would have opened a second tab, so a single page means that confirming led
  // nowhere.
  expect(page.context().pages()).toHaveLength(1);
  await press(page, 'Thay đổi số tiền');
  await page.getByTestId('__repaymentMainScreen__').waitFor();
  await press(page, 'Tiếp tục thanh toán');
  await pay(page, 'Thanh toán');
  await seeReceipt(page);
  await page.getByText('1.000.000').last().waitFor();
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

test('who is led away by a link while the app asks about a payment reads that it was made, and can pay more', async () => {
  const { page, control } = await open();
  await choose(page, /^Momo/);
  const provider = await leadToProvider(page);
  // Set after the provider's page has opened and before paying, so that the app is still asking
  // about the payment when the link arrives.
  await control('POST', 'faults', { path: '/repayment/transactions/detail/*', delay: 4000 });
  // Waiting starts before the press, as the tab might close before a later wait could notice.
  const closed = provider.waitForEvent('close');
  await press(provider, 'Thanh toán');
  await closed;
  await followLink(page, '/home');
  const told = page.getByRole('dialog', { name: 'Yêu cầu của bạn đã được thực hiện' });
  await told.getByText(/3402210045: 1\.735\.000/).waitFor();
  await press(page, 'Đã hiểu');
  await told.waitFor({ state: 'detached' });
  await press(page, /Thanh toán khoản vay/);
  await press(page, 'Tiếp tục thanh toán');
  await leadToProvider(page);
  // The payment that the link interrupted, and the new one, which is confirmed but not paid.
  expect(await paymentsOf(control)).toBe(2);
});

test('an app that was closed meanwhile still finds out', async () => {
  const { page } = await open();
  await choose(page, /^Momo/);
  const opened = page.context().waitForEvent('page');
  await press(page, 'Xác nhận');
  const provider = await opened;
  // The context and the provider's tab outlive the app's tab. The provider then leads back within
  // its own tab, where the app starts anew, so the password and the receipt are looked for there.
  await page.close();
  await provider.getByRole('button', { name: 'Thanh toán', exact: true }).click();
  await unlock(provider);
  await seeReceipt(provider);
});

test('who closed the app before their payment arrived reads that it has, as soon as the lender says so', async () => {
  const { page, sandbox, restart } = await open();
  await choose(page, /^Momo/);
  const provider = await leadToProvider(page);
  // The path stands for this one payment: with /paid added, it later settles the payment at the
  // sandbox without any page.
  const { pathname } = new URL(provider.url());
  await press(provider, 'Thanh toán, chờ xử lý');
  await page.getByTestId('__paymentWaitScreen__').waitFor();
  // An answer might still be on its way before.
  await page.waitForTimeout(11_000);
  const later = await restart();
  await unlock(later);
  await later.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  // The app has asked about it by then, and does not again.
  await later.waitForTimeout(3000);
  await fetch(`${sandbox.url}${pathname}/paid?silent`, { method: 'POST' });
  await later
    .getByRole('dialog', { name: 'Yêu cầu của bạn đã được thực hiện' })
    .getByText(/1\.735\.000/)
    .waitFor();
});

test('neither a link that anybody can write nor the page of an older payment ends the one under way', async () => {
  const { page, control } = await open();
  await choose(page, /^Viettel/);
  const older = await leadToProvider(page);
  await press(page, 'Quay lại');
  // The app asks about the older payment before it starts another. Waiting begins ahead of both
  // presses, so it does not matter which of them opens the tab.
  const opened = page.context().waitForEvent('page');
  await press(page, 'Xác nhận');
  await press(page, 'Tôi chưa thanh toán');
  const newer = await opened;

  const forged = await page.context().newPage();
  // An absolute path against the app's address keeps the origin, so the link opens the same app in
  // a tab of its own.
  await forged.goto(new URL('/repayment/result/viettel?error_code=V06', page.url()).href);
  await forged.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  await forged.close();
  // The older payment is cancelled first: if that ended the newer one too, no receipt would
  // follow.
  await press(older, 'Hủy');
  await press(newer, 'Thanh toán');
  await seeReceipt(page);
  expect(await paymentsOf(control)).toBe(2);
});

test('a payment without a known end is asked about after signing out and in, before another is made', async () => {
  const { page, control } = await open();
  await choose(page, /^Momo/);
  // Closed without paying or cancelling, so the app never hears how the payment ended.
  await (await leadToProvider(page)).close();
  await press(page, 'Quay lại');
  await press(page, 'Quay lại');
  await press(page, 'Quay lại');
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await press(page, 'Đăng xuất');
  await signIn(page, situation);
  await choose(page, /^Viettel/);
  await press(page, 'Xác nhận');
  await press(page, 'Tôi sẽ đợi');
  // The customer chose to wait, so confirming again has not started a second payment.
  expect(await paymentsOf(control)).toBe(1);
});

test('the code for a transfer can be kept, and the account’s number copied', async () => {
  // Reading the clipboard from within the page, as the check below does, needs this permission.
  const { page } = await open((context) => context.grantPermissions(['clipboard-read']));
  await choose(page, /Chuyển khoản ngân hàng/);
  const saved = page.waitForEvent('download');
  await press(page, 'Tải về');
  expect((await saved).suggestedFilename()).toMatch(/^qz_\d+\.png$/);
  await press(page, 'Đóng');
  await press(page, /^Sao chép: Số tài khoản/);
  // Copying may finish after the click has returned, hence the polling.
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('90183402210045');
  await press(page, 'Quay lại Trang chủ');
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
});
