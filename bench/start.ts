// What the app's start costs a new customer, beside a bare app with the same navigator and libraries and nothing in it.
import { join } from 'node:path';
import { type Browser, type CDPSession, chromium } from 'playwright-core';
import { createSandbox } from '../sandbox/index.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { exportApp } from '../scripts/exportApp.ts';
import { median } from './median.ts';

const rounds = 11;

interface Costs {
  /** Milliseconds until something is on screen. */
  readonly paint: number;
  /** Milliseconds until there is a button to press; none in the bare app. */
  readonly button: number | undefined;
  /** Compressed bytes of JavaScript loaded by then. */
  readonly download: number;
  /** Bytes held by JavaScript once all is quiet. */
  readonly memory: number;
}

const conditions = {
  'at full speed': async () => {},
  'on a slow phone': async (session: CDPSession) => {
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await session.send('Network.enable');
    const speed = (9 * 1024 * 1024) / 8;
    await session.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: 60,
      downloadThroughput: speed,
      uploadThroughput: speed,
    });
  },
};
type Condition = keyof typeof conditions;

/** Looks from inside: to be asked from outside takes the page 20 ms, and four times as long on a slow phone. */
function tellOfButton(): void {
  const look = () => {
    // The splash has one too, which shows only when the app is late.
    const isThere = document
      .querySelector('[role=button], button')
      ?.checkVisibility({ visibilityProperty: true });
    if (!isThere) return void requestAnimationFrame(look);
    performance.mark('button');
    console.debug('button');
  };
  look();
}

async function open(browser: Browser, url: string, condition: Condition, isBare: boolean): Promise<Costs> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'vi-VN' });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await conditions[condition](session);
  await page.addInitScript(tellOfButton);
  const told = isBare ? undefined : page.waitForEvent('console', (message) => message.text() === 'button');
  await page.goto(url);
  await told;
  const paint = await page.waitForFunction(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime,
  );
  const button = await page.evaluate(() => performance.getEntriesByName('button')[0]?.startTime);
  const costs = { paint: Number(await paint.jsonValue()), button };
  const download = await page.evaluate(
    (until) =>
      performance
        .getEntriesByType('resource')
        .filter((entry): entry is PerformanceResourceTiming => entry.name.endsWith('.js'))
        .filter((entry) => entry.responseEnd < until)
        .reduce((sum, entry) => sum + entry.encodedBodySize, 0),
    costs.button || costs.paint,
  );
  await page.waitForTimeout(1000);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await context.close();
  return { ...costs, download, memory: usedSize };
}

// `npm start` may have one there already.
const sandbox = await createSandbox()
  .listen(4010)
  .catch(() => undefined);
const [bare, app] = [await exportApp(join(import.meta.dirname, 'bare')), await exportApp()];
const browser = await chromium.launch({ executablePath: chromiumPath() });

for (const condition of Object.keys(conditions) as Condition[]) {
  const costs = { bare: [] as Costs[], app: [] as Costs[] };
  for (let round = 0; round <= rounds; round++) {
    const pair = {
      bare: await open(browser, bare.url, condition, true),
      app: await open(browser, app.url, condition, false),
    };
    if (round === 0) continue; // The first opens warm the browser up.
    costs.bare.push(pair.bare);
    costs.app.push(pair.app);
  }
  const cost = (of: keyof typeof costs, name: keyof Costs) =>
    median(costs[of].map((entry) => entry[name] ?? 0));
  const text = cost('bare', 'paint');
  const print = (what: string, ratio: number, goal?: number) =>
    console.log(
      `start ${condition}, ${what}: ${ratio.toFixed(2)} times a bare app${goal ? ` (aim: at most ${goal})` : ''}`,
    );
  print('splash', cost('app', 'paint') / text, 1.4);
  print(`first button (${Math.round(cost('app', 'button'))} ms)`, cost('app', 'button') / text, 1.5);
  if (condition !== 'at full speed') continue;
  print('download until then', cost('app', 'download') / cost('bare', 'download'));
  print('memory', cost('app', 'memory') / cost('bare', 'memory'));
}
await browser.close();
await sandbox?.close();
bare.close();
app.close();
