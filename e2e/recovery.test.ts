/*
 * Takes customers who cannot sign in through each way back: unlocking, a new password, a reminder
 * of the user name and a new phone number. Each journey starts at the sign-in form, proves who the
 * customer is by a sent code and an email address, and mostly ends by signing in. Between the
 * steps the tests switch the network off, arm faults or move the back-end's clock, and then expect
 * the same step to work when repeated. A fault has to be armed after the last request that it
 * should not hit.
 */
import { expect, test } from 'vitest';
import {
  email,
  expectSignedIn,
  flags,
  oldPassword,
  openSignIn,
  phoneNumber,
  username,
} from './accountSteps.ts';

test('a locked account opens again for who reads its codes and knows its owner', async () => {
  const { page, press, answer, signIn, typeSentCode, proveEmail } = await openSignIn();
  // Runs for 1 to 4: four wrong passwords get the plain refusal, and the fifth, after the loop,
  // locks the account.
  for (let wrong = 1; wrong < 5; wrong++) {
    await signIn('x');
    await answer(/không chính xác, vui lòng thử lại$/, 'Đã hiểu');
  }
  await signIn('x');
  await answer(/tạm thời bị khóa/, 'Mở khóa tài khoản');
  await press('Tiếp tục');
  await typeSentCode();
  // A wrong address first: it is refused, but the form stays usable and the code need not be sent
  // again.
  await proveEmail('other@example.com');
  await answer(/^Thông tin không chính xác/, 'Đã hiểu');
  await proveEmail(email);
  await page.getByRole('heading', { name: /^Chúc mừng/ }).waitFor();
  await press('Đăng nhập');
  // Unlocking leaves the password as it was.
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
  // Armed after the code was asked for and before it is typed, so the failure meets the check of
  // the code. The journey then goes back a step and needs a newly sent code.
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
  // Only the button is pressed again: the address typed while offline must still be there.
  await press('Xác nhận');

  await page.getByRole('heading', { name: 'Đặt lại mật khẩu của bạn' }).waitFor();
  // The app gets no reply and cannot know whether the password was replaced. Trying again must
  // still lead to the success screen.
  await control('POST', 'faults', { path: '/tiro/v2/users/reset-password-session/*', drop: 'reply' });
  await steps.typeNewPassword();
  await answer(/^Đã có lỗi xảy ra/, 'Thử lại');
  await press('Tiếp tục chuyển đến Trang chủ');
  await page.getByRole('tab', { name: 'Tài khoản' }).waitFor();
});

test('a phone number is enough, and leads home signed in', async () => {
  const { page, control, press, askForHelp, ...steps } = await openSignIn(
    flags('f_81457_support_processes_without_username', 'f_63806_login_after_reset_pass'),
  );
  await askForHelp('Quên mật khẩu');
  await steps.type('Số điện thoại', phoneNumber);
  // A double tap sends one code.
  await page.getByRole('button', { name: 'Tiếp tục' }).filter({ visible: true }).dblclick();
  await steps.typeSentCode();
  await steps.proveEmail(email);
  await steps.typeNewPassword();
  await press('Tiếp tục chuyển đến Trang chủ');
  await expectSignedIn(page);
  // Counts the codes sent in the whole journey, so a second one from the double tap would show
  // here.
  expect(await control('GET', 'codes')).toHaveLength(1);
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

test('who has lost the phone number proves a new one, whose reply may get lost', async () => {
  const { page, control, press, answer, askForHelp, ...steps } = await openSignIn();
  await askForHelp('Quên mật khẩu');
  await press('Tiếp tục');
  // Needed twice, because the proof of the email address runs out further down and the journey has
  // to start over.
  const begin = async () => {
    await press('Không thể truy cập vào số điện thoại');
    await steps.type('Số điện thoại/Tên đăng nhập', username);
    await press('Tiếp tục');
    await steps.proveEmail(email);
  };
  await begin();
  // A new password would take a code to the lost number.
  await press('Quên mật khẩu?');
  await page.getByTestId('__contactUsScreen__').waitFor();
  await page.goBack();
  await steps.signIn('x');
  await answer(/^Thông tin đăng nhập không chính xác/, 'Đã hiểu');
  // Moves the back-end on by two hours. The right password is then refused as too late, where a
  // moment ago only a wrong one was.
  await control('POST', 'clock', { advanceSeconds: 7200 });
  await steps.signIn(oldPassword);
  await answer(/^Đã quá thời gian cho phép/, 'Bắt đầu lại');
  await begin();
  await steps.signIn(oldPassword);
  // The number that already belongs to an account is refused, and the form takes another in its
  // place.
  await steps.type('Số điện thoại', phoneNumber);
  await press('Tiếp tục');
  await answer(/^Số điện thoại đã được đăng ký/, 'Thử lại');
  await steps.type('Số điện thoại', '0912345678');
  await press('Tiếp tục');
  // Only the call that the code confirms is left by then.
  await page.getByRole('textbox', { name: 'Mã OTP' }).waitFor();
  await control('POST', 'faults', { path: '/users/change-phone-number-session/*', drop: 'reply' });
  await steps.typeSentCode();
  // The last four digits of 0912345678 remain visible. They appear without a further tap, although
  // the reply to the change was dropped.
  await page.getByText('******5678').waitFor();
});
