/*
 * Brings a customer with credit cards to the page that manages them. `openCards` starts the app
 * for it, while `toCards` needs one that is already at home and returns once the heading is
 * visible.
 */
import type { Page } from 'playwright-core';
import type { OpenApp } from './openApp.ts';
import { openHomeOf } from './openHome.ts';

/** A customer's cards, the first of them in front. */
export async function openCards(options: Parameters<typeof openHomeOf>[1] = {}): Promise<OpenApp> {
  const app = await openHomeOf('credit cards in every state', options);
  await toCards(app.page);
  return app;
}

/** From home. */
export async function toCards(page: Page): Promise<void> {
  await page.getByText(/4018/).first().click();
  await page.getByTestId('__sectionHeadingButtonHyberlink__').click();
  await page.getByRole('heading', { name: 'Quản lý thẻ' }).waitFor();
}
