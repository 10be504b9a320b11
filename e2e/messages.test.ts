/*
 * Posts messages to a customer by name and counts whom the sandbox reached, before and after
 * another customer signs in on the same browser.
 */
import { expect, test } from 'vitest';
import { openHomeOf, signIn } from './openHome.ts';
import { press } from './press.ts';

test('two customers, one browser: its messages are those of whoever is signed in', async () => {
  const { page, control } = await openHomeOf('credit cards in every state');
  const reached = async (username: string) => {
    const message = { data: { notificationType: 'financial.CardStatusChanged' } };
    return ((await control('POST', `messages/${username}`, message)) as readonly string[]).length;
  };
  // Polls, as the browser may be registered only some time after signing in. Every try posts
  // another message.
  await expect.poll(() => reached('minh.do40'), { timeout: 20_000 }).toBe(1);

  await page.getByRole('tab', { name: 'Tài khoản' }).click();
  await press(page, 'Đăng xuất');
  await page.getByLabel('Số điện thoại/Tên đăng nhập').waitFor();
  // No polling: signing out has to be complete once the form is back.
  expect(await reached('minh.do40')).toBe(0);

  await signIn(page, 'one cash loan');
  await expect.poll(() => reached('nam.bui02'), { timeout: 20_000 }).toBe(1);
  expect(await reached('minh.do40')).toBe(0);
});
