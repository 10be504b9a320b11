/*
 * Runs payments from opening Payoo to the report that the lender gets, with the real
 * PayooRepository, BillReports and keepAnswer over a test store, disk and back-end. A test puts an
 * answer in the store, by pay or by keepAnswer; findEnd then reads it and hands it to the reports,
 * which send it by tellLender. The tests count the calls to the back-end, so they must let the
 * timers run before they look.
 */
import { TabStorage, TestDisk } from 'kub_storage/testing';
import { testClient } from 'sarvo_http/testing';
import { testBegunStore } from 'sarvo_shared/testing';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { PaymentTransactionControllerApi } from 'selfcareapi/payments';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BillReports } from './BillReports.ts';
import { keepAnswer } from './keepAnswer.ts';
import type { OpenPayoo } from './PayooOrder.ts';
import { PayooRepository } from './PayooRepository.ts';

// The pauses between tries pass without real waiting. The clock stands still as well, against
// which findEnd measures longestAbsence.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** With a payment begun, and a lender who answers with these statuses, the last of them from then on. */
async function setUp({
  openPayoo,
  statuses = [200],
  longestAbsence = 0,
}: {
  readonly openPayoo?: OpenPayoo;
  readonly statuses?: readonly number[];
  readonly longestAbsence?: number;
} = {}) {
  const left = [...statuses];
  // The last status is not taken out, so later tries meet it again.
  const { client, backEnd } = testClient(() => ({
    status: (left.length > 1 ? left.shift() : left[0]) ?? 200,
    body: '',
  }));
  const begun = testBegunStore();
  const logger = recordingLogger();
  const disk = new TestDisk();
  // Must be the customer of the begun payment, as BillReports skips reports of anybody else.
  let customer = 'Lan';
  const signIn = (next: string) => {
    customer = next;
  };
  const reports = new BillReports({
    storage: new TabStorage(disk, logger),
    currentUser: { userId: async () => customer },
    logger,
    // The reports and the repository need each other. This works because the repository is only
    // looked up when a report is sent, by which time it exists.
    tell: (answer) => repository.tellLender(answer),
  });
  const repository = new PayooRepository({
    openPayoo: openPayoo ?? (async () => undefined),
    longestAbsence,
    settings: { payooMerchantId: '1000', payooIsDev: false, browserPages: '' },
    vault: { get: () => null },
    api: PaymentTransactionControllerApi.over(client),
    begun,
    reports,
    logger,
  });
  const payment = await begun.begin({
    kind: 'bill',
    subject: 'DIEN',
    name: 'Điện',
    isSent: false,
    shownAt: 0,
    mayGoOn: async () => true,
  });
  if (!payment) throw new Error('It was not begun');
  const find = () => begun.find(({ kind }) => kind === 'bill');
  /** As the customer comes back, or the app starts. */
  const findEnd = async () => {
    const known = await find();
    const end = known && (await repository.findEnd(known));
    // findEnd doesn't wait for the report to go out. This lets the first try, whose pause is 0,
    // run before a test counts calls.
    await vi.advanceTimersByTimeAsync(0);
    return end;
  };
  return { repository, reports, signIn, backEnd, begun, payment, find, findEnd };
}

/**
 * The uneven spaces and the letters beyond ASCII would show if the answer were written anew or
 * encoded wrongly on its way to the lender.
 */
const paid = '{"orderId": 5, "groupType":1, "note":"Điện"}';

test('the lender hears of a payment exactly what Payoo said, once', async () => {
  const { repository, backEnd, payment, findEnd } = await setUp({ openPayoo: async () => paid });
  // pay reads the end from the answer itself, but tells the lender nothing yet; that starts with
  // findEnd.
  expect((await repository.pay('DIEN', payment))._unsafeUnwrap()?.end).toBe('done');
  // As two tabs ask, or the app closes before it has noted the end.
  expect([await findEnd(), await findEnd()]).toEqual(['done', 'done']);
  // Longer than all pauses together, 70 seconds, so a second report would have gone out by now.
  await vi.advanceTimersByTimeAsync(100_000);
  expect(backEnd).toHaveBeenCalledTimes(1);
  expect(backEnd.mock.lastCall?.[0].body).toEqual({
    kind: 'json',
    value: { transactionData: Buffer.from(paid).toString('base64') },
  });
});

