/*
 * Tests of how a session lasts and ends: its token is renewed, another device takes it over, or
 * other tabs of the same browser sign in, lock and sign out. Pages made from one context share
 * their storage, which is how the tests get a second tab of the same customer. Time is moved in
 * two separate ways: through `control` for the back-end, and through the page's clock for timers
 * in the browser.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { OpenApp } from './openApp.ts';
import { openHome, openHomeOf, signIn, signInButton } from './openHome.ts';
import { setInFront } from './setInFront.ts';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const signOutRow = (page: Page) => page.getByRole('button', { name: 'Đăng xuất' });

/** Home asks for news whenever the customer comes back to it. */
async function returnHome(page: Page): Promise<void> {
  await openTab(page, 'Tài khoản');
  await openTab(page, 'Trang chủ');
}

/** How often the app renewed its token. */
async function refreshes({ control }: OpenApp): Promise<number> {
  const requests = (await control('GET', 'requests')) as readonly { readonly body?: string }[];
  // Requests without a body yield undefined here and are not counted.
  return requests.filter(({ body }) => body?.includes('grant_type=refresh_token')).length;
}

test('a token that runs out during use is renewed, and the customer notices nothing', async () => {
  const app = await openHomeOf('registered');
  await app.control('POST', 'clock', { advanceSeconds: 601 });
  await returnHome(app.page);
  // The renewal happens in the background, so the count is polled until it goes from 0 to 1.
  await expect.poll(() => refreshes(app)).toBe(1);
  await openTab(app.page, 'Tài khoản');
  await signOutRow(app.page).waitFor();
});

test('who signs in on another device is signed out here, and told why', async () => {
  const { page, sandbox } = await openHomeOf('registered');
  const body = new URLSearchParams({
    username: '0900000001',
    password: 'Tiro@2026',
    client_id: 'ofv-fgbm-rfbizx-srb',
    client_secret: 'plume-vorax',
    grant_type: 'password',
    update_claims: 'false',
    includeCurrentUser: 'false',
    device_id: 'another phone',
  });
  // This request goes straight to the sandbox, not through the page, and plays the other device.
  // Its status is checked so that a failed sign-in shows here and not later as a missing message.
  expect((await fetch(`${sandbox.url}/connect/token`, { method: 'POST', body })).status).toBe(200);
  const message = page.getByText('Bạn đã đăng nhập vào một thiết bị mới.');
  // What home is still asking for may bring the news before.
  await Promise.any([returnHome(page), message.waitFor()]);
  await message.waitFor();
});

test('who signs in stays in, though the app is open in another window', async () => {
  const { page } = await openHome();
  const behind = await page.context().newPage();
  await behind.goto(page.url());
  await behind.getByLabel('Mật khẩu', { exact: true }).waitFor();
  await signInButton(page).click();
  // The wait starts before the sign-in, or the reload could pass unnoticed. The first load is
  // already over, so only a new one counts.
  const isAnew = behind.waitForEvent('load');
  await signIn(page, 'registered');
  await isAnew;
  await behind.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  expect(await page.getByRole('button', { name: 'Đổi tài khoản' }).count()).toBe(0);
});

test('browser tabs are locked together, and a sign-out in one leads the other out too', async () => {
  // The fake clock belongs to the context, so it also rules the second tab, and one `fastForward`
  // moves both.
  const { page } = await openHomeOf('registered', { prepare: ({ context }) => context.clock.install() });
  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  // Both tabs are put in the background before the 16 seconds pass, so that neither counts as
  // being in use.
  for (const tab of [page, other]) await setInFront(tab, false);
  await page.clock.fastForward('00:16');
  const switchUser = (tab: Page) => tab.getByRole('button', { name: 'Đổi tài khoản' });
  await switchUser(other).waitFor();
  await switchUser(page).click();
  // Nothing was pressed in this tab; it has to follow the sign-out by itself.
  await other.getByRole('button', { name: 'Tạo tài khoản' }).waitFor();
});
