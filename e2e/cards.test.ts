/*
 * Follows card secrets and card blocking through the page, with faults and delays set by way of
 * `control`. The first test reveals one card's number four times and takes it out of sight in a
 * different way each time; the counts given to `reveal` rise from 0 to 3, as each reveal uses up
 * one more sent code. The second test works on the next card, where no code was sent before the
 * unblocking.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { enterCode } from './enterCode.ts';
import { openCards } from './openCards.ts';
import { press } from './press.ts';
import { setInFront } from './setInFront.ts';
import { Traces } from './Traces.ts';

const faces = (page: Page) => page.getByTestId('__cardListSlider__');
const offer = (page: Page, name: string) => page.getByTestId(`__card_${name}__`);
const nextCard = (page: Page) => press(page, 'Tiếp theo');

test('number and CVV go with their holder, whatever they turn to, and stand nowhere else', async () => {
  const traces = new Traces();
  const app = await openCards({ prepare: traces.follow });
  const { page, control } = app;
  // Matches only the number in full, such as 5200 0012 3456 4018. The masked 5200 **** **** 4018
  // has no digits in the middle, so it never counts as revealed.
  const number = page.getByText(/^5200 00\d\d \d{4} 4018$/);
  const reveal = async (earlier: number) => {
    await offer(page, 'reveal').click();
    await enterCode(app, earlier);
  };

  await reveal(0);
  await number.waitFor();
  // Read while it stands there, because the search for traces at the end needs the real digits.
  const read = (await number.textContent()) ?? '';
  await page.getByText(/^CVV: \d{3}$/).waitFor();
  await setInFront(page, false);
  await number.waitFor({ state: 'detached' });
  await setInFront(page, true);
  await faces(page).getByText('5200 **** **** 4018').waitFor();

  await reveal(1);
  await number.waitFor();
  await nextCard(page);
  await number.waitFor({ state: 'detached' });
  await press(page, 'Trước đó');
  // The offers below are the first card's again.
  await page.getByRole('button', { name: 'Trước đó', disabled: true }).waitFor();
  expect(await number.count()).toBe(0);

  // On a low screen, whose upper half of the card is out of sight before.
  const size = page.viewportSize() ?? { width: 390, height: 844 };
  await page.setViewportSize({ ...size, height: 500 });
  const scrollTo = (top: number) =>
    faces(page).evaluate((cards, scrollTop) => {
      Object.assign(cards.closest('[tabindex="0"]') ?? {}, { scrollTop });
    }, top);
  // Scrolled before the reveal, so that the later move from 100 to 150 is what takes the number
  // away.
  await scrollTo(100);
  await reveal(2);
  await number.waitFor();
  await scrollTo(150);
  await number.waitFor({ state: 'detached' });
  await page.setViewportSize(size);

  await control('POST', 'faults', { path: '/api/v1/secured-card-payment-data/cards/*', delay: 2000 });
  await reveal(3);
  await page.getByRole('textbox', { name: 'Mã OTP' }).waitFor({ state: 'detached' });
  await setInFront(page, false);
  // Outlasts the delay of 2000, so the late reply comes while the page is behind.
  await page.waitForTimeout(3000);
  await setInFront(page, true);
  expect(await number.count()).toBe(0);
  await traces.expectNoSecrets(app, read, read.replaceAll(' ', ''));
});

test('a card is blocked once, though the reply gets lost and the button is tapped twice, and can be unblocked', async () => {
  const app = await openCards();
  const { page, control } = app;
  await nextCard(page);
  // Shows that the offers have changed to the second card's; `block` might otherwise be the first
  // card's.
  await offer(page, 'useAbroad').waitFor({ state: 'detached' });
  await control('POST', 'faults', { path: '/v1/cardContracts/*', drop: 'reply' });
  await offer(page, 'block').click();
  await page.getByRole('button', { name: 'Có, khóa thẻ' }).dblclick();
  await page.getByText('Tạm khóa', { exact: true }).waitFor();
  const requests = (await control('GET', 'requests')) as readonly { readonly path: string }[];
  expect(requests.filter(({ path }) => path.endsWith('/blockings'))).toHaveLength(1);

  await offer(page, 'unblock').click();
  await press(page, 'Có, mở khóa thẻ');
  await enterCode(app);
  await faces(page).getByText('5200 **** **** 4026').waitFor();
  await offer(page, 'block').waitFor();
});
