// `npm run pictures`: the pictures in the README, taken from the app as it is.
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { leadToBackEnd } from '../e2e/leadToBackEnd.ts';
import { part, press } from '../e2e/press.ts';
import { createSandbox, customers } from '../sandbox/index.ts';
import { chromium as chromiumPath } from './chromium.ts';
import { exportApp } from './exportApp.ts';

const folder = join(import.meta.dirname, '../docs/pictures');
// Pictures that are no longer taken would otherwise stay.
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });

/**
 * The second `await` begins when the first is done: the sandbox listens before the app is
 * exported.
 */
const [sandbox, app] = [await createSandbox().listen(), await exportApp()];
const browser = await chromium.launch({ executablePath: chromiumPath() });

const tell = (call: string, body: object) =>
  fetch(`${sandbox.url}/sandbox/${call}`, { method: 'PUT', body: JSON.stringify(body) });

async function take(page: Page, name: string) {
  // Pictures and fonts arrive after the words.
  await page.waitForLoadState('networkidle');
  // An idle network doesn't mean that everything is drawn yet.
  await page.waitForTimeout(1000);
  await page.screenshot({ path: join(folder, `${name}.png`) });
}

/** The first page of a new phone, in English. */
async function open(): Promise<Page> {
  // Each call has a context of its own, without the storage or login of earlier pictures. The
  // fixed size, time zone and reduced motion keep pictures alike on different machines.
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    reducedMotion: 'reduce',
    timezoneId: 'Asia/Ho_Chi_Minh',
  });
  await leadToBackEnd(context, sandbox.url);
  const page = await context.newPage();
  // It stays open for good, and so the network would never be idle.
  await page.route('**/messages', (route) => route.abort());
  // Last, since a route catches only requests that are made after it is set.
  await page.goto(app.url);
  await page.getByRole('radio', { name: 'English' }).click();
  await press(page, 'OKAY');
  await page.getByRole('button', { name: 'Create account' }).waitFor();
  return page;
}

/**
 * Logs in by the form, as a customer would. `situation` must be word for word that of one of the
 * sandbox's customers.
 */
async function openHomeOf(situation: string): Promise<Page> {
  const customer = customers.find((it) => it.situation === situation);
  const page = await open();
  await press(page, 'Login');
  await page.getByLabel('Phone number/Username').fill(customer?.phoneNumber ?? '');
  // `getByLabel` also takes labels that merely contain the word, unless it is told to be exact.
  await page.getByLabel('Password', { exact: true }).fill(customer?.password ?? '');
  await press(page, 'Login');
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  return page;
}

// These calls change the one sandbox that all pages below share, so they come before the first
// page opens.
await tell('flags/us_83651_onboarding_language_selection', { enabled: true });
await tell('flags/us_80760_language_selection', { enabled: false });
await tell('applications/linh.phan11', { step: 'loanOffer' });

await take(await open(), 'onboarding');

const home = await openHomeOf('every product at once');
await home.getByText('My Loans').waitFor();
await take(home, 'home');

const offer = await openHomeOf('loan application begun');
await press(offer, /loan application/);
await part(offer, '__productOfferDetailPage__').waitFor();
await take(offer, 'loan-offer');

const repayment = await openHomeOf('the products of India, in rupees');
await repayment.getByRole('tab', { name: 'Loans' }).click();
await press(repayment, /6500022106001/);
await press(repayment, 'Repay now');
// The text may be there more than once, and `waitFor` throws if several elements match: `last`
// leaves one of those that are visible.
await repayment.getByText('Transaction history').filter({ visible: true }).last().waitFor();
await take(repayment, 'repayment');

// The browser goes first, while what its pages talk to is still there. Servers that stay open
// would keep this process from ending.
await browser.close();
await sandbox.close();
app.close();
console.log(`docs/pictures: ${readdirSync(folder).join(', ')}`);
