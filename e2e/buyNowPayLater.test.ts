/*
 * Pays buy-now-pay-later plans back ahead of time and checks in the back-end's list of requests
 * how many orders arrived. Each test starts with `open`, which switches two flags on and walks to
 * the list of plans; `order` then ticks a plan and taps twice, and `countOrders` tells one order
 * from a repeated one. The second test loses the reply and restarts the app, the third orders from
 * two tabs that share one session.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { OpenApp } from './openApp.ts';
import { openHomeOf, unlock } from './openHome.ts';
import { press } from './press.ts';

const plans = '/v2/bnpl/9100022104301/installment-plans';
const earlyRepayment = `${plans}/fullEarlyRepayment`;
const shoes = 'Giày Bến Thuyền';

/**
 * A text can stand in the page more than once, also hidden, and a strict locator fails on several
 * matches; so the first visible one is taken.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
const box = (page: Page, name: string) => page.getByRole('checkbox', { name: new RegExp(name) });

/** The account's page. */
async function openAccount(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await press(page, /9100022104301/);
  await shown(page, '3 giao dịch gần nhất').waitFor();
}

/** Up to the plans that can be repaid early. */
async function open(): Promise<OpenApp> {
  const app = await openHomeOf('a buy-now-pay-later account of each kind', {
    prepare: async ({ control }) => {
      for (const flag of ['us_53651_bnpl_early_repayment', 'us_81850_new_repayment'])
        await control('PUT', `flags/${flag}`, { enabled: true });
    },
  });
  await openPlans(app.page);
  return app;
}

async function openPlans(page: Page): Promise<void> {
  await openAccount(page);
  await press(page, 'Tất toán trước hạn');
  await box(page, shoes).waitFor();
}

/** With a double tap. */
async function order(page: Page, plan: string): Promise<void> {
  await box(page, plan).click();
  await page.getByRole('button', { name: 'Tiếp tục', exact: true }).dblclick();
}

/**
 * The path is read with GET as well, so only a POST counts as an order.
 */
async function countOrders({ control }: OpenApp): Promise<number> {
  const requests = (await control('GET', 'requests')) as readonly { method: string; path: string }[];
  return requests.filter(({ method, path }) => method === 'POST' && path === earlyRepayment).length;
}

test('a plan is paid back early, and is over then', async () => {
  const app = await open();
  const { page } = app;
  await order(page, shoes);
  await shown(page, /Vui lòng thanh toán trước ngày đến hạn/).waitFor();
  await press(page, 'Okay');
  await press(page, 'Chọn');
  await press(page, /^Momo/);
  await press(page, 'Tiếp tục thanh toán');
  // Listening starts before the tap. A page that opened during the tap would otherwise be missed,
  // and the wait would end in a timeout.
  const opened = page.context().waitForEvent('page');
  await press(page, 'Xác nhận');
  await (await opened).getByRole('button', { name: 'Thanh toán', exact: true }).click();
  await shown(page, 'Thanh toán thành công!').waitFor();
  await press(page, 'Đã xong');

  await openAccount(page);
  await shown(page, 'Bạn không có khoản nào đến hạn thanh toán').waitFor();
  await press(page, 'Các khoản trả góp');
  await page.getByRole('tab', { name: 'Hoàn thành' }).click();
  await page.getByRole('button', { name: new RegExp(`${shoes}.*Đã tất toán trước hạn`) }).waitFor();
  expect(await countOrders(app)).toBe(1);
});

test('an early repayment whose answer got lost is ordered once, also after a restart and by a lender who is slow', async () => {
  const app = await open();
  const { control } = app;
  // The order itself arrives and only its answer is lost, which is why the count at the end is 1
  // and not 0. The stale answers to GET keep the app from learning that, until the faults are
  // deleted.
  await control('POST', 'faults', { path: earlyRepayment, method: 'POST', drop: 'reply' });
  await control('POST', 'faults', { path: earlyRepayment, method: 'GET', stale: true, times: 99 });
  await order(app.page, shoes);
  await shown(app.page, 'Chưa rõ yêu cầu đã được thực hiện hay chưa').waitFor();

  const page = await app.restart();
  await unlock(page);
  // Nobody could read it before.
  await press(page, 'Đã hiểu');
  await openPlans(page);
  await order(page, shoes);
  await shown(page, 'Chưa rõ yêu cầu đã được thực hiện hay chưa').waitFor();
  await control('DELETE', 'faults');
  await press(page, 'Đã hiểu');
  // `isDisabled` answers at once, so it is polled until the app has taken in the lender's fresh
  // answer.
  await expect.poll(() => box(page, shoes).isDisabled()).toBe(true);
  expect(await countOrders(app)).toBe(1);
});

test('what another tab has ordered is not ordered again, and what was chosen beside it still is', async () => {
  const app = await open();
  const { page } = app;
  const other = await page.context().newPage();
  // A page of the same context shares cookies and storage with the first, so it needs no sign-in
  // of its own. Resolving '/' keeps the origin and drops the path, which starts this tab at home.
  await other.goto(new URL('/', page.url()).href);
  await openPlans(other);
  await order(other, shoes);
  await shown(other, /Vui lòng thanh toán trước ngày đến hạn/).waitFor();

  await page.bringToFront();
  // Ticks the plan that the other tab has already ordered; `order` then adds the second one, so
  // that both are asked for together.
  await box(page, shoes).click();
  await order(page, 'Gia dụng Nhà Mình');
  await shown(page, 'Bạn đã gửi yêu cầu này').waitFor();
  expect(await countOrders(app)).toBe(1);
  await press(page, 'Đã hiểu');
  // Nothing can be chosen while an order is under way.
  await expect.poll(() => box(page, 'Gia dụng Nhà Mình').isEnabled()).toBe(true);
  await expect.poll(() => box(page, shoes).isDisabled()).toBe(true);
  await press(page, 'Tiếp tục');
  await shown(page, /Vui lòng thanh toán trước ngày đến hạn/).waitFor();
  // One order from the other tab and one from here, for the plan that was left. The refused
  // attempt added none, as the 1 above shows.
  expect(await countOrders(app)).toBe(2);
});
