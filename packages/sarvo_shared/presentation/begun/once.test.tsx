/*
 * Plays orders through `once` and `tellEnds` against a lender whose answers each test scripts, and
 * checks three things: what the order resolves to, which dialog the customer reads, and how many
 * requests went out. Tabs and restarts are modelled as new service locators over one shared disk,
 * so whatever one tab knows of another has come through the store. A test usually queues replies,
 * orders from a tab, taps a dialog away and then orders again. Time is faked throughout, because
 * what counts as read, as late or as abandoned depends on the clock.
 */
import { screen } from '@testing-library/react';
import { tabTasks } from 'kub_platform';
import { TestDisk } from 'kub_storage/testing';
import { err, ok, type Result } from 'neverthrow';
import { Subject } from 'rxjs';
import { type SarvoNavigator, ServiceLocator } from 'sarvo_core';
import type { Unanswered } from 'sarvo_http';
import { Messages } from 'sarvo_l10n';
import { Failure, instantAt, longDate } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { ApiLocker, ApiLockerToken } from 'tiro_api';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { IAppLock } from '../../domain/IAppLock.ts';
import type { BegunEnd } from '../../infrastructure/begun/Begun.ts';
import { BegunStoreToken } from '../../infrastructure/begun/BegunStore.ts';
import { EndFinders, EndFindersToken } from '../../infrastructure/begun/EndFinders.ts';
import type { Done } from '../../infrastructure/begun/isListed.ts';
import { testBegunStore } from '../../testing/testBegunStore.ts';
import { once } from './once.ts';
import { tellEnds } from './tellEnds.ts';

let navigator: SarvoNavigator;
// The tests look for dialogs by their English words, so the locale has to be set before the first
// of them.
beforeAll(() => Messages.setLocale('en_VN'));
beforeEach(async () => {
  // Nobody waits for what takes seconds.
  vi.useFakeTimers();
  // The fake clock jumps to the next timer by itself, so waits of many seconds pass at once. Tests
  // that need exact spans set up the timers again for themselves.
  vi.setTimerTickMode('nextTimerAsync');
  // A new navigator for each test, so no dialog or screen is left from the one before.
  navigator = await openScreen(null);
});
afterEach(() => void vi.useRealTimers());

/**
 * What the lender does with one request. "taken" and "undecided" both succeed, with a receipt or
 * with a mere reference; "lost" is a request without an answer; "refused" and "notOpened" are
 * failures that the app hears of.
 */
type Reply = 'taken' | 'undecided' | 'lost' | 'refused' | 'notOpened';

/**
 * What the lender can tell later. `knows` answers about one order and may give undefined, where
 * nobody knows; `list` gives entries to compare the order with. With neither, no finder is
 * registered and nobody can be asked.
 */
interface Lender {
  readonly knows?: () => BegunEnd | undefined;
  readonly list?: () => Promise<readonly Done[]>;
  readonly hasParts?: boolean;
  readonly mayRepeat?: boolean;
  readonly isElsewhere?: boolean;
}

/** A lender, and a customer who wants the same thing of him in several tabs or after restarts. */
function openAccount({ knows, list, hasParts, mayRepeat = false, isElsewhere = false }: Lender = {}) {
  // Shared by all tabs of the account, which is what lets a second tab, or the app after a
  // restart, find the orders of the first.
  const disk = new TestDisk();
  // Taken from the front, one for each request; once it is empty, a request is "taken". A promise
  // in it keeps a request unanswered until the test resolves it.
  const replies: (Reply | Promise<Reply>)[] = [];
  const account = {
    disk,
    replies,
    customer: 'Lan',
    requests: 0,
    // Each call is a tab of its own, with its own locator and store. It belongs to the screen that
    // is on top at this moment, so a test that leads the customer away afterwards takes that
    // screen from under the order.
    openTab(subject = '1') {
      const di = new ServiceLocator();
      // The customer is read through a function, so setting `account.customer` changes who is
      // signed in for tabs that are open already.
      di.registerSingleton(
        BegunStoreToken,
        testBegunStore(disk, () => account.customer),
      );
      if (knows || list) {
        const finders = new EndFinders();
        finders.add('drawdown', { ...(knows && { ask: async () => knows() }), ...(list && { list }) });
        di.registerSingleton(EndFindersToken, finders);
      }
      const entry = navigator.stack.top;
      if (!entry) throw new Error('No screen is open');
      const order = once(
        { di, navigator, entry },
        {
          kind: 'drawdown',
          subject,
          mayRepeat,
          isElsewhere,
          name: (what: string) => `Withdrawal of ${what}`,
          async send(
            _what,
            _proof,
            mayOpen,
          ): Promise<Result<string, Failure<'tooMuch' | 'notOpened'> | Unanswered>> {
            // Counted before the reply is awaited. A test can therefore wait for `requests` to be
            // 1 and know that the order is out and still unanswered.
            account.requests++;
            const reply = (await replies.shift()) ?? 'taken';
            // Asked only after the reply has been awaited, so a held reply keeps the order at the
            // point just before the other firm's page opens.
            if (isElsewhere && !(await mayOpen())) return err(Failure('notOpened'));
            if (reply === 'taken') return ok('receipt');
            if (reply === 'undecided') return ok('reference');
            if (reply === 'notOpened') return err(Failure('notOpened'));
            return err(reply === 'lost' ? Failure('unanswered') : Failure('tooMuch'));
          },
          // Only "undecided" gives this reference; such an order has succeeded, but its outcome is
          // still to come.
          isPending: (reply: string) => reply === 'reference',
          ...(list && { amount: Number }),
          ...(hasParts && { parts: (what: string) => what.split(' and ') }),
        },
      );
      // Ordering is a call of the tab itself, and `di` hangs on it for tests that need its store.
      // The default "7000" is also the amount, as `Number` turns it into 7000, which matches the
      // entries below.
      return Object.assign((what = '7000') => order(what), { di });
    },
  };
  return account;
}

const toPay = { title: 'To be paid', text: 'Please pay it by Friday.' };
const done = { is: 'done', reply: 'receipt' };
/**
 * The customer left it at an earlier order, or was led away; no reply comes with it.
 */
