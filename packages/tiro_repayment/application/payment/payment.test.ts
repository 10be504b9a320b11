/*
 * Runs `PaymentCubit` and `PaymentSettlement`, and through them `EarlierPayments`, against a
 * sandbox back-end that is reached by HTTP. `start` builds one open summary with a simulated
 * provider and records what was handed over, asked and told. Starts that are given the same
 * `TestDisk` share their begun payments, as tabs or an app started anew would; without one, a
 * start knows of no earlier payment. The sandbox, its faults and `repository` are shared by all
 * tests, so a test that leaves faults over has to delete them.
 */
import { Decimal } from 'decimal.js';
import { TestDisk } from 'kub_storage/testing';
import { createSandbox, customers } from 'sandbox';
import { createSignedInApp } from 'sarvo_auth/testing';
import { testBegunStore } from 'sarvo_shared/testing';
import { settled } from 'sarvo_shared_core/testing';
import { vietnamRepayment } from 'tiro_config/markets/vietnamProviders.ts';
import type { RepaymentContract } from 'tiro_domain';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { PaymentAnswer } from '../../domain/payment/PaymentAnswer.ts';
import { type OnlineMethod, providers } from '../../domain/payment/providers.ts';
import type { CreatedPayment } from '../../domain/payment/RepaymentTransaction.ts';
import { readReturnPage } from '../../domain/payment/returnLinks.ts';
import { type PaymentRepository, paymentRepository } from '../../infrastructure/payment/paymentRepository.ts';
import { waysBack } from '../../infrastructure/payment/waysBack.ts';
import { type HandOverEnd, PaymentCubit } from './PaymentCubit.ts';
import { PaymentSettlement } from './PaymentSettlement.ts';

// Each provider's stand-in is paid as a phone would, and the back-end tells where the money is.

const { url, close } = await createSandbox().listen();
/** Providers are told a scheme alone, or a host: the local back-end's need a whole address. */
const back = (mark: string) => ({
  ...waysBack(vietnamRepayment, false, mark),
  vnpay: 'qzvnvnpay://return',
});
const methods = Object.keys(providers) as OnlineMethod[];
let repository: PaymentRepository;

beforeAll(async () => {
  repository = await signIn('every product');
});
afterAll(close);

/**
 * Both the repository and the settlements of `start` get their return addresses from `back`, so
 * that a link from the sandbox can be matched to its payment.
 */
async function signIn(who: string): Promise<PaymentRepository> {
  const username = customers.find(({ situation }) => situation.startsWith(who))?.username;
  const { locator } = await createSignedInApp({ url: `${url}/`, username });
  return paymentRepository(locator, async () => back);
}

/** What the customer does at the provider's; `silent` brings no answer back. */
type Ending = 'paid' | 'late' | 'failed' | 'cancelled' | 'silent' | 'nothing';

interface Circumstances {
  /** What the provider's SDK answers, for each payment that is begun. */
  readonly answers?: readonly Promise<HandOverEnd>[];
  /**
   * Runs in `#begin` before earlier payments are looked into, so a test can let something happen
   * between the tap and that look.
   */
  readonly pause?: () => Promise<unknown>;
  /** What the customer says of the payment before. */
  readonly isUnpaid?: boolean;
  /** What happens while they read the question. */
  readonly whileAsked?: () => Promise<unknown>;
  /** One with payments of before. */
  readonly disk?: TestDisk;
  /**
   * Becomes the `subject` under which a payment is stored. Open payments of another contract
   * neither raise a question nor hold this one up.
   */
  readonly contractNumber?: string;
  /** A link leads away from how it ended, before they can read that. */
  readonly isLedAway?: boolean;
  /**
   * Compared with what an earlier payment brought: the same amount shows that receipt instead of
   * paying, another one asks whether to pay this as well.
   */
  readonly amount?: number;
  /** Whether they pay although somebody else has paid since they last looked. */
  readonly isMeant?: boolean;
  /** The provider's own page lies over the app, as VNPay's does on iPhones. */
  readonly coversApp?: boolean;
}

