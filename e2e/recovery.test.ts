import type { Page } from 'playwright-core';
import { test, vi } from 'vitest';
import { type OpenApp, openApp } from './openApp.ts';

const username = 'mai.do01';
const phoneNumber = '0900000001';
const email = 'mai.do01@example.com';
const oldPassword = 'Tiro@2026';
const newPassword = 'Xuan@2026';

/** A hand for the steps that the ways back into an account have in common. */
function hands({ page, control }: OpenApp) {
  let codesRead = 0;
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
      const code = await vi.waitUntil(
        async () => {
          const sent = (await control('GET', 'codes')) as readonly { readonly code: string }[];
          return sent.length > codesRead && sent.at(-1)?.code;
        },
        { timeout: 10_000 },
      );
      codesRead += 1;
      await page.getByRole('textbox', { name: 'Mã OTP' }).filter({ visible: true }).fill(code);
    },
    proveEmail: async (address: string) => {
      const option = page.getByRole('radio', { name: 'Địa chỉ email' });
      if ((await option.getAttribute('aria-checked')) !== 'true') await option.click();
      await steps.type('Địa chỉ email', address);
      await steps.press('Xác nhận');
    },
    typeNewPassword: async () => {
      await steps.type('Mật khẩu', newPassword);
      await steps.type('Nhập lại mật khẩu', newPassword);
      await steps.press('Xác nhận');
    },
    signIn: async (password: string) => {
      await steps.type('Mật khẩu', password);
      await steps.press('Đăng nhập');
    },
    askForHelp: async (option: 'Quên mật khẩu' | 'Quên tên đăng nhập') => {
      await steps.press('Quên tên đăng nhập hoặc mật khẩu?');
      await page.getByText(option, { exact: true }).click();
      await steps.press('Tiếp tục');
    },
  };
  return steps;
}

async function openSignIn(options: Parameters<typeof openApp>[0] = {}) {
  const app = await openApp(options);
  const steps = hands(app);
  await steps.press('Đăng nhập');
  await app.page.getByLabel('Số điện thoại/Tên đăng nhập').fill(username);
  return { ...app, ...steps };
}

const flags = (...names: readonly string[]) => ({
  prepare: async ({ control }: Pick<OpenApp, 'control'>) => {
    for (const name of names) await control('PUT', `flags/${name}`, { enabled: true });
  },
});

/** Only who is signed in finds a way out there. */
async function expectSignedIn(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await page.getByRole('button', { name: 'Đăng xuất' }).waitFor();
}

test('a locked account opens again for who reads its codes and knows its owner', async () => {
  const { page, press, answer, signIn, typeSentCode, proveEmail } = await openSignIn();
  for (let wrong = 1; wrong < 5; wrong++) {
    await signIn('x');
    await answer(/không chính xác, vui lòng thử lại$/, 'Đã hiểu');
  }
  await signIn('x');
  await answer(/tạm thời bị khóa/, 'Bỏ chặn tài khoản');
  await press('Tiếp tục');
  await typeSentCode();
  await proveEmail('other@example.com');
  await answer(/^Thông tin không chính xác/, 'Đã hiểu');
  await proveEmail(email);
  await page.getByRole('heading', { name: /^Chúc mừng/ }).waitFor();
  await press('Đăng nhập');
  await signIn(oldPassword);
  await expectSignedIn(page);
});

test('a forgotten password is replaced, whatever the network does meanwhile', async () => {
  const { page, control, press, answer, askForHelp, typeSentCode, ...steps } = await openSignIn();
  const offline = (isOffline: boolean) => page.context().setOffline(isOffline);
  await askForHelp('Quên mật khẩu');
  await page.getByRole('heading', { name: 'Điền thông tin của bạn' }).waitFor();
  await offline(true);
  await press('Tiếp tục');
  await answer(/^Có lỗi xảy ra/, 'Đã hiểu');
  await offline(false);
  await press('Tiếp tục');
  await control('POST', 'faults', { path: '/tiro/v2/users/reset-password-session', status: 500 });
  await typeSentCode();
  await answer(/^OTP không được xử lý đúng cách/, 'Đã hiểu');
  await press('Tiếp tục');
  await typeSentCode();

  await page.getByRole('radio', { name: 'Địa chỉ email' }).click();
  await offline(true);
  await steps.proveEmail(email);
  await answer(/^Đã có lỗi xảy ra/, 'Đã hiểu');
  await offline(false);
  await press('Xác nhận');

  await control('POST', 'faults', { path: '/tiro/v2/users/reset-password-session/*', status: 503 });
  await steps.typeNewPassword();
  await answer(/^Đã có lỗi xảy ra/, 'Thử lại');
  await press('Tiếp tục chuyển đến Trang chủ');
  await page.getByRole('tab', { name: 'Tài khoản' }).waitFor();
});