const left = { is: 'left' };
const button = (name: string) => screen.findByRole('button', { name });
const unknown = "We can't confirm your request yet";
/**
 * Waits for the button first, so it also checks that a dialog has come up.
 */
const gotIt = async () => tap(await button('Got it'));

/** As a link does, or a message. */
function leadAway(): void {
  // The interruption comes before the new screen, which sets this apart from a customer who goes
  // on by themselves.
  navigator.stack.interruptions.next();
  void navigator.pushReplacementTyped({ package: 'Test', screen: '/second' });
}

// The first order resolves to "unknown", since it went out. The later ones resolve to "left",
// since they did not: the count stays at 1.
test('what got no answer is not done again while nobody knows, nor once the lender says that it was done', async () => {
  let word: BegunEnd | undefined;
  const account = openAccount({ knows: () => word });
  account.replies.push('lost');
  const lost = account.openTab()();
  await screen.findByText(unknown);
  await gotIt();
  expect(await lost).toEqual({ is: 'unknown' });

  for (const text of [unknown, 'Already done']) {
    const again = account.openTab()();
    await screen.findByText(text);
    await gotIt();
    expect(await again).toEqual(left);
    // Set after the first round, so round one reads that nobody knows and round two that it was
    // done.
    word = 'done';
  }
  expect(account.requests).toBe(1);
  // The end has been read by now, so the same order counts as a new one and goes out without a
  // question.
  expect(await account.openTab()()).toEqual(done);
});

test.each([
  [
    'what has yet to be paid is said to be sent, not done',
    'You have already sent this request',
    async () => toPay,
  ],
  ['words that can’t be loaded stop nobody', 'Already done', () => Promise.reject(new Error('No network'))],
])('who orders again reads of the earlier order: %s', async (_, title, tell) => {
  // The account has neither `knows` nor `list`, so the tab registers no finders and the test can
  // add its own, with nothing but `tell`.
  const send = openAccount().openTab();
  const finders = new EndFinders();
  send.di.registerSingleton(EndFindersToken, finders);
  finders.add('drawdown', { tell });
  const store = send.di.get(BegunStoreToken);
  const begins = { kind: 'drawdown', subject: '1', name: '7000', shownAt: 0 } as const;
  // Puts a finished order straight into the store that no one has read of yet. No request is
  // needed for it.
  await store.end((await store.begin({ ...begins, mayGoOn: async () => true })) ?? { mark: '' }, 'done');
  const again = send();
  await screen.findByRole('dialog', { name: title });
  await gotIt();
  expect(await again).toEqual(left);
});

// The lender's word changes between the question and the tap on "Send again". The order must
// therefore be looked up once more after the choice; relying on the first look would send it
// twice.
test('who wants it again although nobody knows reads so where it was done meanwhile', async () => {
  let word: BegunEnd | undefined;
  const account = openAccount({ knows: () => word });
  account.replies.push('lost');
  const lost = account.openTab()();
  await gotIt();
  await lost;
  const again = account.openTab()();
  const send = await button('Send again');
  word = 'done';
  await tap(send);
  await screen.findByText('Already done');
  await gotIt();
  expect(await again).toEqual(left);
  expect(account.requests).toBe(1);
});

// Only the reply was lost, so the order is done with `reply` undefined. Callers have to expect a
// success without a receipt.
test('a lost reply is no trouble where the lender knows what became of the request', async () => {
  const account = openAccount({ knows: () => 'done' });
  account.replies.push('lost');
  expect(await account.openTab()()).toEqual({ is: 'done', reply: undefined });
});

// "notDone" settles the lost order. The second call goes out with no question, and finds the queue
// empty, so it is taken.
test('where the lender says that nothing came of a lost request, the customer reads so and can send it again', async () => {
  const account = openAccount({ knows: () => 'notDone' });
  account.replies.push('lost');
  const send = account.openTab();
  const lost = send();
  await screen.findByText('Failed, please try again');
  await gotIt();
  expect(await lost).toEqual(left);
  expect(await send()).toEqual(done);
});

test('neither what was done before nor another amount is taken for what got no answer', async () => {
  // This entry has the right amount but was listed before the order went out, so it can't be the
  // order's own.
  const entries = [{ id: 'earlier', amount: 7000 }];
  const account = openAccount({ list: async () => [...entries] });
  account.replies.push('lost');
  const lost = account.openTab()();
  await gotIt();
  expect(await lost).toEqual({ is: 'unknown' });

  for (const [amount, text] of [
    [99, unknown],
    [7000, 'Already done'],
  ] as const) {
    // Round one adds a new entry of 99, which has the wrong amount, and nobody knows still. Round
    // two adds a new one of 7000, and only that one fits both in time and in amount.
    entries.unshift({ id: `new ${amount}`, amount });
    const again = account.openTab()();
    await screen.findByText(text);
    await gotIt();
    expect(await again).toEqual(left);
  }
  expect(account.requests).toBe(1);
});

// Three amounts are in play: 7000 is lost, 5000 raises the question, and 3000 goes out without
// one. Having been asked about 7000 must not settle it, so its late entry is still told at the
// end.
test('who draws another amount than what may have been drawn reads which, is asked once, and still hears of the first', async () => {
  const entries: Done[] = [];
  const account = openAccount({ list: async () => [...entries] });
  account.replies.push('lost');
  const lost = account.openTab()('7000');
  await gotIt();
  await lost;
  const send = account.openTab();
  const other = send('5000');
  await screen.findByText(/Withdrawal of 7000/);
  // The button that sends bears the name of the new order here, so that nobody takes it for a
  // repeat of the 7000.
  await tap(await button('Withdrawal of 5000'));
  expect(await other).toEqual(done);
  expect(await send('3000')).toEqual(done);
  entries.push({ id: 'late', amount: 7000 });
  // Not awaited, as the dialog that it opens stays unanswered in this test.
  void tellEnds({ di: send.di, navigator });
  await screen.findByText('Your request went through', undefined, { timeout: 5000 });
  await screen.findByText(/Withdrawal of 7000/);
});

