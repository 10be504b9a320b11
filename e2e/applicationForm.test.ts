/*
 * Walks a loan application through its contacts: the first one gets the customer's own number, so
 * confirming is refused, and the corrected entry is then confirmed while the network is off. Only
 * the phone number is typed a second time, so the name found in the summary shows that both
 * setbacks left the other entries alone.
 */
import { expect, test } from 'vitest';
import { enterContact } from './applicationSteps.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

const ownPhone = '0900000011';

test('what the customer entered survives a refusal and a lost connection, and is handed in once complete', async () => {
  const { page } = await openHomeOf('loan application begun');
  await press(page, /Hoàn thành ngay hồ sơ vay/);
  const submit = page.getByRole('button', { name: 'Nộp hồ sơ' });
  await submit.waitFor();
  expect(await submit.isDisabled()).toBe(true);

  await press(page, 'Chỉnh sửa');
  await enterContact(page, 1, 'Mẹ', 'Trần Thị Mỹ', ownPhone);
  await enterContact(page, 2, 'Bạn bè', 'Lê Văn An', '0987654321');
  await press(page, 'Xác nhận');
  await page.getByText('Đây là số điện thoại của bạn').waitFor();

  await page.getByTestId('contact1').getByRole('textbox').nth(1).fill('0912345678');
  await page.context().setOffline(true);
  await press(page, 'Xác nhận');
  // The dialog must hold a single button, since a strict locator throws on two.
  const again = page.getByRole('dialog').getByRole('button');
  await again.waitFor();
  await page.context().setOffline(false);
  await again.click();

  await page.getByText('Trần Thị Mỹ').waitFor();
  await submit.click();
  await press(page, 'Đã hiểu');
});
