import { expect, test } from '@jest/globals';
import { openApp } from './openApp';

const password = 'Tiro@2026';

test('a customer comes home, signs in and reads what is due on a loan', async () => {
  const { screen, signIn, press } = await openApp();
  await signIn('one cash loan');
  await press(/3402210045/);
  await screen.findByText(/29\.495\.000/);
});

test('larger letters, set on the phone, do not burst the screens', async () => {
  const { screen, signIn } = await openApp();
  await signIn('one cash loan');
  await screen.findByRole('button', { name: /3402210045/ });
  const texts = screen.container.queryAll(({ type }) => type === 'Text');
  expect(texts.length).toBeGreaterThan(9);
  expect(texts.filter(({ props }) => props.allowFontScaling !== false)).toEqual([]);
});

test('an app that was away asks who is there; after a restart too', async () => {
  const { screen, signIn, leaveFor, unlock } = await openApp();
  await signIn('one cash loan');
  await leaveFor(10);
  expect(screen.queryByRole('button', { name: 'Đổi tài khoản' })).toBeNull();
  await leaveFor(20);
  await screen.findByRole('button', { name: 'Đổi tài khoản' });
  await unlock(password);

  const restarted = await openApp();
  await restarted.screen.findByRole('button', { name: 'Đổi tài khoản' });
  await restarted.unlock(password);
  await restarted.screen.findByRole('button', { name: /3402210045/ });
});