// The refusal belongs to the second request alone. Were it taken for the end of the first as well,
// the entry that turns up late would be told to nobody.
test('who sends again what may have gone through still hears of it, though the second one was refused', async () => {
  const entries: Done[] = [];
  const account = openAccount({ list: async () => [...entries] });
  account.replies.push('lost', 'refused');
  const lost = account.openTab()();
  await gotIt();
  await lost;
  const send = account.openTab();
  const again = send();
  await tap(await button('Send again'));
  expect(await again).toMatchObject({ is: 'refused' });
  expect(await send('5000')).toEqual(done);
  entries.push({ id: 'late', amount: 7000 });
  void tellEnds({ di: send.di, navigator });
  await screen.findByText('Your request went through', undefined, { timeout: 5000 });
  await screen.findByText(/Withdrawal of 7000/);
});

// The repeat went out without a list to compare with later, so two orders of 7000 may stand behind
// one new entry. No such entry may raise "Already done" for orders that follow.
test('what was sent again while the lender could list nothing is not taken for the first, days later either', async () => {
  const entries: Done[] = [];
  const list = vi.fn(async (): Promise<readonly Done[]> => [...entries]);
  const account = openAccount({ list });
  account.replies.push('lost');
  const lost = account.openTab()();
  await gotIt();
  await lost;
  list.mockRejectedValue(new Error('No network'));
  const again = account.openTab()();
  await tap(await button('Send again'));
  expect(await again).toEqual(done);
  const { di } = account.openTab();
  const store = di.get(BegunStoreToken);
  // Marks the finished orders as read. An unread one would raise the question at the next order
  // and hide what is tested here.
  for (const it of await store.findAll(({ end }) => end === 'done')) await store.read(it);

  list.mockImplementation(async () => [...entries]);
  for (const id of ['again', 'next']) {
    entries.push({ id, amount: 7000 });
    // Thirty hours later in each round, so the last order is made 60 hours after the first.
    vi.setSystemTime(Date.now() + 30 * 60 * 60_000);
    expect(await account.openTab()()).toEqual(done);
    for (const it of await store.findAll(({ end }) => end === 'done')) await store.read(it);
  }
});

// Once the repeat is done, a lender's "done" can't say which of the two it means. No order may
// stay without an end, or the customer would hear of the same thing twice.
test('who sends it again hears once that it is so, where the lender shows no more than that', async () => {
  let word: BegunEnd | undefined;
  const account = openAccount({ knows: () => word });
  account.replies.push('lost');
  const lost = account.openTab()();
  await gotIt();
  await lost;
  const send = account.openTab();
  const again = send();
  await tap(await button('Send again'));
  expect(await again).toEqual(done);
  word = 'done';
  const store = send.di.get(BegunStoreToken);
  expect(await store.findAll(({ end }) => end === undefined)).toEqual([]);
});

// The list was empty before the order left. The entry appears while the request is still open, so
// it is this order's own, and it outweighs the refusal that follows.
test('where a browser sends it twice by itself and the second is refused, the customer reads that it was done', async () => {
  const entries: Done[] = [];
  const account = openAccount({ list: async () => [...entries] });
  const answer = Promise.withResolvers<Reply>();
  account.replies.push(answer.promise);
  const order = account.openTab()();
  await vi.waitFor(() => expect(account.requests).toBe(1));
  entries.push({ id: 'first', amount: 7000 });
  answer.resolve('refused');
  expect(await order).toEqual({ is: 'done', reply: undefined });
});

// Both refusals have been read as "notDone" when the entry turns up. A third order must consult
// the list before it is sent; the count stays at 2.
test('where the lender lists late that the first was done, who orders again reads so before it goes out', async () => {
  const entries: Done[] = [];
  const account = openAccount({ list: async () => [...entries] });
  account.replies.push('refused', 'refused');
  const send = account.openTab();
  for (const order of [send, send]) expect(await order()).toMatchObject({ is: 'refused' });
  const store = send.di.get(BegunStoreToken);
  for (const it of await store.findAll(() => true)) await store.read(it, 'notDone');
  entries.push({ id: 'late', amount: 7000 });
  const again = account.openTab()();
  await screen.findByText('Already done');
  await gotIt();
  expect(await again).toEqual(left);
  expect(account.requests).toBe(2);
});

// The list is read once, before the order goes out. A second look after the reply was lost would
// find the 7000 of Nam, fit it to Lan's order and call that done.
test('an answer that gets lost once another customer is here is not looked up among what is theirs', async () => {
  const list = vi.fn(async (): Promise<readonly Done[]> => []);
  const account = openAccount({ list });
  const answer = Promise.withResolvers<Reply>();
  account.replies.push(answer.promise);
  const order = account.openTab();
  const end = order();
  await vi.waitFor(() => expect(account.requests).toBe(1));
  leadAway();
  account.customer = 'Nam';
  list.mockResolvedValue([{ id: 'that of Nam', amount: 7000 }]);
  answer.resolve('lost');
  expect(await end).toEqual(left);
  expect(list).toHaveBeenCalledTimes(1);
  account.customer = 'Lan';
  const lost = await order.di.get(BegunStoreToken).find(() => true);
  // The order stays as Lan's, marked as lost and without an end, so it can still be looked up when
  // she is back.
  expect(lost).toMatchObject({ isLost: true, end: undefined });
});

// Orders that may be repeated go out one after the other, so "off" is still waiting when the
// session ends. It must notice that on its turn, and not go out as Nam's.
test('a change that waits for the one before is not sent in the name of the next customer', async () => {
  const account = openAccount({ mayRepeat: true });
  const slow = Promise.withResolvers<Reply>();
  account.replies.push(slow.promise);
  const send = account.openTab();
  const gate = new ApiLocker();
  send.di.registerSingleton(ApiLockerToken, gate);
  void send('on');
  await vi.waitFor(() => expect(account.requests).toBe(1));
  const second = send('off');
  // Gives "off" the time to go out, if it were not waiting.
  await new Promise((resolve) => setTimeout(resolve, 50));
  // On and off again is a sign-out that is already over. A look at the flag alone would miss it;
  // what counts is that the session is another one.
  gate.logoutInProgress = true;
  gate.logoutInProgress = false;
  account.customer = 'Nam';
  slow.resolve('lost');
  expect(await second).toEqual(left);
  expect(account.requests).toBe(1);
});

