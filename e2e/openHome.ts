import type { Page } from 'playwright-core';
import { customers } from '../sandbox/index.ts';
import { continueAsGuest, type OpenApp, openApp } from './openApp.ts';
import { press } from './press.ts';

/** By a few words of what the customer is for: "every product at once". */
export async function signIn(page: Page, situation: string): Promise<void> {
  const customer = customers.find((it) => it.situation.startsWith(situation));
  if (customer === undefined) throw new Error(`No test customer has ${situation}`);
  await page.getByLabel('Số điện thoại/Tên đăng nhập').fill(customer.phoneNumber);
  await page.getByLabel('Mật khẩu', { exact: true }).fill(customer.password);
  await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
  const home = page.getByTestId('__homeScreenAppBarInboxButton__');
  // Some are asked for their consent before they see it.
  await home.or(page.getByTestId('__legalConsentScaffold__')).filter({ visible: true }).first().waitFor();
}

/** The app past its first steps, at home as a guest. */
export async function openHome(options: Parameters<typeof openApp>[0] = {}): Promise<OpenApp> {
  const app = await openApp(options);
  await continueAsGuest(app.page).click();
  await signInButton(app.page).waitFor();
  return app;
}

export const signInButton = (page: Page) => page.getByTestId('__homeScreenAppBarLoginRegisterButton__');

/** The same, with a customer signed in. */
export async function openHomeOf(
  situation: string,
  options: Parameters<typeof openApp>[0] = {},
): Promise<OpenApp> {
  const app = await openHome(options);
  await signInButton(app.page).click();
  await signIn(app.page, situation);
  return app;
}

/** By the password that all test customers have, unless another is given. */
export async function unlock(page: Page, password = 'Tiro@2026'): Promise<void> {
  await page.getByLabel('Mật khẩu', { exact: true }).fill(password);
  await press(page, 'Đăng nhập');
  await page.getByRole('button', { name: 'Đổi tài khoản' }).waitFor({ state: 'detached' });
}
