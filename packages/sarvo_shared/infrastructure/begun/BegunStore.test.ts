/*
 * Checks the store of begun orders against a disk in memory: what forbids a second order, what
 * survives a full disk or a wrong clock, and whether records of other versions stay intact.
 * Several stores on one `TestDisk` act as browser tabs or restarts, since they share only what is
 * written. `mayGoOn` stands for the question asked when the same was begun before, so its answer
 * and its calls show whether an earlier order was found.
 */
import { TestDisk } from 'kub_storage/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { testBegunStore } from '../../testing/testBegunStore.ts';

afterEach(() => void vi.useRealTimers());

test('a record that this version can’t read hides no other, and stays as it is', async () => {
  const disk = new TestDisk();
  const unreadable = [{ operation: 'withdrawal 1', way: { is: 'new' } }, null, 'text'];
  disk.values.set('begunOperations', unreadable);
  const store = testBegunStore(disk);
  // The answer no counts only for the second `begin`: the first finds nothing earlier, and doesn't
  // ask.
  const begins = { kind: 'drawdown', subject: '1', shownAt: 0, mayGoOn: async () => false } as const;
  const begun = await store.begin(begins);
  expect(await store.find(() => true)).toMatchObject({ mark: begun?.mark });
  expect(await store.begin(begins)).toBeUndefined();
  // Unreadable records are written back first, then the readable ones. The refused order has added
  // nothing.
  expect(disk.values.get('begunOperations')).toMatchObject([...unreadable, { mark: begun?.mark }]);
});

