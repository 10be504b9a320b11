/*
 * Tests of signing a loan or card contract with a one-time code. `readContract` goes from home to
 * the code field, and from there the tests type codes that are right, wrong, expired or blocked.
 * Failures are planted on the requests that ask for and verify the signature, and the request log
 * then tells how often the app sent them. Codes are fetched by how many were sent before them, so
 * a test has to keep count of its resends.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { type OpenApp, sentCode } from './openApp.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';
import { readAll } from './signingSteps.ts';

const codeField = (page: Page) => page.getByRole('textbox', { name: 'Mã OTP' });

/** Up to the code, with all that stands before it. */
async function readContract(page: Page): Promise<void> {
  await page.getByRole('button', { name: /Ký vào hồ sơ vay/ }).click();
  await page.getByRole('checkbox').click();
  await press(page, 'Xác nhận');
  await readAll(page);
  await codeField(page).waitFor();
}

/** Gives the code that would have been right. */
async function typeWrongCode({ page, control }: OpenApp, earlier = 0): Promise<string> {
  const code = await sentCode(control, earlier);
  // Falls back to a second number in case the code sent happens to be the first, so what is typed
  // is wrong whatever was sent.
  await codeField(page).fill(code === '123456' ? '654321' : '123456');
  await page.getByRole('heading', { name: 'Sai mã OTP' }).waitFor();
  await press(page, 'Thử lại');
  return code;
}

test('neither a wrong, an expired nor a blocked code signs a contract; the next one can be had at once and does', async () => {
  const app = await openHomeOf('every product');
  const { page, control } = app;
  await readContract(page);
  const code = await typeWrongCode(app);

  // The code typed next is the right one, now 301 seconds old, so it can only be refused for its
  // age.
  await control('POST', 'clock', { advanceSeconds: 301 });
  await codeField(page).fill(code);
  await page.getByRole('heading', { name: /OTP không còn hiệu lực/ }).waitFor();
  await press(page, 'Đã hiểu');
  await press(page, 'Gửi lại mã OTP');

  // The third wrong code is typed by hand because it brings a different dialog, closed with "Đã
  // hiểu" instead of "Thử lại", which `typeWrongCode` waits for.
  const blocked = await sentCode(control, 1);
  await typeWrongCode(app, 1);
  await typeWrongCode(app, 1);
  await codeField(page).fill(blocked === '123456' ? '654321' : '123456');
  await press(page, 'Đã hiểu');
  await press(page, 'Gửi lại mã OTP');
  // Two codes came before this one: the expired one and the blocked one.
  await codeField(page).fill(await sentCode(control, 2));
  await page.getByRole('heading', { name: /Cảm ơn bạn đã tin tưởng/ }).waitFor();
});

test('a signature whose answer got lost is given once, though the lender is slow to note it', async () => {
  const app = await openHomeOf('every product');
  const { page, control } = app;
  await readContract(page);
  // The signature arrives but its answer does not, and the next two looks at the state still show
  // the old one. The app has to keep asking for the state rather than send the signature again.
  await control('POST', 'faults', { path: '/vn-loan-signature/v2/econtract/sign-verify', drop: 'reply' });
  await control('POST', 'faults', { path: '/loan-signature/states/workflow-view', stale: true, times: 2 });
  await codeField(page).fill(await sentCode(control));
  await page.getByRole('heading', { name: /Cảm ơn bạn đã tin tưởng/ }).waitFor();
  const requests = (await control('GET', 'requests')) as readonly { readonly path: string }[];
  // The whole list is compared, in order, so a repeated `sign-verify` would fail the test.
  expect(requests.filter(({ path }) => path.includes('/econtract/')).map(({ path }) => path)).toEqual([
    '/vn-loan-signature/v2/econtract/sign-request',
    '/vn-loan-signature/v2/econtract/sign-verify',
  ]);
});

test('who reads that their code could not be checked types it again on the same page, and signs once', async () => {
  const app = await openHomeOf('every product');
  const { page, control } = app;
  await readContract(page);
  const verify = '/vn-loan-signature/v2/econtract/sign-verify';
  await control('POST', 'faults', { path: verify, status: 500 });
  const code = await sentCode(control);
  await codeField(page).fill(code);
  await page.getByRole('heading', { name: /Có lỗi xảy ra/ }).waitFor({ timeout: 5000 });
  await press(page, 'Đã hiểu');
  // The same code is typed again without a resend: a failed check does not use it up.
  await codeField(page).fill(code);
  await page.getByRole('heading', { name: /Cảm ơn bạn đã tin tưởng/ }).waitFor();
  const requests = (await control('GET', 'requests')) as readonly { readonly path: string }[];
  // One is the check that failed with 500, the other the one that signed.
  expect(requests.filter(({ path }) => path === verify)).toHaveLength(2);
});

test('who signed in vain, since the lender could not complete it, reads so and can sign once more', async () => {
  const app = await openHomeOf('every product');
  const { page, control } = app;
  await readContract(page);
  // These headers allow a page from another origin to read the answer given by the route.
  const headers = { 'access-control-allow-origin': '*', 'access-control-allow-headers': '*' };
  // The route answers with success and passes nothing on, so the back-end never learns of the
  // signature and the app is left waiting.
  await page.context().route('**/econtract/sign-verify', (route) => route.fulfill({ json: {}, headers }));
  await codeField(page).fill(await sentCode(control));
  await page.getByText(/Vui lòng đợi trong giây lát/).waitFor();
  // Not while the app asks by itself.
  await page.waitForTimeout(1000);
  // The failure reaches the customer as a message to their account, not as an answer to a request.
  await control('POST', 'messages/lan.trinh03', {
    data: {
      notificationType: 'signature.DynamicFormNotification',
      flowStep: 'SignFailedNotificationMessage',
    },
  });
  await page.getByRole('heading', { name: 'Yêu cầu của bạn không được thực hiện' }).waitFor();
  await press(page, 'Đã hiểu');
  await press(page, 'Thử lại');
  // Either button belongs to the reading of the contract, so signing starts again from there and
  // not from the code.
  await page.getByTestId(/^__(next|agree)Button__$/).waitFor();
});

test('a card contract is read and signed within the form, but not by a wrong code', async () => {
  const app = await openHomeOf('every product');
  const { page, control } = app;
  const loan = {
    type: 'cash',
    product: 'Thẻ tín dụng',
    amount: 20_000_000,
    instalment: 9_000,
    interest: 2.9,
  };
  const terms = { term: 12, dueIn: 30 };
  // Replaces the account's loans with two that share their terms. Only the second is new, with
  // nothing paid yet and a card already delivered, so it is the one to be signed.
  await control('PATCH', 'accounts/lan.trinh03', {
    loans: [
      { ...loan, ...terms, contractNumber: '3402210031', paid: 3 },
      { ...loan, ...terms, contractNumber: '3402210033', paid: 0, isNew: true, card: { isDelivered: true } },
    ],
  });
  await readContract(page);
  const code = await typeWrongCode(app);
  // One wrong try does not block the code, so the right one still signs without a resend.
  await codeField(page).fill(code);
  await page.getByRole('button', { name: 'Kích hoạt ngay' }).waitFor();
});
