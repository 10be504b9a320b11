/*
 * Turns a card purchase into instalments and gives such plans up again. `openCard` leads from home
 * to the account of the card, `openOffers` to six instalments with the terms accepted, and
 * `confirm` sends the order with a double tap and a code. `countOrders` then shows whether the
 * double tap or a lost reply has led to a second conversion. The last test gives up the same plan
 * from two tabs, the second of which still shows it as running.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { type OpenApp, sentCode } from './openApp.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

const account = '/v2/credit-card/6100022100318';
const conversion = `${account}/ip-conversion/1003182/convert`;

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

async function openCard(): Promise<OpenApp> {
  const app = await openHomeOf('every product at once');
  const atHome = app.page.getByTestId('__creditCardOverviewTile__').first();
  await press(app.page, 'Hiển thị tất cả');
  // The full list uses the same test id for its tiles. Without this wait the click could meet the
  // tile that is about to vanish, or find two at once.
  await atHome.waitFor({ state: 'hidden' });
  await app.page.getByTestId('__creditCardOverviewTile__').filter({ visible: true }).click();
  await shown(app.page, '3 giao dịch gần nhất').waitFor();
  // The cards come above the purchases, and move them from under the finger.
  await shown(app.page, 'TRINH NGOC LAN').waitFor();
  return app;
}

/** Up to the choice of how many instalments a purchase is paid in. */
async function openOffers(page: Page): Promise<void> {
  await shown(page, 'Điện máy').click();
  await press(page, 'Chuyển đổi trả góp');
  await page.getByRole('radio', { name: '6' }).click();
  // A sixth of 12.600.000. Waiting for it makes sure that the choice has taken effect before the
  // terms are accepted.
  await shown(page, '2.100.000').waitFor();
  await page.getByRole('checkbox').click();
}

/** With a double tap, and the code that is sent then. */
async function confirm({ page, control }: OpenApp, button: string, earlier = 0): Promise<void> {
  await page.getByRole('button', { name: button, exact: true }).dblclick();
  // `earlier` is how many codes the test has used before. The first test passes 1 for its second
  // code, so that the one from the conversion is not taken again.
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(await sentCode(control, earlier));
}

async function countOrders({ control }: OpenApp): Promise<number> {
  const requests = (await control('GET', 'requests')) as readonly { readonly path: string }[];
  // Compares the whole path, so only requests to convert this one purchase count, and giving a
  // plan up does not.
  return requests.filter(({ path }) => path === conversion).length;
}

test('a purchase is spread over six months, and owed at once again when its plan is given up', async () => {
  const app = await openCard();
  const { page } = app;
  await openOffers(page);
  await confirm(app, 'Chuyển đổi trả góp');
  await shown(page, 'Chuyển đổi trả góp thành công!').waitFor();
  await press(page, 'Xem chi tiết kỳ trả góp');
  await shown(page, '0 trên 6 kỳ đã thanh toán').waitFor();
  await press(page, 'Xem lịch thanh toán');
  // One row for each of the six months, all with the same amount; polled, as `count` does not wait
  // for the list to fill.
  await expect.poll(() => page.getByRole('button', { name: /2\.100\.000/ }).count()).toBe(6);
  await page.goBack();

  await press(page, 'Hủy giao dịch trả góp');
  await shown(page, '12.600.000').waitFor();
  await page.getByRole('link', { name: 'Điều khoản & Điều kiện' }).click();
  await press(page, 'Tôi đồng ý');
  await confirm(app, 'XÁC NHẬN', 1);
  await shown(page, 'Hủy trả góp thành công').waitFor();
  await page.goBack();
  // Among what is paid in instalments, and among the latest purchases.
  await expect.poll(() => page.getByRole('button', { name: /Điện máy.*Đã hủy/ }).count()).toBe(2);
  // The purchase was ordered with a double tap, which must reach the back-end as one conversion.
  expect(await countOrders(app)).toBe(1);
});

test('a conversion whose answer got lost is not made again, and the customer learns that it was made', async () => {
  const app = await openCard();
  const { page, control } = app;
  await openOffers(page);
  await control('POST', 'faults', { path: conversion, drop: 'reply' });
  // With the history failing too, the app can't read there what became of the order, so the
  // message of doubt comes before the certain one.
  await control('POST', 'faults', { path: `${account}/history/transactions`, status: 404 });
  await confirm(app, 'Chuyển đổi trả góp');
  await shown(page, 'Chưa rõ yêu cầu đã được thực hiện hay chưa').waitFor();
  // That closes by itself once the lender can say more.
  await shown(page, 'Yêu cầu của bạn đã được thực hiện').waitFor();
  await press(page, 'Đã hiểu');
  // Asks for the same conversion once more. The app answers that it was already made, and the
  // count below stays at 1.
  await page.getByRole('button', { name: 'Chuyển đổi trả góp', exact: true }).click();
  await shown(page, 'Yêu cầu này đã được thực hiện').waitFor();
  expect(await countOrders(app)).toBe(1);
});

test('a plan that was given up in another tab is over here too, and the result leads on to the account', async () => {
  const app = await openCard();
  const { page } = app;
  const other = await page.context().newPage();
  await other.goto(new URL('/credit_card/transaction_history/6100022100318', page.url()).href);
  // Both tabs show the plan with its button before either gives it up. The other tab thus still
  // offers the step when the first has finished it.
  for (const tab of [other, page]) {
    await shown(tab, 'Du lịch').click();
    await tab.getByRole('button', { name: 'Hủy giao dịch trả góp' }).waitFor();
  }
  await press(page, 'Hủy giao dịch trả góp');
  await page.getByRole('checkbox').click();
  await confirm(app, 'XÁC NHẬN');
  await shown(page, 'Hủy trả góp thành công').waitFor();

  // Here neither a box is ticked nor a code entered, unlike in the first tab: the plan is already
  // over, and the tab goes straight to the result.
  await press(other, 'Hủy giao dịch trả góp');
  await shown(other, 'Hủy trả góp thành công').waitFor();
  await press(other, 'Đóng');
  await other.getByRole('button', { name: /Du lịch.*Đã hủy/ }).waitFor();
});
