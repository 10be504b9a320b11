// @vitest-environment happy-dom
import { TabStorage, TestDisk } from 'kub_storage/testing';
import { err, ok, type Result } from 'neverthrow';
import type { ReactElement } from 'react';
import { Subject } from 'rxjs';
import { inTurn } from 'sarvo_bloc';
import type { Unanswered } from 'sarvo_http';
import { Failure } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';

interface Tab {
  readonly tasks: Set<string>;
  readonly closed: Promise<void>;
}

/** The tabs that are open, and whose turn it is among them. */
const browser = { tabs: new Set<Tab>(), inTurn: inTurn() };

/** Each tab runs the code for itself. */
async function loadCode() {
  let own: Tab | undefined;
  vi.resetModules();
  vi.doMock('kub_platform', async (original) => ({
    ...(await original<object>()),
    tabTasks: {
      begin(task: string) {
        const tab = own;
        tab?.tasks.add(task);
        return () => tab?.tasks.delete(task);
      },
      ofOthers: async () => [...browser.tabs].flatMap((it) => (it === own ? [] : [...it.tasks])),
    },
    // A tab that is closed gives back what it held.
    inTurnAcrossTabs() {
      const closed = own?.closed;
      return (task: () => Promise<unknown>) => browser.inTurn(() => Promise.race([task(), closed]));
    },
  }));
  const [core, { Messages }, shared, telling, { once }] = await Promise.all([
    import('sarvo_core'),
    import('sarvo_l10n'),
    import('sarvo_shared'),
    import('./tellEnds.ts'),
    import('./once.ts'),
  ]);
  await Messages.setLocale('en_VN');
  const runIn = (tab: Tab) => {
    own = tab;
    browser.tabs.add(tab);
  };
  return { ...core, ...shared, ...telling, once, runIn };
}
type Code = Awaited<ReturnType<typeof loadCode>>;
const codes: Code[] = [];
beforeAll(async () => {
  for (let tab = 0; tab < 5; tab++) codes.push(await loadCode());
});
afterEach(() => void vi.useRealTimers());
afterAll(() => void vi.doUnmock('kub_platform'));

const pause = (seconds: number) => new Promise((resolve) => setTimeout(resolve, seconds * 1000));
const never = new Promise<never>(() => {});

/** Gives whole numbers below the limit, the same for the same seed. */
function randomOf(seed: number) {
  let state = seed * 7919;
  return (limit: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % limit;
  };
}

/** Mostly the same. */
const amountOf = (order: number) => (order % 3 === 0 ? 8000 : 7000);

/** He is slow, shows late what he has done, and his answers get lost. */
class Lender {
  /** The orders that reached him. */
  readonly orders = new Map<number, { readonly isDone: boolean; readonly shownAt: number }>();
  /** Those that the browser sent twice by itself, so that the second was refused although the first was done. */
  readonly repeated = new Set<number>();
  /** What the customer knows of how they ended: whether each was done. */
  readonly known = new Map<number, boolean>();
  /** Those after which the customer has sent another one, though nobody knew how they had ended. */
  readonly passed = new Set<number>();
  readonly untrue: number[] = [];
  /** Those that went out although the customer did not know how an earlier one had ended. */
  readonly unasked: (readonly [earlier: number, order: number])[] = [];
  readonly random: ReturnType<typeof randomOf>;
  /** Whether he can be asked about one order, or only lists what he has done. */
  readonly canSayNo: boolean;
  /** Whether he sometimes can't list anything. Then nobody can tell later what is new. */
  readonly hasGaps: boolean;
  /** Whether the customer sometimes orders it again when they are asked. */
  readonly mayInsist: boolean;

  constructor(seed: number) {
    this.random = randomOf(seed);
    this.canSayNo = seed % 2 === 0;
    this.hasGaps = seed % 4 === 1;
    this.mayInsist = seed % 3 > 0;
  }

  /** The customer reads that an order was done, or not. */
  tell(order: number, isDone: boolean): void {
    this.known.set(order, isDone);
    const isExcused = isDone ? this.isCounted : this.repeated.has(order);
    if (this.orders.get(order)?.isDone !== isDone && !isExcused) this.untrue.push(order);
  }

  /** Nobody can tell two orders of one amount apart in a list: there it matters how many the customer knows of. */
  get isCounted(): boolean {
    return this.mayInsist && !this.canSayNo;
  }

