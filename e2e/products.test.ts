/*
 * Checks how products appear on home, under the loans tab and in the history, for customers in
 * different situations. A card is found by a button's name in which the given texts follow one
 * another, so a match proves their order too. Flags and faults are set while the app is prepared,
 * and the requests recorded by the sandbox tell how often the app asked.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { OpenApp } from './openApp.ts';
import { openHomeOf, signIn } from './openHome.ts';
import { press } from './press.ts';

/**
 * Serves both for counting and for the fault below, so the two always mean the same request.
 */
const overview = '/v2/contracts/overview/details';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/** A product's card, by texts that stand on it in this order. */
const card = (page: Page, ...texts: readonly string[]) =>
  page.getByRole('button', { name: new RegExp(texts.join('.*')) });

/** Another page stands above home; the customer goes back from it. */
async function leavePage(page: Page): Promise<void> {
  // Waiting until home is hidden keeps the step back from coming before the new page has opened.
  // It also makes the helper fail if no page opens at all.
  await tab(page, 'Trang chủ').waitFor({ state: 'hidden' });
  await page.goBack();
  await tab(page, 'Trang chủ').waitFor();
}

/** How many requests to a path there were whose body holds this text. */
async function countRequests({ control }: OpenApp, path: string, text = ''): Promise<number> {
  const requests = (await control('GET', 'requests')) as readonly { path: string; body?: string }[];
  // The path has to be equal as a whole, while the text may stand anywhere in the body.
  return requests.filter((it) => it.path === path && (it.body ?? '').includes(text)).length;
}

test('every product tells how it stands, after a single request', async () => {
  const app = await openHomeOf('every product at once');
  const { page } = app;
  // Joined to the pattern "Vay tiền mặt.*14 trên 36 kỳ.*2.090.000", in which a dot matches any
  // character.
  const cash = card(page, 'Vay tiền mặt', '14 trên 36 kỳ', '2.090.000');
  await cash.waitFor();
  // Polled because these events may be sent after the card is drawn. The quotes belong to the
  // text, so only the whole JSON string matches.
  await expect.poll(() => countRequests(app, '/analytics', '"hp_financial_tile"')).toBe(4);
  await cash.click();
  await leavePage(page);
  await press(page, 'Hiển thị tất cả');
  await card(page, 'Tủ lạnh 320 lít', '3 trên 12 kỳ', '1.035.000').waitFor();
  await card(page, 'Thẻ tín dụng', '8025', 'Hạn mức khả dụng', '19.891.000').waitFor();
  await card(page, 'Kivo PayLater', 'Sắp đến hạn', '9100000221003190077', '4.650.000').waitFor();
  // Still one after opening a product, coming back and showing all of them: products that were
  // loaded are not asked for again.
  expect(await countRequests(app, overview)).toBe(1);

  await press(page, 'Lịch sử khoản vay');
  await card(page, 'Máy tính bảng 11 inch').waitFor();
  await page.getByText('Tài khoản đã được đóng thành công.').waitFor();
});

test('the next customer on the same phone sees their own products only', async () => {
  const { page } = await openHomeOf('every product at once');
  await card(page, '3402210031').waitFor();
  await tab(page, 'Tài khoản').click();
  await press(page, 'Đăng xuất');
  await signIn(page, 'one cash loan');
  // The new customer's card has to be there before the old one is counted, because counting does
  // not wait.
  await card(page, '3402210045').waitFor();
  expect(await card(page, '3402210031').count()).toBe(0);
});

test('an overdue loan is paid from its card', async () => {
  const { page } = await openHomeOf('an instalment overdue');
  await card(page, 'Vay tiền mặt', 'Quá hạn', '1.462.000').waitFor();
  await press(page, 'Thanh toán');
  // The check that paying opened a page lies in here, as home has to disappear first.
  await leavePage(page);
});

test('whose loans are all paid finds them in the history', async () => {
  const { page } = await openHomeOf('finished loans only');
  await tab(page, 'Khoản vay').click();
  await page.getByText('Bạn chưa có khoản vay nào').waitFor();
  await press(page, 'Lịch sử khoản vay');
  await card(page, 'Xe máy 110 cc').waitFor();
  expect(await card(page, 'Số hợp đồng').count()).toBe(2);
});

test('products that could not be loaded are there with the next return to home', async () => {
  const { page } = await openHomeOf('one cash loan', {
    // The fault is used up after two requests, so a later one gets the products.
    prepare: ({ control }) => control('POST', 'faults', { path: overview, times: 2, status: 503 }),
  });
  await page.getByText('Không thể tải khoản vay của bạn ngay bây giờ').waitFor();
  // Turning to another tab and back is the return to home that makes the app ask again.
  await tab(page, 'Khoản vay').click();
  await tab(page, 'Trang chủ').click();
  await card(page, 'Vay tiền mặt', '1.735.000').waitFor();
});

test("the newer cards show the products too, and one that the others don't know", async () => {
  const flags = ['us_77418_new_loan_cards', 'us_77418_hide_old_loan_cards', 'us_74797_homepage_pay_later'];
  const { page } = await openHomeOf('every product at once', {
    prepare: async ({ control }) => {
      for (const flag of flags) await control('PUT', `flags/${flag}`, { enabled: true });
    },
  });
  await tab(page, 'Khoản vay').click();
  const payLater = page.getByTestId('__payLaterOverviewTile__');
  // The tile is looked up by its test ID because it is no button, which is what card looks for.
  await payLater.filter({ hasText: /PayLater.*6300022100321.*4\.525\.000/ }).waitFor();
  expect(await payLater.getByRole('button').count(), 'It has no page to open').toBe(0);
  // The newer card says "14 trong tổng số 36" where the older says "14 trên 36 kỳ", so this match
  // also tells which of them is shown.
  await card(page, 'Vay tiền mặt', '14 trong tổng số 36').click();
  await leavePage(page);
});
