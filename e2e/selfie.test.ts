import { expect, test } from 'vitest';
import { showFaceToCamera } from './camera.ts';
import { openHome } from './openHome.ts';

const upload = '/biometric-selfie/v2/application/image';

/** By the developers' menu, which a swipe across the top opens. */
async function openCameras(isAllowed: boolean) {
  const app = await openHome({
    prepare: async ({ context, control }) => {
      if (isAllowed) await context.grantPermissions(['camera']);
      await control('PUT', 'flags/f_811_profile_development_menu', { enabled: true });
    },
  });
  const { mouse } = app.page;
  await mouse.move(30, 40);
  await mouse.down();
  await mouse.move(350, 40, { steps: 5 });
  await mouse.up();
  await app.page.getByText('Innovatrics Demo').click();
  return app;
}

test('a selfie that the lender refuses is taken again by itself, and accepted', async () => {
  showFaceToCamera();
  const { page, control } = await openCameras(true);
  const body = { code: '422', message: 'Ảnh quá tối', error: true };
  await control('POST', 'faults', { path: upload, times: 1, status: 422, body });
  await page.getByRole('button', { name: 'Passive Liveness' }).click();
  await page.getByRole('button', { name: 'Chụp ảnh', exact: true }).click();
  await page.getByRole('button', { name: 'Xác nhận' }).click();
  await page.getByText('Ảnh quá tối').waitFor();
  await page.getByRole('button', { name: 'Thử lại' }).click();
  await page.getByRole('button', { name: 'Xác nhận' }).click();
  await page.getByText(/"uuid":/).waitFor();
  const calls = (await control('GET', 'requests')) as readonly { path: string; malformed?: string }[];
  expect(calls.filter(({ path }) => path === upload).map(({ malformed }) => malformed)).toEqual([
    undefined,
    undefined,
  ]);
});

test('both sides of a document are photographed, each looked at before the next', async () => {
  showFaceToCamera();
  const { page } = await openCameras(true);
  await page.getByRole('button', { name: 'Document Camera' }).click();
  for (const side of ['Front', 'Back']) {
    await page.getByText(side, { exact: true }).waitFor();
    await page.getByRole('button', { name: 'Chụp', exact: true }).click();
    await page.getByRole('button', { name: 'Chụp lại' }).waitFor();
    await page.getByTestId('camera_confirm_button').click();
  }
  await page.getByText('2 pictures').waitFor();
});

test('whoever refuses the camera hears why it is needed', async () => {
  const { page } = await openCameras(false);
  await page.getByRole('button', { name: 'Passive Liveness' }).click();
  await page.getByRole('button', { name: 'Chụp ảnh', exact: true }).click();
  await page.getByText('Cho phép kết nối máy ảnh để chụp ảnh chân dung').waitFor();
  await page.getByRole('button', { name: 'Ok' }).click();
  await page.getByRole('button', { name: 'Passive Liveness' }).waitFor();
});
