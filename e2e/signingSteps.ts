import type { Page } from 'playwright-core';
import { type OpenApp, sentCode } from './openApp.ts';
import { press } from './press.ts';

type App = Pick<OpenApp, 'page' | 'control'>;

/** Each document is read to its last page before the next one can be. */
export async function readAll(page: Page): Promise<void> {
  await page.getByTestId(/^__(next|agree)Button__$/).waitFor();
  const readToEnd = async () => {
    await page.locator('canvas').first().waitFor();
    await page.getByRole('region', { name: 'PDF' }).press('End');
  };
  while (await page.getByTestId('__nextButton__').isVisible()) {
    await readToEnd();
    const index = await page.getByText(/^Tài liệu \d+\/\d+$/).textContent();
    // Twice, where the way back to the document before stands then.
    await page.getByTestId('__nextButton__').dblclick({ position: { x: 60, y: 20 } });
    await page.getByText(index ?? '', { exact: true }).waitFor({ state: 'detached' });
  }
  await readToEnd();
  await page.getByTestId('__consentCheckbox__').click();
  await page.getByTestId('__agreeButton__').click();
}

async function typeCode({ page, control }: App, earlierCodes = 0): Promise<void> {
  const input = page.getByRole('textbox', { name: 'Mã OTP' });
  await input.waitFor();
  await input.fill(await sentCode(control, earlierCodes));
}

/** The customer reads what electronic services are, and signs for them by hand. `earlierCodes`: as below. */
export async function consentByHand(app: App, earlierCodes = 0): Promise<void> {
  const { page } = app;
  await press(page, 'Đã hiểu');
  await readAll(page);
  const signPad = page.getByTestId('__signPad__');
  await signPad.hover({ position: { x: 60, y: 120 } });
  const pad = await signPad.boundingBox();
  if (pad === null) throw new Error('There is nothing to sign on');
  await page.mouse.down();
  await page.mouse.move(pad.x + 220, pad.y + 60, { steps: 12 });
  await page.mouse.move(pad.x + 280, pad.y + 160, { steps: 12 });
  await page.mouse.up();
  await page.getByTestId('__confirmButton__').click();
  await typeCode(app, earlierCodes);
  await page.getByTestId('__continueButton__').click();
}

/** From the summary to the code that signs the contract. `earlierCodes`: how many were sent before. */
export async function signContract(app: App, earlierCodes = 0): Promise<void> {
  const { page } = app;
  await page.getByRole('checkbox').click();
  await press(page, 'Xác nhận');
  await readAll(page);
  await typeCode(app, earlierCodes);
}