test('after a device’s clock was ahead, what was read then forbids one order at most', async () => {
  const disk = new TestDisk();
  const asked = vi.fn(async () => true);
  const begin = (shownAt: number) =>
    testBegunStore(disk).begin({ kind: 'drawdown', name: '7000', shownAt, mayGoOn: asked });
  // Ten hours ahead. Only `Date` is faked, so real timers go on running.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 10 * 60 * 60_000 });
  const ahead = await begin(0);
  const store = testBegunStore(disk);
  if (ahead) await store.end(ahead, 'done');
  // Stores a `readAt` that lies in the future once the real clock is back.
  if (ahead) await store.read(ahead, 'done');
  vi.useRealTimers();
  for (let order = 0; order < 3; order++) {
    // A future `readAt` is read as now, which may still be just after `shownAt`: then this order
    // asks. Its own write stores the corrected time, so the next one, shown later, needn't.
    const begun = await begin(Date.now());
    if (begun) await store.end(begun, 'done');
    if (begun) await store.read(begun, 'done');
    // Puts the next `shownAt` clearly after the last `readAt`.
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  expect(asked.mock.calls.length).toBeLessThan(2);
});

test('what was begun again is not sent for whoever signs in while the lender is asked about the first', async () => {
  let customer = 'Lan';
  const store = testBegunStore(new TestDisk(), () => customer);
  const begin = () =>
    store.begin({
      kind: 'signature',
      shownAt: 0,
      async mayGoOn() {
        // Somebody else signs in while the question is open.
        customer = 'Nam';
        return true;
      },
    });
  expect(await begin()).toBeDefined();
  // The answer was yes, but the customer is no longer the one who began, so nothing is begun.
  expect(await begin()).toBeUndefined();
  // The first order belongs to another customer and doesn't stand in the way: this one begins
  // without a question.
  expect(await begin()).toMatchObject({ customer: 'Nam' });
});

test('who has read that nobody knows has not read what is known by then', async () => {
  const store = testBegunStore();
  const begun = await store.begin({
    kind: 'drawdown',
    name: '7000',
    shownAt: 0,
    mayGoOn: async () => true,
  });
  if (!begun) throw new Error('Nothing was begun');
  // With a name, an end stays unread until `read`; without one, `end` itself would set `readAt`.
  await store.end(begun, 'done');
  // 'unknown' differs from the 'done' known by now, so `readAt` stays unset and the end is still
  // to be told.
  await store.read(begun, 'unknown');
  expect(await store.find(({ readAt }) => readAt !== undefined)).toBeUndefined();
});

test('what the device had no room for is kept, with what another tab has begun meanwhile', async () => {
  const disk = new TestDisk();
  // Each has its own memory of what it couldn't write.
  const [tab, other] = [testBegunStore(disk), testBegunStore(disk)];
  const begin = (store: typeof tab, subject: string) =>
    store.begin({ kind: 'drawdown', subject, name: '7000', shownAt: 0, mayGoOn: async () => true });
  disk.isFull = true;
  // The write fails, but the order counts as begun: `tab` keeps the change and repeats it on later
  // reads.
  const first = await begin(tab, '1');
  disk.isFull = false;
  // Finds nothing earlier, as the first order never reached the disk.
  await begin(other, '1');
  await begin(other, '2');
  // Two from the disk, and the unwritten one added on top. Repeating it doesn't check again for
  // the same order, or the other tab's '1' would now forbid it.
  expect(await tab.findAll(() => true)).toHaveLength(3);
  // This write has room, and takes the kept order to the disk along with its end.
  if (first) await tab.end(first, 'done');
  const all = await other.findAll(() => true);
  expect(all.map(({ subject, end }) => [subject, end])).toEqual([
    ['1', undefined],
    ['2', undefined],
    ['1', 'done'],
  ]);
  // Repeating the change must give the same record, not a new one with another mark: the end is
  // found by it.
  expect(all.at(-1)?.mark).toBe(first?.mark);
});

/** As the first version in use wrote them. */
const earlier = [
  {
    operation: 'drawdown 4500123',
    name: 'Withdrawal: ₹7,000',
    details: { amount: '7000', known: ['7000 1', '500 1'], isLost: true, isPassed: true },
  },
  { operation: 'direct debit 65', name: 'Mandate: 65', details: { isOpened: false } },
  { operation: 'gateway payment 66', name: 'Payment: ₹500', details: { isOpened: true } },
  {
    operation: 'payment 3402210031',
    name: 'Payment of 50000',
    details: { method: 'momo', transactionId: '77', isDenied: true },
  },
  {
    operation: 'bill DIEN',
    name: 'Điện',
    details: { isOpened: true, answer: '{"orderId":5}', isLost: true },
  },
  { operation: 'billReport 34e4158d-4b9c', details: { answer: '{"orderId":5}' } },
  {
    operation: 'card limit 12 onlineLimit',
    name: 'Limit',
    details: { pcid: '12' },
    end: 'done',
    readAt: Date.now(),
    mayRepeat: true,
  },
  {
    operation: 'earlyRepayment 61',
    name: 'Early repayment',
    details: {},
    end: 'pending',
    parts: ['p1', 'p2'],
  },
].map((it, index) => ({ customer: 'Lan', mark: `m${index}`, at: 1_798_775_519_136, ...it }));

test('what an earlier version has begun is known, and that version can read it again', async () => {
  const disk = new TestDisk();
  // Put there directly, so that nothing of today's writing has touched them.
  disk.values.set('begunOperations', earlier);
  const store = testBegunStore(disk);
  // Old and new fields meet here: `isDenied` is read as `isPassed`, a missing `late` as 0, and
  // `isOpened: false` as not sent. 'billReport' isn't taken for a 'bill', because a kind must be
  // followed by a space or the end.
  expect(await store.findAll(() => true)).toMatchObject([
    {
      kind: 'drawdown',
      subject: '4500123',
      amount: '7000',
      listed: { ids: ['7000 1', '500 1'], late: 0 },
      isSent: true,
      isLost: true,
      isPassed: true,
    },
    { kind: 'direct debit', subject: '65', isSent: false },
    { kind: 'gateway payment', subject: '66', isSent: true },
    {
      kind: 'payment',
      details: { method: 'momo', transactionId: '77' },
      isSent: true,
      isLost: false,
      isPassed: true,
    },
    { kind: 'bill', subject: 'DIEN', details: { answer: '{"orderId":5}' }, isSent: true, isLost: true },
    { kind: 'billReport', subject: '34e4158d-4b9c', name: undefined },
    {
      kind: 'card limit',
      subject: '12 onlineLimit',
      end: 'done',
      readAt: expect.any(Number),
      mayRepeat: true,
    },
    { kind: 'earlyRepayment', end: 'pending', parts: ['p1', 'p2'] },
  ]);
  // Learns nothing new, but any change writes the whole list anew, so all the records go through
  // today's format.
  await store.learn({ mark: 'm0' }, {});
  const written = disk.values.get('begunOperations') as typeof earlier;
  // None is dropped, reordered or renamed, though one has an end that was read: that is kept for
  // days yet.
  expect(written.map(({ operation }) => operation)).toEqual(earlier.map(({ operation }) => operation));
  // Fields may be added, but what the earlier version wrote must still be there under its old
  // names.
  expect(written[0]).toMatchObject(earlier[0] ?? {});
});
