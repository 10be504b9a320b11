// What home costs, from the tap that signs a customer in until everything on it is there.
import { type Browser, chromium } from 'playwright-core';
import { type Customer, createSandbox, customers, type RunningSandbox } from '../sandbox/index.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { exportApp } from '../scripts/exportApp.ts';
import { openSignIn } from './openSignIn.ts';

const rounds = 5;

interface Costs {
  readonly requests: number;
  readonly commits: number;
  /** Milliseconds from the back-end's first reply until the customer can use home. */
  readonly time: number;
}

async function measure(
  browser: Browser,
  url: string,
  sandbox: RunningSandbox,
  customer: Customer | undefined,
): Promise<Costs> {
  const { page, signIn, costsOf } = await openSignIn(browser, url, sandbox, customer);
  let time = 0;
  const costs = await costsOf(async () => {
    const reply = page.waitForResponse((response) => response.url().startsWith(sandbox.url));
    await signIn();
    await reply;
    const start = performance.now();
    await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
    await page.getByTestId('__homeScreenActionBelt__').getByRole('button').first().waitFor();
    await page.getByTestId('__installmentOverviewScrollable__').getByRole('button').first().waitFor();
    time = performance.now() - start;
  });
  await page.context().close();
  return { ...costs, time };
}

const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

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
const typical = (cost: keyof Costs) => Math.round(median(costsFor('every product at once', cost)));
// Whatever else the machine does only adds to the time.
const fastest = (situation: (typeof situations)[number]) => Math.min(...costsFor(situation, 'time'));
const slower = fastest('two hundred loans') / fastest('one cash loan');
console.log(`home, requests from sign-in to the finished dashboard: ${typical('requests')}`);
console.log(`home, React commits in that time: ${typical('commits')}`);
console.log(`home, usable after the first reply: ${typical('time')} ms (aim: at most 1000)`);
console.log(`home with 200 loans: ${slower.toFixed(2)} times as slow as with one (aim: at most 1.3)`);
