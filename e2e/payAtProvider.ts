import type { Page } from 'playwright-core';
import { press } from './press.ts';

/** Confirms a payment, and waits for the provider's page. */
export async function leadToProvider(page: Page): Promise<Page> {
  const opened = page.context().waitForEvent('page');
  await page.getByRole('button', { name: 'Xác nhận' }).dblclick();
  return opened;
}

/** Confirms, and does something on the provider's page. */
export async function pay(page: Page, action: string): Promise<void> {
  await press(await leadToProvider(page), action);
}
