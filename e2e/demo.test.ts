/*
 * Edits the same kind of entry twice through one helper, first the single one and then one from a
 * list, and looks for the new number on the page behind each time.
 */
import { it } from 'vitest';
import { openHomeOf } from './openHome.ts';
import { part, press } from './press.ts';

it('staff find the developers’ menu, and the sample keeps what is entered', async () => {
  const { page } = await openHomeOf('an insider');
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await press(page, 'Demo');
  const change = async (phoneNumber: string) => {
    await page.getByTestId('__goldenFooViewScreenAppBarItemEdit__').click();
    const field = page.getByRole('textbox', { name: 'Số điện thoại' });
    // Too short a number comes first: its refusal must close by the dialog's button and leave the
    // field ready for the right one.
    await field.fill('12');
    await press(page, 'Xác nhận');
    await page.getByRole('dialog').getByRole('button').click();
    await field.fill(phoneNumber);
    await press(page, 'Xác nhận');
    await part(page, '__goldenFooViewScreenFooView__').getByText(phoneNumber).waitFor();
    await page.goBack();
  };
  await page.getByTestId('__DemoScreenGoldenFooView__').click();
  await change('0912345678');
  // The one above is the device's, those of the list are the back-end's.
  await press(page, 'Golden Foo List');
  await press(page, /0912345672/);
  await change('0987654321');
  // The list must show the change without being loaded anew by hand.
  await part(page, '__goldenFooListScreen__').getByText('0987654321').waitFor();
});
