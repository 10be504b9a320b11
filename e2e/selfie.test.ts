/*
 * Browser tests of taking a picture with the camera: first on a page that offers the cameras
 * alone, then within a loan application, and last where a new phone is signed in. Where a picture
 * is to be taken, the test settles what the camera shows before it opens the app. From there it
 * presses what a customer would see, while `control` plants failures by path and reads back the
 * requests that came in. The application tests share small steps that build on each other: open
 * the application, open the selfie, accept the picture.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectSignedIn, hands, oldPassword } from './accountSteps.ts';
import { openPart } from './applicationSteps.ts';
import { showFaceToCamera, showToCamera } from './camera.ts';
import { openApp } from './openApp.ts';
import { openCameras } from './openCameras.ts';
import { openHomeOf } from './openHome.ts';

const upload = '/biometric-selfie/v2/application/image';

test('a selfie that the lender refuses is taken again by itself, and accepted', async () => {
  showFaceToCamera();
  const { page, control } = await openCameras();
  const body = { code: '422', message: 'Ảnh quá tối', error: true };
  // One planted answer is enough for one refusal: the first upload meets the 422 and the second
  // goes through. The message in the body is the very text that the page is expected to show.
  await control('POST', 'faults', { path: upload, times: 1, status: 422, body });
  await page.getByRole('button', { name: 'Passive Liveness' }).click();
  await page.getByRole('button', { name: 'Chụp ảnh', exact: true }).click();
  await page.getByRole('button', { name: 'Xác nhận' }).click();
  await page.getByText('Ảnh quá tối').waitFor();
  await page.getByRole('button', { name: 'Thử lại' }).click();
  // Nothing presses "Chụp ảnh" again after "Thử lại", so this button can only be reached if the
  // new picture comes about by itself.
  await page.getByRole('button', { name: 'Xác nhận' }).click();
  await page.getByText(/"uuid":/).waitFor();
  const calls = (await control('GET', 'requests')) as readonly { path: string; malformed?: string }[];
  // The list pins two things at once: exactly two uploads, the refused one and the accepted one,
  // and no `malformed` note on either.
  expect(calls.filter(({ path }) => path === upload).map(({ malformed }) => malformed)).toEqual([
    undefined,
    undefined,
  ]);
});

test('both sides of a document are photographed, each looked at before the next', async () => {
  showFaceToCamera();
  const { page } = await openCameras();
  await page.getByRole('button', { name: 'Document Camera' }).click();
  // The name of the side is awaited before the shutter is pressed, so the second round cannot go
  // ahead on the screen of the first.
  for (const side of ['Front', 'Back']) {
    await page.getByText(side, { exact: true }).waitFor();
    // Without `exact` the name would also match "CHỤP LẠI", since names are otherwise compared by
    // part and without regard to case.
    await page.getByRole('button', { name: 'CHỤP', exact: true }).click();
    await page.getByRole('button', { name: 'CHỤP LẠI' }).waitFor();
    await page.getByTestId('camera_confirm_button').click();
  }
  await page.getByText('2 pictures').waitFor();
});

test('whoever refuses the camera hears why it is needed, and can think again', async () => {
  const { page } = await openCameras({ isAllowed: false });
  await page.getByRole('button', { name: 'Passive Liveness' }).click();
  await page.getByRole('button', { name: 'Chụp ảnh', exact: true }).click();
  await page.getByText('Cho phép kết nối máy ảnh để chụp ảnh chân dung').waitFor();
  await page.getByText(/không hỏi, hãy cho phép máy ảnh trong cài đặt trang/).waitFor();
  await page.getByRole('button', { name: 'Ok' }).click();
  // The button that asked for the camera is back, so the customer can start over after the
  // refusal.
  await page.getByRole('button', { name: 'Chụp ảnh', exact: true }).waitFor();
});

test('whose face the camera does not find reads what is wrong, and presses the shutter', async () => {
  showToCamera('nobody');
  const { page } = await openCameras();
  await page.getByRole('button', { name: 'Passive Liveness' }).click();
  await page.getByRole('button', { name: 'Chụp ảnh', exact: true }).click();
  await page.getByText(/^Chưa thấy khuôn mặt của bạn/).waitFor();
  // With a face in view the first test never needs this button; with nobody in view the picture is
  // taken by hand.
  await page.getByTestId('__faceCaptureButton__').click();
  await page.getByRole('button', { name: 'Xác nhận' }).click();
  const selfie = await page.getByText(/"uuid":/).innerText();
  // A score that is missing and a score that is null both pass. A score of 0 would not, since `??`
  // replaces only null and undefined.
  expect(JSON.parse(selfie).passiveLivenessScore ?? null).toBeNull();
});

async function openApplicant() {
  showFaceToCamera();
  // The permission is granted while the app is being prepared, so no later step has to deal with a
  // refusal.
  return openHomeOf('loan application with all that any market asks', {
    prepare: ({ context }) => context.grantPermissions(['camera']),
  });
}
const openApplication = (app: Page) => app.getByRole('button', { name: /Hoàn thành ngay hồ sơ vay/ }).click();
/**
 * The page is a parameter because a restart yields a new one. If the second click opened a second
 * camera page, two "Chụp ảnh" buttons would match and the strict locator would fail.
 */
