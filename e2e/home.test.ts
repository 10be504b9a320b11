/*
 * Drives the home screen and its tabs as guests, customers and staff see them, with the back-end
 * healthy, failing or out of reach. Faults are set and requests are read through the control
 * channel of the opened app, while the page is used by role and label. Checks on the number of
 * requests take the length of the log first and count what came after it. Checks that something is
 * absent first wait for something that arrives with it, because counting elements does not wait.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { followLink } from './followLink.ts';
import { continueAsGuest, type OpenApp, openApp } from './openApp.ts';
import { openHome, openHomeOf, signIn, signInButton } from './openHome.ts';
import { setInFront } from './setInFront.ts';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const contract = 'Ký vào hồ sơ vay của bạn để tiếp tục';

/** How often the app asked for each of these since `start`. */
async function countRequests({ control }: OpenApp, start: number, ...paths: readonly string[]) {
  // The log runs from the start of the app, so the first `start` entries are skipped: with 12
  // recorded before, counting begins at the thirteenth. Paths are compared by their end, so a
  // version in front of them makes no difference.
  const requests = (await control('GET', 'requests')) as readonly { readonly path: string }[];
  return paths.map((path) => requests.slice(start).filter((it) => it.path.endsWith(path)).length);
}

test('guests look around, and sign in where something is only for customers', async () => {
  const { page } = await openHome();
  await row(page, 'Nạp tiền điện thoại').waitFor();
  await tab(page, 'Khoản vay').click();
  await row(page, 'Đăng nhập/Đăng ký').waitFor();
  await tab(page, 'Tài khoản').click();
  await row(page, 'Các tài liệu').waitFor();
  // The count is taken at once, so it means something only after the row above has appeared.
  expect(await row(page, 'Thông tin cá nhân').count()).toBe(0);

  await page.goBack();
  // Back leads from the account tab straight to home, not to the loans tab that was visited in
  // between.
  expect(await tab(page, 'Trang chủ').getAttribute('aria-selected')).toBe('true');
  await row(page, 'Khám phá ngay').first().click();
  await page.getByRole('textbox', { name: 'Số điện thoại', exact: true }).waitFor();
  // Registration lies on top of the password screen, so it takes two steps back to reach home.
  await page.goBack();
  await page.getByLabel('Mật khẩu', { exact: true }).waitFor();
  await page.goBack();
  await row(page, 'Thanh toán tiền điện').click();
  await page.getByLabel('Mật khẩu', { exact: true }).waitFor();
});

test('home shows what waits for a customer, asks once for everything, and nothing of it to the next', async () => {
  const app = await openHome();
  const { page } = app;
  // Counted while still a guest, so that what home asked for before the sign-in stays out of the
  // sum.
  const before = ((await app.control('GET', 'requests')) as readonly unknown[]).length;
  await signInButton(page).click();
  await signIn(page, 'every product at once');
  await page.getByRole('button', { name: contract }).waitFor();
  const paths = ['/user-widgets', '/action-belt-widgets', '/pending-actions', '/account-status'];
  // Exactly one request for each path: a 2 would mean that two parts of home load the same thing
  // on their own.
  expect(await countRequests(app, before, ...paths)).toEqual([1, 1, 1, 1]);

  await tab(page, 'Tài khoản').click();
  await row(page, 'Đăng xuất').click();
  // The next customer signs in without a reload, so anything still kept from the first one would
  // show up here.
  await signIn(page, 'one cash loan');
  await row(page, 'Nạp tiền điện thoại').waitFor();
  expect(await page.getByRole('button', { name: contract }).count()).toBe(0);
});

test('what is to be done is there after a lost answer, as soon as the customer is back in the app', async () => {
  const app = await openHome();
  const { page, control } = app;
  await signInButton(page).click();
  // With 99 failures in store, repeated attempts fail as well, and the contract stays away until
  // the faults are deleted.
  await control('POST', 'faults', { path: '/pending-actions', times: 99, status: 500 });
  await signIn(page, 'every product at once');
  await row(page, 'Nạp tiền điện thoại').waitFor();
  expect(await page.getByRole('button', { name: contract }).count()).toBe(0);
  await control('DELETE', 'faults');
  // The log is measured after the failures, so the single request expected below is the one made
  // on coming back.
  const before = ((await control('GET', 'requests')) as readonly unknown[]).length;
  // The app has to leave the front before it can return to it. The return is what makes it ask
  // again.
  await setInFront(page, false);
  await setInFront(page, true);
  await page.getByRole('button', { name: contract }).waitFor();
  expect(await countRequests(app, before, '/pending-actions')).toEqual([1]);
});

