import { expect, test, vi } from 'vitest';
import { type OpenApp, openApp } from './openApp.ts';

const password = 'Tiro@2026';
const customer = '0900000001';
const carefulCustomer = '0900000005';

/** Goes to where customers sign in, with a hand for each step there. */
async function openSignIn(options: Parameters<typeof openApp>[0] = {}) {
  const app = await openApp({ path: '/login', ...options });
  const { page } = app;
  const steps = {
    press: (name: string) => page.getByRole('button', { name, exact: true }).click(),
    signIn: async (typed: { readonly username?: string; readonly password: string }) => {
      if (typed.username) await page.getByLabel('Số điện thoại/Tên đăng nhập').fill(typed.username);
      await page.getByLabel('Mật khẩu', { exact: true }).fill(typed.password);
      await steps.press('Đăng nhập');
    },
    /** Reads what a dialog says and presses its button. */
    answer: (title: string, button: string) =>
      page.getByRole('dialog', { name: title }).getByRole('button', { name: button }).click(),
  };
  await steps.press('Tiếp tục');
  await page.getByLabel('Số điện thoại/Tên đăng nhập').waitFor();
  return { ...app, ...steps };
}

/** Only a signed-in customer meets the lock screen after a restart. */
async function expectSignedIn({ page, restart }: OpenApp): Promise<void> {
  await page.getByLabel('Mật khẩu', { exact: true }).waitFor({ state: 'detached' });
  const later = await restart();
  await later.getByRole('button', { name: 'Đổi tài khoản' }).waitFor();
}

test('a customer signs in with a phone number and a password, and out again', async () => {
  const { signIn, ...app } = await openSignIn();
  await signIn({ username: customer, password });
  await expectSignedIn(app);
  const [page] = app.page.context().pages();
  await page?.getByRole('button', { name: 'Đổi tài khoản' }).click();
  await page?.getByRole('button', { name: 'Tạo tài khoản' }).waitFor();
});

test('on a new device some need a one-time code too', async () => {
  const { signIn, ...app } = await openSignIn();
  await signIn({ username: carefulCustomer, password });
  const code = await vi.waitUntil(async () => {
    const sent = (await app.control('GET', 'codes')) as readonly { readonly code: string }[];
    return sent.at(-1)?.code;
  });
  await app.page.getByRole('textbox', { name: 'Mã OTP' }).fill(code);
  await expectSignedIn(app);
});

test('wrong passwords lock the account, for as long as the customer is told', async () => {
  const app = await openSignIn({ prepare: ({ context }) => context.clock.install() });
  const { page, signIn, answer } = app;
  await signIn({ username: customer, password: 'x' });
  for (let wrong = 2; wrong <= 5; wrong++) {
    await answer('Thông tin đăng nhập không chính xác, vui lòng thử lại', 'Đã hiểu');
    await signIn({ password: 'x' });
  }
  await answer('Thông tin đăng nhập không chính xác. Tài khoản của bạn tạm thời bị khóa.', 'Đã hiểu');
  await page.getByText(/^Bạn có thể thử lại sau 04:\d\d$/).waitFor();
  expect(await page.getByRole('button', { name: 'Đăng nhập', exact: true }).count()).toBe(0);

  await app.control('POST', 'clock', { advanceSeconds: 301 });
  await page.clock.fastForward('05:01');
  await signIn({ password });
  await expectSignedIn(app);
});

test('without a connection nothing is lost but the password', async () => {
  const { signIn, answer, ...app } = await openSignIn();
  const { page } = app;
  await page.context().setOffline(true);
  await signIn({ username: customer, password });
  await answer('Đã có lỗi xảy ra, vui lòng kiểm tra kết nối Internet và thử lại', 'Đã hiểu');
  await page.context().setOffline(false);
  await signIn({ password });
  await expectSignedIn(app);
});
