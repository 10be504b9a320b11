// What home costs, from the tap that signs a customer in until everything on it is there.
import { type Browser, chromium } from 'playwright-core';
import { type Customer, createSandbox, customers, type RunningSandbox } from '../sandbox/index.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { exportApp } from '../scripts/exportApp.ts';
import { median } from './median.ts';
import { openSignIn } from './openSignIn.ts';
import { watchWork } from './watchWork.ts';

const rounds = 5;

interface Costs {
  readonly requests: number;
  readonly commits: number;
  /** Milliseconds that the page's processor works until the customer can use home, whatever the back-end takes. */
  readonly work: number;
}

async function measure(
  browser: Browser,
  url: string,
  sandbox: RunningSandbox,
  customer: Customer | undefined,
): Promise<Costs> {
  const { page, signIn, costsOf } = await openSignIn(browser, url, sandbox, customer);
  let work = 0;
  const costs = await costsOf(async () => {
    const tellWork = await watchWork(page);
    await signIn();
    await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
    // The page looks for them itself, and would take long for roles among many.
    for (const part of ['__homeScreenActionBelt__', '__installmentOverviewScrollable__'])
      await page.locator(`[data-testid=${part}] [role=button]`).first().waitFor();
    work = await tellWork();
  });
  await page.context().close();
  return { ...costs, work };
}

const [sandbox, app] = [await createSandbox().listen(), await exportApp()];
const browser = await chromium.launch({ executablePath: chromiumPath() });
const situations = ['every product at once', 'one cash loan', 'two hundred loans'] as const;
const costs = new Map<string, Costs[]>(situations.map((situation) => [situation, []]));
for (let round = 0; round < rounds; round++) {
  for (const [situation, measured] of costs) {
    const customer = customers.find((it) => it.situation.startsWith(situation));
    measured.push(await measure(browser, app.url, sandbox, customer));
  }
}
await browser.close();
await sandbox.close();
app.close();

const costsFor = (situation: (typeof situations)[number], cost: keyof Costs) =>
  (costs.get(situation) ?? []).map((entry) => entry[cost]);
const typical = (cost: keyof Costs) => median(costsFor('every product at once', cost));
// Whatever else the machine does only adds to it.
const workFor = (situation: (typeof situations)[number]) => Math.min(...costsFor(situation, 'work'));
const more = workFor('two hundred loans') / workFor('one cash loan');
console.log(`home, requests from sign-in to the finished dashboard: ${typical('requests')}`);
console.log(`home, React commits in that time: ${typical('commits')}`);
console.log(
  `home, the app's own work until it is usable: ${Math.round(workFor('every product at once'))} ms (aim: at most 1000)`,
);
console.log(`home with 200 loans: ${more.toFixed(2)} times the work of one (aim: at most 1.3)`);