/**
 * Builds a summary with its services. `endings` and `answers` are read by the number of the
 * hand-over: the first payment that reaches the provider takes entry 0, the next one entry 1. A
 * `pay` that stops before the provider uses up none, which is why tests count `created` to see how
 * often a provider was opened.
 */
function start(
  method: OnlineMethod,
  endings: readonly Ending[],
  {
    answers,
    pause,
    isUnpaid = true,
    whileAsked = async () => {},
    disk = new TestDisk(),
    contractNumber = '3402210031',
    isLedAway = false,
    amount = 50_000,
    isMeant,
    coversApp = false,
  }: Circumstances = {},
) {
  const created: string[] = [];
  const links: string[] = [];
  const ends: string[] = [];
  const asked: string[] = [];
  /** What the app's lock is told. */
  const held: string[] = [];
  const store = testBegunStore(disk);
  // Gives a settlement over the same disk but with no codes used yet, like an app that was started
  // anew. Another `customer` opens the store in that one's name.
  const openSettlement = (of = repository, customer = 'Lan') =>
    new PaymentSettlement({
      repository: of,
      begun: testBegunStore(disk, () => customer),
      findWayBack: async () => back,
      onPaid: () => {},
      getCodeVerifier: async () => undefined,
    });
  const settlement = openSettlement();

  const atProvider = async ({ transactionId }: CreatedPayment, mark: string) => {
    // Recorded before anything is awaited. As `PaymentCubit` sets `#stopWaiting` in the same step,
    // a test that has seen an entry here can call `comeBack` and be sure to end the wait.
    created.push(transactionId);
    const ending = endings[created.length - 1] ?? 'nothing';
    // The sandbox isn't told anything, so the transaction stays open there, and the customer
    // brings no link.
    if (ending === 'nothing') return undefined;
    const query = new URLSearchParams({
      returnUrl: back(mark)[method],
      ...(ending === 'silent' && { silent: '' }),
    });
    // `silent` pays like `paid`, but the query asks for no redirect: the money arrives and no link
    // tells of it.
    const address = `${url}/pay/${transactionId}/${ending === 'silent' ? 'paid' : ending}?${query}`;
    // The redirect leads to an app's address, which `fetch` can't follow. Its `location` is the
    // link that the phone would open.
    const reply = await fetch(address, { method: 'POST', redirect: 'manual' });
    return reply.headers.get('location') ?? undefined;
  };
  const contract: RepaymentContract = { contractType: 'cel', loanContract: { contractNumber } };
  const cubit = new PaymentCubit(
    method,
    { contract, amount: new Decimal(amount) },
    {
      repository,
      begun: store,
      settlement,
      name: `Payment of ${amount}`,
      pause: pause ?? (async () => {}),
      patience: async () => {},
      holdLockOpen: () => {
        held.push('held');
        return () => held.push('released');
      },
      isBrowser: false,
      coversApp,
      askToPayAgain: async () => {
        asked.push('again');
        await whileAsked();
        return isUnpaid;
      },
      // `push` gives the new length, so the first question is answered with no, and one that comes
      // after another with yes.
      askToPayMore: async ({ name = '' }) => asked.push(name) > 1,
      onEnd(end) {
        ends.push(end === 'notBegun' ? end : end.outcome.is);
        // Marks the receipt as read, as the screen would. It isn't awaited, so a test that depends
        // on it has to wait with `settled`.
        if (end !== 'notBegun' && !isLedAway) void store.read(end.payment);
      },
      // Without `isMeant` the lender says nothing of the debt, and `confirmDebt` is skipped. With
      // it, the debt is known and `isMeant` is the customer's answer.
      readDebt: async () => (isMeant === undefined ? undefined : contract),
      confirmDebt: async () => isMeant === true,
      handOver: async (payment, mark) => {
        const link = await atProvider(payment, mark);
        // A page hands its answer straight back to `pay`. For the other providers the link is kept
        // for `comeByLink`, and `pay` gets what the SDK answers, or nothing.
        if (providers[method].isPage) {
          return (link && readReturnPage(method, link, back(mark)[method])) || { says: 'left' };
        }
        if (link) links.push(link);
        return answers?.[created.length - 1];
      },
    },
  );
  /** The link arrives, in this app or in one that was started anew. */
  const comeByLink = async (by = settlement) => {
    // `splice` empties the list first, so a link arrives once unless a test puts it there again.
    // `nothing` stands for a link of which the customer isn't told.
    for (const link of links.splice(0)) ends.push((await by.settleLink(link))?.outcome.is ?? 'nothing');
  };
  return { cubit, created, links, ends, asked, held, disk, settlement, openSettlement, comeByLink };
}

