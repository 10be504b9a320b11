import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';

test('the first start leads from the splash to where a new customer begins', async () => {
  const { page } = await openApp();
  await page.getByRole('heading').first().waitFor();
  expect(await page.getByRole('img', { name: 'Tiro' }).isVisible()).toBe(false);
  expect(new URL(page.url()).pathname).toBe('/');
});
