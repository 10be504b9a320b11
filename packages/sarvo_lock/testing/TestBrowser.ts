/*
 * Imitates one browser with several tabs for tests of the lock: the tabs share storage, Web Locks
 * and a device clock, but have modules and timers of their own. `open` takes a set of modules,
 * finds the tab's id in the lock they request, builds its clock and starts the app on it. The
 * returned object then plays the customer or the system. Globals are stubbed anew for each tab, so
 * a tab must be fully started before the next is opened.
 */
import { setImmediate } from 'node:timers/promises';
import type * as platform from 'kub_platform';
import { vi } from 'vitest';
import type { Clock } from '../domain/Clock.ts';
import type * as presence from '../infrastructure/presence.web.ts';
import { startLockable } from './startLockable.ts';
import { TestDevice } from './TestDevice.ts';

type TabModules = Pick<typeof presence, 'watchPresence'> & Pick<typeof platform, 'tabTasks'>;

/** Each tab has modules of its own. They are loaded once, since that takes long. */
const modules: TabModules[] = [];
/**
 * After the reset both imports come from one fresh registry, so they share instances with each
 * other but not with earlier tabs.
 */
async function loadModules(): Promise<TabModules> {
  vi.resetModules();
  const { watchPresence } = await import('../infrastructure/presence.web.ts');
  const { tabTasks } = await import('kub_platform');
  return { watchPresence, tabTasks };
}

type Listener = () => void;

interface Tab {
  isInSight: boolean;
  /** The system has stopped it. */
  isAsleep: boolean;
  /** What it does as soon as it wakes. */
  overdue: Listener[];
}

/**
 * The id is the second word of a lock's name: `'tab 42'` gives `'42'`, and a name without a space
 * gives an empty id.
 */
const tabOf = (lock: string) => lock.split(' ')[1] ?? '';

/** A browser with what its tabs share. */
export class TestBrowser {
  readonly device = new TestDevice();
  isFull = false;
  readonly #entries = new Map<string, string>();
  readonly #free = [...modules];
  readonly #tabs = new Map<string, Tab>();
  #locks: { readonly name: string }[] = [];

  constructor() {
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => this.#entries.get(key) ?? null,
      setItem: (key: string, value: string) => {
        // Thrown before the entry is written, so a full storage keeps its former value.
        if (this.isFull) throw new DOMException('No space left', 'QuotaExceededError');
        this.#entries.set(key, value);
      },
    });
    vi.stubGlobal('navigator', {
      locks: {
        request: async (name: string, task: () => Promise<void>) => {
          const lock = { name };
          // Listed before the first `await`, so that `open` can read the name right after the
          // request. The task starts a turn later, when the tab is registered and can be found.
          this.#locks.push(lock);
          await undefined;
          const tab = this.#tabs.get(tabOf(name));
          // A sleeping tab gets its lock, but its task waits until `comeBack` runs what is
          // overdue.
          if (tab?.isAsleep) await new Promise<void>((resolve) => tab.overdue.push(resolve));
          await task();
          this.#locks = this.#locks.filter((it) => it !== lock);
        },
        query: async () => ({ held: this.#locks }),
      },
    });
  }

  /** The customer opens the app in a new tab, which takes some seconds. `isStarting`: it doesn't get further. */
  async open({ isBehind = false, isStarting = false, seconds = 0 } = {}) {
    const { device } = this;
    let own = this.#free.pop();
    if (!own) {
      own = await loadModules();
      modules.push(own);
    }
    const { watchPresence, tabTasks } = own;
    tabTasks.begin('')();
    // The tab's own request has to be the newest lock at this point; nothing is awaited in between
    // that could let another one in.
    const id = tabOf(this.#locks.at(-1)?.name ?? '');
    const startedAt = device.steady();
    /** Behind others, timers run once a minute, or not at all. */
    const tab: Tab = { isInSight: !isBehind, isAsleep: false, overdue: [] };
    this.#tabs.set(id, tab);
    const after = (milliseconds: number, action: Listener): Listener => {
      let cancel = () => {};
      const run = () => {
        // Puts a timer of a hidden tab off to the next full minute: at 90,000 ms it is 30,000
        // late, at 120,000 it runs at once, since the remainder 0 counts as 60,000.
        const late = tab.isInSight ? 0 : 60_000 - (device.steady() % 60_000 || 60_000);
        if (tab.isAsleep) tab.overdue.push(run);
        else if (late > 0) cancel = device.after(late, run);
        else action();
      };
      cancel = device.after(milliseconds, run);
      // The timer may wait with the device or, after a sleep, among the overdue, so it is taken
      // out of both.
      return () => {
        tab.overdue = tab.overdue.filter((it) => it !== run);
        cancel();
      };
    };
    // The wall clock is the device's, but steady time starts at zero in each tab, so steady times
    // of two tabs can't be compared.
    const clock: Clock = { wall: device.wall, steady: () => device.steady() - startedAt, after };
    const listeners = new Map<string, Listener>();
    vi.stubGlobal('addEventListener', (type: string, listener: Listener) => listeners.set(type, listener));
    const visibilityState = isBehind ? 'hidden' : 'visible';
    vi.stubGlobal('document', Object.assign(new EventTarget(), { visibilityState }));
    device.freeze(seconds);
    const app = await startLockable({ at: 'TiroApp/Splash', clock, presence: watchPresence(clock) });
    if (!isStarting && !(await app.lock.lockAtStart())) void app.navigator.toMainScreen();
    await setImmediate();

    const leave = () => {
      tab.isInSight = false;
      app.lock.onPaused();
    };
    return {
      ...app,
      get isInSight() {
        return tab.isInSight;
      },
      leave,
      /** The system stops it, before it hears of anything more. */
      fallAsleep: () => {
        tab.isAsleep = true;
      },
      async comeBack() {
        tab.isAsleep = false;
        tab.isInSight = true;
        // The app hears of the return first, but is awaited only after the overdue work has run,
        // as it could otherwise wait for a lock that is still held up.
        const isBack = app.lock.onResumed();
        for (const run of tab.overdue.splice(0)) run();
        await isBack;
        await setImmediate();
      },
      async touch() {
        app.lock.activityOccured();
        await setImmediate();
      },
      async unlock() {
        app.lock.unlock();
        await setImmediate();
      },
      close: () => {
        listeners.get('pagehide')?.();
        if (tab.isInSight) leave();
        // Keeps timers that are still pending from acting: they end up among the overdue, which
        // nobody runs any more.
        tab.isAsleep = true;
        this.#locks = this.#locks.filter(({ name }) => tabOf(name) !== id);
        // Put at the front while `open` takes from the end, so the modules of a closed tab are
        // used again last.
        this.#free.unshift(own);
      },
    };
  }
}
