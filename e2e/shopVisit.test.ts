/*
 * Tests of choosing a shop, once for an appointment within a loan application and once for a call
 * about a motorbike. The first goes through the map with a planted position, is refused one time
 * of day, and follows a link away while the second attempt is still under way. The other starts
 * from a path, narrows the shops by province, and reads the request that was sent.
 */
import type { BrowserContext, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { followLink } from './followLink.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';

/** In Đà Nẵng, where one of the shops closes early. */
async function locate({ context }: { readonly context: BrowserContext }) {
  // Setting a position is not enough: without the permission the page would be denied it.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 16.07, longitude: 108.23 });
}

/**
 * Expects the date to be chosen already, which is why the second attempt can call it again with
 * nothing but another time.
 */
async function chooseTime(page: Page, time: string) {
  await page.getByTestId('__appointmentTime__').click();
  await page.getByRole('radio', { name: time }).click();
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
}

test('a customer finds a shop on the map, hears that it is closed then, comes earlier, and a link takes nothing of it away', async () => {
  const { page, control } = await openHomeOf('loan application begun', { prepare: locate });
  // Puts the application straight at the choice of a shop, so the steps before it need not be
  // walked through.
  await control('PUT', 'applications/linh.phan11', { step: 'posSelection' });
  const application = page.getByRole('button', { name: /Hoàn thành ngay hồ sơ vay/ });
  await application.click();
  await press(page, 'Bản đồ');
  await page.getByRole('button', { name: 'Điểm giới thiệu Sơn Trà' }).click();
  await press(page, 'Chọn');
  await page.getByTestId('__appointmentDate__').getByRole('textbox').click();
  // Days are the buttons whose names start with a number and end with a four-digit year. Of those
  // that can still be chosen, the last is taken.
  await page
    .getByRole('button', { name: /^\d+ .*\d{4}$/, disabled: false })
    .last()
    .click();
  await page.getByRole('dialog').getByRole('button', { name: 'Xác nhận' }).click();
  await chooseTime(page, '17:30');
  await page.getByText('Không thành công, vui lòng thử lại').waitFor();
  // Nobody reads it quicker. Who has not read it is asked before the next goes out.
  await page.waitForTimeout(500);
  await page.goBack();
  // The answer is held back for three seconds, so that the link arrives while the appointment is
  // still being made.
  await control('POST', 'faults', { path: '/v1/vn-pos-appointment/appointment/*', delay: 3000 });
  await chooseTime(page, '16:30');
  await followLink(page, '/home');
  await press(page, 'Rời khỏi');
  await press(page, 'Đã hiểu');
  // The application is opened once more to show that the appointment was kept although the
  // customer left.
  await application.click();

  await page.getByText(/Ghé thăm cửa hàng tại Điểm giới thiệu Sơn Trà, 60 đường Số 2/).waitFor();
  await control('POST', 'clock', { advanceSeconds: 61 });
  await page.getByText(/đã được duyệt/).waitFor();
});

test('who wants a motorbike is called by a shop in the area that they chose', async () => {
  const { control, restart } = await openHomeOf('every product');
  const page = await restart('/two_wheeler');
  await page.getByLabel('Mật khẩu', { exact: true }).fill('Tiro@2026');
  await press(page, 'Đăng nhập');
  await page.getByTestId('__filter_province__').getByRole('textbox').click();
  await page.getByText('Hà Nội').click();
  await press(page, 'Áp dụng');
  await page.getByText('Điểm giới thiệu Ba Đình').click();
  await press(page, 'Xác nhận');
  await press(page, 'Đồng ý');
  await page.getByText('Chúng tôi sẽ liên hệ bạn sớm nhất').waitFor();
  const requests = (await control('GET', 'requests')) as readonly { path: string; body?: string }[];
  const call = requests.find(({ path }) => path.endsWith('/vn-pos-appointment/appointment'));
  // Had no such request been sent, there would be no body to parse and the test would fail here
  // too. Fields beyond these two are ignored.
  expect(JSON.parse(call?.body ?? '')).toMatchObject({ posCode: 'HN01', productType: 'tW' });
});
