/*
 * Pays at a gateway that opens as a page of its own beside the app, so most steps go back and
 * forth between two pages of one browser context. The repayment screen is opened first, an amount
 * is chosen by dial or by text, and the gateway page then decides whether the payment succeeds or
 * is refused. What the app shows afterwards is compared with the requests that the back-end
 * recorded, since a second payment would not show on the screen. The tests share no state: each
 * opens its own home.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openHomeOf, unlock } from './openHome.ts';
import { leadToGateway, openDial } from './payAtGateway.ts';
import { press } from './press.ts';

const pellorCard = /6500022106001/;
const lumarLoan = /6400022106001/;

/** Pulls the knob along the ring, by degrees from the top. */
async function turnDial(page: Page, ...angles: readonly number[]): Promise<void> {
  // Just after a tap, the screen that it opened takes no other.
  await page.getByTestId('__dialKnob__').click({ trial: true });
  // Without a box all of these are 0, and the pointer would move around the corner of the window
  // instead of the dial.
  const { x = 0, y = 0, width = 0 } = (await page.getByTestId('__repaymentDial__').boundingBox()) ?? {};
  // Half the width serves for both directions, so the ring's centre must lie as far below the top
  // of the box as it lies from the left.
  const middle = width / 2;
  for (const [index, angle] of angles.entries()) {
    const radians = (angle * Math.PI) / 180;
    // 0 degrees is the top and angles grow clockwise: 90 gives sin 1 and cos 0, a point 108 pixels
    // right of the middle, and 180 gives one 108 below it.
    await page.mouse.move(x + middle + 108 * Math.sin(radians), y + middle - 108 * Math.cos(radians));
    // The button goes down after the first move, so the first angle has to be where the knob is
    // now. The later ones drag it.
    if (index === 0) await page.mouse.down();
  }
  await page.mouse.up();
}

const countPayments = async (control: (method: string, path: string) => Promise<unknown>) => {
  const requests = (await control('GET', 'requests')) as readonly { method: string; path: string }[];
  // Path and method must both match exactly, so reading a payment's state is not counted as
  // paying.
  return requests.filter(({ method, path }) => method === 'POST' && path === '/payments').length;
};

test('who turns the dial to the minimum pays exactly that, once, and can leave the next to the bank', async () => {
  const { page, control } = await openHomeOf('the products of India');
  await openDial(page, pellorCard);
  const chosen = () => page.getByRole('slider').getAttribute('aria-valuetext');
  const minimum = await chosen();
  // This also fails when the slider has no value text, so the amount looked for after the payment
  // is never an empty text.
  expect(minimum).toMatch(/\.\d\d$/);
  await turnDial(page, 90, 150, 210);
  await expect.poll(chosen).not.toBe(minimum);
  // Picks the knob up at 210, where the first drag left it, and lets go at 92, two degrees from
  // where that drag began. The dial must still settle on the exact minimum, decimals included.
  await turnDial(page, 210, 150, 92);
  await expect.poll(chosen).toBe(minimum);

  await press(await leadToGateway(page), 'Thanh toán');
  await page.getByText('Thanh toán thành công!').waitFor();
  await page
    .getByText(minimum ?? '')
    .last()
    .waitFor();
  await page.getByTestId('__setUpDirectDebitButton__').waitFor();
  expect(await countPayments(control)).toBe(1);
  await press(page, 'TRỞ VỀ TRANG CHỦ');
  await openDial(page, pellorCard);
  // With the minimum paid, the dial opened anew must propose something else.
  expect(await chosen()).not.toBe(minimum);
});

test('whoever left the gateway is told that nobody knows, and is asked before they pay again', async () => {
  const { page, control } = await openHomeOf('the products of India');
  await openDial(page, lumarLoan);
  await page.getByRole('textbox').fill('1500');
  const gateway = await leadToGateway(page);
  await page.getByRole('button', { name: 'Mở lại trang thanh toán' }).waitFor();
  await gateway.close();
  await page.goBack();
  await page.getByText('Chưa rõ yêu cầu đã được thực hiện hay chưa').waitFor();
  await press(page, 'Đã hiểu');
  await page.getByTestId('__payNowButtonKey__').click();
  await press(page, 'Đã hiểu');
  // The second tap on the pay button brought up a notice instead of a gateway. Closing that notice
  // must not have sent a payment, so there is still one.
  expect(await countPayments(control)).toBe(1);

  await page.getByTestId('__payNowButtonKey__').click();
  // The wait starts before the tap, as a page that opened earlier than the wait would be missed.
  const again = page.context().waitForEvent('page');
  await press(page, 'Gửi lại');
  await press(await again, 'Thẻ bị từ chối');
  await page.getByText('Thanh toán không thành công').waitFor();
  // For another try.
  await press(page, 'Quay lại');
  await page.getByText('Thanh toán không thành công').waitFor({ state: 'detached' });
  // The refused payment leaves the amount in place: 1500 typed comes back grouped, as 1,500.
  expect(await page.getByRole('textbox').inputValue()).toBe('1,500');
});

test('who has loaded the app anew while they paid reads that it went through', async () => {
  const { page } = await openHomeOf('the products of India');
  await openDial(page, lumarLoan);
  await page.getByRole('textbox').fill('1500');
  const gateway = await leadToGateway(page);
  // The reload comes before the payment, so whatever the app held in memory about it is gone when
  // the gateway reports success. The app is locked again too, hence the unlocking below.
  await page.reload();
  await press(gateway, 'Thanh toán');
  await unlock(page);
  await page.getByRole('dialog', { name: 'Yêu cầu của bạn đã được thực hiện' }).waitFor();
});

test('where loans are paid at the gateway, customers can pay more than is due', async () => {
  const { page } = await openHomeOf('one cash loan', {
    prepare: ({ control }) => control('PUT', 'flags/us_34025_new_repayment', { enabled: false }),
  });
  await press(page, /3402210045/);
  await press(page, 'Thanh toán');
  await press(page, 'Nhập số tiền khác');
  // An amount of 1000 is below what is due and brings a hint. The 2000000 that follows is above it
  // and must go through to the gateway.
  await page.getByRole('textbox').fill('1000');
  await page.getByText(/ít hơn số tiền đến hạn/).waitFor();
  await page.getByRole('textbox').fill('2000000');
  await press(page, 'XÁC NHẬN');
  const gateway = page.context().waitForEvent('page');
  await page.getByTestId('__payNowButtonKey__').click();
  await press(await gateway, 'Thanh toán');
  await page.getByText('2.000.000').waitFor();
  await press(page, 'TRỞ VỀ TRANG CHỦ');
});
