/*
 * Browser tests of how the app starts: plainly, at odd addresses, with files that are lost, slow
 * or hanging, when opened by another page, and without storage. `openApp` gives a page with a
 * back-end behind it, while the tests of trying again pair a host that misbehaves on one path with
 * a bare browser from `openAlone`. What `continueAsGuest` finds serves as the sign that the app
 * has come up.
 */
import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { expect, inject, onTestFinished, test } from 'vitest';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { serveFolder } from '../scripts/serveFolder.ts';
import { continueAsGuest, openApp } from './openApp.ts';
import { openHost } from './openHost.ts';

test('the first start leads from the splash to where a new customer begins', async () => {
  const { page } = await openApp();
  await page.getByRole('heading').first().waitFor();
  // `isVisible` answers at once instead of waiting, so the heading has to stand before it is
  // asked.
  expect(await page.getByRole('img', { name: 'Tiro' }).isVisible()).toBe(false);
  expect(new URL(page.url()).pathname).toBe('/');
});

test('whatever address is asked for, the release build answers with the app', async () => {
  const site = await serveFolder(join(import.meta.dirname, '../public'));
  // A lone percent sign can't be decoded, `%00` becomes a null character, and `..%2F` turns into a
  // step out of the folder once it is decoded.
  for (const path of ['/%', '//', '/%00', '/..%2Fpackage.json']) {
    const page = await fetch(site.url + path);
    expect(await page.text(), path).toContain('<div id="root">');
  }
  site.close();
});

test('the app starts, though the network has lost its first file', async () => {
  const { page } = await openApp({
    prepare: ({ context }) =>
      context.route(/\/main[-.]/, (route) => route.abort('connectionreset'), { times: 1 }),
  });
  await continueAsGuest(page).waitFor();
});

/** Without a back-end: whatever leads to one would keep the browser from caching. */
async function openAlone(url: string): Promise<Page> {
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  // Registered before anything can fail, so the browser is closed after a failed test too.
  onTestFinished(() => browser.close());
  const page = await browser.newPage({ locale: 'vi-VN' });
  // Waiting for the page to load would hold up the tests whose host is slow or lets a file hang:
  // they need the page while it is still loading.
  await page.goto(url, { waitUntil: 'commit' });
  return page;
}

test.each(['main', 'startApp'])(
  'a page that the browser has kept in place of %s is replaced with the next try',
  async (file) => {
    // `main` gives the path `/main-`, the beginning of a built file's name.
    const host = await openHost(inject('appUrl'), { missing: `/${file}-` });
    const page = await openAlone(host.url);
    await page.getByText(/kiểm tra kết nối mạng/i).waitFor();
    // Only after the message is there: the first try must have failed before the file can be had.
    host.upload();
    await page.getByText('Thử lại', { exact: true }).click();
    await continueAsGuest(page).waitFor();
    host.close();
  },
);

test('whoever tries again on a slow network keeps what has come so far', async () => {
  const host = await openHost(inject('appUrl'), { slow: '/startApp-' });
  const page = await openAlone(host.url);
  await page.getByText('Thử lại', { exact: true }).click();
  await continueAsGuest(page).waitFor();
  // A page that had been reloaded would say `reload` here, and the files under way would have been
  // given up.
  expect(await page.evaluate("performance.getEntriesByType('navigation')[0].type")).toBe('navigate');
  host.close();
});

test('whoever tries again while a file hangs gets the app', async () => {
  const host = await openHost(inject('appUrl'), { hanging: '/startApp-' });
  const page = await openAlone(host.url);
  await page.getByText('Thử lại', { exact: true }).click();
  await continueAsGuest(page).waitFor();
  host.close();
});

test('a page that led a customer to the app can put no other one in its tab', async () => {
  const { page: harm } = await openApp({
    path: 'http://harm.test/',
    prepare: ({ context }) =>
      context.route('http://harm.test/**', (route) =>
        route.fulfill({ contentType: 'text/html', body: '<title>A copy</title>' }),
      ),
  });
  // Listened for before the tab is opened, or the event could pass unheard.
  const opened = harm.waitForEvent('popup');
  // Without a declaration `tab` becomes a global that the later call can reach. The final 0 is the
  // result, so that no window has to be handed back.
  await harm.evaluate(`tab = open('${inject('appUrl')}'); 0`);
  const app = await opened;
  await continueAsGuest(app).waitFor();
  await harm.evaluate("tab.location = 'http://harm.test/copy'; 0");
  // The address must not change within two seconds, so running out of time is the success here.
  // The click after it shows that the app still responds.
  await expect(app.waitForURL(/copy/, { timeout: 2000 })).rejects.toThrow();
  await continueAsGuest(app).click();
});

test('who refuses all site data reads that the app needs a place for its own', async () => {
  const { page } = await openApp({
    expectedError: /Storage refused/,
    // As Firefox does.
    prepare: ({ context }) =>
      context.addInitScript(() => {
        // Defined in here because the function is sent to the browser as text and sees nothing of
        // this module.
        const refuse = () => {
          throw new DOMException('The operation is insecure.', 'SecurityError');
        };
        window.BroadcastChannel = class {
          constructor() {
            refuse();
          }
        } as unknown as typeof BroadcastChannel;
        IDBFactory.prototype.open = refuse;
        for (const name of ['localStorage', 'sessionStorage']) {
          // A getter that throws makes the mere mention of `localStorage` fail, before any method
          // is called on it.
          Object.defineProperty(window, name, { get: refuse });
        }
      }),
  });
  await page.getByText('Hãy cho phép lưu dữ liệu rồi thử lại').waitFor();
});