test('a phone number is enough, and leads home signed in', async () => {
  const { page, press, askForHelp, ...steps } = await openSignIn(
    flags('f_81457_support_processes_without_username', 'f_63806_login_after_reset_pass'),
  );
  await askForHelp('Quên mật khẩu');
  await steps.type('Số điện thoại', phoneNumber);
  await press('Tiếp tục');
  await steps.typeSentCode();
  await steps.proveEmail(email);
  await steps.typeNewPassword();
  await press('Tiếp tục chuyển đến Trang chủ');
  await expectSignedIn(page);
});

test('a forgotten user name is told, and signed in with', async () => {
  const { page, press, askForHelp, ...steps } = await openSignIn();
  await askForHelp('Quên tên đăng nhập');
  await steps.type('Số điện thoại', phoneNumber);
  await press('Tiếp tục');
  await steps.typeSentCode();
  await steps.proveEmail(email);
  await page.getByText(username, { exact: true }).waitFor();
  await press('Đăng nhập');
  await steps.signIn(oldPassword);
  await expectSignedIn(page);
});

test('who has lost the phone number proves a new one', async () => {
  const { page, press, answer, askForHelp, ...steps } = await openSignIn();
  await askForHelp('Quên mật khẩu');
  await press('Tiếp tục');
  await press('Không thể truy cập vào số điện thoại');
  await steps.type('Số điện thoại/Tên đăng nhập', username);
  await press('Tiếp tục');
  await steps.proveEmail(email);
  await steps.signIn('x');
  await answer(/^Thông tin đăng nhập không chính xác/, 'Đã hiểu');
  await steps.signIn(oldPassword);
  await steps.type('Số điện thoại', phoneNumber);
  await press('Tiếp tục');
  await answer('Đây là số điện thoại hiện tại của bạn', 'Thử lại');
  await steps.type('Số điện thoại', '0912345678');
  await press('Tiếp tục');
  await steps.typeSentCode();
  await page.getByText('******5678').waitFor();
});

test('a locked app stays locked until the new password opens it', async () => {
  const { page, press, ...steps } = await openSignIn({
    prepare: ({ context }) => context.clock.install(),
  });
  const lock = page.getByRole('button', { name: 'Đổi tài khoản' });
  await steps.signIn(oldPassword);
  await page.getByRole('tab', { name: 'Tài khoản' }).waitFor();
  await page.clock.fastForward('05:01');
  await lock.waitFor();
  await press('Quên mật khẩu?');
  await press('Tiếp tục');
  // Here the session says nothing: whoever holds the phone must prove who they are.
  await press('Không thể truy cập vào số điện thoại');
  await page.getByRole('heading', { name: 'Vui lòng nhập tên tài khoản' }).waitFor();
  await page.goBack();
  await steps.typeSentCode();
  await steps.proveEmail(email);
  await steps.typeNewPassword();
  await press('Tiếp tục chuyển đến Trang chủ');
  await lock.waitFor();
  await steps.signIn(newPassword);
  await lock.waitFor({ state: 'detached' });
  await expectSignedIn(page);
});

test('a customer chooses another password', async () => {
  const { page, press, answer, ...steps } = await openSignIn();
  await steps.signIn(oldPassword);
  await expectSignedIn(page);
  await press('Cài đặt');
  await press('Thay đổi mật khẩu / mã PIN');
  await steps.type('Mật khẩu sử dụng gần đây', 'x');
  await steps.type('Mật khẩu mới', newPassword);
  await steps.type('Nhập lại mật khẩu mới', newPassword);
  await press('Xác nhận');
  await answer(/^Thông tin đăng nhập không chính xác/, 'Đã hiểu');
  await steps.type('Mật khẩu sử dụng gần đây', oldPassword);
  await press('Xác nhận');
  await page.getByRole('heading', { name: 'Mật khẩu của bạn đã được đặt lại' }).waitFor();
  await press('Đến Trang chủ');
  await expectSignedIn(page);
});

test('on a new device, a customer is found by more than a phone number, at the second try', async () => {
  const app = await openApp(flags('f_85614_onboarding_v4'));
  const { page, control } = app;
  const { press, type, typeSentCode, signIn } = hands(app);
  await press('Đăng nhập');
  await type('Số điện thoại', '0900000005');
  await press('Xác nhận');
  await typeSentCode();
  await type('Số CMND/CCCD', '079195000005');
  const answerOnce = (method: string, body: object) =>
    control('POST', 'faults', { path: '/authentication/*', method, status: 200, body });
  await answerOnce('POST', {});
  await answerOnce('GET', { bosResult: { rejected: true }, allowedNextSteps: { retry: true } });
  await press('Tiếp tục');
  await page.getByRole('radio', { name: /^Sửa thông tin đã cung cấp/ }).waitFor();
  await press('Tiếp tục');
  await page.getByRole('heading', { name: 'Yêu cầu xác thực thêm' }).waitFor();
  await press('Tiếp tục');
  await signIn(oldPassword);
  await expectSignedIn(page);
});
