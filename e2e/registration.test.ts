/*
 * Registers a new customer, once without trouble and then with each step failing in turn. A shared
 * starter opens the app as a guest and returns it together with small steps that the tests string
 * together: number, sent code, birthday, password. The steps share one counter of codes, so they
 * have to be used in the order in which codes are sent. Failures come from the browser going
 * offline, from armed faults and from clocks moved forward.
 */
import { expect, test } from 'vitest';
import { followLink } from './followLink.ts';
import { makeOlder } from './makeOlder.ts';
import { continueAsGuest, openApp, sentCode } from './openApp.ts';
import { chooseBirthday, typePassword } from './registrationSteps.ts';

const newCustomer = '0912345678';

/** Goes to the first step of a registration, with a hand for each of the others. */
async function startRegistration(options: Parameters<typeof openApp>[0] = {}) {
  // A test's own options come last and win, so it may also start at another path.
  const app = await openApp({ path: '/login', ...options });
  const { page, control } = app;
  // The exact name keeps a button from being mixed up with one whose longer name contains it.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  // Position of the next code to read, starting at 0. Each app that is started has its own.
  let codesRead = 0;
  const steps = {
    press,
    /** Reads what a dialog says and presses its button. */
    answer: (title: string | RegExp, button: string) =>
      page.getByRole('dialog', { name: title }).getByRole('button', { name: button }).click(),
    typeNumber: () => page.getByRole('textbox', { name: 'Số điện thoại', exact: true }).fill(newCustomer),
    typeCode: async (code: string) => {
      const field = page.getByRole('textbox', { name: 'Mã OTP' });
      // A refused code goes only after its dialog has.
      await expect.poll(() => field.inputValue()).toBe('');
      await field.fill(code);
    },
    /** Types the code that arrives next. */
    typeSentCode: async () => {
      // The counter goes up as soon as the code is asked for: the first call reads code 0, the
      // next waits for code 1. Codes that a test lets pass unread are not skipped, so after
      // resending, this would type an old one.
      await steps.typeCode(await sentCode(control, codesRead++));
    },
    chooseBirthday: () => chooseBirthday(page),
    typePassword: (password: string) => typePassword(page, password),
    /** All steps before it, where nothing goes wrong. */
    reachPassword: async () => {
      await press('Tạo tài khoản');
      await steps.typeNumber();
      await press('Xác nhận');
      await steps.typeSentCode();
      await steps.chooseBirthday();
      await press('Tiếp tục');
    },
  };
  await continueAsGuest(page).click();
  return { ...app, ...steps };
}

test('a new customer gets an account, in an older browser too, and a user name to sign in with', async () => {
  const { page, restart, press, answer, ...steps } = await startRegistration({ prepare: makeOlder });
  await steps.reachPassword();
  // The chosen birthday is 15 February 2001, and this password contains it as 15022001, so it must
  // be refused.
  await steps.typePassword('Aa!15022001');
  await press('Xác nhận');
  await answer('Mật khẩu không được chứa ngày sinh của bạn', 'Đã hiểu');
  await steps.typePassword('Xuan@2026');
  await press('Xác nhận');
  await page.getByText(newCustomer).waitFor();
  // Once the account exists, going back must not trap the customer in the registration: the button
  // still leads on.
  await page.goBack();
  await press('Tiếp tục');
  await page.getByText(newCustomer).waitFor({ state: 'detached' });
  // Only a signed-in customer meets the lock screen.
  const later = await restart();
  await later.getByRole('button', { name: 'Đổi tài khoản' }).waitFor();
});

test('a new customer who asks for offers at once reads what the code agrees to before they type it', async () => {
  const { page, press, answer, ...steps } = await startRegistration();
  await steps.reachPassword();
  await steps.typePassword('Xuan@2026');
  await press('Xác nhận');
  await press('Tiếp tục');
  await page.getByLabel('Thu nhập hàng tháng').fill('9000000');
  await press('Khám phá ưu đãi');
  // The notice covers the field for the code, so it has to be answered before anything is typed.
  await answer(/^Bằng cách nhập mã xác thực \(OTP\), bạn đồng ý/, 'Đã hiểu');
  await steps.typeSentCode();
  await press('Tiếp tục');
  await page.getByText('Chỉ dành cho bạn!').waitFor();
});