test('the next customer is not asked about what the last one ordered again, however slow the lender is', async () => {
  const list = vi.fn(async (): Promise<readonly Done[]> => []);
  const account = openAccount({ list });
  account.replies.push('lost');
  const lost = account.openTab()();
  await gotIt();
  await lost;
  const slow = Promise.withResolvers<readonly Done[]>();
  // The earlier calls are cleared, so the wait below ends only when the second order is asking the
  // lender. The customer changes during just that call.
  list.mockClear().mockReturnValue(slow.promise);
  const again = account.openTab()();
  await vi.waitFor(() => expect(list).toHaveBeenCalled());
  account.customer = 'Nam';
  slow.resolve([]);
  expect(await again).toEqual(left);
  expect(account.requests).toBe(1);
});

// A refusal is an answer, so nothing is in doubt: the failure goes back to the caller, and the
// next order needs no question.
test('what was refused can be sent again at once', async () => {
  const account = openAccount();
  account.replies.push('refused');
  const send = account.openTab();
  expect(await send()).toEqual({ is: 'refused', failure: Failure('tooMuch') });
  expect(await send()).toEqual(done);
});

// Without finders the question is all there is. The choice settles the lost order, so the third
// call goes out unasked.
test('where the lender can’t be asked, the customer decides, and is asked once', async () => {
  const account = openAccount();
  account.replies.push('lost');
  const lost = account.openTab()();
  await gotIt();
  await lost;
  const send = account.openTab();
  const again = send();
  await tap(await button('Send again'));
  expect(await again).toEqual(done);
  expect(await send()).toEqual(done);
});

// Both tabs exist before anything is ordered, so the second can't have learnt of the order as it
// opened; it has to look into the store when it orders.
test('a tab that was open before asks whether what another one has done is to be done again', async () => {
  const account = openAccount();
  const [first, second] = [account.openTab(), account.openTab()];
  expect(await first()).toEqual(done);
  const again = second();
  await screen.findByText('Already done');
  await gotIt();
  expect(await again).toEqual(left);
  expect(await first()).toEqual(done);
});

// `parts` splits at " and ": "shoes and lamp" is shoes, lamp. "chair" shares nothing with it and
// goes out, while "lamp and table" shares the lamp, and one common part is enough to stop the
// whole order.
test('of things that were done together none is done again, and no other is taken for them', async () => {
  const account = openAccount({ hasParts: true });
  expect(await account.openTab()('shoes and lamp')).toEqual(done);
  expect(await account.openTab()('chair')).toEqual(done);
  const again = account.openTab()('lamp and table');
  await screen.findByText('Already done');
  await gotIt();
  expect(await again).toEqual(left);
});

// The refused lamp must be free again, or it could never be ordered from this tab.
test('of what can be done once alone, one that was refused can be sent again at once', async () => {
  const account = openAccount({ hasParts: true });
  account.replies.push('refused');
  const send = account.openTab();
  expect(await send('lamp')).toMatchObject({ is: 'refused' });
  expect(await send('lamp')).toEqual(done);
});

// Neither subject "2" nor Nam's order under subject "1" meets a question. Lan's lost order is
// still in the store when she comes back, and stops her.
test('each customer and each account has its own, through sign-outs', async () => {
  const account = openAccount();
  account.replies.push('lost');
  const lost = account.openTab()();
  await gotIt();
  await lost;
  expect(await account.openTab('2')()).toEqual(done);
  account.customer = 'Nam';
  expect(await account.openTab()()).toEqual(done);
  account.customer = 'Lan';
  // Not awaited: the dialog is the proof, and nobody answers it.
  void account.openTab()();
  await screen.findByText(unknown);
});

test('a full device does not forget before the app closes', async () => {
  const account = openAccount();
  // Full from the start, so the order can't have been stored before. The same tab orders twice and
  // has to remember by itself.
  account.disk.isFull = true;
  account.replies.push('lost');
  const send = account.openTab();
  const lost = send();
  await gotIt();
  await lost;
  void send();
  await gotIt();
  expect(account.requests).toBe(1);
});

test.each([
  ['taken', 'Your request went through'],
  ['undecided', 'Your request is being reviewed'],
  ['refused', 'Your request was declined'],
  ['lost', unknown],
] as const)(
  'who was led away from an order that is then %s reads so, and what it was',
  async (reply, title) => {
    // No `tellEnds` is called in this test. An order that ends after its screen has gone sees to
    // it by itself that the customer is told.
    const account = openAccount();
    const answer = Promise.withResolvers<Reply>();
    account.replies.push(answer.promise);
    const order = account.openTab()();
    await vi.waitFor(() => expect(account.requests).toBe(1));
    leadAway();
    answer.resolve(reply);
    expect(await order).toEqual(left);
    await screen.findByText(title, undefined, { timeout: 20_000 });
    screen.getByText(/^Withdrawal of 7000/);
    await gotIt();
    await vi.waitFor(() => expect(screen.queryByText(title)).toBeNull());
    const again = account.openTab()();
    // A loss stays in doubt even after it was read, so the next order still asks. The other three
    // ends are settled by reading, and the next order goes straight out.
    if (reply === 'lost') await tap(await button('Send again'));
    expect(await again).toEqual(done);
  },
);

// As the order never opened, there is nothing to tell: it ends as "left" and its entry is gone
// from the store.
test('who was led away before anything had begun is told of no refusal', async () => {
  const account = openAccount();
  const answer = Promise.withResolvers<Reply>();
  account.replies.push(answer.promise);
  const send = account.openTab();
  const order = send();
  await vi.waitFor(() => expect(account.requests).toBe(1));
  leadAway();
  answer.resolve('notOpened');
  expect(await order).toEqual(left);
  expect(await send.di.get(BegunStoreToken).find(() => true)).toBeUndefined();
});

