// What the app's start costs, beside a bare app with the same navigator and libraries and nothing in it.
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { createSandbox } from '../sandbox/index.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { exportApp } from '../scripts/exportApp.ts';

const rounds = 15;

interface Costs {
  /** Milliseconds until something is on screen. */
  readonly time: number;
  /** Compressed bytes of JavaScript loaded by then. */
  readonly download: number;
  /** Bytes held by JavaScript once all is quiet. */
  readonly memory: number;
}

async function open(browser: Browser, url: string): Promise<Costs> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(url);
  const painted = await page.waitForFunction(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime,
  );
  const time = Number(await painted.jsonValue());
  await page.waitForTimeout(1000);
  const download = await page.evaluate(
    (until) =>
      performance
        .getEntriesByType('resource')
        .filter(
          (entry) => entry.name.endsWith('.js') && (entry as PerformanceResourceTiming).responseEnd < until,
        )
        .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).encodedBodySize, 0),
    time,
  );
  const session = await context.newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await context.close();
  return { time, download, memory: usedSize };
}

const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const sandbox = await createSandbox().listen(4010);
const [bare, app] = [await exportApp(join(import.meta.dirname, 'bare')), await exportApp()];
const browser = await chromium.launch({ executablePath: chromiumPath() });
const costs = { bare: [] as Costs[], app: [] as Costs[] };
for (let round = 0; round <= rounds; round++) {
  const pair = { bare: await open(browser, bare.url), app: await open(browser, app.url) };
  if (round === 0) continue; // The first opens warm the browser up.
  costs.bare.push(pair.bare);
  costs.app.push(pair.app);
}
await browser.close();
await sandbox.close();
bare.close();
app.close();

const goals = { time: 1.4, download: 1.6, memory: undefined };
for (const cost of ['time', 'download', 'memory'] as const) {
  const [ours, theirs] = [costs.app, costs.bare].map((list) => median(list.map((entry) => entry[cost])));
  const goal = goals[cost] ? ` (aim: at most ${goals[cost]})` : '';
  console.log(`start, ${cost}: ${((ours ?? 0) / (theirs ?? 1)).toFixed(2)} times a bare app${goal}`);
}
