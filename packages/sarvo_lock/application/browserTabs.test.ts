/*
 * Plays the lock through browser tabs that share one simulated device and its clock, first in
 * fixed stories, then in random ones. The fixed tests open tabs, move time by waiting, sleeping or
 * setting the clock, and read whether each tab is locked. The last test lets a model customer act
 * at random, keeps its own count of how long they were away, and throws where the lock disagrees
 * with that count. Tests and model share the variable holding the browser, so it has to be
 * replaced before a new story begins.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { settings } from '../testing/startLockable.ts';
import { TestBrowser } from '../testing/TestBrowser.ts';

let browser: TestBrowser;
beforeEach(() => {
  browser = new TestBrowser();
});
afterEach(() => vi.unstubAllGlobals());

// The number is where the clock ends up, in seconds from the moment of leaving. Five hours pass
// and the clock then moves by the number less 18000, so 30 ends at 18000 + 30 - 18000 = 30 s after
// leaving, and -10 at 10 s before.
test.each<[string, 'sleep' | 'freeze', number]>([
  ['to before it was left', 'sleep', -10],
  ['to some time after', 'sleep', 30],
  ['to the very second, on a device that stayed awake', 'freeze', 0],
])('setting the clock back, %s, opens no tab that was left alone', async (_, pass, second) => {
  const tab = await browser.open();
  await tab.unlock();
  const other = await browser.open();
  await browser.device.wait(60);
  for (const it of [tab, other]) it.leave();
  browser.device[pass](5 * 3600);
  browser.device.setClock(second - 5 * 3600);
  await tab.comeBack();
  expect(tab.lock.state.locked).toBe(true);
  // Activity in a locked tab makes it look at the other tabs again, and it opens if one of them
  // still has time left. So this can fail even where coming back did not open it.
  await tab.touch();
  expect(tab.lock.state.locked).toBe(true);
});

test.each<[string, (first: Tab) => unknown]>([
  ['the page anew', (first) => first.close()],
  [
    'another one beside the tab, which sleeps',
    (first) => {
      first.leave();
      first.fallAsleep();
    },
  ],
])(
  'who sets the clock back and loads %s, is not let in as it reaches the time of leaving',
  async (_, leave) => {
    const first = await browser.open();
    await first.unlock();
    await browser.device.wait(60);
    leave(first);
    browser.device.sleep(5 * 3600);
    browser.device.setClock(-10 - 5 * 3600);
    const tab = await browser.open();
    // The clock starts 10 s before the moment of leaving, so twenty steps of a second carry it
    // through that moment and beyond. There, an old note of use would look brand new.
    for (let second = 0; second < 20; second++) {
      await tab.touch();
      expect(tab.lock.state.locked).toBe(true);
      await browser.device.wait(1);
    }
  },
);

// A starting tab opens unlocked only if others vouch for the customer and its own start is recent
// enough. The tab that loads for five hours counts its use from when loading began, so it is too
// old itself, though the first was left just then. The options go to the last tab, the one
// checked.
test.each<[string, (first: Tab) => unknown, Parameters<TestBrowser['open']>[0]?]>([
  ['after closing the only one', (first) => first.close()],
  [
    'behind the only one, and never looks at it',
    (first) => browser.open({ isBehind: true }).then(first.close),
  ],
  ['which the device keeps from loading for hours', (first) => first.leave(), { seconds: 5 * 3600 }],
  [
    'beside one that has yet to find out whether it asks',
    async (first) => {
      // The tab opened next vouches for nobody: LockTimers tells of its use only once it knows
      // that it is not locked.
      first.close();
      await browser.open({ isStarting: true });
    },
  ],
])('who opens a tab %s gives the password', async (_, pass, options) => {
  const first = await browser.open();
  await first.unlock();
  await pass(first);
  expect((await browser.open(options)).lock.state.locked).toBe(true);
});

test('two tabs lock on a device that keeps nothing more', async () => {
  browser.isFull = true;
  const first = await browser.open();
  await first.unlock();
  const second = await browser.open();
  for (const tab of [first, second]) tab.leave();
  // Far beyond the 15 s away after which the model below expects a lock. Nobody touches a tab or
  // comes back, so the timers have to do it.
  await browser.device.wait(120);
  expect([first, second].map(({ lock }) => lock.state.locked)).toEqual([true, true]);
});

test('who read the receipt in the tab of the payment, while the one before it slept, and left, gives the password in all', async () => {
  const first = await browser.open();
  await first.unlock();
  // Without this hold the second tab would ask, as the first has been away for 120 s by then.
  const endPayment = first.lock.holdOpen();
  first.leave();
  first.fallAsleep();
  await browser.device.wait(120);
  const second = await browser.open({ seconds: 3 });
  expect(second.lock.state.locked).toBe(false);
  second.leave();
  await browser.device.wait(60);
  const third = await browser.open();
  third.leave();
  await second.comeBack();
  second.leave();
  // It hears of the payment's end as it wakes.
  endPayment();
  // Releasing a hold counts as a touch unless the tab is already due. Another tab was used
  // meanwhile, so the hold excuses nothing any more, and 183 s away make this one due.
  await first.comeBack();
  expect([first, second, third].map(({ lock }) => lock.state.locked)).toEqual([true, true, true]);
});

test.each<[string, boolean, (first: Tab) => unknown]>([
  ['sees the one before it for a moment and leaves, gives the password', true, () => {}],
  [
    'and pays once more from the one before it, is not asked',
    false,
    async (first) => {
      await first.touch();
      first.lock.holdOpen();
    },
  ],
])("who closes the tab of a payment's receipt, %s", async (_, isAsked, use) => {
  const first = await browser.open();
  await first.unlock();
  first.lock.holdOpen();
  first.leave();
  first.fallAsleep();
  await browser.device.wait(120);
  const receipt = await browser.open({ seconds: 3 });
  expect(receipt.lock.state.locked).toBe(false);
  receipt.close();
  await first.comeBack();
  expect(first.lock.state.locked).toBe(false);
  // Coming back leaves the mark that the flow ended elsewhere, since a touch clears it only in a
  // tab that was already in sight. The extra touch of the second case clears it, so its new hold
  // counts; without one, 60 s away are too long.
  await use(first);
  first.leave();
  first.fallAsleep();
  await browser.device.wait(60);
  await first.comeBack();
  expect(first.lock.state.locked).toBe(isAsked);
});

test('a tab that led away, and rested for long, is not in use: who leaves it after using another gives the password', async () => {
  const first = await browser.open();
  await first.unlock();
  first.lock.holdOpen();
  // Longer than the 600 s for which the model below lets a flow excuse an absence.
  browser.device.sleep(700);
  first.leave();
  const second = await browser.open();
  await second.unlock();
  second.close();
  // The hold is never released. The fresh use of the second tab lets the customer in here, but
  // must not make the old hold excuse the next minute away.
  await first.comeBack();
  first.leave();
  await browser.device.wait(60);
  await first.comeBack();
  expect(first.lock.state.locked).toBe(true);
});

test('who pays for a minute is not asked, though the clock is put right meanwhile', async () => {
  const tab = await browser.open();
  await tab.unlock();
  const endPayment = tab.lock.holdOpen();
  tab.leave();
  await browser.device.wait(30);
  // The clock goes from 30 s to 28 s after leaving, so it never reads earlier than the moment of
  // leaving.
  browser.device.setClock(-2);
  await browser.device.wait(30);
  await tab.comeBack();
  endPayment();
  expect(tab.lock.state.locked).toBe(false);
});

test('a tab in sight that nobody touches locks, also where the app may be away for longer', async () => {
  const { lock, flags, changes, unlock } = await browser.open();
  flags[settings.closedLockThresholdKey] = '900';
  // The thresholds were read when the lock was set up, so the new value counts only once this has
  // them read again.
  changes.next();
  await unlock();
  await browser.device.wait(310);
  expect(lock.state.locked).toBe(true);
});

test('the app starts in a browser that refuses to keep anything, and asks for the password', async () => {
  vi.stubGlobal('localStorage', undefined);
  expect((await browser.open()).lock.state.locked).toBe(true);
});

type Tab = Awaited<ReturnType<TestBrowser['open']>>;

/** Numbers that look random, and are the same each time. */
function randomBy(seed: number) {
  let state = seed;
  const next = () => {
    // Math.imul keeps the low 32 bits exact, where a plain product could outgrow what a number
    // holds precisely; the shift makes the result non-negative. Seed 1 gives 1015568748, or about
    // 0.236, which picks index 2 of nine values: the first story starts by drawing 12 s.
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
  return {
    isLikely: (chance: number) => next() < chance,
    // An empty list would give undefined despite the cast, so callers check the length first.
    oneOf: <T>(values: readonly T[]) => values[Math.floor(next() * values.length)] as T,
  };
}

/** Uses the app in up to four tabs and windows, and knows for how long they were away. Times in seconds. */
class Customer {
  readonly story: string[] = [];
  readonly #random;
  #tabs: Tab[] = [];
  /** Those that they have seen. */
  readonly #seen = new Set<Tab>();
  /** Since they saw the app. */
  #away = 0;
  /**
   * Seconds since they used any tab. Unlike the time away, it also grows while an unlocked tab is
   * in sight.
   */
  #untouched = 0;
  #sinceLeft = 0;
  /** A flow that leads away, since when the customer is, and since when they have used no other tab either. */
  #flow: { readonly tab: Tab; readonly end: () => void; since: number; unused: number } | undefined;
  /** They were away for too long since they gave the password. */
  #mustProve = false;
  /** It was nearly too long, or a start asks, since nothing speaks for the customer. */
  #mayBeAsked = false;
  /** Then a window hears too late of what they do, or did, in one beside it. */
  #hasSlept = false;
  #lastUsed: Tab | undefined;

  constructor(seed: number) {
    this.#random = randomBy(seed);
  }

  async act(): Promise<void> {
    const { isLikely, oneOf } = this.#random;
    const inSight = this.#tabs.filter((tab) => tab.isInSight);
    const others = this.#tabs.filter((tab) => !tab.isInSight);
    // Values on both sides of the limits: 12 and 20 around 15, 290 and 310 around 300, and 4000
    // beyond the 600 of a flow.
    const seconds = oneOf([1, 5, 12, 20, 70, 200, 290, 310, 4000]);
    // Listed twice to make it twice as likely as an act listed once.
    const acts: (() => unknown)[] = [() => this.#pass(seconds), () => this.#pass(seconds)];
    if (this.#tabs.length < 4) acts.push(() => this.#open({ seconds: oneOf([0, 3, 20]) }));
    if (inSight.length > 0) {
      const tab = oneOf(inSight);
      acts.push(
        () => this.#touch(tab),
        () => this.#leave(tab),
        () => this.#beginFlow(tab),
        () => this.#reload(tab),
      );
      if (this.#tabs.length < 4) acts.push(() => this.#openBehind(tab));
      if (inSight.length === 1)
        acts.push(() => this.#close(tab, others.length > 0 ? oneOf(others) : undefined));
    }
    if (others.length > 0) {
      const isBeside = isLikely(0.3) && !this.#hasSlept;
      acts.push(() => this.#goTo(oneOf(others), isBeside));
      acts.push(() => this.#goTo(oneOf(others), isBeside));
    }
    await oneOf(acts)();
  }

  end(): void {
    for (const tab of this.#tabs) tab.close();
  }

  async #pass(seconds: number): Promise<void> {
    const inSight = this.#tabs.filter((tab) => tab.isInSight);
    const isAsleep = inSight.length < 2 && this.#random.isLikely(0.3);
    this.#tell(`${seconds} s pass${isAsleep ? ', the device asleep' : ''}`);
    // Before time moves, since it asks which tabs are unlocked now. Afterwards a tab could have
    // locked on the way, and time spent in sight of the app would count as time away.
    this.#count(seconds);
    this.#hasSlept ||= isAsleep;
    this.#mayBeAsked ||= isAsleep && inSight.some((tab) => tab !== this.#lastUsed);
    if (isAsleep) browser.device.sleep(seconds);
    else await browser.device.wait(seconds);
  }

  #count(seconds: number): void {
    const isAway = !this.#tabs.some((tab) => tab.isInSight && !tab.lock.state.locked);
    this.#away = isAway ? this.#away + seconds : 0;
    this.#untouched += seconds;
    this.#sinceLeft += seconds;
    this.#countFlow(seconds);
    const flow = this.#flow?.tab.lock.state.locked ? undefined : this.#flow;
    // With no tab in sight, 12 s and then 5 s make 17 s away, which is over. After 300 s
    // untouched, 15 s must also have passed since a tab was last left or closed.
    const isOver = this.#away >= 15 || (this.#untouched >= 300 && this.#sinceLeft >= 15);
    if (isOver && !(flow && flow.unused < 600)) this.#mustProve = true;
    // Touches are noted once a second.
    if ((isOver || this.#untouched >= 298) && !(flow && flow.since < 600)) this.#mayBeAsked = true;
  }

  #countFlow(seconds: number): void {
    if (!this.#flow) return;
    this.#flow.since += seconds;
    this.#flow.unused += seconds;
  }

  async #open({ seconds }: { readonly seconds: number }): Promise<void> {
    this.#tell(`opens a tab in ${seconds} s`);
    this.#mayBeAsked ||= !this.#tabs.some((tab) => this.#seen.has(tab) && !tab.lock.state.locked);
    for (const tab of this.#tabs) if (tab.isInSight) this.#hide(tab);
    const tab = await browser.open({ seconds });
    // Only the flow ages while a tab loads: a slow load is not held against the customer, and
    // using the tab sets the other counts to zero.
    this.#countFlow(seconds);
    this.#tabs.push(tab);
    await this.#use(tab);
  }

  async #openBehind(tab: Tab): Promise<void> {
    await this.#touch(tab);
    this.#tell('opens a tab behind it');
    // It is not among the seen tabs until it is used, so it does not speak for the customer when
    // another one opens.
    this.#tabs.push(await browser.open({ isBehind: true }));
  }

  #hide(tab: Tab): void {
    tab.leave();
    this.#sinceLeft = 0;
    if (this.#flow?.tab === tab) {
      // Leaving starts the 600 s afresh, but a flow that has already run out stays so.
      if (this.#flow.since < 600) this.#flow.since = 0;
      if (this.#flow.unused < 600) this.#flow.unused = 0;
    }
    if (this.#random.isLikely(0.3)) tab.fallAsleep();
  }

  #leave(tab: Tab): void {
    this.#tell('leaves', tab);
    this.#hide(tab);
  }

  async #touch(tab: Tab): Promise<void> {
    this.#tell('touches', tab);
    await tab.touch();
    await this.#use(tab);
  }

  async #beginFlow(tab: Tab): Promise<void> {
    if (this.#flow) return;
    await this.#touch(tab);
    this.#tell('is led away from', tab);
    this.#flow = { tab, end: tab.lock.holdOpen(), since: 0, unused: 0 };
  }

  async #goTo(tab: Tab, isBeside: boolean): Promise<void> {
    this.#tell(isBeside ? 'sees beside the others' : 'goes to', tab);
    const left = isBeside ? [] : this.#tabs.filter((it) => it.isInSight);
    // Browsers tell the tabs in any order.
    const isToldFirst = this.#random.isLikely(0.5);
    if (!isToldFirst) for (const it of left) this.#hide(it);
    // Not awaited yet, so that the others can be hidden while the return is still under way.
    // Awaiting here would lose that order of events.
    const coming = tab.comeBack();
    if (isToldFirst) for (const it of left) this.#hide(it);
    await coming;
    await this.#use(tab);
  }

  async #close(tab: Tab, next: Tab | undefined): Promise<void> {
    // Told before the tab is removed, or its number in the story would be -1.
    this.#tell('closes', tab);
    this.#end(tab);
    if (next) await this.#goTo(next, false);
    else this.#mayBeAsked = true;
  }

  async #reload(tab: Tab): Promise<void> {
    this.#tell('reloads', tab);
    this.#end(tab);
    this.#mayBeAsked = true;
    // With another window in sight they carry on there, and the reloaded tab simply counts as
    // closed.
    const isBeside = this.#tabs.some((it) => it.isInSight);
    if (!isBeside) await this.#open({ seconds: 3 });
  }

  #end(tab: Tab): void {
    tab.close();
    this.#sinceLeft = 0;
    this.#tabs = this.#tabs.filter((it) => it !== tab);
    if (this.#flow?.tab === tab) this.#flow = undefined;
  }

  /** They see this tab, and give the password if it asks for it. */
  async #use(tab: Tab): Promise<void> {
    const isAsked = tab.lock.state.locked;
    this.#tell(isAsked ? '  and is asked' : '  and is in');
    // Both checks come before the flags are reset below. Where proof is not due but a question is
    // allowed, as after 299 s untouched, either answer passes.
    if (this.#mustProve && !isAsked) throw new Error('Somebody was let in without the password');
    if (isAsked && !this.#mustProve && !this.#mayBeAsked)
      throw new Error('The customer was asked for no reason');
    if (isAsked) await tab.unlock();
    if (this.#flow?.tab === tab) {
      this.#flow.end();
      this.#flow = undefined;
    } else if (this.#flow && !this.#flow.tab.isInSight) {
      // Whoever uses another tab after its own has come back from it. Touches are noted once a second.
      this.#flow.since = Number.POSITIVE_INFINITY;
      // Infinity fails each comparison with 600, so leaving the flow's tab again cannot revive the
      // excuse.
      if (this.#flow.unused > 0) this.#flow.unused = Number.POSITIVE_INFINITY;
    } else if (this.#flow && this.#flow.unused < 600) this.#flow.unused = 0;
    this.#seen.add(tab);
    this.#lastUsed = tab;
    this.#away = 0;
    this.#untouched = 0;
    this.#mustProve = false;
    this.#mayBeAsked = false;
    this.#hasSlept = false;
  }

  #tell(what: string, tab?: Tab): void {
    this.story.push(tab ? `${what} tab ${this.#tabs.indexOf(tab)} of ${this.#tabs.length}` : what);
  }
}

test('whoever was away gives the password, and nobody else is asked, whatever the tabs and the device do', async () => {
  const end = performance.now() + 10_000;
  // How many stories fit into the ten seconds depends on the machine, but a seed draws the same
  // numbers each time, so the number in a failure names the story to replay.
  for (let seed = 1; performance.now() < end; seed++) {
    browser = new TestBrowser();
    const customer = new Customer(seed);
    try {
      for (let step = 0; step < 25; step++) await customer.act();
    } catch (error) {
      throw new Error([`Story ${seed}:`, ...customer.story].join('\n'), { cause: error });
    }
    customer.end();
  }
});
