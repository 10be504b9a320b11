/*
 * Covers the ways in for customers whose password, device or identifiers change. The steps come
 * from shared helpers bound to one opened app; `openSignIn` hands them out ready, while tests that
 * begin with `openApp` bind them by `hands`. Most tests end with `expectSignedIn`, and wrong
 * entries along the way have to be answered before the right ones are typed into the same fields.
 */
import { test } from 'vitest';
import {
  email,
  expectSignedIn,
  flags,
  hands,
  newPassword,
  oldPassword,
  openSignIn,
  username,
} from './accountSteps.ts';
import { openApp } from './openApp.ts';

test('a locked app stays locked until the new password opens it', async () => {
  const { page, press, ...steps } = await openSignIn({
    // Playwright's clock has to be installed before the app starts its timers, or the later jump
    // wouldn't reach them.
    prepare: ({ context }) => context.clock.install(),
  });
  const lock = page.getByRole('button', { name: 'Đổi tài khoản' });
  await steps.signIn(oldPassword);
  await page.getByRole('tab', { name: 'Tài khoản' }).waitFor();
  // Five minutes and one second pass at once, and the lock must show without a touch.
  await page.clock.fastForward('05:01');
  await lock.waitFor();
  await press('Quên mật khẩu?');
  await press('Tiếp tục');
  // Here the session says nothing: whoever holds the phone must prove who they are.
  await press('Không thể truy cập vào số điện thoại');
  await page.getByRole('heading', { name: 'Vui lòng nhập tên tài khoản' }).waitFor();
  // Back from the page that asks for the username, to go on with the code that was sent.
  await page.goBack();
  await steps.typeSentCode();
  await steps.proveEmail(email);
  await steps.typeNewPassword();
  await press('Tiếp tục chuyển đến Trang chủ');
  // The new password alone opens nothing: the lock is still there, and has to be opened with it.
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
  await steps.type('Mật khẩu hiện tại', 'x');
  await steps.type('Mật khẩu mới', newPassword);
  await steps.type('Nhập lại mật khẩu mới', newPassword);
  await press('Xác nhận');
  await answer(/^Thông tin đăng nhập không chính xác/, 'Đã hiểu');
  // Only the wrong field is typed again. The new password and its repetition must have outlived
  // the refusal.
  await steps.type('Mật khẩu hiện tại', oldPassword);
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
  // Replaces the reply to one method under this path. Both replies must be in place before the
  // button is pressed: the POST is accepted with an empty body, and the GET then rejects but
  // allows another try.
  const answerOnce = (method: string, body: object) =>
    control('POST', 'faults', { path: '/authentication/*', method, status: 200, body });
  await answerOnce('POST', {});
  await answerOnce('GET', { bosResult: { rejected: true }, allowedNextSteps: { retry: true } });
  await press('Tiếp tục');
  // The choice is only waited for, not clicked; the test goes on with whatever is selected.
  await page.getByRole('radio', { name: /^Sửa thông tin đã cung cấp/ }).waitFor();
  await press('Tiếp tục');
  await page.getByRole('heading', { name: 'Yêu cầu xác thực thêm' }).waitFor();
  await press('Tiếp tục');
  await signIn(oldPassword);
  await expectSignedIn(page);
});

test('a customer without a second identifier leaves one before going on', async () => {
  const { page, press, ...steps } = await openSignIn({
    // Changed before the app opens, so the very first sign-in meets the demand.
    prepare: ({ control }) => control('PATCH', `accounts/${username}`, { mustChangeSecondIdentifier: true }),
  });
  await steps.signIn(oldPassword);
  await page.getByRole('radio', { name: 'Địa chỉ email' }).click();
  await steps.type('Địa chỉ email', 'new@example.com');
  await press('Tiếp tục');
  await steps.typeSentCode();
  await expectSignedIn(page);
});

test('someone whom the lender knows already links their contracts to the new account', async () => {
  const app = await openApp();
  const { page } = app;
  const { press, type, answer, typeSentCode, typeNewPassword } = hands(app);
  await press('Đăng nhập');
  await press('Tạo tài khoản');
  await type('Số điện thoại', '0900000102');
  await press('Xác nhận');
  await typeSentCode();
  await typeNewPassword();
  await press('Tiếp tục');
  await page.getByRole('radio', { name: 'Số CMND/ CCCD' }).click();
  // Too short to be anybody's, so it brings the refusal; the field is then filled anew with the
  // full number.
  await type('Số CMND/ CCCD', '1');
  await press('Xác nhận');
  await answer(/^Thông tin không chính xác/, 'Thử lại');
  await type('Số CMND/ CCCD', '079183000102');
  await press('Xác nhận');
  await expectSignedIn(page);
});
