// What home costs, from the tap that signs a customer in until everything on it is there.
import { type Browser, chromium } from 'playwright-core';
import { createSandbox, customers, type RunningSandbox } from '../sandbox/index.ts';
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

async function measure(browser: Browser, url: string, sandbox: RunningSandbox): Promise<Costs> {
  const { page, signIn, costsOf } = await openSignIn(browser, url, sandbox, customers[0]);
  let time = 0;
  const costs = await costsOf(async () => {
    const reply = page.waitForResponse((response) => new URL(response.url()).port === '4010');
    await signIn();
    await reply;
    const start = performance.now();
    await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
    await page.getByTestId('__homeScreenActionBelt__').getByRole('button').first().waitFor();
    time = performance.now() - start;
  });
  await page.context().close();
  return { ...costs, time };
}

const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const [sandbox, app] = [await createSandbox().listen(4010), await exportApp()];
const browser = await chromium.launch({ executablePath: chromiumPath() });
const costs: Costs[] = [];
for (let round = 0; round < rounds; round++) costs.push(await measure(browser, app.url, sandbox));
await browser.close();
await sandbox.close();
app.close();

const typical = (cost: keyof Costs) => Math.round(median(costs.map((entry) => entry[cost])));
console.log(`home, requests from sign-in to the finished dashboard: ${typical('requests')}`);
console.log(`home, React commits in that time: ${typical('commits')}`);
console.log(`home, usable after the first reply: ${typical('time')} ms (aim: at most 1000)`);
