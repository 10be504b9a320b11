/*
 * Looks at loans that are already running: their instalments and documents, the notes about a free
 * offer, payments made elsewhere and what happens when loading fails. The tests open a loan by its
 * contract number from home or from the loans tab. Through control they have the back-end book a
 * payment or refuse requests, and then watch how the open page takes it.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openHome, openHomeOf, unlock } from './openHome.ts';
import { press } from './press.ts';

/**
 * The start of the paths under which the back-end serves this loan. The test of failed loading
 * adds the rest.
 */
const loan = '/v2/loans/3402210045';

test('a customer sees what is due on a loan, what an instalment is made of, and saves a document', async () => {
  const { page } = await openHomeOf('one cash loan');
  await press(page, /3402210045/);
  await page.getByText('29.495.000').waitFor();
  // The wait for the download starts before the press. Started afterwards, it could miss a file
  // that comes at once.
  const [reminder] = await Promise.all([page.waitForEvent('download'), press(page, 'Nhắc thanh toán')]);
  expect(reminder.suggestedFilename()).toBe('Kỳ trả góp Tarvel – Vay tiền mặt.ics');
  await page.getByTestId('__allInstallments__').click();
  // The last of the 24 instalments, which is reached once the whole list is open.
  await press(page, /24 trong tổng số 24/);
  await page.getByText('1.705.000').waitFor();

  await press(page, 'Chi tiết và tài liệu');
  await page.getByText('Kỳ hạn vay (tháng)').waitFor();
  await press(page, 'Hồ sơ vay');
  // Sharing ends in a download here, whose name is made of the contract number and the kind of
  // document.
  const [download] = await Promise.all([page.waitForEvent('download'), press(page, 'Chia sẻ')]);
  expect(download.suggestedFilename()).toBe('3402210045_application_form.pdf');
});

test('what a loan can earn is announced once, and who lost it can close the note for good', async () => {
  const app = await openHomeOf('a loan of each kind');
  // The page is a parameter because the restart further down brings a new one. The loan given here
  // is a pattern for its button and hides the path of the same name above.
  const open = async (page: Page, loan: RegExp) => {
    await page.getByRole('tab', { name: 'Khoản vay' }).click();
    await press(page, loan);
  };
  await open(app.page, /3402210601/);
  await press(app.page, 'Đã hiểu');
  await app.page.goBack();
  await open(app.page, /3402210602/);
  await press(app.page, 'Đóng');
  // The note has to be gone before the restart, so that its closing has taken effect by then.
  await app.page.getByText(/không còn được hưởng ưu đãi/).waitFor({ state: 'detached' });

  const page = await app.restart();
  await unlock(page);
  await open(page, /3402210601/);
  await page.getByText(/được hưởng ưu đãi miễn phí/).waitFor();
  // The news itself stays on the loan, but the button to acknowledge it does not return. The text
  // is awaited first, since count() would also find 0 on a page that is still loading.
  expect(await page.getByRole('button', { name: 'Đã hiểu' }).count()).toBe(0);
  await page.goBack();
  await open(page, /3402210602/);
  await page.getByText('Lịch trả góp').filter({ visible: true }).waitFor();
  expect(await page.getByText(/không còn được hưởng ưu đãi/).count()).toBe(0);
});

test('the open page of a loan hears of a payment that was made in a shop', async () => {
  const { page, control } = await openHomeOf('one cash loan');
  await press(page, /3402210045/);
  await page.getByText('29.495.000').waitFor();
  // The old balance was on screen before the payment, and nothing is pressed after it. The page
  // has to arrive at 29.495.000 − 735.000 = 28.760.000 by itself.
  await control('POST', 'repayments', { contractNumber: '3402210045', amount: 735_000 });
  await page.getByText('28.760.000').waitFor();
});

test('a loan or a document that could not be loaded is there with another try', async () => {
  const { page, control } = await openHomeOf('one cash loan');
  // Two requests in a row fail. Both have to be used up before the customer presses, as a single
  // press is expected to help.
  const fail = (path: string) => control('POST', 'faults', { path: loan + path, times: 2, status: 503 });
  await fail('/card-overview/detail');
  await press(page, /3402210045/);
  await press(page, 'Thử lại');
  await fail('/contractual-documents');
  await press(page, 'Chi tiết và tài liệu');
  await press(page, 'Thử lại');
  // The star covers whichever document is asked for. The list of them loads normally by now.
  await fail('/contractual-documents/*');
  await press(page, 'Hồ sơ vay');
  await press(page, 'Thử lại');
  // The document may appear as an image or be drawn on a canvas, and either will do.
  await page
    .getByRole('img', { name: /application_form/ })
    .or(page.locator('canvas'))
    .first()
    .waitFor();
});

test('offers that could not be had are there with another try, and are not said to be none', async () => {
  const fault = { path: '/banner/dashboard', times: 99, status: 500 };
  // Set up in prepare, because the offers may be asked for as soon as home opens. With 99
  // failures, no repeated attempt of the app gets through before the fault is deleted.
  const { page, control } = await openHome({ prepare: ({ control }) => control('POST', 'faults', fault) });
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await page.getByRole('button', { name: 'Tải lại' }).waitFor();
  expect(await page.getByText('Không có ưu đãi nào').count()).toBe(0);
  await control('DELETE', 'faults');
  await press(page, 'Tải lại');
  await page.getByRole('button', { name: 'Khám phá ngay' }).filter({ visible: true }).first().waitFor();
});
