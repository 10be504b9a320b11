/*
 * Takes a loan application through the one step it still lacks, the identity card, while saves
 * fail, the app restarts, or the pictures are too old, unreadable or of an expired card.
 * `openCardStep` prepares camera, permission and flags and opens the application; the tests then
 * photograph the card, and where it could be read `confirmCard` completes its details.
 * `numberAtCardService` looks up in the back-end's requests which card number was sent last. After
 * a restart the password comes first, and the application is opened anew.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { showFaceToCamera } from './camera.ts';
import type { OpenApp } from './openApp.ts';
import { openHomeOf } from './openHome.ts';
import { photographCard } from './photographCard.ts';
import { press } from './press.ts';

const openApplication = (page: Page) => press(page, /Hoàn thành ngay hồ sơ vay/);
const submit = (page: Page) => page.getByRole('button', { name: 'Nộp hồ sơ' });
const details = (page: Page) => page.getByTestId('__idCardCoreScreen__');

/** The application of somebody who has told everything but who they are. */
async function openCardStep(flags: Readonly<Record<string, boolean>> = {}) {
  // Comes before everything else, because the browser plays the film from the next opening of the
  // camera on.
  showFaceToCamera();
  const app = await openHomeOf('loan application that lacks an identity card', {
    prepare: async ({ context, control }) => {
      // Given beforehand, since nobody is there to answer the browser's question.
      await context.grantPermissions(['camera']);
      for (const [name, enabled] of Object.entries(flags)) await control('PUT', `flags/${name}`, { enabled });
    },
  });
  await openApplication(app.page);
  return app;
}

/** By the last correction that reached it. */
async function numberAtCardService({ control }: OpenApp): Promise<string | undefined> {
  const requests = (await control('GET', 'requests')) as readonly { path: string; body?: string }[];
  const last = requests.findLast(({ path }) => path.includes('/document-process/update/'));
  // Without any correction yet, the body falls back to '{}' and the result is undefined rather
  // than an error, so a poll can go on asking.
  return JSON.parse(last?.body ?? '{}').idNumber;
}

async function confirmCard(page: Page) {
  // The street is filled in by hand and the first choice about the same address is taken;
  // confirming comes after both.
  await page.getByTestId('__idCardDetailVnInputTextFirstStreetName__').locator('input').fill('Lê Lợi');
  await page.getByTestId('__RadioRowIsSameAddressFirstChoice__').click();
  await press(page, 'Xác nhận');
}

test('a card outlives a lost connection and a restart, and before the contract new pictures do', async () => {
  const app = await openCardStep();
  const { page, control, restart } = app;
  await press(page, 'Chỉnh sửa');
  await press(page, 'Chụp ảnh');
  await photographCard(page);
  const save = '/v2/multiworkflow/loan-unified/update';
  // Only the path that saves the application fails, so the card has been read and confirmed by the
  // time the message appears.
  await control('POST', 'faults', { path: save, times: 9, status: 500 });
  await confirmCard(page);
  const failure = page.getByText('Không thành công, vui lòng thử lại');
  await failure.waitFor();
  // The masked number still stands after the failed save, so confirming again below needs no new
  // pictures.
  await page.getByText('*********017').waitFor();
  await control('DELETE', 'faults');
  await press(page, 'Xác nhận');
  await submit(page).waitFor();
  // It would stand for four seconds.
  await failure.waitFor({ state: 'hidden', timeout: 1000 });

  const later = await restart();
  // `restart` hands back a new page. From here on the steps use that one instead of `page`.
  await later.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await press(later, 'Đăng nhập');
  await openApplication(later);
  await press(later, 'Chỉnh sửa');
  // Confirmed without photographing again: what the first session learned of the card is still
  // there after the restart.
  await press(later, 'Xác nhận');
  await later.getByText('Cập nhật thành công').waitFor();
  // Only the street comes from what this test typed, in `confirmCard`; it enters no other part of
  // the address.
  const address = '12 Lê Lợi, Phường Bến Thành, Quận 1, Thành phố Hồ Chí Minh';
  await later.getByText(address, { exact: true }).first().waitFor();

  const number = later.getByTestId('__idCardDetailVnInputTextIdNumber__').locator('input');
  await press(later, 'Chỉnh sửa');
  // Remembered before it is overwritten, to compare with what the card service holds at the end.
  const known = await number.inputValue();
  await number.fill('000000000000');
  await press(later, 'Xác nhận');
  await later.getByText('Không tìm thấy số căn cước này').waitFor();
  await later.goBack();
  await press(later, 'Rời khỏi');
  await later.getByText(address, { exact: true }).first().waitFor();
  // The refused zeros may have been the last correction sent. After leaving, the last one has to
  // carry the old number, and polling gives the app time to send it.
  await expect.poll(() => numberAtCardService(app)).toBe(known);

  // Moves the application to another step at the back-end while the page still shows the earlier
  // one. Handing it in then brings a message, and after that the card is photographed anew.
  await control('PUT', 'applications/bao.dinh17', { step: 'accountVerification' });
  await submit(later).click();
  await press(later, 'Đã hiểu');
  await press(later, 'Thêm chi tiết');
  await press(later, 'Chụp ảnh');
  await photographCard(later);
  await later.getByText('CMND/ CCCD của bạn đã được cung cấp').waitFor();
  expect(await later.getByRole('button', { name: 'Tiếp tục' }).isEnabled()).toBe(true);
});

