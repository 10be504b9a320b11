import type { Page } from 'playwright-core';
import { press } from './press.ts';

export async function openDial(page: Page, account: RegExp): Promise<void> {
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await press(page, account);
  await press(page, 'Thanh toán');
  await page.getByTestId('__repaymentDial__').waitFor();
}

/** From the dial to the gateway's page. */
export async function leadToGateway(page: Page): Promise<Page> {
  await press(page, 'Thanh toán');
  await page.getByTestId('__paymentModeSelectionScreenAppBar__').waitFor();
  const opened = page.context().waitForEvent('page');
  await page.getByTestId('__payNowButtonKey__').dblclick();
  return opened;
}

/** The amount is what the dial begins with, unless another is given. Ends at the result, where direct debit is offered. */
export async function payAtGateway(page: Page, account: RegExp, amount?: string): Promise<void> {
  await openDial(page, account);
  if (amount) await page.getByRole('textbox').fill(amount);
  await press(await leadToGateway(page), 'Thanh toán');
  await page.getByText('Thanh toán thành công!').waitFor();
}