async function openSelfie(app: Page) {
  // Twice, as impatient customers do.
  await app.getByTestId('__selfieEditButton__').dblclick();
  await app.getByRole('button', { name: 'Chụp ảnh', exact: true }).click();
}
const acceptPicture = (app: Page) => app.getByRole('button', { name: 'Dùng ảnh này' }).click();

test('a selfie joins the application in spite of failures, and need not be taken again after a restart', async () => {
  const { page, control, restart } = await openApplicant();
  // Arms a single 500 for the path, so it has to be called before the step that is meant to fail;
  // the attempt after that succeeds.
  const failOnce = (path: string) => control('POST', 'faults', { path, times: 1, status: 500 });
  await openApplication(page);
  await openSelfie(page);
  await failOnce(upload);
  await acceptPicture(page);
  await page.getByRole('button', { name: 'Thử lại' }).click();
  // The upload is left alone this time and what follows it fails, which parts a picture that was
  // not sent from one that was sent but not yet joined to the application.
  await failOnce('/v2/multiworkflow/*');
  await acceptPicture(page);
  await page.getByText('Không thành công, vui lòng thử lại').waitFor();
  await page.getByRole('button', { name: 'Xác nhận' }).click();
  await page.getByText('Kiểm tra lại hồ sơ').waitFor();
  await page.getByRole('img', { name: 'Ảnh chụp khuôn mặt' }).waitFor();

  const later = await restart();
  // The restarted app asks for the password alone, so no phone number is typed here.
  await later.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await later.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
  await openApplication(later);
  await openSelfie(later);
  await acceptPicture(later);
  await later.getByRole('img', { name: 'Ảnh chụp khuôn mặt' }).waitFor();
  const calls = (await control('GET', 'requests')) as readonly { path: string }[];
  // One upload met the 500 and one went through. Neither the later failure nor the restart may add
  // a third.
  expect(calls.filter(({ path }) => path === upload)).toHaveLength(2);
});

test('a selfie that has grown too old is taken anew, and keeps no other part from being saved', async () => {
  const { page, control } = await openApplicant();
  const picture = page.getByRole('img', { name: 'Ảnh chụp khuôn mặt' });
  await openApplication(page);
  await openSelfie(page);
  await acceptPicture(page);
  await picture.waitFor();
  // A planted answer need not be an error: this one has status 200 and says that the selfie must
  // be retaken, for the next two times that the app asks.
  const tooOld = { path: '/biometric-selfie/validate', times: 2, status: 200, body: { isRetake: true } };
  await control('POST', 'faults', tooOld);
  // The application is left and opened again so that it checks the selfie anew; the picture shown
  // before must then disappear.
  await page.goBack();
  await openApplication(page);
  await picture.waitFor({ state: 'detached' });

  // Another part is filled in and saved while the selfie is still missing, and only afterwards is
  // the selfie taken.
  await openPart(page, 'Mục đích vay');
  await page.getByRole('radio', { name: 'Giáo dục', exact: true }).click();
  await page.getByRole('button', { name: 'Xác nhận' }).click();
  await page.getByText('Giáo dục', { exact: true }).waitFor();
  await openSelfie(page);
  await acceptPicture(page);
  await picture.waitFor();
});

test('a new phone is proven by a selfie, unless the customer turns back before the camera', async () => {
  showFaceToCamera();
  const app = await openApp({
    prepare: async ({ context, control }) => {
      await context.grantPermissions(['camera']);
      await control('PUT', 'flags/f_85614_onboarding_v4', { enabled: true });
    },
  });
  const { press, type, typeSentCode, signIn } = hands(app);
  await press('Đăng nhập');
  await type('Số điện thoại', '0900000020');
  await press('Xác nhận');
  await typeSentCode();
  await app.page.getByRole('button', { name: 'Chụp ảnh', exact: true }).waitFor();
  // Turning back leads to the phone number, which is still filled in: only the confirmation and a
  // newly sent code are needed to reach the camera again.
  await app.page.goBack();
  await press('Xác nhận');
  await typeSentCode();
  await press('Chụp ảnh');
  await press('Xác nhận');
  await signIn(oldPassword);
  await expectSignedIn(app.page);
});