test('a card whose pictures have grown too old is photographed anew, however late the lender says so', async () => {
  const { page, control, restart } = await openCardStep();
  // Ends only once the application can be seen with its submit button, so a restart right after it
  // does not cut off the saving.
  const photograph = async (app: Page) => {
    await press(app, 'Chỉnh sửa');
    await press(app, 'Chụp ảnh');
    await photographCard(app);
    await confirmCard(app);
    await submit(app).waitFor();
  };
  await photograph(page);
  const path = '/biometric-document/v2/ocr/document-process/validate/*';
  // The verdict that the pictures are not valid takes three seconds, so after the restart it can
  // arrive when the application is already on the screen.
  await control('POST', 'faults', { path, delay: 3000, status: 200, body: { valid: false } });

  const later = await restart();
  await later.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await press(later, 'Đăng nhập');
  await openApplication(later);
  await photograph(later);
  await submit(later).click();
  await press(later, 'Đã hiểu');
});

test('a card that can not be read is refused until the limit, and then filled in by hand', async () => {
  const { page, control } = await openCardStep();
  await control('PUT', 'cards', { problem: 'unreadable' });
  await press(page, 'Chỉnh sửa');
  await press(page, 'Chụp ảnh');
  // Two pictures are refused with another try offered. The third, of the same unreadable card,
  // leads to the details instead.
  for (let refusals = 0; refusals < 2; refusals++) {
    await photographCard(page);
    await page.getByText('Ảnh mặt sau bị mờ, vui lòng chụp lại').waitFor();
    await press(page, 'Thử lại');
  }
  await photographCard(page);
  await details(page).waitFor();
  // Nothing was filled in by hand yet, so the card can't be confirmed.
  expect(await page.getByRole('button', { name: 'Xác nhận' }).isDisabled()).toBe(true);
});

test('the lender can go back to the classic way, in which a card must say when it expires', async () => {
  // Switches the flag off for this test alone; the others pass no flags and leave it as it is.
  const { page, control } = await openCardStep({ us_78307_unified_package_vn: false });
  await control('PUT', 'cards', { problem: 'expired' });
  // It knows by itself which card is meant.
  const path = '/biometric-variable/v1/selection/documents';
  // This service fails here, so getting as far as the photographs shows that the classic way does
  // without it.
  await control('POST', 'faults', { path, times: 9, status: 500 });
  await press(page, 'Chỉnh sửa');
  await press(page, 'Chụp ảnh');
  await photographCard(page);
  await page.getByText('Căn cước của bạn đã hết hạn').waitFor();
  // An empty object takes the problem away, and the same steps then lead on to the address.
  await control('PUT', 'cards', {});
  await press(page, 'Thử lại');
  await photographCard(page);
  await page.getByText('Vui lòng nhập địa chỉ giống trên CCCD/CMND của bạn').waitFor();
  await confirmCard(page);
  await submit(page).waitFor();
  await press(page, 'Chỉnh sửa');
  await details(page).waitFor();
  // Read after saving and opening again, so the date was kept with the card. Day and month are
  // compared, the year may be any.
  expect(await page.getByLabel('Ngày hết hạn').inputValue()).toMatch(/^10\/05\//);
});
