/*
 * Walks through a purchase in instalments with its papers, and through cards in their earlier look
 * with their history. Whatever the app hands over is caught as a download and checked for a piece
 * of text that has to occur in it. Screens that were left stay in the page, so several look-ups
 * keep to visible elements.
 */
import { readFile } from 'node:fs/promises';
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openHomeOf } from './openHome.ts';
import { part, press } from './press.ts';

/** What is handed over to another program. */
async function share(page: Page, name: string): Promise<string> {
  // Waiting and pressing start together, since a download that begins during the press could be
  // missed by a later wait.
  const [download] = await Promise.all([page.waitForEvent('download'), press(page, name)]);
  // Latin1 turns each byte into one character, so binary files can be searched as well. Only plain
  // ASCII is sure to be found this way.
  return readFile(await download.path(), 'latin1');
}

test('who pays a purchase in instalments is reminded, reads what is left, and finds all papers', async () => {
  const { page } = await openHomeOf('the products of India');
  // Without the filter, the same text on a screen further down would be a second match, and
  // waiting for it would fail.
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await press(page, /6500022106001/);
  await shown('₹10,395').waitFor();

  // The reminder is a calendar entry, and this rule of the iCalendar format repeats it every
  // month.
  expect(await share(page, 'Nhắc thanh toán')).toContain('RRULE:FREQ=MONTHLY');

  await press(page, /^Washing machine/);
  await shown('0 trên 6 kỳ đã thanh toán').waitFor();
  await press(page, 'Xem lịch thanh toán');
  await press(page, /^Số tiền trả góp hàng tháng 6 trong tổng số 6/);
  await shown('Trả gốc').waitFor();
  await press(page, 'Xem chi tiết và tài liệu');
  expect(await share(page, 'Chia sẻ: Hồ sơ vay')).toContain('E60016-application_form');
  // Each step back is checked by a button of the screen that has to reappear, so the list runs
  // against the order of the way there.
  for (const button of ['Xem chi tiết và tài liệu', 'Xem lịch thanh toán', 'Sao kê hàng tháng']) {
    await page.goBack();
    await page.getByRole('button', { name: new RegExp(`^${button}`) }).waitFor();
  }

  await press(page, 'Sao kê hàng tháng');
  await page.getByTestId('__StatementListItem__').first().click();
  await page.getByRole('region', { name: 'pellorStatement6500022106001' }).waitFor();
  expect(await share(page, 'Chia sẻ')).toContain('6500022106001');
  // Once from the statement to the list, and once more to the loan.
  await page.goBack();
  await page.goBack();
  await press(page, 'Chi tiết và tài liệu');
  await press(page, 'Điều khoản và điều kiện');
  expect(await share(page, 'Chia sẻ')).toContain('6500022106001-gtc');
});

test('a card in its earlier look leads to the same history, page by page', async () => {
  const { page } = await openHomeOf('a Pellor card of each kind');
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await press(page, /6500022106011/);
  await press(page, 'Xem lịch sử giao dịch');
  await page.getByRole('tab', { name: 'Đã ghi nhận' }).click();
  const pending = page.getByText(/^Ghi nợ được yêu cầu bởi/).filter({ visible: true });
  await pending.first().waitFor();
  // More than a page of them, some alike in all that the back-end says.
  await expect
    .poll(async () => {
      // Reaching the last row is what brings the next page, so each poll scrolls and then counts.
      // Rows wrongly merged for being alike would leave the count short of 25.
      await pending.last().scrollIntoViewIfNeeded();
      return pending.count();
    })
    .toBe(25);
});

test('in a low window the mouse wheel leads to all of a card in its earlier look, and below its history', async () => {
  const { page } = await openHomeOf('a Pellor card of each kind');
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await press(page, /6500022106013/);
  await part(page, '__pellorDetailScreenAppBar__').waitFor();
  await page.setViewportSize({ width: 320, height: 200 });
  // The wheel acts where the pointer is, so it has to rest inside the small window.
  await page.mouse.move(160, 150);
  // Turns the wheel until the button's lower edge is within the window's height of 200. An edge at
  // 270 is at 210 after one full turn of 60, and at 150 after the second, which ends it. The
  // button is awaited first because a missing box counts as 0.
  const turnTo = async (button: Locator) => {
    await button.waitFor();
    const turn = async () => {
      await page.mouse.wheel(0, 60);
      const box = await button.boundingBox();
      return (box?.y ?? 0) + (box?.height ?? 0);
    };
    await expect.poll(turn).toBeLessThanOrEqual(200);
  };
  await turnTo(part(page, '__pellorDetailViewTransactionsHistoryButton__'));
  await press(page, 'Xem lịch sử giao dịch');
  await page.getByRole('tab', { name: 'Đã ghi nhận' }).waitFor();
  await turnTo(part(page, '__PellorTransactionHistoryScreenPayNow__'));
});
