/*
 * Walks a loan application through the browser, from its first form to the contract and along the
 * ways in which it can end or be interrupted. The tests start from openApplication, which signs a
 * customer in, puts the application at a step through the back-end's control interface, moves the
 * clock and opens the application from the home screen. After that the page is used as a customer
 * would, while control loses answers, lets time pass or changes the application behind the page's
 * back. Page and back-end share one application, so a step has to be set before the page opens it,
 * unless the change itself is under test.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { enterContact } from './applicationSteps.ts';
import { earlierLoan } from './earlierLoan.ts';
import { sentCode } from './openApp.ts';
import { openHomeOf, signIn } from './openHome.ts';
import { press } from './press.ts';

/**
 * The name matches as a part of the heading and without regard to case. Several headings may carry
 * it, and waitFor refuses more than one match, hence first().
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).first().waitFor();
/**
 * Anchored at both ends, so that a button such as "Tiếp tục sau" is not taken for it. Case is
 * ignored because the label is also written "Tiếp tục".
 */
const goOn = /^tiếp tục$/i;
const pendingAction = /Hoàn thành ngay hồ sơ vay/;

/** The application of a customer who is at home, and stands at the given step. */
async function openApplication(step: string, secondsAgo = 0) {
  // The flag is switched on for all tests here, though a single one of them opens the menu for the
  // referral code.
  const app = await openHomeOf('loan application begun', {
    prepare: ({ control }) => control('PUT', 'flags/f_59190_referral_code', { enabled: true }),
  });
  // The name has to be that of the customer whom openHomeOf signs in, or the page would show
  // another application than the one being moved.
  const standAt = (other: string) => app.control('PUT', 'applications/linh.phan11', { step: other });
  await standAt(step);
  // The clock moves after the step is set, so the step is already this many seconds old when the
  // page opens it. With the default of 0 it has just begun.
  await app.control('POST', 'clock', { advanceSeconds: secondsAgo });
  await press(app.page, pendingAction);
  return { ...app, standAt };
}

test('an application leads from the first form to a contract to sign, which says what the customer chose', async () => {
  const { page, control } = await openApplication('welcome');
  await control('PATCH', 'accounts/linh.phan11', { loans: [earlierLoan] });
  await press(page, goOn);
  await page.getByText('Chọn số tiền vay').waitFor();
  await page.getByTestId('__inputCalculatorIncreseButton__').click();
  await page.getByTestId('__vashoco__').getByRole('checkbox').click();
  await page.getByTestId('__vasAgree__').click();
  // One press raises the loan from 20.000.000 to 21.000.000 ₫. Over 12 months at 2,20% of the
  // whole sum a month that is 1.750.000 + 462.000 = 2.212.000, and the insurance adds 25.000.
  await page.getByText('2.237.000 ₫/tháng').waitFor();
  await press(page, goOn);
  await press(page, 'Chỉnh sửa');
  await enterContact(page, 1, 'Cha', 'Phan Văn An', '0912345678');
  await enterContact(page, 2, 'Mẹ', 'Lê Thị Bình', '0912345679');
  await press(page, 'Xác nhận');
  await press(page, 'Nộp hồ sơ');
  await press(page, 'Đã hiểu');
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(await sentCode(control));
  await heading(page, 'Vui lòng đợi trong giây lát, chúng tôi đang xử lý dữ liệu');
  // The waiting screen has to be up first: seconds that pass before the application is being
  // decided would not bring the decision nearer.
  await control('POST', 'clock', { advanceSeconds: 21 });
  await page.getByText(/đã được duyệt/).waitFor();
  await press(page, goOn);
  await press(page, 'Phương thức giải ngân');
  await page.getByRole('radio', { name: 'Ví điện tử MoMo' }).click();
  await press(page, 'Xác nhận');

  const summary = page.getByTestId('__signatureSummary__');
  await summary.getByRole('heading', { name: 'Chúc mừng! Bạn đã được duyệt Vay tiền mặt!' }).waitFor();
  // innerText reads once and does not wait, so the heading of the summary is awaited before it.
  const figures = await summary.innerText();
  // Amounts are written with a no-break space before the currency sign. It is turned into a plain
  // one, since toContain compares character by character.
  for (const figure of ['21.000.000 ₫', '12 tháng', '25.000 ₫', '2,20%', '2.237.000 ₫', '0900000011'])
    expect(figures.replaceAll('\u00a0', ' ')).toContain(figure);
  const confirm = page.getByTestId('__summaryConfirm__');
  // The contract cannot be confirmed until the consent is ticked. The summary leaving the page is
  // then the sign that the confirmation went through.
  expect(await confirm.isDisabled()).toBe(true);
  await page.getByTestId('__summaryConsent__').click();
  await confirm.click();
  await summary.waitFor({ state: 'detached' });
});

