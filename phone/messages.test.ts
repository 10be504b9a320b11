import { expect, test } from '@jest/globals';
import type { Notification } from 'expo-notifications';
import { openApp } from './openApp';

const password = 'Tiro@2026';
const cardHolder = 'credit cards in every state';
const cardNews = { notificationType: 'deeplink', deeplink: '/credit_card/manage_card/6100022104018' };

/** The back-end sends a message to a customer. None where it doesn't reach this phone. */
async function send(situation: string, data: Record<string, string>): Promise<Notification | undefined> {
  const { customers, sandboxUrl, push } = phone;
  const customer = customers.find((it) => it.situation.startsWith(situation));
  const reply = await fetch(`${sandboxUrl}/sandbox/messages/${customer?.username}`, {
    method: 'POST',
    body: JSON.stringify({ data }),
  });
  if (!((await reply.json()) as string[]).includes(push.token)) return undefined;
  const content = { title: 'Thẻ của bạn', body: 'Đã sẵn sàng', data };
  const request = { identifier: String(Math.random()), content, trigger: { type: 'push' } };
  const notification = { date: Date.now(), request } as unknown as Notification;
  push.shown.push(notification);
  return notification;
}

/** Waits until the back-end knows the phone. */
async function reach(situation: string, data: Record<string, string>): Promise<Notification> {
  for (;;) {
    const notification = await send(situation, data);
    if (notification) return notification;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

test('a message that comes while the customer uses the app is shown if its kind is', async () => {
  const { signIn } = await openApp();
  await signIn(cardHolder);
  const isShown = async (data: Record<string, string>) =>
    (await phone.push.handleNotification?.(await reach(cardHolder, data)))?.shouldShowBanner;
  expect(await isShown(cardNews)).toBe(true);
  expect(await isShown({ notificationType: 'financial.AccountBalanceChanged' })).toBe(false);
});

test('a message that is tapped while the app is away opens the card behind the lock', async () => {
  const { screen, signIn, leaveFor, enterPassword } = await openApp();
  await signIn(cardHolder);
  const notification = await reach(cardHolder, cardNews);
  await leaveFor(60);
  await screen.findByRole('button', { name: 'Đổi tài khoản' });
  phone.push.listeners.tapped?.({ notification });
  await enterPassword(password);
  await screen.findByRole('heading', { name: 'Quản lý thẻ' });
});

test('a message that starts the app opens the card behind the lock, once', async () => {
  const { signIn } = await openApp();
  await signIn(cardHolder);
  phone.push.lastTapped = { notification: await reach(cardHolder, cardNews) };
  const { screen, enterPassword } = await openApp();
  await screen.findByRole('button', { name: 'Đổi tài khoản' });
  await enterPassword(password);
  await screen.findByRole('heading', { name: 'Quản lý thẻ' });
  expect(phone.push.lastTapped).toBeUndefined();
});

test('two customers of one phone: neither gets, sees or opens a message of the other', async () => {
  const { screen, signIn, leaveFor, press, type, unlock } = await openApp();
  await signIn(cardHolder);
  const notification = await reach(cardHolder, cardNews);
  await leaveFor(60);
  await screen.findByRole('button', { name: 'Đổi tài khoản' });
  phone.push.listeners.tapped?.({ notification });
  await press('Đổi tài khoản');

  await screen.findByRole('button', { name: 'Tạo tài khoản' });
  // The page empties its field once it has arrived.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  const next = phone.customers.find((it) => it.situation.startsWith('one cash loan'));
  await type('Số điện thoại/Tên đăng nhập', next?.phoneNumber ?? '');
  await unlock(password);
  expect(phone.push.shown).toEqual([]);
  expect(await send(cardHolder, cardNews)).toBeUndefined();
  await reach('one cash loan', cardNews);
  expect(screen.queryByRole('heading', { name: 'Quản lý thẻ' })).toBeNull();
});
