import type { Page } from 'playwright-core';
import { press } from './press.ts';

/** The kind of document is asked for, and how to photograph it is told. */
export async function chooseCard(page: Page): Promise<void> {
  await page.getByRole('radio', { name: 'Căn cước công dân' }).click();
  await press(page, 'Xác nhận');
  await press(page, 'Chụp ảnh');
}

/** Both sides of it. */
export async function photographCard(page: Page): Promise<void> {
  for (let side = 0; side < 2; side++) {
    await press(page, 'CHỤP');
    await press(page, 'Dùng ảnh này');
  }
}
