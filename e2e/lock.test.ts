/*
 * Checks when the app locks itself, what it shows meanwhile and how it opens again. Most tests
 * replace the browser's clock, send the app to the back or leave it alone, move the time and look
 * for the button to switch users, which stands for the lock screen. unlock then brings the
 * customer back in. The test with two tabs runs on real time instead, with a limit lowered by a
 * flag, and the one with the fingerprint registers a customer of its own, with a virtual reader.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { makeOlder } from './makeOlder.ts';
import { continueAsGuest, openApp, sentCode } from './openApp.ts';
import { openHomeOf, unlock } from './openHome.ts';
import { press } from './press.ts';
import { setInFront } from './setInFront.ts';

const password = 'Tiro@2026';
/**
 * Found on the lock screen, so a count of 0 means that the app is open.
 */
const switchUser = (page: Page) => page.getByRole('button', { name: 'Đổi tài khoản' });
/**
 * An exact match, because the label "Nhập lại mật khẩu" contains the same words.
 */
const passwordField = (page: Page) => page.getByLabel('Mật khẩu', { exact: true });

/** The customer is at home, with a clock that the test moves. */
const openSignedIn = () => openHomeOf('registered', { prepare: ({ context }) => context.clock.install() });

/** In a browser that tells nothing of keys in frames. */
const openOlder = () =>
  openHomeOf('registered', {
    prepare: async (before) => {
      await makeOlder(before);
      await before.context.clock.install();
    },
  });

test('an app that was away shows nothing, then asks who is there', async () => {
  const { page } = await openSignedIn();
  await setInFront(page, false);
  await page.getByTestId('__contentCover__').waitFor();
  // 10 seconds away are still forgiven, while the 16 further down are not. The cover is up in both
  // cases for as long as the app is in the back.
  await page.clock.fastForward('00:10');
  await setInFront(page, true);
  await page.getByTestId('__contentCover__').waitFor({ state: 'detached' });
  expect(await switchUser(page).count()).toBe(0);

  await setInFront(page, false);
  await page.clock.fastForward('00:16');
  await setInFront(page, true);
  await switchUser(page).waitFor();
  // Moving through the history must not lead past the lock: unlock still needs to find it.
  await page.goBack();
  await page.goForward();
  await unlock(page);
});

test('setting the clock back does not open the app', async () => {
  const { page } = await openSignedIn();
  await setInFront(page, false);
  // Measured by the clock, the app was away for about minus 60 seconds, which is less than any
  // limit. It has to lock nevertheless.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) - 60_000);
  await setInFront(page, true);
  await switchUser(page).waitFor();
});

test('an app that nobody touches asks too, and a wrong password does not help', async () => {
  const { page } = await openSignedIn();
  await page.clock.fastForward('04:50');
  // A busy machine tells the page of it late.
  const isTold = page.evaluate(
    () => new Promise<void>((resolve) => addEventListener('wheel', () => resolve(), { once: true })),
  );
  // The wheel counts as a touch and starts the idle time over.
  await page.mouse.wheel(0, 10);
  await isTold;
  // 9:40 have passed in all, but 4:50 since the wheel, so the app stays open. The 11 seconds that
  // follow make it 5:01, and it locks.
  await page.clock.fastForward('04:50');
  expect(await switchUser(page).count()).toBe(0);
  await page.clock.fastForward('00:11');
  await passwordField(page).fill('Tiro@2025');
  await press(page, 'Đăng nhập');
  await page.getByRole('dialog', { name: /^Thông tin đăng nhập không chính xác/ }).waitFor();
  await press(page, 'Đã hiểu');
  await unlock(page);
});

test.each([
  ['a browser of today', openSignedIn],
  ['an older browser', openOlder],
])('who writes in the chat is not locked out in %s', async (_browser, open) => {
  const { page } = await open();
  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await press(page, /^Liên hệ/);
  await page.getByTestId('__chatbotButton__').click();
  // The chat runs in a frame, and key events inside a frame do not reach the page around it. The
  // app has to notice the typing in some other way.
  const field = page.frameLocator('[data-testid=__chatPage__]').getByRole('textbox');
  await field.click();
  // The second round is the one that counts. Were the first key not noticed, 9:42 would have gone
  // by since the click; with it, 4:52.
  for (const _ of ['one sentence', 'another']) {
    await page.clock.fastForward('04:50');
    await field.press('a');
    await page.clock.fastForward('00:02');
  }
  expect(await switchUser(page).count()).toBe(0);
});

test('that a message was deleted is told to the customer, and to nobody on the lock screen', async () => {
  const { page, control } = await openHomeOf('one cash loan', {
    prepare: ({ context }) => context.clock.install(),
  });
  await page.getByTestId('__homeScreenAppBarInboxButton__').click();
  await page.getByTestId('__inboxItem_msg-due__').click();
  // The answer is held back for 1.5 seconds, so that the app can be locked before it arrives.
  await control('POST', 'faults', { path: '/v3/user-inbox/archive/*', delay: 1500 });
  await press(page, /^Xóa/);
  // Waiting begins before the click that sends the request, and is finished only once the app is
  // locked.
  const isDeleted = page.waitForResponse(/user-inbox\/archive/);
  await page.getByTestId('__inboxDetailDeleteYesButton__').click();
  await setInFront(page, false);
  await page.clock.fastForward('00:16');
  await setInFront(page, true);
  await switchUser(page).waitFor();
  await isDeleted;
  // Gives the message time to appear after the answer, since a count taken at once would prove
  // nothing.
  await page.waitForTimeout(500);
  const told = page.getByText('Tin nhắn vừa được xóa');
  expect(await told.count()).toBe(0);
  await unlock(page);
  // The news was not lost by the lock: it is shown once the customer is back.
  await told.waitFor();
});

