// What home costs, from the tap that signs a customer in until everything on it is there.
import { type Browser, chromium } from 'playwright-core';
import { createSandbox, customers, type RunningSandbox } from '../sandbox/index.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { exportApp } from '../scripts/exportApp.ts';

const rounds = 5;

/** Counts what React draws, as its developer tools would. */
function countCommits(): void {
  const counter = { commits: 0 };
  const hook = {
    supportsFiber: true,
    renderers: new Map(),
    inject: () => 1,
    onCommitFiberRoot: () => counter.commits++,
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
  };
  Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook, counter });
}

interface Costs {
  readonly requests: number;
  readonly commits: number;
  /** Milliseconds from the back-end's first reply until the customer can use home. */
  readonly time: number;
}

async function signIn(browser: Browser, url: string, sandbox: RunningSandbox): Promise<Costs> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'vi-VN',
    // Pictures that turn by themselves would count for ever.
    reducedMotion: 'reduce',
  });
  const page = await context.newPage();
  const commits = () =>
    page.evaluate(() => (window as never as { counter: { commits: number } }).counter.commits);
  const requests = async () => {
    const all: readonly { path: string }[] = await (await fetch(`${sandbox.url}/sandbox/requests`)).json();
    return all.filter(({ path }) => !path.includes('analytics') && !path.startsWith('/image')).length;
  };
  await page.addInitScript(countCommits);
  await page.goto(url);
  await page.getByRole('button', { name: 'Tiếp tục với tư cách khách' }).click();
  await page.getByTestId('__homeScreenAppBarLoginRegisterButton__').click();
  const [customer] = customers;
  await page.getByLabel('Số điện thoại/Tên đăng nhập').fill(customer?.phoneNumber ?? '');
  await page.getByLabel('Mật khẩu', { exact: true }).fill(customer?.password ?? '');
  await page.waitForTimeout(500);

  const before = { requests: await requests(), commits: await commits() };
  const reply = page.waitForResponse((response) => new URL(response.url()).port === '4010');
  await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
  await reply;
  const start = performance.now();
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  await page.getByTestId('__homeScreenActionBelt__').getByRole('button').first().waitFor();
  const time = performance.now() - start;
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(1000);
  const after = { requests: await requests(), commits: await commits() };
  await context.close();
  return { requests: after.requests - before.requests, commits: after.commits - before.commits, time };
}

const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const [sandbox, app] = [await createSandbox().listen(4010), await exportApp()];
const browser = await chromium.launch({ executablePath: chromiumPath() });
const costs: Costs[] = [];
for (let round = 0; round < rounds; round++) costs.push(await signIn(browser, app.url, sandbox));
await browser.close();
await sandbox.close();
app.close();

const typical = (cost: keyof Costs) => Math.round(median(costs.map((entry) => entry[cost])));
console.log(`home, requests from sign-in to the finished dashboard: ${typical('requests')}`);
console.log(`home, React commits in that time: ${typical('commits')}`);
console.log(`home, usable after the first reply: ${typical('time')} ms (aim: at most 1000)`);