// An order that is finished on another firm's page counts as sent only when that page may open.
// Before that, another tab can drop it from the store, and the first tab must then not open the
// page.
test('until another firm’s page has opened, an order leaves no trace, and a second tab takes over', async () => {
  const account = openAccount({ isElsewhere: true });
  const answer = Promise.withResolvers<Reply>();
  account.replies.push(answer.promise, 'lost');
  const { di } = account.openTab();
  const store = di.get(BegunStoreToken);
  const first = account.openTab()();
  const begun = await vi.waitUntil(() => store.find(() => true));
  expect(begun).toMatchObject({ isSent: false });
  await store.forget(begun);
  // The reply would be "taken", yet `mayOpen` is asked first and says no, as the entry has been
  // forgotten.
  answer.resolve('taken');
  expect(await first).toEqual({ is: 'refused', failure: Failure('notOpened') });

  // The app is closed now, and then opens anew.
  const { kind, subject, name, isSent } = begun;
  const closed = { kind, subject, name, isSent, shownAt: 0, mayGoOn: async () => true };
  // The clock goes back an hour for `begin` and then forward again, so the store holds an unsent
  // order that is an hour old.
  vi.setSystemTime(Date.now() - 60 * 60_000);
  await store.begin(closed);
  vi.setSystemTime(Date.now() + 60 * 60_000);
  await tellEnds({ di, navigator });
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(await store.find(() => true)).toBeUndefined();
  // The same unsent order again, but begun just now. It does not stop the second tab either, whose
  // request goes out and gets lost.
  await store.begin(closed);
  const second = account.openTab()();
  await screen.findByText(unknown);
  await gotIt();
  expect(await second).toEqual({ is: 'unknown' });
  expect(account.requests).toBe(2);
});

// The order succeeded, but its screen was gone at once, so the result counts as unread. The repeat
// has to ask before anything is sent.
test('a result that a link takes away before anybody could read it is told again, and not done twice unasked', async () => {
  const account = openAccount();
  const order = account.openTab()();
  expect(await order).toEqual(done);
  leadAway();
  const again = account.openTab()();
  await screen.findByText('Already done');
  await gotIt();
  expect(await again).toEqual(left);
  expect(account.requests).toBe(1);
});

// The second order starts while the first has no answer yet. It waits for that answer instead of
// sending, and then tells of it.
test('whoever begins the same again while the first is on its way hears of that first', async () => {
  const account = openAccount();
  const answer = Promise.withResolvers<Reply>();
  account.replies.push(answer.promise);
  const order = account.openTab()();
  await vi.waitFor(() => expect(account.requests).toBe(1));
  leadAway();
  const again = account.openTab()();
  answer.resolve('taken');
  expect(await order).toEqual(left);
  await screen.findByText('Already done');
  await gotIt();
  expect(await again).toEqual(left);
  expect(account.requests).toBe(1);
});

// Unlike the test before, the second order is not stopped by the first but only waits for it. A
// refusal of card A does not keep card B from going out.
test('what does no harm twice is set in turn, and whoever was led away from the first reads how that ended too', async () => {
  const account = openAccount({ mayRepeat: true });
  const answer = Promise.withResolvers<Reply>();
  account.replies.push(answer.promise);
  const first = account.openTab()('block card A');
  await vi.waitFor(() => expect(account.requests).toBe(1));
  leadAway();
  const second = account.openTab()('block card B');
  // Long enough for the second request to leave if it did not wait; the count is still 1.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(account.requests).toBe(1);
  answer.resolve('refused');
  expect(await first).toEqual(left);
  expect(await second).toEqual(done);
  await screen.findByText('Your request was declined', undefined, { timeout: 20_000 });
  screen.getByText(/^Withdrawal of block card A/);
  await gotIt();
});

// An order that another tab is waiting for must stay in the store, as that tab has yet to tell its
// end. With no such tab the new change replaces it.
test('a change hides the end of an earlier one only where no other tab waits for it', async () => {
  const account = openAccount({ mayRepeat: true });
  const store = account.openTab().di.get(BegunStoreToken);
  const begins = {
    kind: 'drawdown',
    subject: '1',
    name: 'Block card A',
    shownAt: 0,
    mayRepeat: true,
  } as const;
  const earlier = await store.begin({ ...begins, mayGoOn: async () => true });
  const others = vi.spyOn(tabTasks, 'ofOthers');
  // Round one names the earlier order as held by another tab, and it is kept. Round two names
  // none, and it is gone, though both rounds order the same.
  for (const tabs of [[earlier?.mark ?? ''], []]) {
    others.mockResolvedValue(tabs);
    expect(await account.openTab()()).toEqual(done);
    const isKept = (await store.find(({ mark }) => mark === earlier?.mark)) !== undefined;
    expect(isKept).toBe(tabs.length > 0);
  }
  others.mockRestore();
});

test('a result that stood there for some seconds was read, and so was one that the customer went on from', async () => {
  // The clock now runs at the real pace and moves further only by hand. With the jumping clock of
  // `beforeEach`, no test could tell one second on screen from three.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const account = openAccount();
  await account.openTab()();
  // After 3.1 seconds the result counts as read, even though a link then takes it away.
  await vi.advanceTimersByTimeAsync(3100);
  leadAway();
  expect(await account.openTab()()).toEqual(done);
  await vi.advanceTimersByTimeAsync(1000);
  // One second only, but no interruption comes first: the customer went on by themselves, and that
  // counts as having read it.
  void navigator.pushReplacementTyped({ package: 'Test', screen: '/' });
  await vi.advanceTimersByTimeAsync(10);
  expect(await account.openTab()()).toEqual(done);
});

// Going on to another screen counts as reading only if the customer stays there. Here they are
// back after 100 milliseconds, so the result must be told again.
test('a result that came just as the customer turned back is told again', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const account = openAccount();
  await account.openTab()();
  void navigator.pushTyped({ package: 'Test', screen: '/' });
  await vi.advanceTimersByTimeAsync(100);
  navigator.maybePop();
  await vi.advanceTimersByTimeAsync(3100);
  const again = account.openTab()();
  await screen.findByText('Already done');
  await gotIt();
  expect(await again).toEqual(left);
});

