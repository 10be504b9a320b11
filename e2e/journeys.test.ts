/*
 * Follows loans through steps where the app could lose its place: two tabs at once, a detour to
 * another offer, and a device that can't store anything. Tabs are opened in one browser context,
 * so they share the sign-in and the stored data while each keeps its own screen. The control
 * channel sets the step of an application beforehand or reads the requests afterwards.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { OpenApp } from './openApp.ts';
import { openHomeOf } from './openHome.ts';
import { press } from './press.ts';
import { signContract } from './signingSteps.ts';

/**
 * The application codes that go into the links. The same numbers are looked for on the screen
 * after signing.
 */
const contracts = { cash: '3402210321', tablet: '3402210322' } as const;

/** A link in another tab of the same browser. */
async function openTab({ page }: OpenApp, path: string): Promise<Page> {
  // A page of the same context shares its storage, so the customer is signed in here too.
  const tab = await page.context().newPage();
  await tab.goto(new URL(path, page.url()).href);
  return tab;
}

const openContract = (app: OpenApp, contract: keyof typeof contracts) =>
  openTab(app, `/signContract?ApplicationCode=${contracts[contract]}`);

/**
 * Matches the whole label in either case, so a longer label that merely contains these words is
 * not pressed.
 */
const goOn = /^tiếp tục$/i;

/** Home below it may have the new loan by now. */
const waitForNumber = (page: Page, contract: string) =>
  page.getByText(contract).filter({ visible: true }).first().waitFor();

const signed = (page: Page) => page.getByRole('heading', { name: /Cảm ơn bạn đã tin tưởng/ });

test('of two contracts that are open in two tabs, the one is signed that the customer has read', async () => {
  const app = await openHomeOf('two contracts');
  const cash = await openContract(app, 'cash');
  await cash
    .getByText(/50\.000\.000/)
    .first()
    .waitFor();
  const tablet = await openContract(app, 'tablet');
  await tablet
    .getByText(/7\.000\.000/)
    .first()
    .waitFor();

  // The cash contract is signed first, though the tablet's was opened last. If the tabs shared one
  // current contract, the wrong one would be signed here.
  await signContract({ ...app, page: cash });
  await signed(cash).waitFor();
  await waitForNumber(cash, contracts.cash);
  await signContract({ ...app, page: tablet }, 1);
  await signed(tablet).waitFor();
  await waitForNumber(tablet, contracts.tablet);
});

test('a tab that is behind sends no answer into the step of the other, and the customer reads why', async () => {
  const app = await openHomeOf('loan application begun');
  // Set before the tabs are opened, so that both begin at the same step.
  await app.control('PUT', 'applications/linh.phan11', { step: 'welcome' });
  const behind = await openTab(app, '/loanPending');
  const ahead = await openTab(app, '/loanPending');
  const amount = (page: Page) => page.getByText('Chọn số tiền vay');
  await press(ahead, goOn);
  await amount(ahead).waitFor();
  // This tab still shows the welcome step, while the application already asks for the amount. Its
  // tap must not count as an answer to that question.
  await press(behind, goOn);
  await behind.getByText(/Hồ sơ của bạn vừa thay đổi/).waitFor();
  await press(behind, 'Đã hiểu');
  // After the notice, the tab that was behind shows the step where the application really is.
  await amount(behind).waitFor();
});

test('who looks at a further offer comes back to the signed contract, and confirms that and nothing else', async () => {
  const app = await openHomeOf('two contracts');
  const page = await openContract(app, 'tablet');
  await signContract({ ...app, page });
  await signed(page).waitFor();
  await press(page, 'Xem chi tiết');
  await page.getByText('Chỉ dành cho bạn!').waitFor();
  await page.goBack();
  await signed(page).waitFor();
  await press(page, goOn);
  // Home must be reached before the requests are read, so that whatever the tap set off on the way
  // is in the list.
  await page.getByRole('tab', { name: 'Trang chủ', selected: true }).waitFor();
  const requests = (await app.control('GET', 'requests')) as readonly { readonly path: string }[];
  // Looking at the offer must not have moved that other application on.
  expect(requests.map(({ path }) => path)).not.toContain('/v2/multiworkflow/loan-unified/continue');
});

test('on a device that is full, an application goes on', async () => {
  const { page, control } = await openHomeOf('loan application begun');
  await control('PUT', 'applications/linh.phan11', { step: 'welcome' });
  await page.evaluate(() => {
    // Replaces the method for this page until it is loaded anew, so each write through `put`
    // throws as on a full disk. The application must reach the next step without having stored
    // anything that way.
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The device is full', 'QuotaExceededError');
    };
  });
  await press(page, /Hoàn thành ngay hồ sơ vay/);
  await press(page, goOn);
  await page.getByText('Chọn số tiền vay').waitFor();
});
