/*
 * Checks when the customer is asked to let the device's data be read, and that no upload is
 * recorded before they agree. The first two tests meet the question at home, the third in the loan
 * application after a flag has turned it off at home. The back-end's record of requests tells
 * whether anything was uploaded.
 */
import { gunzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { OpenApp } from './openApp.ts';
import { openHomeOf, signIn } from './openHome.ts';
import { press } from './press.ts';

const asked = 'is asked to allow';
const consent = (page: Page) => page.getByRole('checkbox', { name: /Tôi đồng ý/ });

/**
 * Any path that contains the word counts, so an upload to another address would be noticed too.
 */
const uploads = async ({ control }: Pick<OpenApp, 'control'>) =>
  ((await control('GET', 'requests')) as readonly { readonly path: string }[]).filter(({ path }) =>
    path.includes('upload'),
  );

test('who agrees at home is asked once, and only then does the device tell anything', async () => {
  const app = await openHomeOf(asked);
  const { page } = app;
  await page.getByText('dữ liệu trên thiết bị của bạn').waitFor();
  const agree = page.getByRole('button', { name: 'Đồng ý và tiếp tục' });
  // The button stays disabled until the box is ticked.
  expect(await agree.isEnabled()).toBe(false);
  expect(await uploads(app)).toEqual([]);
  await consent(page).click();
  // Waiting begins before the tap, or a quick upload could be missed.
  const upload = page.waitForRequest(/upload-data$/);
  await agree.dblclick();
  // The body is compressed, so it is taken as bytes and unpacked before it can be read as JSON.
  const sent = (await upload).postDataBuffer();
  expect(JSON.parse(gunzipSync(sent ?? '').toString())).toMatchObject({
    eventName: 'REGULAR',
    sourceValue: {},
    identifications: [],
  });
  // The application asks nothing that home has asked.
  await press(page, /Hoàn thành ngay hồ sơ vay/);
  await page.getByText('Kiểm tra lại hồ sơ').waitFor();
});

test('who puts the consent off is signed out, and asked again the next time', async () => {
  const app = await openHomeOf(asked);
  const { page } = app;
  await press(page, 'Quay về trang đăng nhập');
  await signIn(page, asked);
  await consent(page).waitFor();
  expect(await uploads(app)).toEqual([]);
});

test('an application goes on with the consent, which can be left alone while it has no text', async () => {
  const { page, control } = await openHomeOf(asked, {
    prepare: async ({ control }) => {
      // Home does not ask with this flag off, which leaves the question to the application.
      await control('PUT', 'flags/us_44941_homescreen_legal_check', { enabled: false });
      // The text of the consent fails again and again, so the customer can go back and meet the
      // same error on a second try.
      await control('POST', 'faults', { path: '/consent/*', times: 9, status: 500 });
    },
  });
  const goOn = () => press(page, /Hoàn thành ngay hồ sơ vay/);
  await goOn();
  await page.getByRole('button', { name: 'Thử lại' }).waitFor();
  await page.goBack();
  // For a second after a tap, home opens nothing else.
  await page.waitForTimeout(1000);
  await goOn();
  await page.getByRole('button', { name: 'Thử lại' }).waitFor();
  // Removes the failures that are left, so that the next retry gets the text.
  await control('DELETE', 'faults');
  await press(page, 'Thử lại');
  await consent(page).click();
  await press(page, 'Đồng ý và tiếp tục');
  await page.getByText('Kiểm tra lại hồ sơ').waitFor();
});
