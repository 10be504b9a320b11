/*
 * Gives the journeys around signing in one customer's details and a set of short steps bound to
 * one opened app. `openSignIn` opens the app, goes to the sign-in form, fills in the user name and
 * returns the app and the steps as one object, so that a test can go on from there with `signIn`
 * or `askForHelp`. The steps press and type but mostly do not wait for the outcome, which is left
 * to the caller.
 */
import type { Page } from 'playwright-core';
import { type OpenApp, openApp, sentCode } from './openApp.ts';

export const username = 'mai.do01';
export const phoneNumber = '0900000001';
export const email = 'mai.do01@example.com';
export const oldPassword = 'Tiro@2026';
export const newPassword = 'Xuan@2026';

/** A hand for the steps that the ways back into an account have in common. */
export function hands({ page, control }: OpenApp) {
  // Belongs to one call of `hands`: a second call for the same app would count from 0 again.
  let codesRead = 0;
  // Exact, since "Mật khẩu" is also part of "Nhập lại mật khẩu". Other elements may bear the same
  // label, and Playwright refuses to fill when several match, so only visible inputs count.
  const field = (label: string) =>
    page.getByLabel(label, { exact: true }).and(page.locator('input')).filter({ visible: true });
  const steps = {
    press: (name: string) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).click(),
    type: (label: string, text: string) => field(label).fill(text),
    /** Reads what a dialog says and presses its button. */
    answer: (title: string | RegExp, button: string) =>
      page.getByRole('dialog', { name: title }).getByRole('button', { name: button }).click(),
    /** Types the code that arrives next. */
    typeSentCode: async () => {
      // Passes 0 for the first code, 1 for the second, so this is to be called once for each code,
      // in the order they are sent.
      const code = await sentCode(control, codesRead++);
      await page.getByRole('textbox', { name: 'Mã OTP' }).filter({ visible: true }).fill(code);
    },
    proveEmail: async (address: string) => {
      const option = page.getByRole('radio', { name: 'Địa chỉ email' });
      // A missing attribute counts as not chosen too, and leads to the click.
      if ((await option.getAttribute('aria-checked')) !== 'true') await option.click();
      await steps.type('Địa chỉ email', address);
      await steps.press('Xác nhận');
    },
    typeNewPassword: async () => {
      await steps.type('Mật khẩu', newPassword);
      await steps.type('Nhập lại mật khẩu', newPassword);
      await steps.press('Xác nhận');
    },
    // Needs the user name to be filled in already. Does not wait, so it serves for a wrong
    // password as well.
    signIn: async (password: string) => {
      await steps.type('Mật khẩu', password);
      await steps.press('Đăng nhập');
    },
    askForHelp: async (option: 'Quên mật khẩu' | 'Quên tên đăng nhập') => {
      await steps.press('Quên tên đăng nhập hoặc mật khẩu?');
      // Exact, because "Quên tên đăng nhập" is also how the label of the button pressed before
      // begins.
      await page.getByText(option, { exact: true }).click();
      await steps.press('Tiếp tục');
    },
  };
  return steps;
}

export async function openSignIn(options: Parameters<typeof openApp>[0] = {}) {
  const app = await openApp(options);
  const steps = hands(app);
  await steps.press('Đăng nhập');
  await app.page.getByLabel('Số điện thoại/Tên đăng nhập').fill(username);
  return { ...app, ...steps };
}

/**
 * Makes options for `openSignIn` or `openApp`, as in `openSignIn(flags('a', 'b'))`. The flags are
 * switched on one after the other; without names nothing is changed.
 */
export const flags = (...names: readonly string[]) => ({
  prepare: async ({ control }: Pick<OpenApp, 'control'>) => {
    for (const name of names) await control('PUT', `flags/${name}`, { enabled: true });
  },
});

/** Only who is signed in finds a way out there. */
export async function expectSignedIn(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await page.getByRole('button', { name: 'Đăng xuất' }).waitFor();
}
