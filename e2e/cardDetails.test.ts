/*
 * Photographs an identity card, corrects by hand what was read from it, and compares the JSON that
 * the screen gives back at the end. The steps build on each other: first number and name, then the
 * address lists, where each choice depends on the one before, and last a save that fails before it
 * succeeds. Nothing is typed again after the failure, so the result also shows that the entries
 * outlived it.
 */
import { expect, test } from 'vitest';
import { showFaceToCamera } from './camera.ts';
import { openCameras } from './openCameras.ts';
import { chooseCard, photographCard } from './photographCard.ts';

test('a card is corrected by hand, with an address from the official lists', async () => {
  showFaceToCamera();
  const { page, control } = await openCameras({ situation: 'every product' });
  await page.getByRole('button', { name: 'id card details screen' }).click();
  await chooseCard(page);
  await photographCard(page);
  const field = (name: string) => page.getByTestId(`__idCardDetailVnInputText${name}__`).locator('input');
  const choose = async (name: string, place: string) => {
    await field(name).click();
    await page.getByTestId('__idCardAddressDropdownItem__').filter({ hasText: place }).click();
  };
  const confirm = page.getByTestId('__idCardDetailCoreConfirmButton__');
  await field('IdNumber').fill('0791880000');
  await field('FirstStreetName').fill('Đồng Khởi');
  expect(await confirm.isDisabled()).toBe(true);
  // Typed with spaces, as on a card; the result holds the twelve digits without them. The curly
  // apostrophe in the name likewise comes back straight.
  await field('IdNumber').fill('079 188 000 004');
  await field('FullName').fill('H’Hen Niê');

  expect(await field('SecondDistrict').isDisabled()).toBe(true);
  await choose('SecondRegion', 'Thành phố Hồ Chí Minh');
  await choose('SecondDistrict', 'Quận 1');
  await choose('SecondWard', 'Phường Bến Nghé');
  // Another region empties the ward, which belonged to the first one. District and ward are
  // therefore chosen again below.
  await choose('SecondRegion', 'Hà Nội');
  expect(await field('SecondWard').inputValue()).toBe('');
  await choose('SecondDistrict', 'Quận Ba Đình');
  await choose('SecondWard', 'Phường Phúc Xá');
  await field('SecondHouseNumber').fill('12/3');
  await field('SecondStreetName').fill('Phúc Xá');

  const update = '/biometric-document/v1/ocr/document-process/update/*';
  // Up to nine requests fail, so that a few repeated attempts would not get through before the
  // message shows; the DELETE lifts what is left.
  await control('POST', 'faults', { path: update, times: 9, status: 500 });
  await confirm.click();
  await page.getByText('Không thành công, vui lòng thử lại').waitFor();
  await control('DELETE', 'faults');
  await confirm.click();
  const result = await page.getByText(/"idNumber":/).innerText();
  expect(JSON.parse(result)).toMatchObject({
    idNumber: '079188000004',
    fullName: "H'Hen Niê",
    firstAddress: { streetName: 'Đồng Khởi' },
    secondAddress: { region: { value: 'Hà Nội' }, ward: { value: 'Phường Phúc Xá' }, houseNumber: '12/3' },
  });
});