test('what is missing before the contract is filled in there, and a refused code can be taken back', async () => {
  const { page } = await openApplication('accountVerification');
  // Takes the first detail that is still missing, so the calls depend on the order on the page:
  // once the marital status is filled in, the first remaining button has to be the one for
  // housing.
  const choose = async (name: string) => {
    await page.getByRole('button', { name: 'Thêm chi tiết' }).first().click();
    await page.getByRole('radio', { name }).click();
  };
  await choose('Độc thân');
  await page.getByRole('textbox').fill('0');
  await press(page, 'Xác nhận');
  await choose('Nhà thuê');
  await press(page, 'Xác nhận');
  const menu = page.getByTestId('__referralCodePopupMenuButton__');
  await menu.click();
  await press(page, 'Thêm mã nhân viên Tarvel');
  await page.getByRole('textbox').fill('TARVEL02');
  await press(page, 'Xác nhận');
  // The code is taken when it is typed in, and refused when the whole step is sent. The refusal
  // must concern the code alone and leave the other details as they were.
  await press(page, 'Tiếp tục');
  await page.getByRole('alert').getByText('Mã nhân viên không còn hiệu lực').waitFor();
  // Nothing is wrong with the parts.
  await page.getByText('Hình thức nhà ở: Nhà thuê').waitFor();
  await menu.click();
  // With the code removed, the same step is sent again and leads to the approval, without any
  // detail being entered a second time.
  await press(page, 'Xóa mã nhân viên Tarvel');
  await press(page, 'Tiếp tục');
  await page.getByText(/đã được duyệt/).waitFor();
});

// Each row holds the step, the heading that tells of it, the button that closes it and the tab
// where that button leads. Inactivity ends at the loans, the other two at home.
test.each([
  ['rejection', 'Rất tiếc! hợp đồng của bạn bị từ chối', 'Đi tới trang chủ', 'Trang chủ'],
  ['cancellation', 'Rất tiếc, hồ sơ của bạn đã bị hủy.', 'Đi tới trang chủ', 'Trang chủ'],
  ['inactivity', 'Hồ sơ của bạn bị hủy do không hoạt động', 'Xem các gói vay ưu đãi', 'Khoản vay'],
])('a customer hears of the %s, and is done with it', async (step, title, confirm, tab) => {
  const { page } = await openApplication(step);
  await heading(page, title);
  await press(page, confirm);
  await page.getByRole('tab', { name: tab, selected: true }).waitFor();
  // count() does not wait, and the tab may be selected before its content is up to date, so the
  // number is asked for until it is 0.
  await expect.poll(() => page.getByRole('button', { name: pendingAction }).count()).toBe(0);
});

test('a step that was submitted without a connection can be submitted again', async () => {
  const { page } = await openApplication('welcome');
  // The page has to be complete before the connection goes. Otherwise loading it would fail, and
  // not the submission.
  await page.getByRole('button', { name: goOn }).waitFor();
  await page.context().setOffline(true);
  await press(page, goOn);
  await heading(page, 'Có vẻ bạn đang ngoại tuyến');
  await page.context().setOffline(false);
  await press(page, 'Thử lại');
  await page.getByText('Chọn số tiền vay').waitFor();
});

test('a code whose answer got lost locks no application: another can be had at once', async () => {
  const { page, control } = await openApplication('scoringConsent');
  await press(page, 'Đã hiểu');
  // The back-end handles the request and only its answer is lost. The code is therefore used up,
  // and sending the same one again is met with the news that it is no longer valid.
  await control('POST', 'faults', { path: '/common/otp/v2/validate', drop: 'reply' });
  // A locator looks for its element anew on each use, so this one also finds the field after the
  // dialogs and the second code.
  const code = page.getByRole('textbox', { name: 'Mã OTP' });
  await code.fill(await sentCode(control));
  await press(page, 'Thử lại');
  await heading(page, 'OTP không còn hiệu lực. Vui lòng gửi lại OTP');
  await press(page, 'Đã hiểu');
  await press(page, 'Gửi lại mã OTP');
  // The 1 picks the code that was sent after the first one, which is spent by now.
  await code.fill(await sentCode(control, 1));
  await heading(page, 'Vui lòng đợi trong giây lát, chúng tôi đang xử lý dữ liệu');
});

