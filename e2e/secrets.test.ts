/*
 * Looks for the customer's secrets where they should not remain. The first test signs in with a
 * code while traces are kept, then searches those; both tests sign out and search a snapshot of
 * the page's memory for what belonged to the customer. A search repeats until nothing is found, as
 * memory is given up only after a while.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { continueAsGuest, openApp, sentCode } from './openApp.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';
import { Traces } from './Traces.ts';

test('no token, password or code of a sign-in can be read in console, addresses, reports or stores', async () => {
  const traces = new Traces();
  // Following starts while the app is being prepared, so the whole sign-in is covered.
  const app = await openApp({ path: '/login', prepare: traces.follow });
  const { page, control } = app;
  await continueAsGuest(page).click();
  await page.getByLabel('Số điện thoại/Tên đăng nhập').fill('0900000005');
  await page.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await press(page, 'Đăng nhập');
  const code = await sentCode(control);
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(code);
  await page.getByRole('textbox', { name: 'Mã OTP' }).waitFor({ state: 'detached' });

  const getScreens = async () => {
    const requests = (await control('GET', 'requests')) as readonly { path: string; body: string }[];
    const events = requests.filter(({ path }) => path === '/analytics').map(({ body }) => JSON.parse(body));
    return events.map(({ parameters }) => parameters.screenName);
  };
  // Reports are sent with some delay. Waiting for a known one makes sure that there are reports to
  // search.
  await expect.poll(getScreens).toContain('splash_screen');
  await traces.expectNoSecrets(app);
  // The field for the code was the last that had the focus.
  await signOut(page);
  // Each attempt takes a whole snapshot of the memory, hence the long interval.
  await expect.poll(() => findInMemory(page, '0900000005'), { interval: 3000 }).toEqual([]);
});

async function signOut(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await press(page, 'Đăng xuất');
  await page.getByLabel('Mật khẩu', { exact: true }).waitFor();
}

/** What the page holds in memory, as text. */
async function readMemory(page: Page): Promise<string> {
  const browser = await page.context().newCDPSession(page);
  const chunks: string[] = [];
  // The snapshot arrives in pieces, as events, so the listener has to be there before it is taken.
  // Joining the pieces matters, since a text may be split between two of them.
  browser.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => void chunks.push(chunk));
  // Without this, objects that nothing refers to any more could still be found.
  await browser.send('HeapProfiler.collectGarbage');
  await browser.send('HeapProfiler.takeHeapSnapshot');
  await browser.detach();
  return chunks.join('');
}

/**
 * Returns the texts themselves, so a failing test names what was left behind.
 */
async function findInMemory(page: Page, ...texts: readonly string[]): Promise<readonly string[]> {
  const memory = await readMemory(page);
  return texts.filter((text) => memory.includes(text));
}

test('after a sign-out, the memory of the page knows nothing of the customer', async () => {
  const { page } = await openHomeOf('every product at once');
  await page.getByRole('tab', { name: 'Khoản vay' }).click();
  await press(page, /3402210031/);
  await page.getByText('Lịch trả góp').waitFor();
  const find = () => findInMemory(page, '3402210031', '0900000003', 'Trịnh', 'lan.trinh03');
  // Proves that the search can find something while the customer is signed in. Otherwise the empty
  // result at the end would mean nothing.
  expect(await find()).toContain('3402210031');
  await page.goBack();
  await signOut(page);
  await expect.poll(find, { interval: 3000 }).toEqual([]);
});
