/*
 * Changes the cash limit of one card twice: up to 30,000,000 until a day next week, which takes a
 * code, and then down to 5,000,000, which takes none. `openAtmLimit` leads from the card to the
 * form, and `endInDays` picks the last day in the calendar. The second change starts from the
 * result of the first, so their order can't be swapped.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { enterCode } from './enterCode.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

async function openAtmLimit(page: Page): Promise<void> {
  await page.getByTestId('__card_setLimits__').click();
  await press(page, 'Tiếp tục');
  await atmLimit(page).click();
}

const atmLimit = (page: Page) => page.getByRole('button', { name: /^Hạn mức rút tiền mặt/ });

/** Gives the day as the app writes it. */
async function endInDays(page: Page, days: number): Promise<string> {
  const end = new Date();
  // `setDate` carries over the end of a month: 28 January plus 7 is day 35, which becomes 4
  // February.
  end.setDate(end.getDate() + days);
  const [day, month, year] = [end.getDate(), end.getMonth() + 1, end.getFullYear()];
  await press(page, 'Mở lịch');
  const calendar = page.getByRole('dialog', { name: 'Ngày kết thúc' });
  if (end.getMonth() !== new Date().getMonth()) {
    await calendar.getByTestId('Month_0').hover();
    await page.mouse.wheel(0, 100);
    // A month that still moves would be scrolled into view as well.
    await page.waitForTimeout(1000);
  }
  // Exact, because "1 Tháng 2" is also found within "11 Tháng 2", and two matches would make the
  // click fail.
  await calendar.getByRole('button', { name: `${day} Tháng ${month} ${year}`, exact: true }).click();
  await calendar.getByRole('button', { name: 'Xác nhận' }).click();
  // The calendar's buttons take day and month without zeros, the confirmation with them: 4 and 2
  // become 04/02.
  return `${[day, month].map((it) => String(it).padStart(2, '0')).join('/')}/${year}`;
}

test('a limit is raised for a week by a code, and lowered from tomorrow on without one', async () => {
  const app = await openHomeOf('credit cards in every state');
  const { page } = app;
  const field = page.getByRole('textbox', { name: 'Hạn mức số tiền mới' });
  const save = page.getByRole('button', { name: 'Lưu thay đổi' });
  const isSet = page.getByRole('heading', { name: /^Hạn mức rút tiền mặt đã được thay đổi/ });
  await page.getByText(/4018/).first().click();
  await page.getByTestId('__cardRow__').first().click();

  await openAtmLimit(page);
  // One above the highest amount that is accepted: saving stays disabled even with a day chosen,
  // and 30000000 enables it.
  await field.fill('30000001');
  const end = await endInDays(page, 7);
  expect(await save.isDisabled()).toBe(true);
  await field.fill('30000000');
  await save.click();
  await page.getByText(`30.000.000 ₫/ ngày và giữ hạn mức tới ngày ${end}`).waitFor();
  await press(page, 'Xác nhận');
  // The answer to the change is lost, but the customer must still read that the limit is set.
  await app.control('POST', 'faults', { path: '/v1/spending-limits/*', method: 'POST', drop: 'reply' });
  await enterCode(app);
  await isSet.waitFor();
  await press(page, 'Quay về Quản lý thẻ');

  await openAtmLimit(page);
  await page.getByText('30.000.000 ₫/ ngày').last().waitFor();
  await field.fill('5000000');
  await endInDays(page, 8);
  await save.click();
  await press(page, 'Xác nhận');
  await isSet.waitFor();
});
