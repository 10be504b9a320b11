/*
 * Tests of what surrounds the app's own pages: language, forced update, texts from the back-end, a
 * broken store, files that fail to load, and links from outside. Conditions that must hold from
 * the very first load are set in `prepare`; those that concern a later start are set before
 * `restart`, which returns the page to go on with. Failures are brought about in the browser
 * itself, by routes and by a script that runs ahead of the app.
 */
import type { BrowserContext } from 'playwright-core';
import { expect, test } from 'vitest';
import { continueAsGuest, openApp } from './openApp.ts';

test('the chosen language outlives a restart', async () => {
  const { page, restart } = await openApp({
    prepare: ({ control }) =>
      control('PUT', 'flags/us_83651_onboarding_language_selection', { enabled: true }),
  });
  await page.getByRole('radio', { name: 'English' }).click();
  // The English button shows that the choice has taken effect before the app is restarted.
  await page.getByRole('button', { name: 'Continue' }).waitFor();
  const later = await restart();
  await later.getByRole('button', { name: 'Continue' }).waitFor();
  expect(await later.evaluate(() => document.documentElement.lang)).toBe('en-VN');
});

test('a version that is no longer served leads to the store and nowhere else', async () => {
  const { page, control, restart } = await openApp();
  await continueAsGuest(page).waitFor();
  // The first start has already succeeded, so it is the restart that meets the raised minimum
  // version.
  await control('PUT', 'flags/tiro.min_required_version', { enabled: true, value: '99.0' });
  const later = await restart();
  await later.getByRole('heading', { name: 'Yêu cầu cập nhật' }).waitFor();
  // Comparing the texts of all buttons proves that the update is the only way on; one more button
  // would fail the test.
  expect(await later.getByRole('button').allTextContents()).toEqual(['Cập nhật ngay']);
});

test("the back-end's texts replace the app's own", async () => {
  const { page } = await openApp({
    prepare: ({ control }) => control('PUT', 'texts/vi-VN', { 'tiro_ui.app_title': 'Tarvel Tết' }),
  });
  // Only the end of the title is compared, so a page may put its own name in front. The wait
  // allows the texts to arrive after the first paint.
  await page.waitForFunction(() => document.title.endsWith('Tarvel Tết'));
});

test.each([
  ['full', 'QuotaExceededError', 'Thiết bị đã hết dung lượng'],
  ['refused', 'SecurityError', 'Hãy cho phép lưu dữ liệu'],
])('a store that is %s is told of, and tried again', async (_, error, message) => {
  const { page } = await openApp({
    expectedError: /Storage/,
    prepare: ({ context }) => breakStore(context, error),
  });
  await page.getByText(message).waitFor();
  // This mark makes the replaced `indexedDB.open` work again. It can be kept in `localStorage`
  // because only IndexedDB is broken.
  await page.evaluate(() => localStorage.setItem('storeWorks', 'yes'));
  await page.getByRole('button', { name: 'Thử lại' }).click();
  await continueAsGuest(page).waitFor();
});

test.each([
  ['first file', 'main', undefined],
  ['second file', 'startApp', undefined],
  ['older files, which its host has replaced by a page,', 'startApp', '<!doctype html>'],
])('an app whose %s can’t be had says so, and is fetched again', async (_, file, body) => {
  let isThere = false;
  const { page } = await openApp({
    expectedError: /Loading module|did not finish registering|Unexpected token/,
    prepare: ({ context }) =>
      context.route(`**/${file}-*`, (route) => {
        // The flag is read at each request, so the same route fails at first and lets the file
        // through once `isThere` is set. A row with a body answers with a page in place of the
        // script; the others cut the request off.
        if (isThere) return route.continue();
        return body ? route.fulfill({ contentType: 'text/html', body }) : route.abort();
      }),
  });
  await page.getByText(/kiểm tra kết nối mạng/i).waitFor();
  isThere = true;
  await page.getByText('Thử lại', { exact: true }).click();
  await continueAsGuest(page).waitFor();
});

/** Until the page says that it works again. */
function breakStore(context: BrowserContext, name: string): Promise<unknown> {
  // The script runs before the app's own on every load, so the failure also meets a reloaded page.
  // It is carried over to the browser as text and cannot see `name`, which is why that is passed
  // as an argument.
  return context.addInitScript((errorName) => {
    // The original must stay bound to `indexedDB`, as the browser refuses the call on any other
    // object.
    const open = indexedDB.open.bind(indexedDB);
    indexedDB.open = (...args) => {
      if (localStorage.getItem('storeWorks')) return open(...args);
      throw new DOMException('No', errorName);
    };
  }, name);
}

test('a link that comes early waits until the customer is past the first steps', async () => {
  const { page } = await openApp({ path: '/webview?url=https%3A%2F%2Fevil.example%2F' });
  await continueAsGuest(page).waitFor();
  // A check that something does not appear needs time in which it could have appeared, since
  // `isVisible` answers at once.
  await page.waitForTimeout(1500);
  expect(await page.getByText('Trang này không được phép mở').isVisible()).toBe(false);
  await continueAsGuest(page).click();
  await page
    .getByRole('dialog', { name: 'Trang này không được phép mở' })
    .getByText('evil.example')
    .waitFor();
});

test('a link opens at once for a customer who has been here before', async () => {
  const { page, restart } = await openApp({
    prepare: ({ context }) =>
      context.route('https://example.com/**', (route) =>
        route.fulfill({ contentType: 'text/html; charset=utf-8', body: '<h1>Lãi suất mới</h1>' }),
      ),
  });
  await continueAsGuest(page).click();
  // Home must have been reached before the restart; this is what makes the customer one who has
  // been here before.
  await page.getByTestId('__homeScreenAppBarLoginRegisterButton__').waitFor();
  const later = await restart('/webview?url=https%3A%2F%2Fexample.com%2Fnews');
  // The wait for the new tab starts before the click that opens it and is awaited only afterwards.
  const tab = later.waitForEvent('popup');
  await later.getByRole('button', { name: 'Mở trong trình duyệt' }).click();
  await (await tab).getByRole('heading', { name: 'Lãi suất mới' }).waitFor();
  // The link opened in a tab of its own, and the app itself is left at home rather than at the
  // link's path.
  expect(new URL(later.url()).pathname).toBe('/');
});
