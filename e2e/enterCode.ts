import { type OpenApp, sentCode } from './openApp.ts';

/** Types the one-time code that is sent after so many others. */
export async function enterCode({ page, control }: OpenApp, earlier = 0): Promise<void> {
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(await sentCode(control, earlier));
}