test('a result behind the lock is read only once the app is open again', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const order = openAccount().openTab();
  // Only these two members of the lock are played here, hence the cast where it is registered.
  const lock = { state: { locked: false }, transitions: new Subject<void>() };
  order.di.registerSingleton(IAppLock, lock as unknown as IAppLock);
  expect(await order()).toEqual(done);
  // Locks or unlocks, announces it and lets time pass; then says whether the order has been marked
  // as read.
  const isReadAfter = async (locked: boolean, milliseconds: number) => {
    lock.state.locked = locked;
    lock.transitions.next();
    await vi.advanceTimersByTimeAsync(milliseconds);
    return (await order.di.get(BegunStoreToken).find(() => true))?.readAt !== undefined;
  };
  // Ten seconds behind the lock count for nothing, and are not added to the time after it. Once
  // the app is open, 3.1 seconds are enough.
  expect(await isReadAfter(true, 10_000)).toBe(false);
  expect(await isReadAfter(false, 3100)).toBe(true);
});

test('who closed the app before they could read the end reads it the next time, and nobody else does', async () => {
  const account = openAccount();
  const { di } = account.openTab();
  const store = di.get(BegunStoreToken);
  const begins = {
    kind: 'drawdown',
    subject: '1',
    name: 'Withdrawal of 7000',
    shownAt: 0,
    mayGoOn: async () => true,
  } as const;
  const begun = await store.begin(begins);
  // Ended in the store but never shown, as if the app had closed between the answer and the
  // dialog.
  if (begun) await store.end(begun, 'done');

  account.customer = 'Nam';
  // Nam must see nothing, and this call must leave the end unread, or Lan would not be told below.
  await tellEnds({ di, navigator });
  account.customer = 'Lan';
  const { stack } = navigator;
  // Marks the top screen as still empty or as drawn; `touch` lets those who watch the stack know
  // of it.
  const setBlank = (isBlank: boolean) => {
    if (stack.top) stack.top.isBlank = isBlank;
    stack.touch();
  };
  // A page whose code is on its way, such as that of a receipt, may tell it.
  setBlank(true);
  const telling = tellEnds({ di, navigator });
  // While the screen is blank the dialog is held back, though the end has been known all along.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(screen.queryByRole('dialog')).toBeNull();
  setBlank(false);
  await screen.findByText('Your request went through', undefined, { timeout: 20_000 });
  await gotIt();
  await telling;
  // Read once is enough: the second call finds nothing left to tell.
  await tellEnds({ di, navigator });
  expect(screen.queryByRole('dialog')).toBeNull();
});

// Loading the words takes time, and the customer may change during it. Who is signed in has to be
// checked after the words are there, not only before.
test('whoever signs in while the words for an end are on their way does not read them', async () => {
  const account = openAccount();
  const { di } = account.openTab();
  const store = di.get(BegunStoreToken);
  const begun = await store.begin({
    kind: 'drawdown',
    name: 'Withdrawal of 7000',
    shownAt: 0,
    mayGoOn: async () => true,
  });
  if (begun) await store.end(begun, 'done');
  const words = Promise.withResolvers<typeof toPay>();
  const tell = vi.fn(() => words.promise);
  const finders = new EndFinders();
  finders.add('drawdown', { tell });
  di.registerSingleton(EndFindersToken, finders);
  const telling = tellEnds({ di, navigator });
  await vi.waitFor(() => expect(tell).toHaveBeenCalled(), 20_000);
  account.customer = 'Nam';
  words.resolve(toPay);
  // Ends as soon as `tellEnds` gives up or the dialog comes up, so the check below does not look
  // too early.
  await Promise.race([telling, screen.findByText(toPay.title)]);
  expect(screen.queryByText(toPay.title)).toBeNull();
});

// "open" means that the lender is still at it, and nothing is told. That the customer once read
// "nobody knows" must not keep the real end from them.
test('what takes longer than a request is told once it has ended, also to who has read that nobody knows', async () => {
  const account = openAccount();
  const { di } = account.openTab();
  const store = di.get(BegunStoreToken);
  const finders = new EndFinders();
  di.registerSingleton(EndFindersToken, finders);
  let end: BegunEnd | undefined;
  finders.add('payment', { ask: async () => end ?? 'open' });
  vi.setSystemTime(Date.now() - 60 * 60_000);
  const begins = { name: 'Payment of 7000', shownAt: 0, mayGoOn: async () => true };
  const begun = await store.begin({ ...begins, kind: 'payment' });
  // Read without an end: the customer knows only that nobody knew.
  if (begun) await store.read(begun);
  vi.setSystemTime(Date.now() + 60 * 60_000);

  await tellEnds({ di, navigator });
  expect(screen.queryByRole('dialog')).toBeNull();
  end = 'done';
  const telling = tellEnds({ di, navigator });
  await screen.findByText('Your request went through', undefined, { timeout: 20_000 });
  await gotIt();
  await telling;
});

// The order was sent an hour ago while the list was empty, so any entry is a new one. The credit
// of 99 does not fit its amount, and round one says that nobody knows; the 7000 added after that
// gives round two its end.
test('who closed the app before the answer came reads that nobody knows yet, and later what came of it', async () => {
  const account = openAccount();
  const { di } = account.openTab();
  const store = di.get(BegunStoreToken);
  const finders = new EndFinders();
  di.registerSingleton(EndFindersToken, finders);
  const entries: Done[] = [{ id: 'credit', amount: 99 }];
  // The finder is asked with the order's subject, so only account "1" sees these entries.
  finders.add('drawdown', { list: async (number) => (number === '1' ? entries : []) });
  vi.setSystemTime(Date.now() - 60 * 60_000);
  const begins = { name: 'Withdrawal of 7000', amount: '7000', shownAt: 0, mayGoOn: async () => true };
  const begun = await store.begin({ kind: 'drawdown', subject: '1', ...begins });
  if (begun) await store.send(begun, { ids: [], late: 0 });
  vi.setSystemTime(Date.now() + 60 * 60_000);

  for (const title of [unknown, 'Your request went through']) {
    const telling = tellEnds({ di, navigator });
    await screen.findByText(title, undefined, { timeout: 20_000 });
    await gotIt();
    await telling;
    entries.push({ id: 'this one', amount: 7000 });
  }
});

