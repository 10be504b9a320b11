/*
 * Tests of signing in with a password or a one-time code, of registering, and of deleting an
 * account. `openSignIn` brings the app to the sign-in page and returns its steps together with the
 * app, so that each test reads as a customer's actions. Successful sign-ins are confirmed through
 * `openAccount`, which looks for the sign-out button. Lost connections, overload and waiting times
 * are brought about through the browser context and `control`.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { continueAsGuest, openApp, sentCode } from './openApp.ts';

const password = 'Tiro@2026';
const customer = '0900000001';
const carefulCustomer = '0900000005';

/** Goes to where customers sign in, with a hand for each step there. */
async function openSignIn(options: Parameters<typeof openApp>[0] = {}) {
  // The options come after the path, so a test may also start somewhere other than `/login`.
  const app = await openApp({ path: '/login', ...options });
  const { page, control } = app;
  const steps = {
    press: (name: string) => page.getByRole('button', { name, exact: true }).click(),
    // Leaving out the user name keeps what the field already holds. Tests that sign in again after
    // a failure rely on this and type only the password.
    signIn: async (typed: { readonly username?: string; readonly password: string }) => {
      if (typed.username) await page.getByLabel('Số điện thoại/Tên đăng nhập').fill(typed.username);
      await page.getByLabel('Mật khẩu', { exact: true }).fill(typed.password);
      await steps.press('Đăng nhập');
    },
    /** Types the code that was sent. */
    typeCode: async () => {
      await page.getByRole('textbox', { name: 'Mã OTP' }).fill(await sentCode(control));
    },
    /** Reads what a dialog says and presses its button. */
    answer: (title: string, button: string) =>
      page.getByRole('dialog', { name: title }).getByRole('button', { name: button }).click(),
  };
  // A first visit begins with the choice to go on as a guest; only then does the app lead to the
  // sign-in page.
  await continueAsGuest(page).click();
  // Matches by the beginning, since the field is called "Số điện thoại/Tên đăng nhập" in one form
  // of the page and just "Số điện thoại" in the other.
  await page.getByLabel(/^Số điện thoại/).waitFor();
  return { ...app, ...steps };
}

/** The account tab has another last row for guests. */
async function openAccount(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await page.getByRole('button', { name: 'Đăng xuất' }).waitFor();
}

test('a customer signs in with a phone number and a password, and out again', async () => {
  const { page, press, signIn } = await openSignIn();
  // The same customer as 0900000001, written with country code, space and dashes: without those,
  // +84900000001 stands for 0900000001.
  await signIn({ username: '+84 900-000-001', password });
  await openAccount(page);
  // Leaving must be possible anywhere.
  await page.context().setOffline(true);
  await press('Đăng xuất');
  await page.getByRole('button', { name: 'Tạo tài khoản' }).waitFor();
});

test('on a new device some need a one-time code too', async () => {
  const { page, signIn, typeCode } = await openSignIn();
  await signIn({ username: carefulCustomer, password });
  await typeCode();
  await openAccount(page);
});

test('wrong passwords lock the account, for as long as the customer is told', async () => {
  const { page, control, signIn, answer } = await openSignIn({
    prepare: ({ context }) => context.clock.install(),
  });
  await signIn({ username: customer, password: 'x' });
  // The first wrong try was made above. Each round closes the dialog of the try before and makes
  // the next, so tries 2 to 5 are made here and the fifth is answered by the lock.
  for (let wrong = 2; wrong <= 5; wrong++) {
    await answer('Thông tin đăng nhập không chính xác, vui lòng thử lại', 'Đã hiểu');
    await signIn({ password: 'x' });
  }
  await answer('Thông tin đăng nhập không chính xác. Tài khoản của bạn tạm thời bị khóa.', 'Đã hiểu');
  // The lock lasts five minutes and some of it has already passed, so only the minutes are fixed
  // and the seconds are left open.
  await page.getByText(/^Bạn có thể thử lại sau 04:\d\d$/).waitFor();
  expect(await page.getByRole('button', { name: 'Đăng nhập', exact: true }).count()).toBe(0);

  // Both clocks have to pass the 300 seconds: the back-end's to lift the lock, the browser's to
  // end the countdown and bring the form back.
  await control('POST', 'clock', { advanceSeconds: 301 });
  await page.clock.fastForward('05:01');
  await signIn({ password });
  await openAccount(page);
});