test('a customer without products is told so, and not to sign in', async () => {
  const { page } = await openHomeOf('registered');
  await tab(page, 'Khoản vay').click();
  await page.getByText('Bạn chưa có khoản vay nào').waitFor();
  expect(await row(page, 'Đăng nhập/Đăng ký').count()).toBe(0);
});

test('staff find the log at the end of the account menu', async () => {
  const { page } = await openHomeOf('an insider');
  await tab(page, 'Tài khoản').click();
  await row(page, 'Bảng điều khiển nhật ký').waitFor();
});

test('whoever is unhappy says why, once', async () => {
  const app = await openHomeOf('one cash loan');
  const { page } = app;
  await tab(page, 'Tài khoản').click();
  await row(page, 'Chia sẻ phản hồi').dblclick();
  await page.getByTestId('__feedbackFormNegativeButton__').click();
  await followLink(page, '/appfeedback');
  // The link opens it after a second.
  await page.waitForTimeout(1500);
  const submit = row(page, 'Gửi');
  // Nothing can be sent until a reason is ticked.
  expect(await submit.getAttribute('aria-disabled')).toBe('true');
  await page.getByRole('checkbox').first().click();
  // One failure only: the first try ends in an alert, and the next one goes through.
  await app.control('POST', 'faults', { path: '/app-feedbacks/negative', times: 1, status: 500 });
  await submit.click();
  await page.getByRole('alert').waitFor();
  await submit.dblclick();
  await row(page, 'Xác nhận').click();
  // One request that failed and one that succeeded. Had the double tap sent the form twice, there
  // would be three.
  expect(await countRequests(app, 0, '/app-feedbacks/negative')).toEqual([2]);
});

test('a refresh without a connection leaves home as it is', async () => {
  const app = await openHomeOf('one cash loan');
  const { page } = app;
  await row(page, 'Nạp tiền điện thoại').waitFor();
  const asked = async () => (await countRequests(app, 0, '/action-belt-widgets'))[0] ?? 0;
  const before = await asked();
  await app.control('POST', 'faults', { path: '*', times: 50, status: 503 });
  await pullDown(page);
  // The refresh must have reached the back-end first. Otherwise the check for a vanished progress
  // bar could pass before the bar has even appeared.
  await expect.poll(asked).toBeGreaterThan(before);
  await page.getByRole('progressbar', { name: 'Đang tải' }).waitFor({ state: 'detached' });
  // What was loaded earlier must survive the failed refresh, the banner below included.
  await row(page, 'Nạp tiền điện thoại').waitFor();
  await page.getByTestId('__homeScreenDailyDealBanner__').first().waitFor();
});

test('whoever starts while the back-end is down is told so, and has all of home with another try', async () => {
  const fault = { path: '*', times: 999, status: 500 };
  // The faults are set while the app is being prepared, so that its first requests already fail.
  // 999 leaves enough for every retry until they are deleted.
  const { page, control } = await openApp({ prepare: ({ control }) => control('POST', 'faults', fault) });
  await continueAsGuest(page).click();
  await row(page, 'Tải lại').waitFor();
  await control('DELETE', 'faults');
  await row(page, 'Tải lại').click();
  await row(page, 'Nạp tiền điện thoại').waitFor();
  await page.getByTestId('__homeScreenDailyDealBanner__').first().waitFor();
  await page.getByTestId('__homeScreenBlogSection__').waitFor();
});

test('a tab whose screen does not arrive leaves the others within reach', async () => {
  const { page } = await openHome();
  // The connection is cut before the promotions tab is opened for the first time, so its screen
  // still has to be fetched.
  await page.context().setOffline(true);
  await tab(page, 'Khuyến mãi').click();
  await row(page, 'Thử lại').waitFor();
  await tab(page, 'Tài khoản').click();
  await row(page, 'Các tài liệu').waitFor();
  await page.context().setOffline(false);
  await tab(page, 'Khuyến mãi').click();
  await row(page, 'Thử lại').click();
  await page.getByRole('link', { name: /Giảm lãi cho khoản vay đầu tiên/ }).waitFor();
});