// The finder for the card limit throws, which `findEnd` logs and answers with "open". The
// withdrawal after it must be told all the same.
test('an order of which nobody can ask hides no other, and entries that the app numbers anew are not taken for one', async () => {
  const { di } = openAccount().openTab();
  const store = di.get(BegunStoreToken);
  const finders = new EndFinders();
  di.registerSingleton(EndFindersToken, finders);
  finders.add('card limit', {
    async ask() {
      throw new Error('Its code could not be loaded');
    },
  });
  finders.add('drawdown', { list: async () => [{ id: '7000 1', amount: 7000 }] });
  vi.setSystemTime(Date.now() - 60 * 60_000);
  const begins = { shownAt: 0, mayGoOn: async () => true };
  const begun = await store.begin({
    ...begins,
    kind: 'drawdown',
    name: 'Withdrawal of 7000',
    amount: '7000',
  });
  // "T1" was listed when the order went out and is missing now, so the ids have changed their
  // meaning. "7000 1" looks new and has the right amount, yet proves nothing.
  if (begun) await store.send(begun, { ids: ['T1'], late: 0 });
  await store.begin({ ...begins, kind: 'card limit', name: 'Limit of 7000' });
  vi.setSystemTime(Date.now() + 60 * 60_000);
  const telling = tellEnds({ di, navigator });
  await screen.findByText(unknown, undefined, { timeout: 20_000 });
  await screen.findByText(/Withdrawal of 7000/);
  await gotIt();
  await telling;
  // The card limit was not shown to anybody, so it must not be marked as read.
  expect((await store.find(({ kind }) => kind === 'card limit'))?.readAt).toBeUndefined();
});

// An order under review was read as such, but that is not its end. It stays in the store, and a
// new tab goes on asking until the lender decides.
test('who has read that it is being reviewed learns what was decided, also after a restart', async () => {
  const account = openAccount();
  account.replies.push('undecided');
  vi.useFakeTimers({ shouldAdvanceTime: true });
  expect(await account.openTab()()).toMatchObject({ is: 'done' });
  await vi.advanceTimersByTimeAsync(3100);

  const { di } = account.openTab();
  const finders = new EndFinders();
  di.registerSingleton(EndFindersToken, finders);
  let end: BegunEnd | undefined;
  // Undefined at first, which tells the customer nothing new, so no dialog comes up. "notDone"
  // then does.
  finders.add('drawdown', { ask: async () => end });
  await tellEnds({ di, navigator });
  expect(screen.queryByRole('dialog')).toBeNull();
  end = 'notDone';
  void tellEnds({ di, navigator });
  await screen.findByText('Your request was declined', undefined, { timeout: 20_000 });
  await gotIt();
});

// No finder is registered, so nobody can say what became of it. As the order may be repeated, the
// dialog can offer that instead of a warning.
test('who closed the app before the answer came to what does no harm twice reads that it can be sent again', async () => {
  const { di } = openAccount().openTab();
  vi.setSystemTime(Date.now() - 60 * 60_000);
  const begins = { name: 'Limit of 7000', mayRepeat: true, shownAt: 0 };
  await di.get(BegunStoreToken).begin({ ...begins, kind: 'card limit', mayGoOn: async () => true });
  vi.setSystemTime(Date.now() + 60 * 60_000);
  void tellEnds({ di, navigator });
  await screen.findByText(/You can safely send it again/, undefined, { timeout: 20_000 });
  await gotIt();
});

test('who loads the app anew reads soon what became of an order, unless another tab waits for its answer', async () => {
  const { di } = openAccount().openTab();
  const finders = new EndFinders();
  di.registerSingleton(EndFindersToken, finders);
  finders.add('drawdown', { ask: async () => 'done' });
  const begins = { name: 'Withdrawal of 7000', shownAt: 0 };
  const begun = await di
    .get(BegunStoreToken)
    .begin({ ...begins, kind: 'drawdown', mayGoOn: async () => true });
  // Another tab claims the order, so this one stays silent for a whole minute, though the lender
  // would already say "done".
  const others = vi.spyOn(tabTasks, 'ofOthers').mockResolvedValue([begun?.mark ?? '']);
  vi.useFakeTimers({ shouldAdvanceTime: true });
  await tellEnds({ di, navigator });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(screen.queryByRole('dialog')).toBeNull();

  others.mockResolvedValue([]);
  // Back to the moment at which the order was begun. It is too fresh to be told at once, and
  // `tellEnds` returns; the look follows by itself within 15 seconds.
  vi.setSystemTime(begun?.at ?? 0);
  await tellEnds({ di, navigator });
  expect(screen.queryByRole('dialog')).toBeNull();
  await vi.advanceTimersByTimeAsync(15_000);
  await screen.findByText('Your request went through', undefined, { timeout: 20_000 });
  await gotIt();
});

// The order is in the store before the list has arrived, and no other tab claims it. `tellEnds`
// must still see that this very tab is busy with it.
test('nobody is told that an order got no answer while it is being sent, however slow the lender is', async () => {
  const entries = Promise.withResolvers<readonly Done[]>();
  const order = openAccount({ list: () => entries.promise }).openTab();
  vi.spyOn(tabTasks, 'ofOthers').mockResolvedValue([]);
  // Only the date is faked: timers run as usual, and the order looks a minute old without any of
  // them firing early.
  vi.useFakeTimers({ toFake: ['Date'] });
  const end = order();
  await vi.waitFor(async () => expect(await order.di.get(BegunStoreToken).find(() => true)).toBeDefined());
  vi.setSystemTime(Date.now() + 60_000);
  await tellEnds({ di: order.di, navigator });
  expect(screen.queryByRole('dialog')).toBeNull();
  entries.resolve([]);
  expect(await end).toEqual(done);
});

