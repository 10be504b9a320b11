/*
 * Fills in the birthday and the password of a registration, leaving the button that leads on to
 * the caller.
 */
import type { Page } from 'playwright-core';

/** The second thing that a new customer is known by. */
export async function chooseBirthday(page: Page): Promise<void> {
  await page.getByRole('radio', { name: 'Ngày sinh' }).click();
  await page.getByRole('textbox', { name: 'Ngày sinh' }).click();
  const calendar = page.getByRole('dialog', { name: 'Ngày sinh' });
  await calendar.getByRole('radio', { name: '2001' }).click();
  await calendar.getByRole('button', { name: 'Chọn Tháng' }).click();
  // Counting starts at 0, so 1 is February, the month of the day picked next.
  await calendar.getByRole('radio').nth(1).click();
  await calendar.getByRole('button', { name: '15 Tháng 2 2001' }).click();
  await calendar.getByRole('button', { name: 'Xác nhận' }).click();
}

export async function typePassword(page: Page, password: string): Promise<void> {
  // Without the exact match, the label of the repeated password would fit as well.
  await page.getByLabel('Mật khẩu', { exact: true }).filter({ visible: true }).fill(password);
  await page.getByLabel('Nhập lại mật khẩu').fill(password);
}
