import { BehaviorSubject, Subject } from 'rxjs';
import { settled } from 'sarvo_shared_core/testing';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { startLockable } from '../testing/startLockable.ts';
import { TestDevice } from '../testing/TestDevice.ts';

/** A browser with what its tabs share. */
class TestBrowser {
  readonly device = new TestDevice();
  isFull = false;
  readonly #stored = new BehaviorSubject(false);
  readonly #entries = new Map<string, string>();
  #locks: readonly { readonly name: string; readonly tab: object }[] = [];
  readonly #messages = new Subject<{
    readonly from: object;
    readonly name: string;
    readonly data: unknown;
  }>();

  constructor() {
    vi.spyOn(Date, 'now').mockImplementation(this.device.wall);
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => this.#entries.get(key) ?? null,
      setItem: (key: string, value: string) => {
        if (this.isFull) throw new DOMException('No space left', 'QuotaExceededError');
        this.#entries.set(key, value);
      },
    });
  }

  /** The customer opens the app in a new tab. */
  async open({ at = 'TiroHome/MainScreen', isBehind = false } = {}) {
    const document = Object.assign(new EventTarget(), { visibilityState: isBehind ? 'hidden' : 'visible' });
    const tab = { isThere: true, isAwake: true, closesAsItAnswers: false };
    const end = () => {
      tab.isThere = false;
      this.#locks = this.#locks.filter((lock) => lock.tab !== tab);
    };
    const messages = this.#messages;
    class Channel extends EventTarget {
      readonly name: string;
      constructor(name: string) {
        super();
        this.name = name;
        messages.subscribe(({ from, name: to, data }) => {
          const take = () =>
            tab.isThere && tab.isAwake && this.dispatchEvent(new MessageEvent('message', { data }));
          if (from !== this && to === name) setTimeout(take);
        });
      }
      postMessage(data: unknown): void {
        messages.next({ from: this, name: this.name, data });
        if (tab.closesAsItAnswers) end();
      }
    }
    vi.stubGlobal('BroadcastChannel', Channel);
    const locks = {
      request: async (name: string, task: () => Promise<void>) => {
        const lock = { name, tab };
        this.#locks = [...this.#locks, lock];
        await task();
        this.#locks = this.#locks.filter((it) => it !== lock);
      },
      query: async () => ({ held: this.#locks }),
    };
    const enter = () => {
      vi.stubGlobal('document', document);
      vi.stubGlobal('navigator', { locks });
    };
    enter();
    // Each tab has modules of its own.
    vi.resetModules();
    const { watchPresence } = await import('../infrastructure/presence.web.ts');
    const app = await startLockable({
      at,
      device: this.device,
      stored: this.#stored,
      presence: watchPresence(),
    });
    const show = (visibilityState: 'visible' | 'hidden') => {
      enter();
      document.visibilityState = visibilityState;
      document.dispatchEvent(new Event('visibilitychange'));
    };
    const leave = () => {
      show('hidden');
      app.lock.onPaused();
    };
    return {
      ...app,
      tab,
      show,
      leave,
      touch: () => {
        enter();
        app.lock.activityOccured();
      },
      comeBack: async () => {
        show('visible');
        await app.lock.onResumed();
        await settled();
      },
      close: () => {
        leave();
        end();
      },
    };
  }
}

let browser: TestBrowser;
beforeEach(() => {
  browser = new TestBrowser();
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test.each<[string, 'sleep' | 'freeze', number]>([
  ['to before it was left', 'sleep', -10],
  ['to some time after', 'sleep', 30],
  ['to the very second, on a device that stayed awake', 'freeze', 0],
])('setting the clock back, %s, opens no tab that was left alone', async (_, pass, second) => {
  const tab = await browser.open();
  tab.touch();
  await browser.device.wait(60);
  tab.leave();
  browser.device[pass](5 * 3600);
  browser.device.setClock(second - 5 * 3600);
  await tab.comeBack();
  expect(tab.lock.state.locked).toBe(true);
});

test('a tab that was left alone takes its own leaving for nobody else', async () => {
  const tab = await browser.open();
  tab.touch();
  tab.leave();
  browser.device.sleep(60);
  // Seen for a moment only, before the app could look.
  tab.show('visible');
  tab.show('hidden');
  await tab.comeBack();
  expect(tab.lock.state.locked).toBe(true);
});

test('a tab that was left alone stays locked, though another one was left some time later', async () => {
  const [first, second] = [await browser.open(), await browser.open()];
  first.touch();
  first.leave();
  second.touch();
  await settled();
  browser.device.sleep(5);
  second.leave();
  await settled();
  browser.device.sleep(60);
  await first.comeBack();
  expect(first.lock.state.locked).toBe(true);
});

test('a tab that closes as it answers opens no new one, though a third is there and asleep', async () => {
  const [asleep, closing] = [await browser.open(), await browser.open()];
  for (const { touch, leave } of [asleep, closing]) {
    touch();
    leave();
  }
  asleep.tab.isAwake = false;
  closing.tab.closesAsItAnswers = true;
  const next = await browser.open({ at: 'TiroApp/Splash' });
  expect(await next.lock.lockAtStart()).toBe(true);
});

describe('who opens the app in a second tab', () => {
  type Tab = Awaited<ReturnType<TestBrowser['open']>>;

  test.each<[string, 'is asked' | 'is not asked', (first: Tab) => unknown]>([
    ['from the first', 'is not asked', () => {}],
    ['some seconds after the first', 'is not asked', () => browser.device.sleep(14)],
    ['long after the first', 'is asked', () => browser.device.sleep(16)],
    [
      'after the clock was set back',
      'is asked',
      () => {
        browser.device.sleep(3600);
        browser.device.setClock(-3600 - 10);
      },
    ],
    ['beside a locked one', 'is asked', ({ lock }) => lock.lock({ replaceCurrentScreen: false })],
    ['after closing the first', 'is asked', ({ close }) => close()],
    [
      'while the first closes',
      'is asked',
      ({ tab }) => {
        tab.closesAsItAnswers = true;
      },
    ],
    [
      'while the first sleeps',
      'is asked',
      ({ tab }) => {
        tab.isAwake = false;
      },
    ],
  ])('%s, %s', async (_, expected, pass) => {
    const first = await browser.open();
    first.touch();
    first.leave();
    await pass(first);
    await settled();
    const second = await browser.open({ at: 'TiroApp/Splash' });
    const isAsked = expected === 'is asked';
    expect(await second.lock.lockAtStart()).toBe(isAsked);
    expect([first.lock.state.locked, second.lock.state.locked]).toEqual([isAsked, isAsked]);
  });
});

test('a second tab that starts slowly asks the first again', async () => {
  const first = await browser.open();
  first.touch();
  first.leave();
  const second = await browser.open({ at: 'TiroApp/Splash' });
  browser.device.sleep(12);
  expect(await second.lock.lockAtStart()).toBe(false);

  const third = await browser.open({ at: 'TiroApp/Splash' });
  first.close();
  second.close();
  browser.device.sleep(12);
  expect(await third.lock.lockAtStart()).toBe(true);
});

describe('a tab that was opened behind the others, and never seen', () => {
  async function openBehind() {
    const first = await browser.open();
    first.touch();
    const second = await browser.open({ at: 'TiroApp/Splash', isBehind: true });
    expect(await second.lock.lockAtStart()).toBe(false);
    first.close();
    return second;
  }

  test('locks like one that was left', async () => {
    const { lock } = await openBehind();
    await browser.device.wait(15);
    expect(lock.state.locked).toBe(true);
  });

  test('opens no other one', async () => {
    await openBehind();
    const { lock } = await browser.open({ at: 'TiroApp/Splash' });
    expect(await lock.lockAtStart()).toBe(true);
  });
});

test('two tabs lock on a device that keeps nothing more', async () => {
  browser.isFull = true;
  const [first, second] = [await browser.open(), await browser.open()];
  for (const tab of [first, second]) {
    tab.touch();
    tab.leave();
  }
  await browser.device.wait(20);
  expect([first.lock.state.locked, second.lock.state.locked]).toEqual([true, true]);
});
