import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { showFaceToCamera } from './camera.ts';
import { openCameras } from './openCameras.ts';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Up to what was read from both sides. */
async function photographCard() {
  showFaceToCamera();
  const app = await openCameras({ situation: 'every product' });
  const { page } = app;
  await press(page, 'id card details screen');
  await page.getByText('Căn cước công dân').click();
  await press(page, 'Xác nhận');
  await press(page, 'Chụp ảnh');
  for (let side = 0; side < 2; side++) {
    await press(page, 'Chụp');
    await page.getByTestId('__idCardPreviewConfirmButton__').click();
  }
  await page.getByTestId('__idCardCoreScreen__').waitFor();
  return app;
}

test('a card is corrected by hand, with an address from the official lists', async () => {
  const { page, control } = await photographCard();
  const field = (name: string) => page.getByTestId(`__idCardDetailVnInputText${name}__`).locator('input');
  const choose = async (name: string, place: string) => {
    await field(name).click();
    await page.getByTestId('__idCardAddressDropdownItem__').filter({ hasText: place }).click();
  };
  const confirm = page.getByTestId('__idCardDetailCoreConfirmButton__');
  await field('IdNumber').fill('0791880000');
  await field('FirstStreetName').fill('Đồng Khởi');
  expect(await confirm.isDisabled()).toBe(true);
  await field('IdNumber').fill('079188000004');

  expect(await field('SecondDistrict').isDisabled()).toBe(true);
  await choose('SecondRegion', 'Thành phố Hồ Chí Minh');
  await choose('SecondDistrict', 'Quận 1');
  await choose('SecondWard', 'Phường Bến Nghé');
  await choose('SecondRegion', 'Hà Nội');
  expect(await field('SecondWard').inputValue()).toBe('');
  await choose('SecondDistrict', 'Quận Ba Đình');
  await choose('SecondWard', 'Phường Phúc Xá');
  await field('SecondHouseNumber').fill('12/3');
  await field('SecondStreetName').fill('Phúc Xá');

  const update = '/biometric-document/v1/ocr/document-process/update/*';
  await control('POST', 'faults', { path: update, times: 9, status: 500 });
  await confirm.click();
  await page.getByText('Không thành công, vui lòng thử lại').waitFor();
  await control('DELETE', 'faults');
  await confirm.click();
  const result = await page.getByText(/"idNumber":/).innerText();
  expect(JSON.parse(result)).toMatchObject({
    idNumber: '079188000004',
    firstAddress: { streetName: 'Đồng Khởi' },
    secondAddress: { region: { value: 'Hà Nội' }, ward: { value: 'Phường Phúc Xá' }, houseNumber: '12/3' },
  });
});
