/*
 * Redeems the points of a credit card, and follows links to its points and cards. toRedemption
 * leads from home to the calculator for points; the tests confirm there, enter a code and have the
 * back-end lose its reply. How often a redemption was really sent is counted from the back-end's
 * own list of requests, because the page alone cannot tell.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { enterCode } from './enterCode.ts';
import type { OpenApp } from './openApp.ts';
import { openHomeOf, unlock } from './openHome.ts';
import { press } from './press.ts';

/**
 * Its last four digits, 4018, are how toRedemption finds the card at home.
 */
const account = '6100022104018';
const openCardHolder = () => openHomeOf('credit cards in every state');

/**
 * Only the visible figure counts, as the page may hold a hidden one with the same id.
 */
const points = (page: Page) => page.getByTestId('__availablePoints__').filter({ visible: true });
const amount = (page: Page) => page.getByTestId('__inputCalculatorValueText__');

async function toRedemption(page: Page): Promise<void> {
  await page.getByText(/4018/).first().click();
  await page.getByTestId('__loyaltyTile__').click();
  await press(page, 'Đổi điểm');
  await amount(page).waitFor();
}

/**
 * Counts the requests that reached the back-end, including those whose reply was lost. A
 * redemption sent twice would give 2.
 */
const redemptions = async ({ control }: OpenApp) => {
  const requests = (await control('GET', 'requests')) as readonly { readonly path: string }[];
  return requests.filter(({ path }) => path.endsWith('/redemptions')).length;
};

test('120,000 points are redeemed once, though the reply gets lost and the button is tapped twice, and are gone', async () => {
  const app = await openCardHolder();
  const { page, control } = app;
  await toRedemption(page);
  const slider = page.getByRole('slider');
  // Without a box on screen everything would be 0. The drag starts near the left end and goes to
  // an eighth of the width, in several moves as a hand would make them.
  const { x = 0, y = 0, width = 0, height = 0 } = (await slider.boundingBox()) ?? {};
  await page.mouse.move(x + 10, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 8, y + height / 2, { steps: 4 });
  await page.mouse.up();
  await press(page, 'Tăng');
  // Goes up step by step until the amount is met, so the drag has to end below 120.000. The text
  // continues with a unit, hence startsWith.
  while (!(await amount(page).textContent())?.startsWith('120.000')) await press(page, 'Tăng');
  await control('POST', 'faults', { path: `/v1/cardContracts/${account}/redemptions`, drop: 'reply' });
  // Both clicks fall before the code is entered, and together they may cause just one redemption.
  await page.getByRole('button', { name: 'Xác nhận' }).dblclick();
  await enterCode(app);
  await page.getByText('Bạn đã đổi điểm thành công!').waitFor();
  await page.getByRole('heading', { name: 'Hoàn tiền 120.000 ₫' }).waitFor();
  expect(await redemptions(app)).toBe(1);

  await page.goBack();
  // 254.940 points less 120.000 leave 134.940. The balance is therefore up to date although the
  // reply never came.
  await points(page).getByText('134.940').waitFor();
  await page.getByTestId('__all_spending__').click();
  await press(page, '10 ngày');
  await page.getByText('Hoàn tiền 120.000 ₫').filter({ visible: true }).waitFor();
});

test('while the lender is slow to note a redemption whose reply got lost, and after that, it is not done again', async () => {
  const app = await openCardHolder();
  const { page, control } = app;
  await toRedemption(page);
  await control('POST', 'faults', {
    path: `/v1/cardContracts/${account}/redemptions`,
    drop: 'reply',
  });
  // The contract is served in its old state, so looking it up does not reveal that the redemption
  // was done. The app then has to admit that it does not know.
  await control('POST', 'faults', { path: '/v1/cardContracts/*', method: 'GET', stale: true, times: 99 });
  await press(page, 'Xác nhận');
  await enterCode(app);
  await page.getByText('Chưa rõ yêu cầu đã được thực hiện hay chưa').waitFor();
  await press(page, 'Đã hiểu');
  await control('DELETE', 'faults');
  // With the faults gone, the contract shows the redemption. This press leads to that news,
  // without another code and without a second request.
  await press(page, 'Xác nhận');
  await page.getByText('Yêu cầu này đã được thực hiện').waitFor();
  await press(page, 'Đã hiểu');
  expect(await redemptions(app)).toBe(1);
});

test('links lead to the points and the cards of a contract, and say so where there is no such contract', async () => {
  const app = await openCardHolder();
  // Each link starts the app anew, which locks it, and leads on after unlocking.
  const follow = async (link: string) => {
    const page = await app.restart(`/credit_card/${link}`);
    await unlock(page);
    return page;
  };
  // The query here and the fragment in the next link must not be taken for a part of the contract
  // number.
  const loyalty = await follow(`loyalty_dashboard/${account}?utm_source=mail`);
  await points(loyalty).getByText('254.940').waitFor();
  const cards = await follow(`manage_card/${account}#top`);
  await cards.getByRole('heading', { name: 'Quản lý thẻ' }).waitFor();
  const nowhere = await follow('manage_card/6100000000000');
  // A number that the customer has no contract for ends in a notice with a way home, not in an
  // empty page.
  await press(nowhere, 'Đến trang chủ');
  await nowhere.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
});
