// `npm run pictures`: the pictures in the docs, taken from the app as it is.
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { press } from '../e2e/press.ts';
import { createSandbox, customers } from '../sandbox/index.ts';
import { chromium as chromiumPath } from './chromium.ts';
import { exportApp } from './exportApp.ts';

const folder = join(import.meta.dirname, '../docs/pictures');

const customer = customers.find(({ situation }) => situation === 'every product at once');

async function signIn(page: Page) {
  await page.getByLabel('Mật khẩu', { exact: true }).fill(customer?.password ?? '');
  await press(page, 'Đăng nhập');
}

const tell = (call: string, body: object) =>
  fetch(`${sandbox.url}/sandbox/${call}`, {
    method: 'PUT',
    body: JSON.stringify(body),
    headers: { 'content-type': 'application/json' },
  });

/** What leads from one picture to the next. */
const steps: readonly (readonly [name: string, go: (page: Page) => Promise<unknown>])[] = [
  ['onboarding', (page) => page.getByRole('button', { name: 'Tạo tài khoản' }).waitFor()],
  ['sign-in', (page) => press(page, 'Đăng nhập')],
  [
    'home',
    async (page) => {
      await page.getByLabel('Số điện thoại/Tên đăng nhập').fill(customer?.phoneNumber ?? '');
      await signIn(page);
      await page.getByText('Quản lý khoản vay').waitFor();
    },
  ],
  ['loans', (page) => page.getByRole('tab', { name: 'Khoản vay' }).click()],
  ['account', (page) => page.getByRole('tab', { name: 'Tài khoản' }).click()],
  [
    'loan-offer',
    async (page) => {
      await page.getByRole('tab', { name: 'Trang chủ' }).click();
      await page.getByRole('button', { name: 'Khám phá ngay' }).filter({ visible: true }).first().click();
      await press(page, 'Đăng ký ngay');
      await press(page, 'TIẾP TỤC');
      await page.getByText('Chọn số tiền vay').waitFor();
    },
  ],
  [
    'application',
    async (page) => {
      await tell(`applications/${customer?.username}`, { step: 'applicationForm' });
      await page.goto(new URL('/getloan', page.url()).href);
      await signIn(page);
      await page.getByText('Kiểm tra lại hồ sơ').waitFor();
    },
  ],
  [
    'shop-map',
    async (page) => {
      await page.context().grantPermissions(['geolocation']);
      await page.context().setGeolocation({ latitude: 10.7735, longitude: 106.7 });
      await page.goto(new URL('/two_wheeler', page.url()).href);
      await signIn(page);
      await press(page, 'Bản đồ');
      await press(page, 'Điểm giới thiệu Bến Thành');
    },
  ],
  [
    'repayment',
    async (page) => {
      for (const flag of [
        'us_81850_new_repayment',
        'us_51927_repayment_promise_to_pay_entry_point_main_screen',
      ])
        await tell(`flags/${flag}`, { enabled: true });
      await page.goto(new URL('/', page.url()).href);
      await signIn(page);
      await page.getByText('Thanh toán khoản vay').click();
      await page
        .getByText(/^Số tài khoản/)
        .first()
        .click();
    },
  ],
  [
    'promise',
    async (page) => {
      await page.getByTestId('__promiseToPayButton__').click();
      await press(page, 'Tiếp tục');
      await press(page, 'Hoãn ngày thanh toán');
    },
  ],
  [
    'contract-summary',
    async (page) => {
      await page.goto(new URL('/signContract?ApplicationCode=3402210033', page.url()).href);
      await signIn(page);
      await page.getByRole('checkbox').waitFor();
    },
  ],
  [
    'contract',
    async (page) => {
      await page.getByRole('checkbox').click();
      await press(page, 'Xác nhận');
      // The way on opens at a document's end.
      await page.locator('canvas').first().waitFor();
      await page.getByRole('region', { name: 'PDF' }).press('End');
      await page.getByTestId('__nextButton__').click();
      await page.getByText('Tài liệu 2/3').waitFor();
    },
  ],
];

rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
const [sandbox, app] = [await createSandbox().listen(4010), await exportApp()];
const browser = await chromium.launch({ executablePath: chromiumPath() });
const page = await browser.newPage({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
// It stays open for good, and so the network would never be idle.
await page.route('**/messages', (route) => route.abort());
await page.goto(app.url);
for (const [name, go] of steps) {
  await go(page);
  // Pictures and fonts arrive after the words.
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(1000);
  await page.screenshot({ path: join(folder, `${name}.png`) });
}
await browser.close();
await sandbox.close();
app.close();
console.log(`docs/pictures: ${readdirSync(folder).join(', ')}`);
