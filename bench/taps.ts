// How soon a tap is answered on a cheap phone, beside a tap in the bare app that opens a page with a text on it.
// `APP_URL="http://one http://other" npm run bench taps` compares builds in one run.
import { join } from 'node:path';
import { type Browser, chromium, type Locator, type Page } from 'playwright-core';
import { doubleTapMilliseconds } from '../packages/sarvo_core/navigator/doubleTap.ts';
import { createSandbox, customers, type RunningSandbox } from '../sandbox/index.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { exportApp } from '../scripts/exportApp.ts';
import { median } from './median.ts';
import { openSignIn } from './openSignIn.ts';
import { watchWork } from './watchWork.ts';

const rounds = 5;
/** As many times slower than this machine are the processors of cheap phones. */
const slowdown = 4;
/** Milliseconds. Whoever waits longer for an answer feels it. */
const aim = 200;

interface Answer {
  /** What lies in the middle of the screen by then. */
  readonly shows?: string;
  /** What lay there, and is gone. */
  readonly leaves?: string;
  /** What is there by then, such as the tab that is marked. */
  readonly has?: string;
}

/** Gives the milliseconds from the next click until its answer is painted. Looks from inside, once a frame. */
function watchAnswer({ shows, leaves, has }: Answer): { readonly time: Promise<number> } {
  const time = new Promise<number>((resolve) => {
    const onClick = ({ timeStamp }: MouseEvent) => {
      const look = () => {
        // All of them: for a moment, something unseen keeps second taps off a new page.
        const middle = document.elementsFromPoint(innerWidth / 2, innerHeight / 2);
        const lies = (selector: string) => middle.some((element) => element.closest(selector));
        const isThere =
          (shows === undefined || lies(shows)) &&
          (leaves === undefined || !lies(leaves)) &&
          (has === undefined || document.querySelector(has));
        if (!isThere) return void requestAnimationFrame(look);
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => resolve(performance.now() - timeStamp);
        port2.postMessage(undefined); // Comes after this frame is painted.
      };
      requestAnimationFrame(look);
    };
    window.addEventListener('click', onClick, { capture: true, once: true });
  });
  return { time };
}

interface Tap {
  /** Milliseconds until the answer is painted. */
  readonly time: number;
  /** For how many of them the page's processor was at work: what counts on a busy machine. */
  readonly work: number;
}

async function timeTap(page: Page, button: Locator, answer: Answer): Promise<Tap> {
  await button.click({ trial: true }); // Looks for it and scrolls, which is no part of the tap.
  const { x = 0, y = 0, width = 0, height = 0 } = (await button.boundingBox()) ?? {};
  const tellWork = await watchWork(page);
  const answered = await page.evaluateHandle(watchAnswer, answer);
  await page.mouse.click(x + width / 2, y + height / 2);
  const time = await answered.evaluate((it) => it.time);
  return { time, work: await tellWork() };
}

interface Times {
  readonly app: Tap[];
  readonly bare: Tap[];
}

/** Each tap comes right after one in the bare app, so that both find the machine equally busy. */
class Taps {
  readonly #bare: Page;
  readonly times = new Map<string, Times>();
  isWarm = false;

  constructor(bare: Page) {
    this.#bare = bare;
  }

  async time(name: string, page: Page, button: Locator, answer: Answer): Promise<void> {
    await button.waitFor();
    // The second tap of a double one would be ignored.
    await page.waitForTimeout(doubleTapMilliseconds + 100);
    const second = { shows: '[data-testid=second]' };
    const bare = await timeTap(this.#bare, this.#bare.getByTestId('open'), second);
    await this.#bare.getByTestId('second').click();
    const app = await timeTap(page, button, answer);
    if (!this.isWarm) return;
    const { times } = this;
    const before = times.get(name) ?? { app: [], bare: [] };
    times.set(name, { app: [...before.app, app], bare: [...before.bare, bare] });
  }
}

type Tour = (taps: Taps) => Promise<unknown>;

async function slow(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
}

async function openBare(browser: Browser, url: string): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(url);
  await slow(page);
  return page;
}

async function openHome(browser: Browser, url: string, sandbox: RunningSandbox, situation: string) {
  const customer = customers.find((it) => it.situation.startsWith(situation));
  const { page, signIn } = await openSignIn(browser, url, sandbox, customer);
  page.setDefaultTimeout(120_000); // Others may load the machine too.
  await signIn();
  await page.getByTestId('__homeScreenAppBarInboxButton__').waitFor();
  await slow(page);
  return page;
}

