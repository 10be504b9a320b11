import { expect, test } from 'vitest';
import { continueAsGuest, openApp, sentCode } from './openApp.ts';
import { Traces } from './Traces.ts';

test('no token, password or code of a sign-in can be read in console, addresses, reports or stores', async () => {
  const traces = new Traces();
  const app = await openApp({ path: '/login', prepare: traces.follow });
  const { page, control } = app;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await continueAsGuest(page).click();
  await page.getByLabel('Số điện thoại/Tên đăng nhập').fill('0900000005');
  await page.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await press('Đăng nhập');
  const code = await sentCode(control);
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(code);
  await page.getByRole('textbox', { name: 'Mã OTP' }).waitFor({ state: 'detached' });

  const getScreens = async () => {
    const requests = (await control('GET', 'requests')) as readonly { path: string; body: string }[];
    const events = requests.filter(({ path }) => path === '/analytics').map(({ body }) => JSON.parse(body));
    return events.map(({ parameters }) => parameters.screenName);
  };
  await expect.poll(getScreens).toContain('splash_screen');
  await traces.expectNoSecrets(app);
});