const fail = (path: string, times = 1, answer: object = { status: 500 }) =>
  fetch(`${url}/sandbox/faults`, {
    method: 'POST',
    body: JSON.stringify({ path, times, ...answer }),
    headers: { 'content-type': 'application/json' },
  });

/**
 * Asks the back-end itself, past the cubit and the settlement, so that a test can compare what is
 * shown with where the money is.
 */
const money = async (transactionId = '') =>
  (await repository.getTransactionResult(transactionId))._unsafeUnwrap().paymentStatus;

test.each(methods)('%s: the screen tells what the back-end knows', async (method) => {
  for (const [ending, end] of [
    ['paid', 'paid'],
    ['failed', 'failed'],
    ['cancelled', 'failed'],
  ] as const) {
    // A new disk for each ending, or the payment before would be looked into first. Providers with
    // a page tell the end within `pay` and leave no link; the others tell it in `comeByLink`.
    // Either way there is one end.
    const { cubit, ends, comeByLink } = start(method, [ending]);
    await cubit.pay();
    await comeByLink();
    expect(ends, ending).toEqual([end]);
  }
});

test.each(methods)('%s: who taps twice, or comes back without an answer, pays once', async (method) => {
  const { cubit, created, ends } = start(method, ['silent', 'paid']);
  // The second tap finds the state at `opening` and gets the promise of the first, so that one
  // transaction is made.
  await Promise.all([cubit.pay(), cubit.pay()]);
  await cubit.comeBack();
  // A third attempt, now that the money has arrived: `mayGoOn` asks the back-end about the first
  // payment, finds the same amount paid and shows that receipt.
  await cubit.pay();
  // GrabMoca's customers have only agreed by then: nothing was taken.
  expect(created).toHaveLength(method === 'grabmoca' ? 2 : 1);
  if (method !== 'grabmoca') expect(new Set(ends)).toEqual(new Set(['paid']));
});

const byLink = methods.filter((method) => !providers[method].isPage);

test.each(byLink)(
  '%s: a link that comes twice, to an app started anew, takes the money once',
  async (method) => {
    const { cubit, created, links, ends, openSettlement, comeByLink } = start(method, ['paid']);
    await cubit.pay();
    // Doubles the list, so that the same link arrives twice. The second time, the back-end's
    // result is `Success` already, and `settle` gives `paid` before it comes to taking money.
    links.push(...links);
    await comeByLink(openSettlement());
    expect(ends).toEqual(['paid', 'paid']);
    expect(await money(created[0])).toBe('Success');
  },
);

test.each(byLink)(
  '%s: a forged link shows no receipt, nor does a late one for another payment',
  async (method) => {
    const { cubit, links, settlement } = start(method, ['paid', 'nothing']);
    const other = start(method === 'momo' ? 'shopee' : 'momo', ['nothing']);
    await cubit.pay();
    const [link = ''] = links;
    await other.cubit.pay();
    // This disk holds a payment by another method alone, so the link matches nothing that was
    // begun.
    expect(await other.settlement.settleLink(link)).toBeUndefined();

    // Not every way back carries a mark: that of `vnpay` in `back` is the same for all payments.
    // The link may therefore match this unpaid one, and then its own transaction is asked about,
    // not the one the link came from.
    const unpaid = start(method, ['nothing']);
    await unpaid.cubit.pay();
    expect((await unpaid.settlement.settleLink(link))?.outcome.is).not.toBe('paid');
    expect(await money(unpaid.created[0])).toBe('InProgress');
    expect(await settlement.settleLink('')).toBeUndefined();
  },
);

