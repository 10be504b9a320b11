import type { Page } from 'playwright-core';

/** A button, by its whole name. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
