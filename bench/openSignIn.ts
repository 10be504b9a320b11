import type { Browser } from 'playwright-core';
import { leadToBackEnd } from '../e2e/leadToBackEnd.ts';
import type { Customer, RunningSandbox } from '../sandbox/index.ts';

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
  /** Of React. */
  readonly commits: number;
}

/** The app before the tap that signs a customer in. `costsOf` tells what something takes until all is quiet again. */
export async function openSignIn(
  browser: Browser,
  url: string,
  sandbox: RunningSandbox,
  customer?: Customer,
) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'vi-VN',
    // Pictures that turn by themselves would count for ever.
    reducedMotion: 'reduce',
  });
  await leadToBackEnd(context, sandbox.url);
  // It stays open for good, and so the network would never be idle.
  await context.route('**/messages', (route) => route.abort());
  const page = await context.newPage();
  await page.addInitScript(countCommits);
  await page.goto(url);
  await page.getByRole('button', { name: 'Tiếp tục với tư cách khách' }).click();
  await page.getByTestId('__homeScreenAppBarLoginRegisterButton__').click();
  await page.getByLabel('Số điện thoại/Tên đăng nhập').fill(customer?.phoneNumber ?? '');
  await page.getByLabel('Mật khẩu', { exact: true }).fill(customer?.password ?? '');
  await page.waitForTimeout(500);

  const count = async (): Promise<Costs> => {
    const all: readonly { path: string }[] = await (await fetch(`${sandbox.url}/sandbox/requests`)).json();
    const requests = all.filter(({ path }) => !path.includes('analytics') && !path.startsWith('/image'));
    const commits = await page.evaluate(() => (window as never as { counter: Costs }).counter.commits);
    return { requests: requests.length, commits };
  };
  const costsOf = async (work: () => Promise<unknown>): Promise<Costs> => {
    const before = await count();
    await work();
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(1000);
    const after = await count();
    return { requests: after.requests - before.requests, commits: after.commits - before.commits };
  };
  const signIn = () => page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
  return { page, signIn, costsOf };
}
