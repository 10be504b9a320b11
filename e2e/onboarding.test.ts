/*
 * Goes through the pages that a new customer sees before signing in, in Vietnamese by default or
 * in a language chosen first. Both tests change the browser or the flags in `prepare`, because the
 * app reads them as it starts.
 */
import type { BrowserContext } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';

/** The browser would ask about notifications; the page remembers that it was told to. */
const rememberQuestions = ({ context }: { readonly context: BrowserContext }) =>
  context.addInitScript(() => {
    // With a permission that is already granted or denied, the app would have no reason to ask.
    navigator.permissions.query = async () => ({ state: 'prompt' }) as PermissionStatus;
    Notification.requestPermission = async () => {
      // Code in the page can't reach the test's variables. This becomes the attribute
      // `data-asked`, which the test can wait for.
      document.body.dataset.asked = 'notifications';
      return 'granted';
    };
  });

test('new customers turn the pages before they sign in, and may have notifications', async () => {
  const { page } = await openApp({ prepare: rememberQuestions });
  const turn = (name: string) => page.getByRole('button', { name, exact: true });
  await page.getByRole('heading', { name: 'Khám phá nhiều gói vay ưu đãi' }).waitFor();
  // There is nothing before the first page.
  expect(await turn('Trước đó').isDisabled()).toBe(true);
  await turn('Tiếp theo').click();
  await page.getByRole('heading', { name: 'Quản lý khoản vay & thẻ tiện lợi' }).waitFor();
  // Waited for before turning back, so the question has to come without signing in.
  await page.locator('[data-asked=notifications]').waitFor();
  await turn('Trước đó').click();
  await page.getByRole('heading', { name: 'Khám phá nhiều gói vay ưu đãi' }).waitFor();
  await page.getByRole('button', { name: 'Đăng nhập' }).click();
  await page.getByLabel('Số điện thoại/Tên đăng nhập').waitFor();
});

test('a language chosen first is that of the pages that follow', async () => {
  const { page } = await openApp({
    prepare: async ({ control }) => {
      await control('PUT', 'flags/us_83651_onboarding_language_selection', { enabled: true });
      await control('PUT', 'flags/us_80760_language_selection', { enabled: false });
    },
  });
  await page.getByRole('radio', { name: 'English' }).click();
  await page.getByRole('button', { name: 'OKAY' }).click();
  // The browser's locale is still `vi-VN`, so English here can only come from the choice.
  await page.getByRole('heading', { name: 'Personalized offers' }).waitFor();
  await page.getByRole('button', { name: 'Create account' }).click();
  await page.getByLabel('Phone Number', { exact: true }).waitFor();
});
