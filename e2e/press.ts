import type { Page } from 'playwright-core';
import { expect } from 'vitest';

/** A button, by its whole name: "show all" is also "show all: transactions", as that of a heading is called. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name: typeof name === 'string' ? wholeName(name) : name }).click();

const wholeName = (text: string) => new RegExp(`^${text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}(: |$)`);

/** A tap on a button that is off, as the customer sees it. */
export async function tapOff(page: Page, name: string): Promise<void> {
  const button = page.getByRole('button', { name, exact: true });
  expect(await button.isDisabled()).toBe(true);
  await button.click({ force: true });
}

/** Of the screen in front: those below stay in the page. */
export const part = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true }).last();
