/*
 * Photographs an identity card, once as the way into an account and once with a card that can't be
 * read. The camera is given its picture before the app opens, and the back-end is told through the
 * control channel how to treat the account or the card. The screens then follow in a fixed order:
 * choosing the card, taking and accepting the pictures, and the form with the details.
 */
import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { expectSignedIn, hands, oldPassword } from './accountSteps.ts';
import { showFaceToCamera } from './camera.ts';
import { openApp } from './openApp.ts';
import { openCameras } from './openCameras.ts';
import { chooseCard, photographCard } from './photographCard.ts';

const takePicture = (page: Page) => page.getByRole('button', { name: 'CHỤP', exact: true }).click();
const acceptPicture = (page: Page) => page.getByRole('button', { name: 'Dùng ảnh này' }).click();

test('whoever is not found by their selfie signs in with their identity card', async () => {
  showFaceToCamera();
  const app = await openApp({
    prepare: async ({ context, control }) => {
      // Granted beforehand, so that no permission prompt of the browser stands in the way.
      await context.grantPermissions(['camera']);
      await control('PUT', 'flags/f_85614_onboarding_v4', { enabled: true });
      // This has to be the number that is typed below, or the account would not ask for documents.
      await control('PATCH', 'accounts/0900000020', { mustShowDocuments: true });
    },
  });
  const { page } = app;
  const { press, type, typeSentCode, signIn } = hands(app);
  await press('Đăng nhập');
  await type('Số điện thoại', '0900000020');
  await press('Xác nhận');
  await typeSentCode();
  await press('Chụp ảnh');
  await press('Xác nhận');
  await page.getByTestId('__selectableSelectableOptionType.identifyOption__').click();
  await page.getByTestId('__secondIdentifierCrossroadsConfirmButton__').click();

  await chooseCard(page);
  await photographCard(page);
  await page.getByTestId('__idCardDetailVnInputTextFirstStreetName__').locator('input').fill('Lê Lợi');
  await page.getByRole('radio', { name: 'Có' }).click();
  await press('Xác nhận');
  // The password from before still holds: showing the card has not replaced it.
  await signIn(oldPassword);
  await expectSignedIn(page);
});

test('a card that the lender can’t read is photographed again, until any reading will do', async () => {
  showFaceToCamera();
  const { page, control } = await openCameras({ situation: 'every product' });
  await page.getByRole('button', { name: 'id card details screen' }).click();
  await chooseCard(page);

  // This stays in force to the end of the test, so the reading accepted at last is no better than
  // those refused.
  await control('PUT', 'cards', { problem: 'unreadable' });
  await takePicture(page);
  await acceptPicture(page);
  await takePicture(page);
  // Cut after the picture is taken and before it is accepted, so that it is the sending that
  // fails.
  await page.context().setOffline(true);
  await acceptPicture(page);
  await page.getByText('Có vẻ bạn đang ngoại tuyến').waitFor();
  await page.context().setOffline(false);
  const tryAgain = page.getByRole('button', { name: 'Thử lại' });
  // Sends the picture already taken, as no new one is made before the answer about the blurred
  // back.
  await tryAgain.click();
  // Runs twice. The retry above brings the first refusal, the first round's pictures the second,
  // and the second round's pictures are the third reading, which leads to the form. The attempt
  // without a connection does not use up any of them.
  for (let attempt = 1; attempt < 3; attempt++) {
    await page.getByText('Ảnh mặt sau bị mờ, vui lòng chụp lại').waitFor();
    await tryAgain.click();
    await photographCard(page);
  }
  await page.getByTestId('__idCardDetailVnInputTextIdNumber__').waitFor();
});
