/*
 * Browser tests of buying vouchers, above all that nobody pays twice when answers are lost or
 * late. `openShop` leads into the shop and `openCheckout` from there to the pay button, while
 * `countPurchases` reads from the back-end's log how many orders were sent. `control` also plants
 * faults there, which has to happen before the tap whose request they are to meet.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { followLink } from './followLink.ts';
import type { OpenApp } from './openApp.ts';
import { openHomeOf, unlock } from './openHome.ts';
import { press } from './press.ts';

const coffee = '102';

/**
 * Narrowed to one element because Playwright refuses to click or wait for a locator that finds
 * several.
 */
const part = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true }).last();

async function openShop(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await part(page, '__vouchersRow__').click();
  // Whoever has bought one before gets to the shop at once.
  const proceed = part(page, '__evoucherIntroProceedButton__');
  // Waits for whichever of the two comes. Only then does `isVisible`, which answers at once, tell
  // them apart.
  await proceed.or(part(page, '__myVouchersRow__')).first().waitFor();
  if (await proceed.isVisible()) await proceed.click();
}

/** Up to the page on which a voucher is paid for. */
async function openCheckout(page: Page): Promise<void> {
  await openShop(page);
  await part(page, '__searchVouchersButton__').click();
  // Typed without accents, though the names in the shop have them: `Cà phê`.
  await page.getByRole('textbox').fill('ca phe');
  await part(page, `__voucher_${coffee}__`).click();
  await part(page, '__purchaseVoucherButton__').click();
  await part(page, '__payButton__').waitFor();
}

async function countPurchases({ control }: OpenApp): Promise<number> {
  const requests = (await control('GET', 'requests')) as readonly { method: string; path: string }[];
  // Counts the orders in the log, not the vouchers, so an order sent twice is seen even where the
  // page shows one voucher.
  return requests.filter(({ method, path }) => method === 'POST' && path === '/v1/vouchers/purchases').length;
}

test('a customer searches for a voucher, buys it with a double tap, and finds it once among theirs', async () => {
  const app = await openHomeOf('every product at once');
  const { page } = app;
  await openCheckout(page);
  await part(page, '__payButton__').dblclick();
  const code = await part(page, '__voucherCode__').innerText();
  await part(page, '__toMyVouchersButton__').click();
  await part(page, '__purchased_1__').click();
  await expect.poll(() => part(page, '__voucherCode__').innerText()).toBe(code);
  expect(await countPurchases(app)).toBe(1);
});

test.each(['reply', 'connection'])(
  'a voucher is shown and paid for once though the %s got lost',
  async (drop) => {
    const app = await openHomeOf('every product at once');
    const { page, control } = app;
    await openCheckout(page);
    await control('POST', 'faults', { path: '/v1/vouchers/purchases', method: 'POST', drop });
    await part(page, '__payButton__').click();
    await part(page, '__voucherCode__').waitFor();
    await part(page, '__doneButton__').click();
    // Goes as far as the pay button again but leaves it alone: an order repeated on the way would
    // raise the count to 2.
    await openCheckout(page);
    expect(await countPurchases(app)).toBe(1);
  },
);

test('whoever could not read that a voucher was bought is told so, and asked before they buy it again', async () => {
  const app = await openHomeOf('every product at once');
  const { control, restart } = app;
  let { page } = app;
  const isBought = () => page.getByRole('dialog', { name: 'Yêu cầu của bạn đã được thực hiện' });

  await openCheckout(page);
  await control('POST', 'faults', { path: '/v1/vouchers/purchases', method: 'POST', delay: 2000 });
  await part(page, '__payButton__').click();
  // The order must have arrived, while its answer is held back for two seconds. Leaving sooner
  // might stop the order, and leaving later might let the code be shown.
  await expect.poll(() => countPurchases(app)).toBe(1);
  await followLink(page, '/deals');
  await isBought()
    .getByText(/Cà phê và bánh mì cho hai người: 99\.000/)
    .waitFor();
  await press(page, 'Đã hiểu');

  await openCheckout(page);
  await part(page, '__payButton__').click();
  await part(page, '__voucherCode__').waitFor();
  // `isBought` reads `page` when it is called, so after this assignment it looks at the restarted
  // app.
  page = await restart();
  await unlock(page);
  await isBought().waitFor();
  await press(page, 'Đã hiểu');
  await isBought().waitFor({ state: 'detached' });
  // One order from each tap on the pay button; neither the dialogs nor the restart sent another.
  expect(await countPurchases(app)).toBe(2);
});

test('whoever has left a voucher is not stopped by its late error', async () => {
  const { page, control } = await openHomeOf('every product at once');
  await openShop(page);
  const path = '/v1/vouchers/products/*';
  await control('POST', 'faults', { path, delay: 1500, status: 409, body: { code: 1 } });
  // Set up before the tap, so that the response can't slip by.
  const answer = page.waitForResponse((response) => response.url().includes('/v1/vouchers/products/'));
  await page.getByText('Cà phê sữa đá cỡ lớn').click();
  await page.getByTestId('__evoucherDetailsScaffold__').waitFor();
  await page.goBack();
  // The refusal comes 1.5 seconds late, after the customer has gone back. The search begins only
  // once it has fully arrived, so a message that it put in the way would stop the steps below.
  await (await answer).finished();
  await part(page, '__searchVouchersButton__').click();
  await page.getByRole('textbox').fill('ca phe');
  await part(page, `__voucher_${coffee}__`).waitFor();
});