test('each step can be repeated after the network failed it', async () => {
  const { page, control, press, answer, ...steps } = await startRegistration();
  const goOffline = (isOffline: boolean) => page.context().setOffline(isOffline);
  await press('Tạo tài khoản');
  await steps.typeNumber();
  await goOffline(true);
  await press('Xác nhận');
  await page.getByText('vui lòng kiểm tra kết nối mạng').waitFor();
  await goOffline(false);
  await press('Xác nhận');

  // The countdown shows that the code has been sent. Going offline earlier would hit the sending
  // instead of the check.
  await page.getByText('Gửi lại mã OTP sau').waitFor();
  await goOffline(true);
  await steps.typeSentCode();
  await page.getByRole('dialog', { name: /^Mạng không khả dụng/ }).waitFor();
  await goOffline(false);
  // Armed while the dialog is still open, so that its retry meets a second, different failure:
  // first no network, then an error of the back-end.
  await control('POST', 'faults', { path: '/users/username-verification-session/*', status: 500 });
  // The typed code is checked again.
  await answer(/^Mạng không khả dụng/, 'Thử lại');
  await answer(/^OTP không được xử lý đúng cách/, 'Đã hiểu');
  // After that error the old code is given up. This tap asks for a new one, which the next step
  // reads.
  await press('Xác nhận');
  await steps.typeSentCode();

  await steps.chooseBirthday();
  await goOffline(true);
  await press('Tiếp tục');
  await answer(/^Đã có lỗi xảy ra/, 'Đã hiểu');
  await goOffline(false);
  await press('Tiếp tục');

  await page.getByLabel('Nhập lại mật khẩu').waitFor();
  // Leaving by a link in the middle of the registration brings up a question. The customer stays,
  // goes back one step and comes forward again, with nothing lost that the next step needs.
  await followLink(page, '/loans');
  await answer('Rời khỏi trang này?', 'Ở lại');
  await page.goBack();
  await press('Tiếp tục');
  await steps.typePassword('Xuan@2026');
  await goOffline(true);
  await press('Xác nhận');
  // Found once and used twice: the dialog must still be open when the network is back, for its own
  // button repeats the request.
  const failure = page.getByRole('dialog', { name: /^Đã có lỗi xảy ra/ });
  await failure.waitFor();
  await goOffline(false);
  await failure.getByRole('button', { name: 'Thử lại' }).click();
  await page.getByText('Đừng quên tên đăng nhập này của bạn nhé').waitFor();
});

test('wrong and late codes end with a wait until tomorrow', async () => {
  const { page, control, press, answer, ...steps } = await startRegistration({
    // Installed before the app loads, so that its countdown runs on a clock that the test can
    // move.
    prepare: ({ context }) => context.clock.install(),
  });
  // Two clocks have to move together: the back-end's, which decides whether a code is late, and
  // the page's, which runs the countdown. The first takes seconds, the second milliseconds, so 61
  // becomes 61000.
  const letPass = async (seconds: number) => {
    await control('POST', 'clock', { advanceSeconds: seconds });
    await page.clock.fastForward(seconds * 1000);
  };
  await press('Tạo tài khoản');
  await steps.typeNumber();
  await press('Xác nhận');
  await page.getByText('Gửi lại mã OTP sau').waitFor();
  await letPass(301);
  await steps.typeSentCode();
  await answer(/^OTP không còn hiệu lực/, 'Đã hiểu');
  // Starts at 2 because the first code went out with the number. The loop brings the total to
  // five, passing 61 seconds after each so that the countdown ends before the next is asked for.
  for (let sent = 2; sent <= 5; sent++) {
    await press('Gửi lại mã OTP');
    await page.getByText('Gửi lại mã OTP sau').waitFor();
    await letPass(61);
  }
  // Two wrong codes may be tried again; the third, after the loop, ends the attempt until the next
  // day.
  for (const _ of ['first', 'second']) {
    await steps.typeCode('000000');
    await answer('Sai mã OTP', 'Thử lại');
  }
  await steps.typeCode('000000');
  await answer(/Vui lòng thử lại vào ngày mai$/, 'Đến Trang chủ');
  await page.getByRole('textbox', { name: 'Mã OTP' }).waitFor({ state: 'detached' });
});
