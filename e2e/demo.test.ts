import { it } from 'vitest';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

it('staff find the developers’ menu, and the sample keeps what is entered', async () => {
  const { page } = await openHomeOf('an insider');
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await press(page, 'Demo');
  await page.getByTestId('__DemoScreenGoldenFooView__').click();
  await page.getByTestId('__goldenFooViewScreenAppBarItemEdit__').click();
  const phoneNumber = page.getByRole('textbox', { name: 'Số điện thoại' });
  await phoneNumber.fill('12');
  await press(page, 'Xác nhận');
  await page.getByRole('dialog').getByRole('button').click();
  await phoneNumber.fill('0912345678');
  await press(page, 'Xác nhận');
  await page.getByTestId('__goldenFooViewScreenFooView__').getByText('0912345678').waitFor();
});