test('a link that the next customer of the device opens shows them nothing', async () => {
  const { cubit, links, openSettlement } = start('momo', ['paid']);
  await cubit.pay();
  // The same disk, opened for another customer: the payment of the first one isn't found there.
  const next = openSettlement(await signIn('an instalment overdue'), 'Nam');
  expect(await next.settleLink(links[0] ?? '')).toBeUndefined();
});

test('who paid without a trace is not led to pay again once the back-end has heard of it', async () => {
  const pause = async () => {
    // `created` is declared further down, which works because `pause` first runs within `pay`. In
    // the first payment it is still empty; in the second, the money of the first arrives just
    // before earlier payments are looked into.
    const [first] = created;
    if (first) await fetch(`${url}/pay/${first}/paid?silent`, { method: 'POST' });
  };
  const { cubit, created, ends } = start('momo', ['nothing', 'paid'], { pause });
  await cubit.pay();
  await cubit.pay();
  expect([created.length, ends]).toEqual([1, ['paid']]);
});

test('while nobody knows what came of a payment, only who has not paid begins another', async () => {
  for (const isUnpaid of [true, false]) {
    const { cubit, created, disk } = start('momo', ['nothing', 'nothing'], { isUnpaid });
    await cubit.pay();
    await cubit.pay();
    // Both payments are `unclear` to the app. A yes marks the first as passed and lets the second
    // begin; a no makes `#findEnds` give nothing, and `mayGoOn` stops.
    expect(created).toHaveLength(isUnpaid ? 2 : 1);
    // Another loan, which that of before doesn't concern.
    const second = start('momo', ['paid'], { isUnpaid, disk, contractNumber: '3402210032' });
    await second.cubit.pay();
    expect(second.created).toHaveLength(1);
    // Perhaps after a restart, when the back-end is out of order.
    await fail('/repayment/transactions/detail/*', 9);
    const next = start('shopee', ['nothing'], { isUnpaid, disk });
    await next.cubit.pay();
    // Not all nine faults need to be used up by then, and what is left would spoil the next round.
    await fetch(`${url}/sandbox/faults`, { method: 'DELETE' });
    expect(next.created).toHaveLength(isUnpaid ? 1 : 0);
  }
});

test('who looks at three wallets before they pay is asked once about each, and the lender every time', async () => {
  const disk = new TestDisk();
  const looks: string[] = [];
  const questions: number[] = [];
  for (const method of ['momo', 'zalo', 'shopee', 'viettel'] as const) {
    const look = start(method, ['nothing'], { disk });
    await look.cubit.pay();
    looks.push(...look.created);
    questions.push(look.asked.length);
  }
  // The second look asks about the first, the third about the second, and so on: those that were
  // passed before raise no question, though the back-end is still asked about them.
  expect([looks.length, questions]).toEqual([4, [0, 1, 1, 1]]);
  // After an update or a reload, several may be open of which nobody has asked yet.
  const stored = disk.values.get('begunOperations') as { details: object }[];
  const unasked = { isPassed: false, isDenied: false };
  const all = stored.map((it) => ({ ...it, details: { ...it.details, ...unasked } }));
  // Writes in the store's own format, so this has to change along with it. All four are open and
  // not passed now, and yet one question covers them, as `#findEnds` gathers them first.
  disk.values.set('begunOperations', all);
  const next = start('momo', ['nothing'], { disk });
  await next.cubit.pay();
  expect([next.created.length, next.asked]).toEqual([1, ['again']]);
  // The first one was paid after all.
  await fetch(`${url}/pay/${looks[0]}/paid?silent`, { method: 'POST' });
  const last = start('momo', ['nothing'], { disk });
  await last.cubit.pay();
  // The customer had said that this one was unpaid. Passing it spared them the question, not the
  // lookup, so the money is still found.
  expect([last.created, last.ends]).toEqual([[], ['paid']]);
});