// Leaving the screen does not call off the first order, which goes out once the list is there. The
// second waits for it and is not sent.
test('who is led home while the lender is slow to list, and orders again, hears of the first order', async () => {
  const entries = Promise.withResolvers<readonly Done[]>();
  const account = openAccount({ list: () => entries.promise });
  const store = account.openTab().di.get(BegunStoreToken);
  const first = account.openTab()();
  await vi.waitFor(async () => expect(await store.find(() => true)).toBeDefined());
  leadAway();
  const again = account.openTab()();
  // Lets the second order get as far as waiting for the first before the list arrives.
  await new Promise((resolve) => setTimeout(resolve, 50));
  entries.resolve([]);
  expect(await first).toEqual(left);
  await screen.findByText('Already done');
  await gotIt();
  expect(await again).toEqual(left);
  expect(account.requests).toBe(1);
});

test('who turns to another tab while the lender is slow to list reads in the first that it did not go out there', async () => {
  const entries = Promise.withResolvers<readonly Done[]>();
  const account = openAccount({ list: () => entries.promise });
  const first = account.openTab();
  const order = first();
  const store = first.di.get(BegunStoreToken);
  const begun = await vi.waitUntil(() => store.find(() => true));
  // True means that the order had not been sent and is withdrawn. The first tab finds this out
  // when the list comes, says so and sends nothing.
  expect(await store.takeBack(begun)).toBe(true);
  entries.resolve([]);
  await screen.findByText('Failed, please try again');
  await gotIt();
  expect(await order).toEqual(left);
  expect(account.requests).toBe(0);
});

// Two ways to end before sending: the session ends while the list is awaited, or the app closes.
// Nothing reached the lender in either case, so the entry is removed and nobody is told.
test('what had not left yet as the app was closed, or the session ended, leaves no trace', async () => {
  const entries = Promise.withResolvers<readonly Done[]>();
  const account = openAccount({ list: () => entries.promise });
  const signedOut = account.openTab();
  const gate = new ApiLocker();
  signedOut.di.registerSingleton(ApiLockerToken, gate);
  const store = signedOut.di.get(BegunStoreToken);
  const order = signedOut();
  const begun = await vi.waitUntil(() => store.find(() => true));
  gate.logoutInProgress = true;
  gate.logoutInProgress = false;
  leadAway();
  entries.resolve([]);
  expect(await order).toEqual(left);
  expect(await store.find(() => true)).toBeUndefined();

  const { kind, subject, name, isSent } = begun;
  vi.setSystemTime(Date.now() - 60 * 60_000);
  // Written anew as an hour-old order, with `isSent` as it was before the list arrived; this is
  // what a closed app leaves behind.
  await store.begin({ kind, subject, name, isSent, shownAt: 0, mayGoOn: async () => true });
  vi.setSystemTime(Date.now() + 60 * 60_000);
  await tellEnds({ di: signedOut.di, navigator });
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(await store.find(() => true)).toBeUndefined();
  expect(account.requests).toBe(0);
});

test('an earlier order that the lender lists late is not taken for the next one', async () => {
  const entries: Done[] = [];
  const account = openAccount({ list: async () => [...entries] });
  account.replies.push('taken', 'lost');
  const send = account.openTab();
  expect(await send()).toEqual(done);
  const store = send.di.get(BegunStoreToken);
  // Read, so that the second order goes out without a question.
  await store.read((await store.find(() => true)) ?? { mark: '' });
  const lost = send();
  await gotIt();
  expect(await lost).toEqual({ is: 'unknown' });
  // Two orders of 7000 wait for entries. "late 0" goes to the first order, which is known to be
  // done, so the lost one stays unknown; only "late 1" is left for it.
  for (const text of [unknown, 'Already done']) {
    entries.push({ id: `late ${entries.length}`, amount: 7000 });
    const again = account.openTab()();
    await screen.findByText(text);
    await gotIt();
    expect(await again).toEqual(left);
  }
  expect(account.requests).toBe(2);
});

// Three orders, all begun 50 hours ago. The oldest is done but has no name, and no dialog is
// expected for it; the two withdrawals are told from the older to the newer.
test('ends are told in their order, and that nobody knows only until somebody does', async () => {
  const account = openAccount();
  const { di } = account.openTab();
  const store = di.get(BegunStoreToken);
  const finders = new EndFinders();
  di.registerSingleton(EndFindersToken, finders);
  let end: BegunEnd | undefined;
  finders.add('drawdown', { ask: async () => end });
  finders.add('billReport', { ask: async () => 'done' });
  vi.setSystemTime(Date.now() - 50 * 60 * 60_000);
  for (const [kind, name] of [
    ['billReport', undefined],
    ['drawdown', 'Withdrawal of 7000'],
    ['drawdown', 'Withdrawal of 8000'],
  ] as const)
    await store.begin({ kind, name, shownAt: 0, mayGoOn: async () => true });
  // Taken while the clock is still set back, as the dialog names the day on which the order was
  // begun.
  const day = longDate(instantAt(Date.now()));
  vi.setSystemTime(Date.now() + 50 * 60 * 60_000);

  const telling = tellEnds({ di, navigator });
  await screen.findByText(unknown, undefined, { timeout: 20_000 });
  screen.getByText((text) => text.startsWith(`Withdrawal of 7000 ${day}`));
  end = 'done';
  // Called while the "nobody knows" dialog is still open. That one must give way to the real end
  // without a tap.
  void tellEnds({ di, navigator });
  for (const name of ['Withdrawal of 7000', 'Withdrawal of 8000']) {
    await screen.findByText('Your request went through', undefined, { timeout: 20_000 });
    screen.getByText((text) => text.startsWith(name));
    await gotIt();
    // Both dialogs have the same title. Without waiting for the first to go, the next round could
    // find the old one and tap its button.
    await vi.waitFor(() => expect(screen.queryByText((text) => text.startsWith(name))).toBeNull());
  }
  await telling;
  expect(screen.queryByRole('dialog')).toBeNull();
});