const ourFault = 'Đã có lỗi từ phía chúng tôi. Vui lòng thử lại sau ít phút';

test('without a connection nothing is lost but the password, nor when the back-end is overloaded', async () => {
  const { page, control, signIn, answer } = await openSignIn();
  await page.context().setOffline(true);
  await signIn({ username: customer, password });
  await answer('Đã có lỗi xảy ra, vui lòng kiểm tra kết nối Internet và thử lại', 'Đã hiểu');
  await page.context().setOffline(false);
  for (const status of [429, 503]) {
    // With 99 failures planted, attempts that the app repeats by itself fail as well. What is left
    // of them is cleared before the next round.
    await control('POST', 'faults', { path: '/connect/token', status, times: 99 });
    await signIn({ password });
    await answer(ourFault, 'Đã hiểu');
    await control('DELETE', 'faults');
  }
  // The user name was typed once, at the very start, and has to have survived every failure until
  // now.
  await signIn({ password });
  await openAccount(page);
});

/**
 * `satisfies` checks the object against the options of `openApp` and gives `control` its type,
 * without widening the constant.
 */
const beginWithPhone = {
  prepare: ({ control }) => control('PUT', 'flags/f_85614_onboarding_v4', { enabled: true }),
} satisfies Parameters<typeof openApp>[0];

test('who begins with a phone number goes on after a lost connection, to the password', async () => {
  const { page, control, press } = await openSignIn(beginWithPhone);
  // The first attempt fails at the back-end and the second for want of a connection, each with its
  // own text. The number is typed only once, so the third attempt shows that it was kept.
  await control('POST', 'faults', { path: '/authentication', status: 500, times: 99 });
  await page.getByLabel('Số điện thoại').fill(customer);
  await press('Xác nhận');
  await page.getByText(ourFault).waitFor();
  await control('DELETE', 'faults');
  await page.context().setOffline(true);
  await press('Xác nhận');
  await page.getByText('Đã xảy ra sự cố, vui lòng kiểm tra kết nối mạng của bạn và thử lại').waitFor();
  await page.context().setOffline(false);
  await press('Xác nhận');
  await page.getByLabel('Mật khẩu', { exact: true }).fill(password);
  await press('Đăng nhập');
  await openAccount(page);
});

test('a number that nobody knows leads to a new account', async () => {
  const { page, press, typeCode } = await openSignIn(beginWithPhone);
  // Unlike the known customer, this number is asked for a sent code and then for a new password,
  // typed twice.
  await page.getByLabel('Số điện thoại').fill('0912345678');
  await press('Xác nhận');
  await typeCode();
  await page.getByLabel('Mật khẩu', { exact: true }).fill('Xuan@2026');
  await page.getByLabel('Nhập lại mật khẩu').fill('Xuan@2026');
  await press('Xác nhận');
  await openAccount(page);
});

test.each([
  ['is deleted with the password', 204, 'Tài khoản của bạn đã được xoá thành công'],
  [
    'may still be there where the back-end fails',
    503,
    'Chưa rõ tài khoản của bạn đã được xóa hay chưa. Nếu vẫn đăng nhập được, vui lòng thử lại',
  ],
])('an account %s', async (_, status, heading) => {
  const { page, control, press, signIn } = await openSignIn({
    prepare: ({ control }) => control('PUT', 'flags/us_56822_disable_user', { enabled: true }),
  });
  await signIn({ username: customer, password });
  await openAccount(page);
  await press('Cài đặt');
  await press('Xoá tài khoản');
  await page.getByRole('heading', { name: 'Bạn có chắc chắn muốn xoá tài khoản này không?' }).waitFor();
  // The same name is pressed twice, first in the settings and then on the page that asks for
  // confirmation. Waiting for the heading in between keeps the second press from landing on the
  // first button.
  await press('Xoá tài khoản');
  // The back-end answers 204 by itself, so only the other case needs a planted failure. The method
  // confines it to the deletion.
  if (status !== 204) await control('POST', 'faults', { path: '/users', method: 'DELETE', status });
  await page.getByLabel('Mật khẩu', { exact: true }).fill(password);
  await press('Tiếp tục');
  await page.getByRole('heading', { name: heading }).waitFor();
  // The status in the log ties the heading to the answer that was really given, and shows that the
  // deletion was sent in both cases.
  expect(await control('GET', 'requests')).toContainEqual(
    expect.objectContaining({ method: 'DELETE', path: '/users', status }),
  );
});