test('who says that they have not paid sees the receipt where the money arrived meanwhile', async () => {
  const disk = new TestDisk();
  const first = start('momo', ['nothing'], { disk });
  await first.cubit.pay();
  // Pays the first one while the question is open. `#findEnds` asks the back-end a second time
  // after the yes, and without that a second payment would begin here.
  const whileAsked = () => fetch(`${url}/pay/${first.created[0]}/paid?silent`, { method: 'POST' });
  const again = start('viettel', ['nothing'], { disk, whileAsked });
  await again.cubit.pay();
  expect([again.created, again.ends]).toEqual([[], ['paid']]);
});

test('a payment whose receipt a link took away is shown before the same is paid again, and told before more is', async () => {
  const disk = new TestDisk();
  const first = start('viettel', ['paid'], { disk, isLedAway: true });
  await first.cubit.pay();
  const more = start('momo', ['nothing'], { disk, amount: 70_000 });
  await more.cubit.pay();
  // 50,000 were paid and 70,000 are ordered, so the customer is asked, by the name of the earlier
  // payment. Their first answer is no, and nothing is opened.
  expect([more.created, more.asked]).toEqual([[], ['Payment of 50000']]);
  const same = start('momo', ['nothing'], { disk });
  await same.cubit.pay();
  expect([same.created, same.ends]).toEqual([[], ['paid']]);
  // Showing the receipt to `same` marks it as read, and that has to be stored before the next
  // attempts.
  await settled();
  // By now they have read it.
  await more.cubit.pay();
  const next = start('momo', ['nothing'], { disk });
  await next.cubit.pay();
  expect(next.created).toHaveLength(1);
});

test('what one tab has paid, another that was open by then does not pay again', async () => {
  const disk = new TestDisk();
  // Both summaries are open before either pays. The second one's `#shownAt` is thus no later than
  // the payment of the first, which counts for it although its receipt was read; `later` is opened
  // afterwards and may pay.
  const [first, second] = [start('viettel', ['paid'], { disk }), start('momo', ['paid'], { disk })];
  await settled();
  await first.cubit.pay();
  await second.cubit.pay();
  expect([second.created, second.ends]).toEqual([[], ['paid']]);
  const later = start('momo', ['nothing'], { disk });
  await later.cubit.pay();
  expect(later.created).toHaveLength(1);
});

test('two tabs that confirm in the same moment open one provider', async () => {
  const disk = new TestDisk();
  const tabs = [start('momo', ['nothing'], { disk }), start('viettel', ['nothing'], { disk })];
  await Promise.all(tabs.map(({ cubit }) => cubit.pay()));
  // Which tab wins is left open. What matters is that both together hand over once.
  expect(tabs.flatMap(({ created }) => created)).toHaveLength(1);
});

test('a payment of last month, of which the app learns only now, is not taken for this month’s', async () => {
  const disk = new TestDisk();
  // `Date` alone is replaced, as requests to the sandbox need real timers. The payment is stored
  // as 30 days old, beyond the seven days within which `isForThis` takes one for the same
  // instalment: it is found paid, but neither shown nor a reason to stop.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() - 30 * 24 * 60 * 60_000 });
  const last = start('momo', ['silent'], { disk });
  await last.cubit.pay();
  vi.useRealTimers();
  const next = start('momo', ['nothing'], { disk });
  await next.cubit.pay();
  expect([next.created.length, next.ends]).toEqual([1, []]);
});

test('a provider’s SDK that answers late or never keeps nobody waiting', async () => {
  let answer = (_: PaymentAnswer) => {};
  const sdk = new Promise<PaymentAnswer>((resolve) => {
    answer = resolve;
  });
  const { cubit, created, ends, held } = start('vnpay', ['nothing'], { answers: [sdk], coversApp: true });
  const paying = cubit.pay();
  // Before the provider is open there is no wait that `comeBack` could end.
  await vi.waitUntil(() => created.length === 1);
  await cubit.comeBack();
  await paying;
  // Its page may still lie there.
  expect([cubit.state, ends, held]).toEqual([undefined, ['left'], ['held']]);
  answer({ says: 'failed', code: '' });
  // The late answer shows that the page is gone: it releases the lock first and is then settled as
  // a second end.
  await vi.waitUntil(() => held.length === 2);
  await vi.waitUntil(() => ends.length === 2);
  expect(ends).toEqual(['left', 'failed']);
});

