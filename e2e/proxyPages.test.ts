/*
 * Runs two journeys in which the back-end is told to answer one path with a page, and checks what
 * the app tells the customer. The fault is armed late, once the screen that sends the request is
 * within reach, so the steps before it run undisturbed. The app must then say that something
 * failed or is unclear, not that it worked, and a repeat must still be possible where the test
 * makes one.
 */
import { test } from 'vitest';
import { expectSignedIn, flags, newPassword, oldPassword, openSignIn } from './accountSteps.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';
import { consentByHand } from './signingSteps.ts';

test('where a page comes in place of the back-end, neither a password is changed nor an account deleted', async () => {
  const { page, control, press, answer, ...steps } = await openSignIn(flags('us_56822_disable_user'));
  // The fault is given no count and is not deleted later, yet the second tap on the same button
  // has to get through: the test relies on one request using it up.
  const answerByPage = (path: string) => control('POST', 'faults', { path, page: true });
  await steps.signIn(oldPassword);
  await expectSignedIn(page);
  await press('Cài đặt');
  await press('Thay đổi mật khẩu / mã PIN');
  await answerByPage('/v2/users/change-password');
  await steps.type('Mật khẩu hiện tại', oldPassword);
  await steps.type('Mật khẩu mới', newPassword);
  await steps.type('Nhập lại mật khẩu mới', newPassword);
  await press('Xác nhận');
  await answer(/^Đã có lỗi/, 'Đã hiểu');
  await press('Xác nhận');
  await page.getByRole('heading', { name: 'Mật khẩu của bạn đã được đặt lại' }).waitFor();
  await press('Đến Trang chủ');

  await expectSignedIn(page);
  await press('Cài đặt');
  await press('Xoá tài khoản');
  await press('Xoá tài khoản');
  await answerByPage('/users');
  // The repeated change went through, so from here on the new password is the customer's.
  await steps.type('Mật khẩu', newPassword);
  await press('Tiếp tục');
  await answer(/^Chưa rõ tài khoản của bạn/, 'Đã hiểu');
});

test('where a page comes in place of the back-end, a consent is not signed; the same code signs it then', async () => {
  const app = await openHomeOf('loan application approved');
  const { page, control } = app;
  await press(page, /Hoàn thành ngay hồ sơ vay/);
  await press(page, 'TIẾP TỤC');
  await page.getByTestId('__disbursementType__').click();
  await page.getByRole('radio', { name: 'Nhận tiền mặt', exact: true }).click();
  await press(page, 'Xác nhận');
  await control('POST', 'faults', { path: '/vn-loan-signature/v2/econsent/sign-verify', page: true });
  const notice = page.getByRole('dialog', { name: /^Chưa rõ mã OTP/ });
  // The notice comes up while the consent is being given, so its button is awaited alongside.
  await Promise.all([consentByHand(app), notice.getByRole('button', { name: 'Thử lại' }).click()]);
});