test('a tab that failed has another try within reach, and tries by itself when the customer comes back', async () => {
  const { page, control } = await openHome();
  await row(page, 'Nạp tiền điện thoại').waitFor();
  await control('POST', 'faults', { path: '*', times: 99, status: 500 });
  await tab(page, 'Khuyến mãi').click();
  // This try meets the same faults, and the button has to be there again after the second failure.
  await row(page, 'Thử lại').click();
  await row(page, 'Thử lại').waitFor();
  await control('DELETE', 'faults');
  await tab(page, 'Trang chủ').click();
  // Nobody presses the retry button this time: returning to the tab is enough to load it.
  await tab(page, 'Khuyến mãi').click();
  await page.getByRole('link', { name: /Giảm lãi cho khoản vay đầu tiên/ }).waitFor();
  // It waits in its place, and takes no taps from the tab in sight.
  await tab(page, 'Trang chủ').click();
  // A trial click checks that the row could take the tap, without tapping. It fails if the hidden
  // tab lies over the row.
  await row(page, 'Nạp tiền điện thoại').click({ trial: true });
});

test('in a wide window the mouse wheel turns the page from beside it too', async () => {
  const { page } = await openHome();
  await page.setViewportSize({ width: 1280, height: 500 });
  await tab(page, 'Tài khoản').click();
  const last = row(page, 'Về chúng tôi');
  await last.waitFor();
  expect((await last.boundingBox())?.width).toBeLessThanOrEqual(640);
  // The window is 1280 wide and the page at most 640, so at 60 from the left edge the mouse is
  // beside the page and not on it.
  await page.mouse.move(60, 250);
  await page.mouse.wheel(0, 2000);
  // The last row must end up above 440 of the 500 pixels, which shows that the wheel moved the
  // page. A row without a box doesn't pass, and is polled again.
  await expect.poll(async () => (await last.boundingBox())?.y).toBeLessThan(500 - 60);
});

test('in a low window the page has all the room, and its bar comes back at the top', async () => {
  const { page } = await openHomeOf('every product at once');
  await page.getByTestId('__homeScreenAppBarInboxButton__').click();
  await page.setViewportSize({ width: 320, height: 200 });
  const title = page.getByRole('heading', { name: 'Hộp thư đến' });
  await title.waitFor();
  // A title without a box counts as out of sight, as does one pushed above the top edge.
  const isSeen = async () => ((await title.boundingBox())?.y ?? -1) >= 0;
  await page.mouse.move(160, 150);
  for (const [way, seen] of [
    [1, false],
    [-1, true],
  ] as const) {
    // Each poll turns the wheel by another 100 pixels before it looks, down until the title is
    // gone and then up until it is back. So the test needs no knowledge of how far the bar has to
    // travel.
    await expect.poll(() => page.mouse.wheel(0, way * 100).then(isSeen)).toBe(seen);
  }
  // Back and forth by keyboard, the bar pushes nothing out of sight that has the focus.
  const first = page.getByRole('button', { name: /^Sắp đến hạn/ });
  // Two steps forward and two back return the focus to this same button. Its lower edge must then
  // still lie within the window's 200 pixels.
  await first.focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  const box = await first.boundingBox();
  expect((box?.y ?? 0) + (box?.height ?? 0)).toBeLessThanOrEqual(200);
});

/** By a finger, as no mouse can. */
async function pullDown(page: Page): Promise<void> {
  // Just after a tap, the screen that it opened takes no other.
  await page.getByTestId('__homeScreenAppBarInboxButton__').click({ trial: true });
  // Touches are sent through the DevTools protocol, which only Chromium offers.
  const session = await page.context().newCDPSession(page);
  // The end of a touch carries no points, so it is called without a `y`.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 180, y }] });
  await touch('touchStart', 200);
  // Eight moves, from 220 to 500, make a drag of 300 pixels in all instead of one jump.
  for (let y = 220; y <= 500; y += 40) await touch('touchMove', y);
  await touch('touchEnd');
}
