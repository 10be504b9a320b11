/*
 * Checks when the bloc asks for the contracts and what it shows before, between and after the
 * replies. The helper open builds a bloc whose sources are subjects that a test fires by hand, and
 * whose requests wait until answer resolves the oldest one. Tests fire a source, let the queued
 * work run with settle, then compare the number of loads and the cards in the state. Time is faked
 * throughout, since both staleness and the follow-up looks depend on it.
 */
import { err, ok, type Result } from 'neverthrow';
import { BehaviorSubject, ReplaySubject, Subject } from 'rxjs';
import type { LockStatus, PushMessage } from 'sarvo_shared';
import { CurrentUser } from 'sarvo_shared_core';
import { ProductChanges } from 'tiro_domain';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { products } from '../products/products.ts';
import { testAccount, testLoan } from '../testing/testCards.ts';
import { ContractFailure } from './ContractFailure.ts';
import type { ContractOverviewDetails } from './ContractOverview.ts';
import { InstallmentOverviewBloc } from './InstallmentOverviewBloc.ts';

type Overview = Result<ContractOverviewDetails, ContractFailure>;

const client = (id: string) => CurrentUser({ id, signOnState: 'client' });
const lan = client('lan');

/**
 * One running loan with the number given, one finished loan and one account: enough to see the
 * order of cards and the split between active and finished.
 */
const overviewOf = (contractNumber: string): ContractOverviewDetails => ({
  revolvingContracts: [testAccount('bnpl').contract],
  loanContracts: [
    { ...testLoan('cash').contract, contractNumber },
    testLoan('mobile', { contractStatus: 'finished' }).contract,
  ],
});

/** Home is open for the customer; each request waits until the test answers it. */
function open(user: CurrentUser = lan) {
  // Remembers the opening, so the bloc, which subscribes later, still hears of it.
  const opened = new ReplaySubject<void>(1);
  opened.next();
  // Oldest first, which lets a test deliver the reply for a former customer after the next one has
  // come.
  const requests: ((answer: Overview) => void)[] = [];
  const load = vi.fn((_refresh: boolean) => new Promise<Overview>((resolve) => requests.push(resolve)));
  // Looked up at each check of a flag, so a test can turn one off by deleting it.
  const on = new Set(['us_64034_homepage_bnpl', 'tiro.user.home.financial.cashloan']);
  on.add('tiro.user.home.financial.posloan').add('us_58686_homeRefreshTimer');
  const sources = {
    customer: new BehaviorSubject<CurrentUser>(user),
    opened,
    refreshed: new Subject<void>(),
    returned: new Subject<void>(),
    flags: new Subject<void>(),
    received: new Subject<PushMessage>(),
    lock: new Subject<{ previous: LockStatus; next: LockStatus }>(),
    changes: new ProductChanges(),
  };
  const trackMessage = vi.fn();
  const bloc = new InstallmentOverviewBloc({
    contracts: { getContractsOverviewDetails: load },
    events: sources,
    changes: sources.changes,
    rules: products,
    flags: {
      changes: sources.flags,
      // The refresh flag is on and its value is '1', so the limit is one minute instead of the
      // default 60.
      isEnabledCached: (flag) => on.has(flag),
      getFeatureFlagValue: async () => ok('1'),
    },
    lock: { transitions: sources.lock },
    messages: { received: sources.received },
    trackMessage,
  });
  return {
    ...sources,
    bloc,
    on,
    load,
    trackMessage,
    /** Answers the oldest request that waits. */
    answer: async (answer: Overview) => {
      // Does nothing if no request waits, which the test of the follow-up looks relies on.
      requests.shift()?.(answer);
      await settle();
    },
    // Loans are named by their contract number, accounts by their account number.
    cards: () =>
      bloc.state.financialCards.map(({ product, contract }) => [
        product,
        'contractNumber' in contract ? contract.contractNumber : contract.accountNumber,
      ]),
  };
}

/**
 * Moves the clock by nothing, but runs the timers that are due and lets promises settle, so that
 * queued events are handled.
 */
const settle = () => vi.advanceTimersByTimeAsync(0);

// The fake clock also drives Date.now, from which the bloc tells how old its products are.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('home opening asks once, loans stand first and finished contracts apart', async () => {
  const { bloc, load, answer, cards } = open();
  await settle();
  // The customer and the opening both lead to a look, yet one request goes out: loading for the
  // customer has set the time, so the opening finds nothing stale.
  expect([load.mock.calls.length, bloc.state.loaded]).toEqual([1, false]);
  await answer(ok(overviewOf('1')));
  expect(cards()).toEqual([
    ['cash', '1'],
    ['bnpl', '3402210031'],
  ]);
  expect(bloc.state.finishedCards.map(({ product }) => product)).toEqual(['mobile']);
});

