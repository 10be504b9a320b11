/*
 * Changes a customer's personal data, the ways to reach them and the language, and looks for each
 * change where the app shows it. Several changes meet a lost connection, a refusal or a missing
 * reply, or a link that leads away halfway. Typing a code starts the change at once, so faults are
 * set before it. The customer then has to read the outcome before the details are opened again.
 */
import { expect, test } from 'vitest';
import { followLink } from './followLink.ts';
import { type OpenApp, sentCode } from './openApp.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

async function openDetails(situation: string): Promise<OpenApp> {
  const app = await openHomeOf(situation);
  await app.page.getByRole('tab', { name: 'Tài khoản' }).click();
  await press(app.page, 'Thông tin cá nhân');
  // Waiting for this label makes sure that the details have opened, also for tests that go on to
  // count buttons.
  await app.page.getByText('Họ và Tên').waitFor();
  return app;
}

/** Types the code that was sent after so many others. */
async function typeSentCode({ page, control }: OpenApp, earlier = 0): Promise<void> {
  // With 0 the first code sent is typed, with 1 the second: the sandbox keeps the older ones, and
  // a used code must not be taken for the new one.
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(await sentCode(control, earlier));
}

/** A link leads away while a change is on its way. Back to the details, once the customer has read what became of it. */
async function readWhatBecame({ page }: OpenApp, end = 'đã được thực hiện'): Promise<void> {
  await followLink(page, '/home');
  // The end of the sentence decides which outcome is expected; by default it is that the request
  // was carried out.
  const told = page.getByRole('dialog', { name: `Yêu cầu của bạn ${end}` });
  const question = page.getByRole('dialog', { name: 'Rời khỏi trang này?' });
  // The app may tell the outcome at once or first ask whether to leave. Checking visibility does
  // not wait, so one of the two has to be there before.
  await told.or(question).waitFor();
  if (await question.isVisible()) await question.getByRole('button', { name: 'Rời khỏi' }).click();
  await told.waitFor();
  await press(page, 'Đã hiểu');
  // The link led to home, so the way to the details starts over.
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await press(page, 'Thông tin cá nhân');
}

test('customers without a product change who they are, also where a request or a reply gets lost', async () => {
  const app = await openDetails('registered');
  const { page } = app;
  await press(page, 'Chỉnh sửa: Họ và Tên');
  await page.getByRole('textbox', { name: 'Tên', exact: true }).fill('Lan');
  await page.context().setOffline(true);
  await press(page, 'Xác nhận');
  // Pressed while still offline, so nothing can get through yet. The change is sent by confirming
  // again once the connection is back.
  await page.getByRole('dialog').getByRole('button', { name: 'Thử lại' }).click();
  await page.context().setOffline(false);
  await press(page, 'Xác nhận');
  await page.getByText('Đỗ Thị Lan').waitFor();
  // What nobody had the time to read is told once more.
  await page.waitForTimeout(500);

  await press(page, 'Chỉnh sửa: Giới tính');
  await page.getByRole('radio', { name: 'Nam' }).click();
  await press(page, 'Xác nhận');
  // Exact, because such a short word could be part of other texts on the page.
  await page.getByText('Nam', { exact: true }).waitFor();
  await page.waitForTimeout(500);

  await press(page, 'Chỉnh sửa: Địa chỉ email');
  await page.getByRole('textbox', { name: 'Địa chỉ email' }).fill('lan@example.com');
  await press(page, 'Xác nhận');
  // Set after the address was confirmed and before the code is typed, so it acts on the call that
  // the code starts. The change is made, but the app gets no answer.
  await app.control('POST', 'faults', { path: '/users/change-email', delay: 4000, drop: 'reply' });
  await typeSentCode(app);
  await page.getByRole('textbox', { name: 'Mã OTP' }).waitFor({ state: 'detached' });
  await readWhatBecame(app);
  // The new address is shown although the reply to the change never came.
  await page.getByText('lan@example.com').waitFor();
});

test('a new phone number is proven by a code, holds though the reply gets lost, and a refusal is told elsewhere too', async () => {
  const app = await openDetails('registered');
  const { page } = app;
  await press(page, 'Chỉnh sửa: Số điện thoại chính');
  const enter = async (phoneNumber: string) => {
    await page.getByRole('textbox', { name: 'Số điện thoại' }).fill(phoneNumber);
    await press(page, 'Tiếp tục');
  };
  // A refusal is known by the reason in the dialog's name, and its button leads back to the field
  // for another number.
  const answer = (name: RegExp) =>
    page.getByRole('dialog', { name }).getByRole('button', { name: 'Thử lại' }).click();
  // This number and the next are refused before any code is sent, which is why the first attempt
  // below passes over 0 codes.
  await enter('0900000001');
  await answer(/số điện thoại hiện tại của bạn/);
  await enter('0900000002');
  await answer(/đã được đăng ký/);
  // Leads one attempt up to the moment its request has left. The fault decides the end: a status
  // of 409 refuses the change, a dropped reply hides that it was made.
  const changePhone = async (earlier: number, fault: object) => {
    await enter('0912345678');
    // Only the call that the code confirms is left by then.
    await sentCode(app.control, earlier);
    const change = '/users/change-phone-number-session/';
    // The asterisk stands for whatever follows the path, which differs from session to session.
    await app.control('POST', 'faults', { path: `${change}*`, delay: 4000, ...fault });
    // Typing the code sends this request, so waiting for it starts earlier. It is awaited last, so
    // that the link cannot overtake the change.
    const changing = page.waitForRequest((it) => it.url().includes(change));
    await typeSentCode(app, earlier);
    await changing;
  };
  await changePhone(0, { status: 409 });
  await readWhatBecame(app, 'không được thực hiện');
  await press(page, 'Chỉnh sửa: Số điện thoại chính');
  // The code of the refused attempt is still on record, so the second one is needed now.
  await changePhone(1, { drop: 'reply' });
  await readWhatBecame(app);
  // Of 0912345678 only the last four digits are shown.
  await page.getByText('******5678').waitFor();
});

test('customers with a product only read their data, but choose how they are reached', async () => {
  const { page } = await openDetails('every product');
  expect(await page.getByRole('button', { name: /^Chỉnh sửa/ }).count()).toBe(0);
  await page.goBack();
  await press(page, 'Cài đặt');
  await press(page, 'Chọn kênh nhận thông tin');
  // Other groups may have a switch of the same name. The locator is resolved anew at each use, so
  // it also finds the switch after the page is reopened.
  const calls = page.getByRole('group', { name: 'Khuyến mãi' }).getByRole('switch', { name: 'Gọi' });
  await calls.click();
  await page.goBack();
  await press(page, 'Chọn kênh nhận thông tin');
  // Matches only if the switch is on, now that the page has been left and opened again.
  await calls.and(page.getByRole('switch', { checked: true })).waitFor();
});

test('the language changes when it is confirmed', async () => {
  const { page } = await openHomeOf('registered');
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await press(page, 'Cài đặt');
  await press(page, 'Thay đổi ngôn ngữ');
  await page.getByRole('radio', { name: 'English' }).click();
  await press(page, 'Xác nhận');
  // The English name of the button is itself the proof that the language has changed.
  await page.getByRole('button', { name: 'Change language' }).waitFor();
});