test('who has typed a code is not asked for another one because an answer got lost', async () => {
  const { page, control } = await openApplication('scoringConsent');
  await press(page, 'Đã hiểu');
  // Here the code itself is accepted, and it is the answer to the following step that gets lost.
  // Trying again must go on from there.
  await control('POST', 'faults', { path: '/v2/multiworkflow/loan-unified/continue', drop: 'reply' });
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(await sentCode(control));
  await heading(page, 'Có vẻ bạn đang ngoại tuyến');
  // 17 seconds are fewer than the 21 that bring a decision elsewhere in these tests. The retry
  // thus still meets a countdown, and the approval follows without another move of the clock.
  await control('POST', 'clock', { advanceSeconds: 17 });
  await press(page, 'Thử lại');
  await page.getByText(/^Thử lại sau/).waitFor();
  await page.getByText(/đã được duyệt/).waitFor();
  // A second code would show up in this list, even if the page had not mentioned it.
  expect(await control('GET', 'codes')).toHaveLength(1);
});

test('a step that goes on by itself can be sent on after the notice that there is no connection', async () => {
  const { page, control } = await openApplication('scoringConsent');
  // Set up anew for each step that is to fail, because the retry in between has to get through.
  const loseNextStep = () =>
    control('POST', 'faults', { path: '/v2/multiworkflow/loan-unified/continue', page: true });
  // Closes the notice with Escape instead of its own button, which leaves the customer on the
  // page. The step must then still be sendable from the button there.
  const dismissNotice = async () => {
    await heading(page, 'Có vẻ bạn đang ngoại tuyến');
    await page.keyboard.press('Escape');
    await page.getByTestId('__unsentRetryButton__').click();
  };
  await press(page, 'Đã hiểu');
  await loseNextStep();
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(await sentCode(control));
  await dismissNotice();
  await heading(page, 'Vui lòng đợi trong giây lát, chúng tôi đang xử lý dữ liệu');
  // Has to come before the clock moves, since the page goes on by itself as soon as the decision
  // is there.
  await loseNextStep();
  await control('POST', 'clock', { advanceSeconds: 21 });
  await dismissNotice();
  await page.getByText(/đã được duyệt/).waitFor();
});

test('whoever comes back before the decision waits; an application that moved on elsewhere is taken up there', async () => {
  // With 15 seconds gone, the page still shows the wait, and the decision comes a few seconds
  // later while it is open.
  const { page, standAt } = await openApplication('decision', 15);
  await heading(page, 'Vui lòng đợi, chúng tôi đang xử lý.');
  await page.getByText(/đã được duyệt/).waitFor();
  // The page still shows the approval and learns of the change when it tries to go on. It then has
  // to say so before it shows the new state.
  await standAt('cancellation');
  await press(page, goOn);
  await page.getByText(/Hồ sơ của bạn vừa thay đổi/).waitFor();
  await press(page, 'Đã hiểu');
  await heading(page, 'Rất tiếc, hồ sơ của bạn đã bị hủy.');
});

test('whoever comes back for another loan decides what becomes of the one under way', async () => {
  const { page, restart } = await openApplication('applicationForm');
  await heading(page, 'Kiểm tra lại hồ sơ');
  // The app starts again with a link for another product and asks for the password first. From
  // here on the page to use is the one that restart returns.
  const later = await restart('/loanPending?ProductType=VCC');
  await later.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await press(later, 'Đăng nhập');
  await press(later, 'Hủy hồ sơ vay và chọn gói vay khác');
  await heading(later, 'Đăng ký thẻ');
});

test('the next customer on the same device gets the application of their own', async () => {
  const { page } = await openApplication('applicationForm');
  await heading(page, 'Kiểm tra lại hồ sơ');
  await page.goBack();
  const continueLater = page.getByRole('button', { name: 'Tiếp tục sau' });
  const account = page.getByRole('tab', { name: 'Tài khoản' });
  // Going back may ask whether to continue later or lead straight to the tabs. Whichever comes is
  // awaited first, because isVisible answers at once and would miss a question that is still on
  // its way.
  await continueLater.or(account).first().waitFor();
  if (await continueLater.isVisible()) await continueLater.click();
  await account.click();
  await press(page, 'Đăng xuất');
  await signIn(page, 'loan application waits');
  await press(page, /Đợi một chút/);
  await page.getByRole('button', { name: /Thử lại/ }).waitFor();
  // Checked after the second customer's own screen is there. On an empty page the count would be 0
  // whatever follows.
  expect(await page.getByText('Kiểm tra lại hồ sơ').count()).toBe(0);
});