test('who comes back from a page that does not cover the app has it lock again, though the page stays open', async () => {
  const never = new Promise<PaymentAnswer>(() => {});
  const { cubit, created, held } = start('vnpay', ['nothing'], { answers: [never] });
  void cubit.pay();
  await vi.waitUntil(() => created.length === 1);
  await cubit.comeBack();
  // With `coversApp` false, `comeBack` releases the lock itself, without the SDK's answer.
  expect(held).toEqual(['held', 'released']);
});

test('the app locks again once it is known that the money came, though the provider’s SDK never answers', async () => {
  const never = new Promise<PaymentAnswer>(() => {});
  const { cubit, created, ends, held } = start('vnpay', ['nothing'], { answers: [never], coversApp: true });
  const paying = cubit.pay();
  await vi.waitUntil(() => created.length === 1);
  // The money arrives before the customer returns. `#settle` then finds `paid` and takes the page
  // as done with, so `comeBack` releases the lock in spite of `coversApp`.
  await fetch(`${url}/pay/${created[0]}/paid?silent`, { method: 'POST' });
  await cubit.comeBack();
  await paying;
  expect([ends, held]).toEqual([['paid'], ['held', 'released']]);
});

test.each<[HandOverEnd, readonly string[]]>([
  ['inStore', []],
  ['notOpened', ['notBegun']],
])('who was led to no provider (%s) is not asked whether they have paid', async (end, told) => {
  for (const isLate of [false, true]) {
    const sdk = Promise.withResolvers<HandOverEnd>();
    const { cubit, created, ends, asked } = start('zalo', ['nothing', 'nothing'], { answers: [sdk.promise] });
    const paying = cubit.pay();
    await vi.waitUntil(() => created.length === 1);
    // Coming back first means that `left` is told before the SDK answers. Its late word then adds
    // no end, but the payment is still forgotten.
    if (isLate) await cubit.comeBack();
    sdk.resolve(end);
    await paying;
    await settled();
    await cubit.pay();
    // The second payment begins without a question, because the first was removed from the store
    // in both cases.
    expect([created.length, asked, ends]).toEqual([2, [], isLate ? ['left'] : told]);
  }
});

test('what an SDK says late of a payment that was given up is not told of the next one', async () => {
  const first = Promise.withResolvers<PaymentAnswer>();
  const { cubit, created, ends } = start('vnpay', ['nothing', 'nothing'], { answers: [first.promise] });
  const paying = cubit.pay();
  await vi.waitUntil(() => created.length === 1);
  await cubit.comeBack();
  await paying;
  await cubit.pay();
  first.resolve({ says: 'failed', code: '' });
  await settled();
  await cubit.comeBack();
  // The SDK's `failed` belongs to the first payment, while `#payment` is the second by now, so it
  // is dropped. Otherwise a `failed` would stand among the ends.
  expect([created.length, ends]).toEqual([2, ['left', 'left']]);
});

test('who agreed to a payment, gave it up and paid in another way is not charged when the agreement arrives', async () => {
  for (const ending of ['nothing', 'paid'] as const) {
    const disk = new TestDisk();
    const given = start('grabmoca', ['paid'], { disk });
    await given.cubit.pay();
    const other = start('momo', [ending], { disk });
    await other.cubit.pay();
    await other.comeByLink();
    // The agreement arrives after another payment was begun for the same contract. `#takeMoney`
    // finds that newer one and doesn't confirm, and `settleLink` forgets the older one and tells
    // nothing, whether the newer one is paid or still open.
    await given.comeByLink();
    expect([other.created.length, given.ends], ending).toEqual([1, ['nothing']]);
    expect(await money(given.created[0]), ending).not.toBe('Success');
  }
});

