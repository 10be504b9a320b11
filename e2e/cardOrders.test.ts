/*
 * Orders a replacement for a card and opens a card for payments abroad, each with a disturbance on
 * the way. The first test takes one order through a lost reply, a second tab and a restart, while
 * stale answers hide it from the app, and counts at the end what reached the back-end. The second
 * holds its video call in a page of its own, which is closed the first time and confirmed by the
 * agent the next.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { enterCode } from './enterCode.ts';
import { openCards, toCards } from './openCards.ts';
import { unlock } from './openHome.ts';
import { press } from './press.ts';
import { setInFront } from './setInFront.ts';

const unknown = 'Chưa rõ yêu cầu đã được thực hiện hay chưa';

test('a replacement whose answer got lost is ordered once, from two tabs, after a restart and by a slow lender', async () => {
  const app = await openCards();
  const { control } = app;
  // Stops just before the order. Both tabs get this far before either one orders, so the second
  // acts on a page opened before the first one's order.
  const choose = async (page: Page) => {
    await page.getByTestId('__card_replace__').click();
    await page.getByText('12, Lê Lợi').waitFor();
    await page.getByTestId('__agreeToFee__').click();
  };
  const order = (page: Page) => page.getByTestId('__orderCardButton__').dblclick();
  const other = await app.page.context().newPage();
  await other.goto(new URL('/', app.page.url()).href);
  await toCards(other);
  await choose(other);

  await app.page.bringToFront();
  await choose(app.page);
  // The order arrives but its reply does not, and what the app then reads about the cards stays
  // out of date, up to 99 times or until the faults are deleted.
  await control('POST', 'faults', { path: '/v1/cardContracts/*', drop: 'reply' });
  await control('POST', 'faults', { path: '/v2/card-contracts/*', stale: true, times: 99 });
  await order(app.page);
  await enterCode(app);
  await app.page.getByText(unknown).waitFor();
  // Who turns to the other tab at once has not read it.
  await setInFront(app.page, false);
  await other.bringToFront();
  await order(other);
  // No code is asked for in this tab: the open order of the first one is already known here.
  await other.getByText(unknown).waitFor();

  const page = await app.restart();
  await unlock(page);
  // Nobody has pressed it away, so it is told once more.
  await page.getByText(unknown).waitFor();
  await press(page, 'Đã hiểu');
  await toCards(page);
  await choose(page);
  await order(page);
  await page.getByText(unknown).waitFor();
  await control('DELETE', 'faults');
  await press(page, 'Đã hiểu');
  // The lender shows it now, and the customer reads so.
  await page.getByText('Yêu cầu của bạn đã được thực hiện').waitFor();
  await press(page, 'Đã hiểu');
  await press(page, 'Quay lại');
  // The new card comes to the front.
  await page.getByRole('button', { name: 'Theo dõi giao phát thẻ' }).waitFor();
  const requests = (await control('GET', 'requests')) as readonly { readonly path: string }[];
  // Three attempts, two from the tabs and one after the restart, each with a double tap, and still
  // a single request.
  expect(requests.filter(({ path }) => path.endsWith('/replacement'))).toHaveLength(1);
});

test('a video call that breaks off leads home, and one that an agent holds opens the card for payments abroad', async () => {
  const { page } = await openCards();
  const call = async () => {
    await page.getByTestId('__card_useAbroad__').click();
    await press(page, 'Kích hoạt qua cuộc gọi video');
    const opened = page.context().waitForEvent('page');
    await press(page, 'Tiếp tục');
    return opened;
  };
  // Closes the call before the agent has decided anything, which the first page has to notice.
  await (await call()).close();
  await page.getByText('Hệ thống đang gặp sự cố kỹ thuật.').waitFor();
  await press(page, 'Đến trang chủ');

  await toCards(page);
  const agent = await call();
  await agent.getByRole('button', { name: 'Xác minh thành công' }).click();
  await page.getByText('Chúc mừng bạn!').waitFor();
  await press(page, 'Đến trang chủ');
  await toCards(page);
  await page.getByTestId('__card_replace__').waitFor();
  // `count` does not wait, so the button above is awaited first; on a page that is still loading,
  // 0 would prove nothing.
  expect(await page.getByTestId('__card_useAbroad__').count()).toBe(0);
});
