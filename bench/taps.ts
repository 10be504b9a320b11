// How soon a tap is answered on a cheap phone, beside a tap in the bare app that opens a page with a text on it.
// `APP_URL="http://one http://other" npm run bench taps` compares builds in one run.
import { join } from 'node:path';
import { type Browser, chromium, type Locator, type Page } from 'playwright-core';
import { createSandbox, customers, type RunningSandbox } from '../sandbox/index.ts';
import { chromium as chromiumPath } from '../scripts/chromium.ts';
import { exportApp } from '../scripts/exportApp.ts';
import { openSignIn } from './openSignIn.ts';

const rounds = 7;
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
function timeAnswer({ shows, leaves, has }: Answer): Promise<number> {
  return new Promise((resolve) => {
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
}

/** The medians of what was measured, by the name of the tap. */
class Taps {
  readonly #times = new Map<string, number[]>();
  isWarm = false;

  async time(name: string, page: Page, button: Locator, answer: Answer): Promise<void> {
    await button.waitFor();
    await page.waitForTimeout(1000); // A second tap soon after another is ignored.
    const time = page.evaluate(timeAnswer, answer);
    await button.click({ noWaitAfter: true });
    const milliseconds = await time;
    if (this.isWarm) this.#times.set(name, [...(this.#times.get(name) ?? []), milliseconds]);
  }

  get medians(): readonly (readonly [string, number])[] {
    return [...this.#times].map(([name, times]) => [
      name,
      times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0,
    ]);
  }
}

type Tour = (taps: Taps) => Promise<unknown>;

async function slow(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
}

async function openBare(browser: Browser, url: string): Promise<Tour> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(url);
  await slow(page);
  const second = '[data-testid=second]';
  return async (taps) => {
    await taps.time('bare', page, page.getByTestId('open'), { shows: second });
    await page.getByTestId('second').click();
  };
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

// One after the other: the app locks itself while nobody taps.
for (const openTour of [openProducts, openPendingAction, openCalendar]) {
  const bareTaps = new Taps();
  const bareTour = await openBare(browser, bare.url);
  const builds: { url: string; taps: Taps; tour: Tour; sandbox: RunningSandbox }[] = [];
  for (const url of urls) {
    // Of its own, for customers are signed in on one device only.
    const sandbox = await createSandbox().listen();
    builds.push({ url, taps: new Taps(), tour: await openTour(browser, url, sandbox), sandbox });
  }
  // The first round warms up.
  for (let round = 0; round <= rounds; round++) {
    for (const { taps, tour } of [{ taps: bareTaps, tour: bareTour }, ...builds]) {
      taps.isWarm = round > 0;
      await tour(taps);
    }
  }
  const [[, bareTime] = ['', 0]] = bareTaps.medians;
  for (const { url, taps, sandbox } of builds) {
    for (const [name, time] of taps.medians) {
      const ratio = (time / bareTime).toFixed(1);
      const build = urls.length > 1 ? `${url}, ` : '';
      console.log(
        `${build}tap, ${name}: ${Math.round(time)} ms, ${ratio} times a bare app's (aim: at most ${aim} ms)`,
      );
    }
    await sandbox.close();
  }
  for (const context of browser.contexts()) await context.close();
}
await browser.close();
bare.close();
own?.close();