test('who cancels an older payment after paying in another way goes on seeing the receipt', async () => {
  const disk = new TestDisk();
  const older = start('momo', ['nothing'], { disk });
  await older.cubit.pay();
  const newer = start('shopee', ['paid'], { disk });
  await newer.cubit.pay();
  await newer.comeByLink();

  const store = testBegunStore(disk);
  const findOlder = () => store.find(({ details }) => details.transactionId === older.created[0]);
  const returnUrl = back((await findOlder())?.mark ?? '').momo;
  const cancel = `${url}/pay/${older.created[0]}/cancelled?${new URLSearchParams({ returnUrl })}`;
  const { headers } = await fetch(cancel, { method: 'POST', redirect: 'manual' });
  older.links.push(headers.get('location') ?? '');
  // Removes the older payment while `settleLink` is waiting for its result. The search for a newer
  // one has to work from the entry that was read before, as it can't be found again.
  const getTransactionResult = async (id: string) => {
    const result = await repository.getTransactionResult(id);
    // Somebody else has asked too, and is done with it.
    const known = await findOlder();
    if (known) await store.forget(known);
    return result;
  };
  await older.comeByLink(older.openSettlement({ ...repository, getTransactionResult }));
  expect([newer.ends, older.ends]).toEqual([['paid'], ['nothing']]);
});

test.each([
  ['refused', { status: 409 }, 'failed'],
  ['unanswered', { drop: 'reply' }, 'unclear'],
])('an agreement whose money the back-end left %s reads so', async (_, answer, end) => {
  const { cubit, ends, comeByLink } = start('grabmoca', ['paid']);
  await cubit.pay();
  await fail('/repayment/transactions/moca/confirmPayment', 1, answer);
  await comeByLink();
  // A refusal is an answer: with no earlier try on record, nothing was taken, and the payment ends
  // as failed. A lost reply leaves open whether the money was taken.
  expect(ends).toEqual([end]);
});

test('who tries again after the back-end has refused to take the money is not asked about that payment', async () => {
  const disk = new TestDisk();
  const refused = start('grabmoca', ['paid'], { disk });
  await refused.cubit.pay();
  await fail('/repayment/transactions/moca/confirmPayment', 1, { status: 409 });
  await refused.comeByLink();
  // `isUnpaid: false` would stop this payment if a question came. None does, since the refusal
  // stored the older one as `notDone`.
  const again = start('grabmoca', ['nothing'], { disk, isUnpaid: false });
  await again.cubit.pay();
  expect(again.created).toHaveLength(1);
});

test('money that was taken while the answer got lost is not paid again, though another try to take it was refused', async () => {
  const disk = new TestDisk();
  const agreed = start('grabmoca', ['paid'], { disk });
  await agreed.cubit.pay();
  // `comeByLink` empties the list, so a copy is kept for the second arrival.
  const links = [...agreed.links];
  await fail('/repayment/transactions/detail/*', 99);
  // The first try takes the money, but its reply is lost; the second is refused. With the lookups
  // failing as well, the settlement can't learn of the money in between.
  await fail('/repayment/transactions/moca/confirmPayment', 1, { drop: 'reply' });
  await fail('/repayment/transactions/moca/confirmPayment', 1, { status: 409 });
  await agreed.comeByLink();
  // The link comes once more, to an app that was started anew.
  agreed.links.push(...links);
  // A new settlement is needed, as the old one remembers the code and wouldn't try again. It finds
  // `isTaking` on record from the first try, so it tells `failed` but keeps the payment open. That
  // is how the next summary can still find the money.
  await agreed.comeByLink(agreed.openSettlement());
  await fetch(`${url}/sandbox/faults`, { method: 'DELETE' });
  const next = start('momo', ['nothing'], { disk, isUnpaid: false });
  await next.cubit.pay();
  expect([agreed.ends, next.created, next.ends]).toEqual([['unclear', 'failed'], [], ['paid']]);
});

