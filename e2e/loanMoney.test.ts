/*
 * Covers where the money of a loan goes, and how a customer comes to a loan through an offer. The
 * two payout tests begin at openPayout, which puts an approved application at the disbursement
 * step and opens it; they then pick a method with chooseMethod, name a bank and have the number
 * verified before the contract summary appears. The other two start from a customer with one loan,
 * who tells an income or follows a link to an offer. What was entered is checked against figures
 * and names that the back-end supplies.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { earlierLoan } from './earlierLoan.ts';
import { sentCode } from './openApp.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

/**
 * The test id belongs to a wrapper, and the input is inside it. Hidden elements with the same id
 * are left out, as a locator that matches two inputs cannot be filled.
 */
const field = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).locator('input');

async function chooseMethod(page: Page, name: string) {
  await page.getByTestId('__disbursementType__').click();
  await page.getByRole('radio', { name, exact: true }).click();
}

/** An approved loan, whose customer has yet to say where the money goes. */
async function openPayout(): Promise<Page> {
  const { page, control } = await openHomeOf('loan application approved');
  // The loan and the step are set before the application is opened, and for the same customer whom
  // openHomeOf signs in.
  await control('PATCH', 'accounts/ha.luong13', { loans: [earlierLoan] });
  await control('PUT', 'applications/ha.luong13', { step: 'disbursement' });
  await press(page, /Hoàn thành ngay hồ sơ vay/);
  return page;
}

test('money goes to the account that the bank knows, after a wrong number and a lost connection', async () => {
  const page = await openPayout();
  await chooseMethod(page, 'Tài khoản ngân hàng');
  // The arrow leads to the step before, once the customer knows that their choice goes with it.
  await press(page, 'Quay lại');
  await press(page, 'Rời khỏi');
  await page.getByRole('heading', { name: 'Hồ sơ được duyệt' }).first().waitFor();
  await press(page, /^tiếp tục$/i);
  // Leaving the step dropped the choice, so the method is chosen a second time.
  await chooseMethod(page, 'Tài khoản ngân hàng');
  await field(page, '__bankName__').click();
  // "tử" in small letters has to find "Yên Tử Bank". The other bank leaving the list shows that
  // the filter has worked before a bank is pressed.
  await page.getByRole('textbox', { name: 'Nhập tên ngân hàng' }).fill('tử');
  await page.getByText('An Giang Bank').waitFor({ state: 'detached' });
  await press(page, 'Yên Tử Bank');

  const confirm = page.getByRole('button', { name: 'Xác nhận', exact: true });
  await field(page, '__accountNumber__').fill('0123456');
  await press(page, 'Xác thực số tài khoản');
  await page.getByText('Ngân hàng không tìm thấy số này. Vui lòng kiểm tra lại.').waitFor();
  // isDisabled does not wait. It is asked after the message of the bank, when the outcome of the
  // check is known.
  expect(await confirm.isDisabled()).toBe(true);

  await field(page, '__accountNumber__').fill('123456789');
  // The connection goes after the number is typed, so that it is the verification that fails.
  // Trying again repeats it with the number still in the field.
  await page.context().setOffline(true);
  await press(page, 'Xác thực số tài khoản');
  await page.getByRole('heading', { name: 'Có vẻ bạn đang ngoại tuyến' }).waitFor();
  await page.context().setOffline(false);
  await press(page, 'Thử lại');
  await page.locator('[aria-live]').getByText('Đã xác thực').waitFor();
  // The test never types this name: it comes with the verified number. The value is read once,
  // hence after the success was announced.
  expect(await field(page, '__accountHolder__').inputValue()).toBe('LUONG THU HA');
  await confirm.click();
  const summary = page.getByTestId('__signatureSummary__');
  for (const detail of ['Yên Tử Bank', 'LUONG THU HA', '123456789'])
    await summary.getByText(detail, { exact: true }).waitFor();
});

// The card takes the same list of banks, but has its own field and its own button for the check.
// Here too, confirming comes after the number is verified.
test('money goes to the card that the bank knows', async () => {
  const page = await openPayout();
  await chooseMethod(page, 'Thẻ ghi nợ (Thẻ ATM)');
  await field(page, '__bankName__').click();
  await press(page, 'An Giang Bank');
  await field(page, '__cardNumber__').fill('4111222233334444');
  await press(page, 'Xác thực số thẻ');
  await page.getByText('Đã xác thực').waitFor();
  await press(page, 'Xác nhận');
  await page.getByTestId('__signatureSummary__').waitFor();
});

test('a customer tells an income, hears what it is good for, and applies for it', async () => {
  const { page, control } = await openHomeOf('one cash loan');
  // An income of 2.500.000 leads to an offer of up to 25.000.000 ₫ further down, after the
  // customer has entered a code.
  await field(page, '__incomeOfferBannerInput__').fill('2500000');
  await press(page, 'Khám phá ưu đãi');
  await press(page, 'Đã hiểu');
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(await sentCode(control));
  await press(page, 'Tiếp tục');
  await page.getByRole('heading', { name: 'Chỉ dành cho bạn!' }).waitFor();
  // Looked for within the menu of offers, because the same words may stand elsewhere on the page.
  await page.getByTestId('__offerMenuScreen__').getByText('Vay tiền mặt').click();
  await page.getByRole('heading', { name: 'Số tiền đến 25.000.000 ₫' }).waitFor();
  await press(page, 'Đăng ký ngay');
  await page.getByRole('heading', { name: 'Đăng ký vay', level: 1 }).waitFor();
});

test('a link to an offer that has expired leads to the one that took its place', async () => {
  const { page, restart } = await openHomeOf('one cash loan');
  expect(page.url()).toBeTruthy();
  const later = await restart('/offer?utm_campaign=newyear');
  await later.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await press(later, 'Đăng nhập');
  await later.getByRole('heading', { name: 'Số tiền đến 50.000.000 ₫' }).waitFor();
  // The expired offer of 50.000.000 ₫ still opens from the link. That another one of 30.000.000
  // took its place is told when the customer applies, who must agree to it before going on.
  await press(later, 'Đăng ký ngay');
  await later.getByRole('heading', { name: /30\.000\.000/ }).waitFor();
  await press(later, 'Tiếp tục với ưu đãi mới');
  await later.getByRole('heading', { name: 'Đăng ký vay', level: 1 }).waitFor();
});
