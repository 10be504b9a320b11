/*
 * Takes customers from a waiting contract to its signature, and through what may come between: new
 * pictures, a cancellation, missing papers. Each test picks its customer by the name of a scenario
 * and changes the account, flags or clock through `control`, before the app opens or while it
 * runs. Two tests share the way to the camera and part after it, one with the contract still there
 * and one with it gone.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { showFaceToCamera } from './camera.ts';
import { makeOlder } from './makeOlder.ts';
import { openHomeOf } from './openHome.ts';
import { photographCard } from './photographCard.ts';
import { press } from './press.ts';
import { consentByHand, signContract } from './signingSteps.ts';

const pendingAction = /Ký vào hồ sơ vay/;

test('an approved application leads to the signed contract, which is on home then, in an older browser too', async () => {
  const app = await openHomeOf('loan application approved', { prepare: makeOlder });
  const { page } = app;
  await page.getByRole('button', { name: /Hoàn thành ngay hồ sơ vay/ }).click();
  await page.getByRole('button', { name: 'TIẾP TỤC' }).click();
  await page.getByTestId('__disbursementType__').click();
  await page.getByRole('radio', { name: 'Nhận tiền mặt', exact: true }).click();
  await page.getByRole('button', { name: 'Xác nhận', exact: true }).click();
  await consentByHand(app);
  await signContract(app, 1);
  await page.getByRole('heading', { name: /Cảm ơn bạn đã tin tưởng/ }).waitFor();
  // Kept from the page of thanks, because home must show this very number after the way back.
  const contract = await page.getByText(/^36\d+$/).textContent();
  // Many go on by the button, and some leave here.
  await page.goBack();
  // The same text may stand in several places, some of them hidden, so the first visible one will
  // do.
  await page.getByText(`Số hợp đồng ${contract}`).filter({ visible: true }).first().waitFor();
  // `count` doesn't wait, so it is asked again until the call to sign has gone from home.
  await expect.poll(() => page.getByRole('button', { name: pendingAction }).count()).toBe(0);
});

test('a link leads to the contract that waits, and once it is signed, to what comes next', async () => {
  const app = await openHomeOf('every product');
  // Each restart gives a new page and asks for the password again. Callers must go on with the
  // page returned here, which is why `signContract` gets it in place of the one in `app`.
  const openLink = async () => {
    const page = await app.restart('/signContract');
    await page.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
    await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
    return page;
  };
  const hearThanks = (page: Page) => page.getByRole('heading', { name: /Cảm ơn bạn đã tin tưởng/ }).waitFor();
  const page = await openLink();
  await signContract({ ...app, page });
  await hearThanks(page);
  // Who closes the app before they have read it is told once more, above what comes next.
  await page.waitForTimeout(4000);
  // The same link as before, but the contract is signed now, so it leads to the thanks instead of
  // a signature.
  await hearThanks(await openLink());
});

/** Before she can sign, she takes new pictures of her identity card. */
async function openNewPictures() {
  showFaceToCamera();
  const app = await openHomeOf('every product', {
    prepare: async ({ context, control }) => {
      await context.grantPermissions(['camera']);
      await control('PATCH', 'accounts/lan.trinh03', { mustRenewPictures: true });
      // Which documents count elsewhere has nothing to do with it.
      const path = '/biometric-variable/v1/selection/documents';
      await control('POST', 'faults', { path, times: 9, status: 500 });
    },
  });
  const { page } = app;
  await page.getByRole('button', { name: pendingAction }).click();
  await page.getByRole('button', { name: 'Thêm chi tiết' }).click();
  await page.getByRole('button', { name: 'Chụp ảnh' }).click();
  return app;
}

test('whoever must take new pictures of their card signs after that', async () => {
  const { page } = await openNewPictures();
  await photographCard(page);
  await page.getByText('CMND/ CCCD của bạn đã được cung cấp').waitFor();
  await page.getByRole('button', { name: 'Tiếp tục' }).click();
  await page.getByRole('heading', { name: /Bạn đã được duyệt/ }).waitFor();
});

test('a contract that the lender cancels meanwhile is signed by nobody', async () => {
  const { page, control } = await openNewPictures();
  // The loans vanish after she has set out to take pictures and before they are taken, so the app
  // learns of it only on the way.
  await control('PATCH', 'accounts/lan.trinh03', { loans: [] });
  await photographCard(page);
  await press(page, 'Đã hiểu');
  await page.getByRole('heading', { name: 'Rất tiếc, hồ sơ của bạn đã bị hủy.' }).waitFor();
  await page.getByRole('button', { name: 'Đi tới trang chủ' }).click();
  await page.getByRole('tab', { name: 'Trang chủ', selected: true }).waitFor();
});

test('who lacks papers hears which shop to go to, and signs after that', async () => {
  const { page, control } = await openHomeOf('contract to sign', {
    // This `control` is the one handed to `prepare`; the one outside doesn't exist until the home
    // is open.
    prepare: ({ control }) => control('PUT', 'flags/us_66940_pos_check_pick_up', { enabled: true }),
  });
  await page.getByRole('button', { name: pendingAction }).click();
  await page.getByText(/Điểm giới thiệu Bến Thành/).waitFor();
  // Nothing is touched after the 61 seconds are added: the page has to find out by itself that she
  // can sign now.
  await control('POST', 'clock', { advanceSeconds: 61 });
  await page.getByRole('heading', { name: /Bạn đã được duyệt/ }).waitFor();
});
