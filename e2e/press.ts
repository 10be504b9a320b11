import type { Page } from 'playwright-core';

/** A button, by its whole name. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();

/** Of the screen in front: those below stay in the page. */
export const part = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true }).last();
