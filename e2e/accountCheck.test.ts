/*
 * Follows a loan application to the account that the money is paid out to, in a real browser. Each
 * test opens the home of a prepared customer, sets that customer's loans or accounts through
 * `control`, and only then goes through `toAccount` to the account check, where the ways part: a
 * firm reads statements in a tab of its own, or the customer enters an account by hand. The
 * journeys that end with an account close with `expectSummary`, which compares what stands above
 * the signature.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { earlierLoan } from './earlierLoan.ts';
import { openHomeOf, unlock } from './openHome.ts';
import { press } from './press.ts';

/**
 * The test id sits on an element around the input, while `fill` and `inputValue` need the input
 * itself.
 */
const field = (page: Page, id: string) => page.getByTestId(id).locator('input');

/**
 * Starts on the home screen and ends with the click, without waiting for what follows: that may be
 * known accounts, an empty entry form or an account already checked, so each caller waits for its
 * own.
 */
async function toAccount(page: Page) {
  await press(page, /Hoàn thành ngay hồ sơ vay/);
  await page.getByTestId('__disbursementType__').click();
  await page.getByRole('radio', { name: 'Tài khoản ngân hàng', exact: true }).click();
  await page.getByTestId('__checkAccountButton__').click();
}

/** The page of the firm that reads statements, which opens in a tab of its own. */
async function openedBy(page: Page, open: () => Promise<unknown>): Promise<Page> {
  // Not awaited yet: the event comes once, so listening has to begin before `open` runs, or a
  // quick tab would be missed. It is heard on the whole context, so the click may also be made in
  // another tab than `page`.
  const opened = page.context().waitForEvent('page');
  await open();
  return opened;
}

async function leadToFirm(page: Page): Promise<Page> {
  await page.getByTestId('__validationMode_statement__').click();
  await page.getByTestId('__consentToCheck__').click();
  return openedBy(page, () => page.getByTestId('__bankValidationContinueButton__').click());
}

/**
 * Exact, because a shorter number may be part of a longer one: 5010022006 would also be found in
 * 50100220062.
 */
async function expectSummary(page: Page, ...details: readonly string[]) {
  await press(page, 'Xác nhận');
  const summary = page.getByTestId('__signatureSummary__');
  for (const detail of details) await summary.getByText(detail, { exact: true }).waitFor();
}

test('a loan goes to the account whose statements a firm has read, although the app was closed meanwhile', async () => {
  const { page, control, restart } = await openHomeOf('loan to be paid out to a checked account');
  await control('PATCH', 'accounts/meera.joshi62', { loans: [earlierLoan] });
  await toAccount(page);
  const first = await leadToFirm(page);
  // Pressed in the firm's first tab, which opens a second one. Only the second unreadable
  // statement makes the app itself say that the check failed.
  const second = await openedBy(page, () => press(first, 'Gửi sao kê không đọc được'));
  await press(second, 'Gửi sao kê không đọc được');
  await page.getByRole('heading', { name: 'Không thể xác thực tài khoản ngân hàng của bạn' }).waitFor();
  await press(page, 'Thử lại');

  // After the retry, the continue button alone leads to the firm, without the clicks on mode and
  // consent that `leadToFirm` makes.
  const third = await openedBy(page, () => page.getByTestId('__bankValidationContinueButton__').click());
  await press(third, 'Gửi sao kê, chờ xem xét');
  await page.getByText('Vui lòng đợi trong khi chúng tôi xác thực').waitFor();
  await press(page, 'Đóng');
  await press(page, 'Rời khỏi');
  await page.getByRole('tab', { name: 'Trang chủ', selected: true }).waitFor();
  // From here on only `later` is used: the restart gives a new page, which has to be unlocked
  // before the application can be reached.
  const later = await restart();
  await unlock(later);
  await toAccount(later);
  await later.getByTestId('__useAnotherAccountButton__').waitFor();
  // Nobody typed this name in the journey, so the field was filled from the check.
  expect(await field(later, '__accountHolder__').inputValue()).toBe('JOSHI ANAND MEERA');
  await expectSummary(later, 'Tarang Bank', 'JOSHI ANAND MEERA', '50100220062');
});

test('a loan goes to an account that the customer enters, once its branch and its bank are known', async () => {
  const { page, control } = await openHomeOf('loan to be paid out to one of three known accounts');
  await control('PATCH', 'accounts/rohan.menon63', { loans: [earlierLoan] });
  await toAccount(page);
  // A known account is picked, and the question that follows is declined, so that adding another
  // one is also tried after a change of mind.
  await page.getByRole('radio', { name: /Godavari Bank/ }).click();
  await press(page, 'XÁC NHẬN');
  await press(page, 'HỦY');

  await page.getByTestId('__addBankAccount__').click();
  const next = page.getByTestId('__manualEntryContinueButton__');
  await field(page, '__accountHolderName__').fill('Rohan Menon');
  await field(page, '__accountNumber__').fill('5010022006');
  await field(page, '__textInput_IfscCode__').fill('TARB0000003');
  await page.getByText('Karnataka, Bengaluru, Tarang Bank, Malleshwaram').waitFor();
  await field(page, '__textInput_IfscCode__').fill('TARB0000999');
  await page.getByText('Không tìm thấy chi nhánh có mã này').waitFor();
  // `isDisabled` looks once and does not wait, so the message about the unknown branch has to be
  // there first.
  expect(await next.isDisabled()).toBe(true);

  await page.getByTestId('__findIfscCode__').click();
  // The order matters and is kept by `Object.entries`: bank, state, city, branch. Each key is also
  // part of a test id, so `bank` opens `__ifsc_bank_texfield__`.
  for (const [level, name] of Object.entries({
    bank: 'Sahyadri Bank',
    state: 'Kerala',
    city: 'Kochi',
    branch: 'Kakkanad',
  })) {
    await page.getByTestId(`__ifsc_${level}_texfield__`).click();
    await press(page, name);
  }
  await page.getByTestId('__ifsc_confirm_button__').click();
  await next.dblclick();
  await page.getByTestId('__useAnotherAccountButton__').waitFor();
  const requests = (await control('GET', 'requests')) as readonly { path: string; body?: string }[];
  const records = requests.filter(({ path }) => path.startsWith('/legal-logs'));
  // The city and the last four digits of 5010022006 give `Kochi,2006`. The list has exactly one
  // entry, so a second record caused by the double click would fail here.
  expect(records.map(({ body = '' }) => body.match(/\w+,\d{4}/)?.[0])).toEqual(['Kochi,2006']);
  await expectSummary(page, 'Sahyadri Bank', 'MENON VIJAY ROHAN', '5010022006');
});

test('who has no known account enters one right away, and can leave', async () => {
  const { page, control } = await openHomeOf('loan to be paid out to one of three known accounts');
  await control('PATCH', 'accounts/rohan.menon63', { bankAccounts: [] });
  await toAccount(page);
  await page.getByTestId('__bankValidationManualEntryScreen__').waitFor();
  // Going back has to end at the button that led here, not at the entry form again.
  await page.goBack();
  await page.getByTestId('__checkAccountButton__').waitFor();
});