  /** How many were done, and how many of them the customer knows of. */
  count() {
    const countDone = (all: Iterable<boolean>) => [...all].filter(Boolean).length;
    return {
      done: countDone([...this.orders.values()].map(({ isDone }) => isDone)),
      told: countDone(this.known.values()),
    };
  }

  async receive(order: number): Promise<Result<string, Failure<'tooMuch'> | Unanswered>> {
    const isOver = (isDone: boolean, shownAt: number) => this.canSayNo && !isDone && shownAt <= Date.now();
    for (const [earlier, { isDone, shownAt }] of this.orders)
      if (!this.known.has(earlier) && !this.passed.has(earlier) && !isOver(isDone, shownAt))
        this.unasked.push([earlier, order]);
    const fate = this.random(5);
    const isDone = fate < 3;
    this.orders.set(order, { isDone, shownAt: Date.now() + this.random(200) * 1000 });
    await pause(this.random(40));
    if (isDone && this.isCounted && this.random(6) === 0) this.repeated.add(order);
    if (fate % 2 === 0) return err(Failure('unanswered'));
    return isDone && !this.repeated.has(order) ? ok('receipt') : err(Failure('tooMuch'));
  }

  async list() {
    await pause(this.random(30));
    if (this.hasGaps && this.random(4) === 0) return undefined;
    const shown = [...this.orders].filter(([, { isDone, shownAt }]) => isDone && shownAt <= Date.now());
    return shown.map(([order]) => ({ id: String(order), amount: amountOf(order) }));
  }

  async ask(order: number) {
    await pause(this.random(10));
    const known = this.orders.get(order);
    if (!known || known.shownAt > Date.now()) return undefined;
    return known.isDone ? 'done' : 'notDone';
  }
}

/** By which the customer knows how an order ended. */
const ends = { done: /Already done|went through/, notDone: /was declined/ };

interface Dialog {
  readonly title: string;
  readonly body: ReactElement<{ readonly children?: string }> | undefined;
  /** That of the button by which the customer insists. */
  readonly tertiaryButtonBuilder?: unknown;
}

/** A tab of the app, and what a customer does there. */
function openTab(code: Code, disk: TestDisk, lender: Lender) {
  const { promise: closed, resolve } = Promise.withResolvers<void>();
  const tab = { tasks: new Set<string>(), closed, isClosed: false };
  code.runIn(tab);
  /** Nothing goes on in a tab that was closed. */
  const ifOpen = async <T>(work: () => Promise<T>) => {
    const result = tab.isClosed ? never : await work();
    return tab.isClosed ? never : result;
  };

  const di = new code.ServiceLocator();
  const logger = recordingLogger();
  const stored = new TabStorage(disk, logger);
  const storage: Pick<TabStorage, 'refresh' | 'get' | 'insert'> = {
    refresh: (key) => ifOpen(() => stored.refresh(key)),
    get: (key, read) => ifOpen(() => stored.get(key, read)),
    insert: (key, value) => ifOpen(() => stored.insert(key, value)),
  };
  const currentUser = { userId: async () => 'Lan' };
  di.registerSingleton(code.BegunStoreToken, new code.BegunStore({ storage, currentUser, logger }));
  const finders = new code.EndFinders();
  finders.add(
    'drawdown',
    lender.canSayNo ? { ask: ({ name }) => lender.ask(Number(name)) } : { list: () => lender.list() },
  );
  di.registerSingleton(code.EndFindersToken, finders);
  const lock = { state: { locked: false }, transitions: new Subject<void>() };
  const navigateSafe = async (go: () => void) => {
    while (lock.state.locked) await pause(1);
    go();
  };
  di.registerSingleton(code.IAppLock, { ...lock, navigateSafe } as never);

  const { navigator } = new code.SarvoCore(di, []);
  const { stack } = navigator;
  /** Those after which the customer is about to send another one, though nobody knows how they ended. */
  const passing = new Set<number>();
  const openPage = () => {
    const entry = stack.pushAlone({
      kind: 'page',
      name: 'order',
      isFullscreenDialog: false,
      transition: 'standard',
      draw: () => null,
    });
    const submit = code.once(
      { di, navigator, entry },
      {
        kind: 'drawdown',
        name: String,
        amount: amountOf,
        /** Some turn back at the code. */
        async prove() {
          await pause(lender.random(20));
          if (stack.top !== entry) return undefined;
          if (lender.random(5) > 0) return 'code';
          passing.clear();
          return undefined;
        },
        send: (order: number) =>
          ifOpen(() => {
            for (const it of passing) lender.passed.add(it);
            return lender.receive(order);
          }),
      },
    );
    void code.tellEnds({ di, navigator });
    return {
      entry,
      submit,
      isBusy: false,
      result: undefined as { order: number; isDone: boolean } | undefined,
    };
  };
  let page = openPage();
  let secondsSeen = 0;

  return {
    async order(order: number) {
      const { submit, entry, isBusy } = page;
      if (isBusy || lock.state.locked || stack.top !== entry) return;
      const at = page;
      at.isBusy = true;
      const end = await submit(order);
      secondsSeen = 0;
      if (end.is === 'done' || end.is === 'refused') at.result = { order, isDone: end.is === 'done' };
      else at.isBusy = false;
    },
    leadAway() {
      stack.interruptions.next();
      page = openPage();
    },
    lock() {
      lock.state.locked = !lock.state.locked;
      lock.transitions.next();
      if (!lock.state.locked) void code.tellEnds({ di, navigator });
    },
    unlock() {
      if (lock.state.locked) this.lock();
    },
    close() {
      tab.isClosed = true;
      browser.tabs.delete(tab);
      resolve();
    },
    /** A second goes by, in which the customer may read a little. */
    look() {
      const { top } = stack;
      secondsSeen = lock.state.locked ? 0 : secondsSeen + 1;
      if (secondsSeen < 3 || !top) return;
      secondsSeen = 0;
      if (!top.isPage) {
        const { title, body, tertiaryButtonBuilder } = (top.content.draw() as ReactElement<Dialog>).props;
        const order = Number(String(body?.props.children).split('\n')[0]);
        const isDone = ends.done.test(title);
        const isKnown = isDone || ends.notDone.test(title);
        if (isKnown) lender.tell(order, isDone);
        const insists = tertiaryButtonBuilder !== undefined && lender.mayInsist && lender.random(2) === 0;
        if (insists && !isKnown) passing.add(order);
        stack.pop(top, !insists);
      } else if (top === page.entry && page.result) {
        lender.tell(page.result.order, page.result.isDone);
        page.result = undefined;
        page.isBusy = false;
      }
    },
  };
}

