import type { Page } from 'playwright-core';

/** A part of the application, from the summary, by what it is called there. */
export const openPart = (page: Page, title: string) =>
  page.locator(`xpath=(//*[text()="${title}"]/following::*[text()="Chỉnh sửa"])[1]`).click();

/** One of those whom the lender can ask, counted from 1. */
export async function enterContact(
  page: Page,
  index: number,
  relationship: string,
  name: string,
  phone: string,
): Promise<void> {
  const contact = page.getByTestId(`contact${index}`);
  await contact.getByTestId('__contactReferenceDropdown__').click();
  await page.getByRole('radio', { name: relationship, exact: true }).click();
  await contact.getByLabel('Họ tên').fill(name);
  await contact.getByLabel('Số điện thoại').fill(phone);
}
