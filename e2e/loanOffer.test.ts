/*
 * Tries out the loan calculator and the offers around it: amount, insurance, bundles, expiry and
 * the card. openOffer puts the application at a step, ages it by moving the back-end's clock and
 * opens it from home; it hands back the button to go on and a way to raise the amount. The tests
 * change the offer on screen and go on to the review of the application, which shows that the
 * offer was accepted.
 */
import { expect, test } from 'vitest';
import { openHomeOf } from './openHome.ts';

/** The calculator of a customer whose application is at its beginning. */
async function openOffer(step = 'loanOffer', secondsAgo = 0) {
  const app = await openHomeOf('loan application begun');
  const { page } = app;
  await app.control('PUT', 'applications/linh.phan11', { step });
  // Comes after the step is set, so that the offer ages with the clock.
  await app.control('POST', 'clock', { advanceSeconds: secondsAgo });
  await page.getByRole('button', { name: /Hoàn thành ngay hồ sơ vay/ }).click();
  await page.getByTestId('__productOfferDetailPage__').waitFor();
  const confirm = page.getByTestId('__continueButton__');
  // Each press adds 1.000.000 ₫ to the amount, which starts at 20.000.000.
  const raise = () => page.getByTestId('__inputCalculatorIncreseButton__').click();
  return { ...app, confirm, raise };
}

test('a customer changes the loan without a connection, tries again, and the lender has what was on screen', async () => {
  const { page, confirm, raise } = await openOffer();
  await page.getByText('2.106.667 ₫/tháng').waitFor();
  await page.context().setOffline(true);
  await raise();
  // The instalment for the new amount is not known yet, so the customer must not be able to go on
  // with the old one.
  expect(await confirm.isDisabled()).toBe(true);
  await page.getByRole('heading', { name: 'Có vẻ bạn đang ngoại tuyến' }).waitFor();
  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Thử lại' }).click();
  await page.getByText('2.212.000 ₫/tháng').waitFor();

  await page.getByTestId('__vashoco__').getByRole('checkbox').click();
  // Ticking the insurance is not enough: it has to be confirmed separately. After that the
  // instalment rises by 25.000, from 2.212.000 to 2.237.000 ₫.
  await page.getByText('Vui lòng xác nhận bảo hiểm đã chọn để tiếp tục.').waitFor();
  await page.getByTestId('__vasAgree__').click();
  await page.getByText('2.237.000 ₫/tháng').waitFor();
  await confirm.click();
  await page.getByRole('heading', { name: 'Kiểm tra lại hồ sơ' }).waitFor();
  await page.getByRole('button', { name: 'Quay lại' }).click();
  await page.getByText('2.237.000 ₫/tháng').waitFor();
  // textContent returns the no-break space as it is, whereas getByText treats it like any other
  // space. That is why it is spelled out here.
  expect(await page.getByTestId('__inputCalculatorValueText__').textContent()).toBe('21.000.000\u00a0₫');

  // Whoever chooses and turns back at once finds the choice later.
  await raise();
  // Leaves without waiting for the new instalment. The raised amount, 22.000.000, has to be kept
  // all the same.
  await page.goBack();
  await page.getByRole('button', { name: /Hoàn thành ngay hồ sơ vay/ }).click();
  await page.getByText('22.000.000').first().waitFor();
});

test('whoever declines a bundle is offered a smaller one, and goes on with it', async () => {
  const { page, confirm, raise } = await openOffer();
  // Five presses lead from 20.000.000 to 25.000.000 ₫. They are awaited one by one, so that none
  // is made before the one before it.
  for (let count = 0; count < 5; count++) await raise();
  await page.getByTestId('__vasnorvik__').waitFor();
  await confirm.click();
  // The loan alone would cost 2.083.333 + 550.000 = 2.633.333 a month, so this figure includes
  // 59.000 on top.
  await page.getByText('2.692.333 ₫/tháng').waitFor();
  await page.getByRole('button', { name: 'Chọn Gói Bảo vệ sức khỏe' }).click();
  await page.getByRole('heading', { name: 'Kiểm tra lại hồ sơ' }).waitFor();
});

test('an offer that has expired gives way to another', async () => {
  // 25 hours are 90.000 seconds, which is enough for the offer to expire.
  const { page, confirm } = await openOffer('loanOffer', 25 * 60 * 60);
  await page.getByTestId('__expiredOfferButton__').click();
  // The dialog has to be gone before the button behind it can be clicked.
  await page.getByTestId('__expiredOfferDialog__').waitFor({ state: 'detached' });
  await confirm.click();
  await page.getByRole('heading', { name: 'Kiểm tra lại hồ sơ' }).waitFor();
});

test('whoever is offered a card says where it shall go', async () => {
  const { page, confirm } = await openOffer('cardOffer');
  await page.getByText('Hạn mức thẻ của bạn là 20.000.000 ₫').waitFor();
  // Matches the button while it is not pressed, so the click chooses the shop and cannot undo a
  // choice.
  await page.getByRole('button', { name: /Nhận trực tiếp tại cửa hàng/, pressed: false }).click();
  await confirm.click();
  await page.getByRole('heading', { name: 'Kiểm tra lại hồ sơ' }).waitFor();
});