const home = '[data-testid=__homeScreen__]';
const toHome: Answer = { shows: home };
const fromHome: Answer = { leaves: home };
const shown = (page: Page, id: string | RegExp) => page.getByTestId(id).filter({ visible: true });

async function openProducts(...app: readonly [Browser, string, RunningSandbox]): Promise<Tour> {
  const page = await openHome(...app, 'every product at once');
  const places = [
    ['a loan', page.getByRole('button', { name: /^Vay tiền mặt/ })],
    ['a card', page.getByRole('button', { name: /^Thẻ tín dụng/ })],
    ['the inbox', page.getByTestId('__homeScreenAppBarInboxButton__')],
  ] as const;
  const back = shown(page, /AppBarBackButton__$/);
  return async (taps) => {
    for (const [name, button] of places) {
      await taps.time(`open ${name}`, page, button, fromHome);
      await taps.time(`back from ${name}`, page, back, toHome);
    }
    for (const tab of ['loans', 'home']) {
      const [button, isMarked] = [`__${tab}Tab__`, `[data-testid=__${tab}Tab__][aria-selected=true]`];
      await taps.time(`the ${tab} tab`, page, page.getByTestId(button), { has: isMarked });
    }
  };
}

async function openPendingAction(...app: readonly [Browser, string, RunningSandbox]): Promise<Tour> {
  const page = await openHome(...app, 'loan application begun');
  return async (taps) => {
    await taps.time(
      'a pending action',
      page,
      page.getByRole('button', { name: /^Hoàn thành ngay/ }),
      fromHome,
    );
    await page.waitForTimeout(3000);
    await page.goBack();
  };
}

async function openCalendar(...app: readonly [Browser, string, RunningSandbox]): Promise<Tour> {
  const page = await openHome(...app, 'credit cards in every state');
  await page.getByText(/4018/).first().click();
  await shown(page, '__cardRow__').first().click();
  await page.getByTestId('__card_setLimits__').click();
  await page.getByRole('button', { name: 'Tiếp tục' }).click();
  await page.getByRole('button', { name: /^Hạn mức rút tiền mặt/ }).click();
  return async (taps) => {
    const answer = { shows: '[data-testid=__DatePickerCustom__]' };
    await taps.time('a calendar', page, page.getByRole('button', { name: 'Mở lịch' }), answer);
    await page.getByTestId('__cancelButton__').click();
  };
}

const bare = await exportApp(join(import.meta.dirname, 'bare'));
const own = process.env.APP_URL ? undefined : await exportApp();
const urls = process.env.APP_URL?.split(' ') ?? [own?.url ?? ''];
const browser = await chromium.launch({ executablePath: chromiumPath() });
const barePage = await openBare(browser, bare.url);

const typical = (values: readonly number[]) => Math.round(median(values));
const tell = (taps: readonly Tap[]) =>
  `${typical(taps.map(({ time }) => time))} (${typical(taps.map(({ work }) => work))})`;
const print = (name: string, ...cells: readonly string[]) =>
  console.log(name.padEnd(22), ...cells.map((cell) => cell.padStart(22)));

console.log(`Milliseconds on a processor ${slowdown} times slower (of these at work); aim: at most ${aim}`);
print('tap', 'a bare app', ...(own ? ['the app'] : urls));
// One after the other: the app locks itself while nobody taps, and each open page costs the others time.
for (const openTour of [openProducts, openPendingAction, openCalendar]) {
  const builds: { taps: Taps; tour: Tour; sandbox: RunningSandbox }[] = [];
  for (const url of urls) {
    // Of its own, for customers are signed in on one device only.
    const sandbox = await createSandbox().listen();
    builds.push({ taps: new Taps(barePage), tour: await openTour(browser, url, sandbox), sandbox });
  }
  // The first round warms up.
  for (let round = 0; round <= rounds; round++) {
    for (const { taps, tour } of builds) {
      taps.isWarm = round > 0;
      await tour(taps);
    }
  }
  for (const name of builds[0]?.taps.times.keys() ?? []) {
    const times = builds.map(({ taps }) => taps.times.get(name) ?? { app: [], bare: [] });
    print(name, tell(times.flatMap(({ bare }) => bare)), ...times.map(({ app }) => tell(app)));
  }
  for (const context of browser.contexts()) if (context !== barePage.context()) await context.close();
  for (const { sandbox } of builds) await sandbox.close();
}
await browser.close();
bare.close();
own?.close();