// The end and the report are decided apart. A groupType that is text leaves the end unknown, yet
// its orderId is reported; without an orderId, even a paid bill is not.
test.each([
  ['{"orderId":"5","groupType":0}', 'done', 1],
  ['{"orderId":"5","groupType":2}', 'notDone', 1],
  ['{"orderId":"5","groupType":"1"}', undefined, 1],
  ['{"orderId":null,"groupType":1}', 'done', 0],
  ['not JSON', undefined, 0],
  ['null', undefined, 0],
])('%s means: %s', async (answer, end, reports) => {
  const { backEnd, begun, payment, find, findEnd } = await setUp();
  // Stands for an answer that reaches an app loaded anew, where pay no longer runs.
  await keepAnswer(begun, payment, answer);
  // Else it would be forgotten.
  expect(await find()).toMatchObject({ isSent: true });
  expect(await findEnd()).toBe(end);
  expect(backEnd).toHaveBeenCalledTimes(reports);
});

test('a report that the lender did not get is sent again until he has it, or refuses to read it', async () => {
  for (const last of [200, 400]) {
    // Neither 503 nor 401 is final, so the tries go on. After them, 200 means that he has it, and
    // 400 that he can't read it; both end the sending.
    const { reports, backEnd, begun, payment, findEnd } = await setUp({
      statuses: [503, 503, 503, 401, last],
    });
    await keepAnswer(begun, payment, paid);
    expect(await findEnd()).toBe('done');
    // The payment is over and read before the next tries, which shows that a report doesn't depend
    // on it.
    await begun.end(payment, 'done');
    await begun.read(payment);
    await vi.advanceTimersByTimeAsync(100_000);
    // One try at once, one after 10 seconds and one 60 seconds later; then the sending rests until
    // the customer is back.
    expect(backEnd).toHaveBeenCalledTimes(3);
    // The customer comes back.
    void reports.send();
    await vi.advanceTimersByTimeAsync(100_000);
    // The fourth try meets 401, and the fifth, 10 seconds later, meets the last status. No sixth
    // follows, though there is time for it.
    expect(backEnd).toHaveBeenCalledTimes(5);
  }
});

test('a report that waits for another try does not go out for whoever has signed in meanwhile', async () => {
  const { reports, signIn, backEnd, begun, payment, findEnd } = await setUp({ statuses: [503, 200] });
  await keepAnswer(begun, payment, paid);
  await findEnd();
  signIn('Nam');
  // The try after 10 seconds finds only a report of Lan's and skips it. With nothing left to do
  // for Nam the sending ends, so Lan's report needs a new send.
  await vi.advanceTimersByTimeAsync(100_000);
  expect(backEnd).toHaveBeenCalledTimes(1);
  signIn('Lan');
  void reports.send();
  await vi.advanceTimersByTimeAsync(0);
  expect(backEnd).toHaveBeenCalledTimes(2);
});

test('who went back has paid nothing; who was not let in is told', async () => {
  // pay makes an empty text of undefined, so both take the same way: the payment is forgotten.
  for (const answer of [undefined, '']) {
    const { repository, payment, find } = await setUp({ openPayoo: async () => answer });
    expect((await repository.pay('DIEN', payment))._unsafeUnwrap()).toBeUndefined();
    expect(await find()).toBeUndefined();
  }
  // It fails before onOpened was called, so pay gives an error. After that call, the customer
  // might have paid.
  const { repository, payment, find } = await setUp({ openPayoo: () => Promise.reject(new Error('no SDK')) });
  expect((await repository.pay('DIEN', payment)).isErr()).toBe(true);
  // Payoo's page may yet come in place of the app, and send its answer.
  expect(await find()).toMatchObject({ isSent: false });
});

test('nobody knows what became of a payment that broke off, or whose answer never came', async () => {
  // Once opened, a crash is no error to show: pay marks the payment as lost and gives nothing.
  const openPayoo: OpenPayoo = async ({ onOpened }) => {
    onOpened();
    throw new Error('The SDK crashed');
  };
  const broken = await setUp({ openPayoo });
  expect((await broken.repository.pay('DIEN', broken.payment))._unsafeUnwrap()).toBeUndefined();
  // longestAbsence is 0 here, so a payment without an answer isn't taken for open.
  expect(await broken.findEnd()).toBeUndefined();

  // In a browser, the customer may still be paying.
  const open = await setUp({ longestAbsence: 60_000 });
  // Does what onOpened does, without an answer following. No time has passed, which is less than
  // 60 seconds, so the payment counts as open.
  await open.begun.send(open.payment);
  expect(await open.findEnd()).toBe('open');
  expect(await open.find()).toBeDefined();
});