test('guests and those without products are not asked about', async () => {
  const { load, refreshed, customer } = open(CurrentUser({ signOnState: 'anonymous' }));
  // The products are stale, as they were never loaded, but the load stops at the sign-on state.
  refreshed.next();
  customer.next(CurrentUser({ id: 'mai', signOnState: 'registered' }));
  await settle();
  expect(load).not.toHaveBeenCalled();
});

test("nobody sees another customer's products, however late the reply comes", async () => {
  const { bloc, answer, customer, cards } = open();
  await settle();
  customer.next(client('nam'));
  // The oldest request is Lan's, and it is answered after Nam has come, so its reply has to be
  // dropped.
  await answer(ok(overviewOf("Lan's")));
  expect([bloc.state.loaded, cards()]).toEqual([false, []]);
  await answer(ok(overviewOf("Nam's")));
  expect(cards()[0]).toEqual(['cash', "Nam's"]);
  customer.next(CurrentUser({ signOnState: 'anonymous' }));
  await settle();
  expect([cards(), bloc.state.finishedCards]).toEqual([[], []]);
});

test('what is on screen stays while it loads anew, and when that fails; then home tries again', async () => {
  const { load, answer, refreshed, changes, cards } = open();
  await settle();
  await answer(ok(overviewOf('1')));
  changes.done.next();
  await settle();
  expect([load.mock.calls.length, cards().length]).toEqual([2, 2]);
  await answer(err(ContractFailure.unexpectedInstallmentFailure()));
  expect(cards()).toHaveLength(2);
  // No time has passed since the last load; its failure alone makes home try again.
  refreshed.next();
  await settle();
  expect(load).toHaveBeenCalledTimes(3);
  await answer(ok(overviewOf('2')));
  expect(cards()[0]).toEqual(['cash', '2']);
});

test('a return to home loads anew once the time set by a flag is over', async () => {
  const { load, answer, returned, lock } = open();
  await settle();
  await answer(ok(overviewOf('1')));
  // 119 s are one full minute, which is not more than the limit of 1; the 120 s reached below are
  // two.
  await vi.advanceTimersByTimeAsync(119_000);
  returned.next();
  await settle();
  expect(load).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(1_000);
  const unlocked = { locked: false, replaceCurrentScreen: false, isCovered: false };
  // Unlocking the app is checked in the same way as a return to home.
  lock.next({ previous: { ...unlocked, locked: true }, next: unlocked });
  await settle();
  expect(load).toHaveBeenCalledTimes(2);
});

test('a change that the back-end takes a while to learn of is looked for three times', async () => {
  const { load, answer, changes } = open();
  await settle();
  await answer(ok(overviewOf('1')));
  // The delays count from here: 0, 5, 15 and 30 s. Together with the first load that makes 1 + 4 =
  // 5 calls.
  changes.underWay.next('account');
  for (const [wait, calls] of [
    [0, 2],
    [4_999, 2],
    [1, 3],
    [10_000, 4],
    [15_000, 5],
  ] as const) {
    await vi.advanceTimersByTimeAsync(wait);
    expect(load).toHaveBeenCalledTimes(calls);
    // In the round of 4,999 ms no request waits, and this answer goes nowhere.
    await answer(ok(overviewOf('1')));
  }
});

test('push messages about contracts load them anew, once for all that come together, others do not', async () => {
  const { load, answer, received, trackMessage } = open();
  await settle();
  await answer(ok(overviewOf('1')));
  const message = (notificationType: string) => ({ id: '', isDataMessage: true, data: { notificationType } });
  received.next(message('messagingInboxMessage'));
  received.next({ id: '', isDataMessage: true });
  received.next(message('contractsCardBlockChanged'));
  received.next(message('contractsOverviewChanged'));
  // Lets the time pass in which messages are gathered. The two about contracts are tracked one by
  // one but lead to a single load, the second after the one at opening; the inbox message and the
  // one without data lead to nothing.
  await vi.advanceTimersByTimeAsync(1000);
  expect([load.mock.calls.length, trackMessage.mock.calls.length]).toEqual([2, 2]);
});

test('a product whose flag goes off disappears without a new look at the contracts', async () => {
  const { on, flags, load, answer, cards } = open();
  await settle();
  await answer(ok(overviewOf('1')));
  on.delete('us_64034_homepage_bnpl');
  flags.next();
  await settle();
  // With false the repository may answer from what it has. The card goes because the flags are
  // checked again when the cards are made.
  expect(load).toHaveBeenLastCalledWith(false);
  await answer(ok(overviewOf('1')));
  expect(cards()).toEqual([['cash', '1']]);
});
