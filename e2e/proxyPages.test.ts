import { test } from 'vitest';
import { expectSignedIn, flags, newPassword, oldPassword, openSignIn } from './accountSteps.ts';
import { sentCode } from './openApp.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';
import { readAll } from './signingSteps.ts';

test('where a page comes in place of the back-end, neither a password is changed nor an account deleted', async () => {
  const { page, control, press, answer, ...steps } = await openSignIn(flags('us_56822_disable_user'));
  const answerByPage = (path: string) => control('POST', 'faults', { path, page: true });
  await steps.signIn(oldPassword);
  await expectSignedIn(page);
  await press('Cài đặt');
  await press('Thay đổi mật khẩu / mã PIN');
  await answerByPage('/v2/users/change-password');
  await steps.type('Mật khẩu sử dụng gần đây', oldPassword);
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
  await steps.type('Mật khẩu', newPassword);
  await press('Tiếp tục');
  await answer(/^Chưa xóa được tài khoản của bạn/, 'Đã hiểu');
});

test('where a page comes in place of the back-end, a contract is not signed; the same code signs it then', async () => {
  const { page, control } = await openHomeOf('every product');
  await press(page, /Ký vào hồ sơ vay/);
  await page.getByRole('checkbox').click();
  await press(page, 'Xác nhận');
  await readAll(page);
  await control('POST', 'faults', { path: '/vn-loan-signature/v2/econtract/sign-verify', page: true });
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(await sentCode(control));
  await page.getByRole('dialog', { name: /^Mạng không khả dụng/ }).waitFor();
  await press(page, 'Thử lại');
  await page.getByRole('heading', { name: /Cảm ơn bạn đã tin tưởng/ }).waitFor();
});
