/*
 * Sends messages through the sandbox back-end and hands them to the listeners in phone.push, as
 * the phone would when one arrives, is tapped or wakes the app. send gives undefined as long as
 * the back-end does not count this phone among the customer's, and reach repeats it until it does.
 * push.shown and push.tappedAtLaunch belong to the phone and not to the app, so they last over a
 * restart.
 */
import { expect, jest, test } from '@jest/globals';
import type { RemoteMessage } from '@react-native-firebase/messaging';
import type * as ReactNative from 'react-native';
import { Platform } from 'react-native';
import { openApp, wakeApp } from './openApp';

const password = 'Tiro@2026';
const cardHolder = 'credit cards in every state';
const cardNews = { notificationType: 'deeplink', deeplink: '/credit_card/manage_card/6100022104018' };

/** The back-end sends a message to a customer. None where it doesn't reach this phone. */
async function send(situation: string, data: Record<string, string>): Promise<RemoteMessage | undefined> {
  const { customers, sandboxUrl, push } = phone;
  const customer = customers.find((it) => it.situation.startsWith(situation));
  const reply = await fetch(`${sandboxUrl}/sandbox/messages/${customer?.username}`, {
    method: 'POST',
    body: JSON.stringify({ data }),
  });
  // The back-end answers with the tokens it has reached.
  if (!((await reply.json()) as string[]).includes(push.token)) return undefined;
  return {
    messageId: String(Math.random()),
    notification: { title: 'Thẻ của bạn', body: 'Đã sẵn sàng' },
    data,
  };
}

