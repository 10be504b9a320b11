/*
 * Plays through paying bills on an outside payment page and paying for orders by scanning a code.
 * The bill tests follow a payment from the app to the payment page and back, then count the
 * reports that reached the back-end. The order tests set a code for the camera first and reach the
 * scanner by the account menu. Flags, permissions and changes to the browser are made while home
 * is being prepared, before the journey begins.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { orderCode } from '../sandbox/selfcare/standIns/shopPage.ts';
import { showToCamera } from './camera.ts';
import { openHomeOf, unlock } from './openHome.ts';
import { press } from './press.ts';

type Control = (method: string, path: string) => Promise<unknown>;
/**
 * Compares the whole path, so longer paths that begin alike are not counted. The list is fetched
 * anew on each call, which lets a poll watch the number grow.
 */
const callsOf = async (control: Control, path: string) =>
  ((await control('GET', 'requests')) as readonly { path: string }[]).filter((it) => it.path === path).length;

test('bills are paid at Payoo’s: customer and lender hear of it, though the app was closed or he was down', async () => {
  const { page, control } = await openHomeOf('every product');
  const reports = () => callsOf(control, '/transaction/v2/payoo');
  // Takes the page as an argument because the message may show in the app's own tab or in the one
  // that served the payment. It waits until the dialog is gone, so that the next tap cannot land
  // on it.
  const seeThatItIsPaid = async (app: Page, bill: string) => {
    const told = app.getByRole('dialog', { name: 'Thanh toán thành công!' });
    await told.getByText(bill).waitFor();
    await press(app, 'Đã hiểu');
    await told.waitFor({ state: 'detached' });
  };
  const leadToPayoo = async () => {
    // Listening starts before the tap, since the new tab could otherwise open unnoticed.
    const opened = page.context().waitForEvent('page');
    await press(page, 'Đồng ý');
    return opened;
  };
  await press(page, /tiền nước/);
  await press(page, 'Tiếp tục');
  await press(await leadToPayoo(), 'Thanh toán');
  await seeThatItIsPaid(page, 'Nước');
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  await expect.poll(reports).toBe(1);

  // Who knows how it goes is asked right away.
  await press(page, /Thanh toán tiền điện/);
  const payoo = await leadToPayoo();
  // The first bill left one report. This one adds a refused report and its repetition, which makes
  // the 3 expected below.
  await control('POST', 'faults', { path: '/transaction/v2/payoo', status: 503 });
  // With the first tab gone, only the payment tab is left to lead back to the app and show the
  // result.
  await page.close();
  await press(payoo, 'Thanh toán');
  await unlock(payoo);
  await seeThatItIsPaid(payoo, 'Điện');
  // He refuses it once.
  await expect.poll(reports).toBe(3);
  await press(payoo, /Nạp tiền/);
  await payoo.getByText('Nạp tiền với Tarvel').waitFor();
});

test('who pays a bill in a chat app’s browser, which opens Payoo’s page in place of the app, reads that it is paid', async () => {
  const { page, control } = await openHomeOf('every product', {
    prepare: async ({ context }) => {
      // The page's clock has to be in place before the app loads, or the jump by fifteen seconds
      // further down would not reach its timers.
      await context.clock.install();
      // Runs in each new document ahead of its own scripts, so the app never gets hold of the real
      // function. Returning null is what a browser does when no window was opened, while the
      // address replaces the app in the same tab.
      await context.addInitScript(() => {
        window.open = (address) => {
          window.location.assign(String(address));
          return null;
        };
      });
    },
  });
  await press(page, /tiền nước/);
  await press(page, 'Tiếp tục');
  const agree = page.getByRole('button', { name: 'Đồng ý' });
  await agree.waitFor();
  // What was begun longer ago, and has not been sent, is taken back.
  await page.clock.fastForward('00:15');
  // A browser keeps the old document until the new one answers, so the delay leaves the app
  // running for a while after it has asked to leave.
  await control('POST', 'faults', { path: '/pay/payoo/*', delay: 3000 });
  await agree.click();
  await press(page, 'Thanh toán');
  // The app was replaced and starts afresh in this tab, so it has to be unlocked before it can
  // tell of the payment.
  await unlock(page);
  await page.getByRole('dialog', { name: 'Thanh toán thành công!' }).getByText('Nước').waitFor();
  await expect.poll(() => callsOf(control, '/transaction/v2/payoo')).toBe(1);
});

const scanner = (page: Page) => page.getByTestId('__qrScannerScaffold__');

/** To the camera, by the account menu. */
async function openScanner(situation: string) {
  const app = await openHomeOf(situation, {
    prepare: async ({ context, control }) => {
      // Granted beforehand, so that no permission prompt stands between the scanner and the
      // camera.
      await context.grantPermissions(['camera']);
      await control('PUT', 'flags/tiro.profile.self-service', { enabled: true });
    },
  });
  const { page } = app;
  await page.getByText('Tài khoản', { exact: true }).last().click();
  await page.getByTestId('__selfServiceRow__').click();
  await page.getByTestId('__selfcare_makeapayment__').click();
  await page.getByTestId('__makePayment_QR__').click();
  await press(page, 'Tiếp tục');
  await scanner(page).waitFor();
  return app;
}

test('a scanned order shows by which instalments it could be paid, and that it is not', async () => {
  // The code is set before the scanner opens, because nothing in the test triggers the reading: it
  // happens as soon as the camera runs.
  showToCamera(orderCode('DH1'));
  const { page } = await openScanner('every product');
  await page.getByText('Gia dụng Nhà Mình').waitFor();
  await page
    .getByText(/1\.290\.000/)
    .first()
    .waitFor();
  // Looked for twice: first as text on the order's page, then as the name of the dialog that
  // follows the attempt to confirm.
  const unpaid = /Kivo PayLater hiện không khả dụng/;
  await page.getByText(unpaid).waitFor();
  await page.getByRole('radio', { name: /x 6 kỳ/ }).click();
  await press(page, 'Xác nhận thanh toán');
  await page.getByRole('dialog', { name: unpaid }).waitFor();
  await press(page, 'Đến Trang chủ');
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
});

test('an order that came too late says so, also to who taps beside that and scans it again', async () => {
  showToCamera(orderCode('EXPIRED1'));
  const { page } = await openScanner('every product');
  const told = page.getByRole('dialog', { name: 'Giao dịch đã hết hạn' });
  await told.waitFor();
  // A tap in the same moment was meant for what stood there before.
  await page.waitForTimeout(500);
  await page.mouse.click(195, 20);
  // The dialog has to go and come back. The same code is still before the camera, so the scanner
  // reads it a second time.
  await told.waitFor({ state: 'detached' });
  await told.waitFor();
  await press(page, 'Thử lại');
  await scanner(page).waitFor();
});

test('who has no account to pay with is led to open one, and back', async () => {
  showToCamera(orderCode('DH1'));
  const { page } = await openScanner('one cash loan');
  await page.getByTestId('__WebViewScreen__').waitFor();
  await page.goBack();
  // Going back must end at the scanner, not at home.
  await scanner(page).waitFor();
});