test('a browser tab that slept while the app was open in another one asks who is there', async () => {
  const away = 'flags/tiro.closed.lock.threshold.seconds';
  const { page } = await openHomeOf('registered', {
    // No clock is replaced here, so the limit is lowered to 3 seconds, which the test can really
    // wait for.
    prepare: ({ control }) => control('PUT', away, { enabled: true, value: '3' }),
  });
  await setInFront(page, false);
  await switchUser(page).waitFor();
  const system = await page.context().newCDPSession(page);
  await system.send('Debugger.enable');
  // Stops the scripts of this tab, as when the system puts it to sleep. It can neither run its
  // timers nor hear from the other tab until the debugger is disabled.
  await system.send('Debugger.pause');

  // A page of the same context shares its storage, as a second tab of the same browser does.
  const next = await page.context().newPage();
  await next.goto(page.url());
  await unlock(next);
  await next.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  await next.close();
  // Longer than the limit of 3 seconds. What the other tab did is out of date by the time this one
  // wakes.
  await page.waitForTimeout(4000);
  await system.send('Debugger.disable');
  await setInFront(page, true);
  // It hears only now of what the other one did.
  await page.waitForTimeout(1000);
  // Succeeds if the lock is still there: the late news from the other tab must not have opened
  // this one.
  await unlock(page);
});

test('after a restart, a link waits until the customer is known', async () => {
  const { restart } = await openSignedIn();
  const page = await restart('/webview?url=https%3A%2F%2Fevil.example%2F');
  const answer = page.getByRole('dialog', { name: 'Trang này không được phép mở' });
  await passwordField(page).fill(password);
  // The dialog is the app's reply to the link. It must not come up while the password is typed but
  // not yet sent.
  expect(await answer.count()).toBe(0);
  await press(page, 'Đăng nhập');
  await answer.waitFor();
  expect(await switchUser(page).count()).toBe(0);
});

test('a fingerprint unlocks the app where the customer chose so', async () => {
  const { page, control } = await openApp({
    path: '/login',
    prepare: async (before) => {
      await before.context.clock.install();
      await before.control('PUT', 'flags/f_85614_onboarding_v4', { enabled: true });
    },
  });
  const device = await page.context().newCDPSession(page);
  await device.send('WebAuthn.enable');
  // WebAuthn has to be enabled first. The virtual reader is built in, answers without a touch, and
  // its id is in the result, which is why that is spread into the later calls.
  const reader = await device.send('WebAuthn.addVirtualAuthenticator', {
    options: {
      protocol: 'ctap2',
      transport: 'internal',
      hasUserVerification: true,
      isUserVerified: true,
      automaticPresenceSimulation: true,
    },
  });
  await continueAsGuest(page).click();
  await page.getByRole('textbox', { name: 'Số điện thoại', exact: true }).fill('0912345678');
  await press(page, 'Xác nhận');
  await page.getByRole('textbox', { name: 'Mã OTP' }).fill(await sentCode(control));
  // Restricted to the visible field, because another one with this label may be in the page.
  await passwordField(page).filter({ visible: true }).fill(password);
  await page.getByLabel('Nhập lại mật khẩu').fill(password);
  await press(page, 'Xác nhận');
  await press(page, 'Kích hoạt');
  // The dialog closes when the fingerprint is set up. Locking the app earlier could interrupt
  // that.
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  // The reader does not know the finger at first.
  await device.send('WebAuthn.setUserVerified', { ...reader, isUserVerified: false });
  await setInFront(page, false);
  await page.clock.fastForward('00:16');
  await setInFront(page, true);
  await device.send('WebAuthn.setUserVerified', { ...reader, isUserVerified: true });
  // The app asks by itself too, and may have been unlocked by that before the button is pressed.
  const unlockButton = page.getByRole('button', { name: 'Sử dụng sinh trắc học để mở khóa ứng dụng' });
  // A click that fails is ignored for this reason. The wait for the lock screen to go is what
  // decides the test.
  await unlockButton.click({ timeout: 5000 }).catch(() => {});
  await switchUser(page).waitFor({ state: 'detached' });

  // Whoever uses the browser next has fingers of their own.
  await device.send('WebAuthn.setUserVerified', { ...reader, isUserVerified: false });
  await setInFront(page, false);
  await page.clock.fastForward('00:16');
  await setInFront(page, true);
  // The finger is unknown again at this point, so the app cannot open itself before the user is
  // switched.
  await switchUser(page).click();
  // The stored key has to go with the customer. It is asked for repeatedly, as the removal may
  // take a moment after the click.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('tiro.unlockKey'))).toBeNull();
});