// Then only what the provider said is known.
test.each(methods)(
  '%s: who has paid is not told that it failed while the lender can’t say',
  async (method) => {
    const { cubit, ends, comeByLink } = start(method, ['paid']);
    await fail('/repayment/transactions/detail/*', 9);
    await cubit.pay();
    await comeByLink();
    await fetch(`${url}/sandbox/faults`, { method: 'DELETE' });
    // `grabmoca` alone is paid by `confirmPayment`, whose reply says how it ended. For the others
    // the lookup is the one source, and a provider's word isn't enough for `paid`.
    expect(ends).toEqual([method === 'grabmoca' ? 'paid' : 'unclear']);
  },
);

test('who has paid is not told that the provider opens while the lender is asked about it', async () => {
  const { cubit } = start('viettel', ['paid']);
  const shown: unknown[] = [];
  cubit.transitions.subscribe(({ next }) => shown.push(next));
  await cubit.pay();
  // `checking` is set while the work that began as `opening` still runs, before the back-end is
  // asked.
  expect(shown).toEqual(['opening', 'checking', undefined]);
});

test('who pays two loans in two tabs learns what came of each', async () => {
  const disk = new TestDisk();
  const { cubit, ends, comeByLink } = start('momo', ['cancelled'], { disk });
  await cubit.pay();
  await start('shopee', ['nothing'], { disk, contractNumber: '3402210032' }).cubit.pay();
  await comeByLink();
  // The newer payment is for another contract. `#findNewer` compares the `subject` too, or this
  // failure would be kept from the customer.
  expect(ends).toEqual(['failed']);
});

test('a payment that the back-end did not begin can be tried again', async () => {
  const { cubit, created, ends } = start('momo', ['paid']);
  await fail('/repayment/transactions/*');
  await cubit.pay();
  expect([ends, created]).toEqual([['notBegun'], []]);
  await cubit.pay();
  expect(created).toHaveLength(1);
});

test('a payment that the back-end gave no number is made, and nobody knows whether it arrived', async () => {
  const disk = new TestDisk();
  // The back-end's reply lacks the transaction's number. Without one `settle` skips the lookup, so
  // the provider's `paid` ends as `unclear`, and the next attempt stops at the question.
  await fail('/repayment/transactions/momo', 1, { status: 200, body: { target: 'momo://pay' } });
  const answers = [Promise.resolve({ says: 'paid' } as const)];
  const { cubit, created, ends } = start('momo', ['nothing'], { disk, answers });
  await cubit.pay();
  expect([created, ends]).toEqual([[''], ['unclear']]);
  const next = start('momo', ['paid'], { disk, isUnpaid: false });
  await next.cubit.pay();
  expect(next.created).toEqual([]);
});

test('who reads that another debt is left, and turns back, is not led to a provider and can pay later', async () => {
  const disk = new TestDisk();
  for (const isMeant of [false, true]) {
    const { cubit, created, asked } = start('momo', ['nothing'], { disk, isMeant });
    await cubit.pay();
    // Turning back gives no end, and the state is idle again. That nothing is asked in the second
    // round shows that the first left no open payment on the shared disk.
    expect([created.length, asked, cubit.state]).toEqual([isMeant ? 1 : 0, [], undefined]);
  }
});

test('who has left the summary is not led to a provider', async () => {
  const { cubit, created } = start('momo', ['paid']);
  const paying = cubit.pay();
  // Closes while `#begin` is still in its pause, before anything is stored or ordered.
  cubit.close();
  await paying;
  expect(created).toEqual([]);
});

test('who was signed out while an earlier payment was looked into orders nothing in the name of the next', async () => {
  const disk = new TestDisk();
  await start('momo', ['nothing'], { disk }).cubit.pay();
  // Watched from here on, so that the order of the first payment isn't counted.
  const create = vi.spyOn(repository, 'createTransaction');
  // The cubit is closed while the question is open. Although the answer is yes, `#begin` sees this
  // after `store.begin`, forgets the new entry and orders nothing.
  const { cubit, asked } = start('momo', ['paid'], { disk, whileAsked: async () => cubit.close() });
  await cubit.pay();
  expect([asked, create.mock.calls]).toEqual([['again'], []]);
  // All tests share this repository, so the spy must not stay on it.
  create.mockRestore();
});