async function until<T>(find: () => Promise<T | undefined>): Promise<T> {
  // There is no limit here: what never comes ends with Jest's timeout of 120 seconds. A falsy
  // result such as 0 or '' counts as not found.
  for (;;) {
    const found = await find();
    if (found) return found;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

/** Waits until the back-end knows the phone. */
const reach = (situation: string, data: Record<string, string>) => until(() => send(situation, data));

test('a message that comes while the customer uses the app is shown if its kind is, and opens what it says', async () => {
  const { screen, signIn } = await openApp();
  await signIn(cardHolder);
  const { push } = phone;
  push.listeners.received?.(await reach(cardHolder, { notificationType: 'financial.AccountBalanceChanged' }));
  push.listeners.received?.(await reach(cardHolder, cardNews));
  const request = await until(async () => push.shown[0]);
  // send gives both messages the same title, so it is the length of the list that shows one was
  // held back.
  expect(push.shown.map(({ content }) => content.title)).toEqual(['Thẻ của bạn']);
  push.listeners.tappedOwn?.({ notification: { request } });
  await screen.findByRole('heading', { name: 'Quản lý thẻ' });
});

test("a message stays among the phone's own where the inbox holds nothing unread", async () => {
  const { signIn, leaveFor } = await openApp();
  // Set before signing in, so that the count is zero from the first question on, for up to 100
  // answers.
  const nothing = { path: '/v3/user-inbox/unread-count', status: 200, body: { count: 0 }, times: 100 };
  await fetch(`${phone.sandboxUrl}/sandbox/faults`, { method: 'POST', body: JSON.stringify(nothing) });
  await signIn(cardHolder);
  phone.push.listeners.received?.(await reach(cardHolder, cardNews));
  await until(async () => phone.push.shown[0]);
  // Home asks anew.
  await leaveFor(5);
  // That nothing disappears cannot be waited for, so the test gives the app a second to do it.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(phone.push.shown).toHaveLength(1);
});

test('a message that is tapped while the app is away opens the card behind the lock', async () => {
  const { screen, signIn, leaveFor, enterPassword } = await openApp();
  await signIn(cardHolder);
  const message = await reach(cardHolder, cardNews);
  await leaveFor(60);
  await screen.findByRole('button', { name: 'Đổi tài khoản' });
  // The tap comes while the app is locked, so its target has to wait for the password.
  phone.push.listeners.tapped?.(message);
  await enterPassword(password);
  await screen.findByRole('heading', { name: 'Quản lý thẻ' });
});

test('who taps the message that they signed in on another device is signed out here, and told why', async () => {
  const { screen, signIn } = await openApp();
  await signIn('registered');
  const { sandboxUrl, push } = phone;
  // Goes straight to the back-end with a device_id of its own, past the app on this phone.
  const signInElsewhere = await fetch(`${sandboxUrl}/connect/token`, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: `grant_type=password&username=0900000001&password=${password}&client_id=ofv-fgbm-rfbizx-srb&client_secret=plume-vorax&update_claims=false&includeCurrentUser=false&device_id=another-phone`,
  });
  expect(signInElsewhere.status).toBe(200);
  const data = { notificationType: 'auth.SignedInOnOtherDevice' };
  push.listeners.tapped?.({ messageId: 'elsewhere', notification: { title: 'Đăng nhập' }, data } as never);
  await screen.findByText(/^Bạn đã đăng nhập vào một thiết bị mới/);
});

test('a message that starts the app opens the card behind the lock, once', async () => {
  const { signIn } = await openApp();
  await signIn(cardHolder);
  // Set before the app starts, and left there for the second restart, which must not open the card
  // again.
  phone.push.tappedAtLaunch = await reach(cardHolder, cardNews);
  const { screen, enterPassword } = await openApp();
  await screen.findByRole('button', { name: 'Đổi tài khoản' });
  await enterPassword(password);
  await screen.findByRole('heading', { name: 'Quản lý thẻ' });

  const restarted = await openApp();
  await restarted.unlock(password);
  await new Promise((resolve) => setTimeout(resolve, 2000));
  expect(restarted.screen.queryByRole('heading', { name: 'Quản lý thẻ' })).toBeNull();
  // The phone outlives this test's app, so the message would start the next one too.
  phone.push.tappedAtLaunch = undefined;
});

test('links and messages by which the customer comes back to an Android app that they left by Back open their pages', async () => {
  if (Platform.OS !== 'android') return;
  const App = await wakeApp();
  const left = await openApp(App);
  await left.signIn(cardHolder);
  const { push } = phone;
  await left.closeWindow();
  // The same App is opened again after its window was closed, so the message has to be picked up
  // without loading the app anew.
  push.tappedAtLaunch = await reach(cardHolder, cardNews);
  const byMessage = await openApp(App);
  await byMessage.screen.findByRole('heading', { name: 'Quản lý thẻ' });

  await byMessage.closeWindow();
  // Taken away so that only the link can decide the page.
  push.tappedAtLaunch = undefined;
  const { Linking }: typeof ReactNative = require('react-native');
  jest.mocked(Linking.getInitialURL).mockResolvedValue('https://app.tiro.example/inbox');
  const byLink = await openApp(App);
  await byLink.screen.findByTestId('__inboxScreen__');
});

test('two customers of one phone: neither gets, sees or opens a message of the other', async () => {
  const { screen, signIn, leaveFor, press, type, unlock } = await openApp();
  await signIn(cardHolder);
  const message = await reach(cardHolder, cardNews);
  phone.push.listeners.received?.(message);
  await until(async () => phone.push.shown[0]);
  await leaveFor(60);
  await screen.findByRole('button', { name: 'Đổi tài khoản' });
  phone.push.listeners.tapped?.(message);
  // It has nothing to show, and opens by itself.
  phone.push.listeners.received?.({ messageId: 'silent', data: cardNews });
  await press('Đổi tài khoản');

  await screen.findByRole('button', { name: 'Tạo tài khoản' });
  // The page empties its field once it has arrived.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  const next = phone.customers.find((it) => it.situation.startsWith('one cash loan'));
  await type('Số điện thoại/Tên đăng nhập', next?.phoneNumber ?? '');
  await unlock(password);
  // Changing the customer has cleared the message shown for the first.
  expect(phone.push.shown).toEqual([]);
  // send and not reach, which would repeat without end on the undefined that is right here.
  expect(await send(cardHolder, cardNews)).toBeUndefined();
  // Waits until the phone belongs to the new customer; only then does the missing heading tell
  // that neither the tapped nor the silent message was kept.
  await reach('one cash loan', cardNews);
  expect(screen.queryByRole('heading', { name: 'Quản lý thẻ' })).toBeNull();
});

test('a message that comes while the app is closed is reported, and the customer can open the app that it woke', async () => {
  const { signIn } = await openApp();
  await signIn(cardHolder);
  const message = await reach(cardHolder, { ...cardNews, MSID: 'm1' });
  // Loads the app without opening it, which is enough for its background listener to be in place.
  const woken = await wakeApp();
  await phone.push.listeners.background?.(message);
  const requests = await (await fetch(`${phone.sandboxUrl}/sandbox/requests`)).json();
  const reports = (requests as { path: string; body?: string }[]).filter(({ path }) =>
    path.endsWith('push-notification-status'),
  );
  // Compared as text, so a second report or another order of the keys would fail.
  expect(reports.map(({ body }) => body)).toEqual(['{"messageId":"m1","status":"delivered"}']);
  const { unlock } = await openApp(woken);
  await unlock(password);
});