/** Gives how many were done of which the customer never heard. */
async function play(seed: number): Promise<number> {
  const random = randomOf(seed);
  const lender = new Lender(seed);
  const disk = new TestDisk();
  const free = [...codes];
  browser.tabs.clear();
  browser.inTurn = inTurn();
  const open = () => {
    const code = free.pop();
    return code && openTab(code, disk, lender);
  };
  let tabs = [open(), open()].filter((it) => it !== undefined);
  const lookOn = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      await vi.advanceTimersByTimeAsync(1000);
      for (const tab of tabs) tab.look();
    }
  };
  for (let step = 1; step <= 40; step++) {
    const tab = tabs[random(tabs.length)];
    const act = random(12);
    if (act < 6) void tab?.order(step);
    else if (act < 8) tab?.leadAway();
    else if (act < 10) tab?.lock();
    else if (act < 11 && free.length > 1) {
      tab?.close();
      tabs = [...tabs.filter((it) => it !== tab), open()].filter((it) => it !== undefined);
    }
    await lookOn(random(30));
  }
  // The customer comes back once the lender has had time.
  for (const tab of tabs) tab.unlock();
  await lookOn(300);
  for (const tab of tabs) tab.leadAway();
  await lookOn(300);
  for (const tab of tabs) tab.close();
  vi.clearAllTimers();
  expect(lender.unasked, `go out unasked, seed ${seed}`).toEqual([]);
  expect(lender.untrue, `are told as they did not end, seed ${seed}`).toEqual([]);
  const { done, told } = lender.count();
  if (lender.isCounted) expect(told, `are told as done, seed ${seed}`).toBeLessThanOrEqual(done);
  else if (!lender.hasGaps) expect(told, `are told as done, seed ${seed}`).toBe(done);
  return lender.hasGaps ? 0 : done - told;
}

test('in whatever order things happen, none goes out twice unasked, and each end is told', async () => {
  vi.useFakeTimers();
  const stories = 130;
  let incomplete = 0;
  for (let seed = 1; seed <= stories; seed++) if ((await play(seed)) > 0) incomplete++;
  // As lists lag.
  expect(incomplete).toBeLessThanOrEqual(stories / 50);
});
