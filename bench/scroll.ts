// How smoothly a list of 1,000 of the kit's rows scrolls, beside as many rows of mere text.
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { exportApp } from '../scripts/exportApp.ts';

const rounds = 3;
/** A quick flick and a reading pace, in pixels a second. */
const speeds = [4000, 1500];
/** A frame that took longer than the sixtieth of a second. Browsers tell the time in tenths. */
const tooLong = 16.8;

async function scroll(browser: Browser, url: string, speed: number): Promise<readonly number[]> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(url);
  await page.getByText('Thanh toán').first().waitFor();
  await page.waitForTimeout(500);
  const frames = page.evaluate(
    () =>
      new Promise<number[]>((resolve) => {
        const times: number[] = [];
        const count = (now: number) => {
          times.push(now);
          if (document.title === 'done')
            resolve(times.slice(1).map((time, index) => time - (times[index] ?? 0)));
          else requestAnimationFrame(count);
        };
        requestAnimationFrame(count);
      }),
  );
  const session = await page.context().newCDPSession(page);
  const gesture = { x: 195, y: 600, yDistance: -3 * speed, speed, gestureSourceType: 'mouse' } as const;
  await session.send('Input.synthesizeScrollGesture', gesture);
  await page.evaluate(() => {
    document.title = 'done';
  });
  const lengths = await frames;
  await page.close();
  return lengths;
}

const app = await exportApp(join(import.meta.dirname, 'list'));
const browser = await chromium.launch({ executablePath: chromiumPath() });
for (const speed of speeds) {
  const share = { rows: 0, plain: 0 };
  for (const kind of ['rows', 'plain'] as const) {
    const frames: number[] = [];
    for (let round = 0; round < rounds; round++)
      frames.push(...(await scroll(browser, `${app.url}?${kind}`, speed)));
    share[kind] = frames.filter((length) => length > tooLong).length / frames.length;
  }
  const percent = (value: number) => `${(100 * value).toFixed(1)} %`;
  console.log(
    `scroll, ${speed} pixels a second: ${percent(share.rows)} of frames over 16.7 ms (plain text: ${percent(share.plain)})`,
  );
}
await browser.close();
app.close();
