/*
 * Checks how pending and booked transactions are put together: page by page through a real
 * `PagedList`, and as the short list of the newest.
 */
import { err, ok } from 'neverthrow';
import { PagedList } from 'sarvo_bloc';
import { parseDateTime } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import type { HistoryPart } from './HistoryPart.ts';
import { newestOf } from './newestOf.ts';
import { pendingFirst } from './pendingFirst.ts';
import { type RelTransaction, transactionKey } from './RelTransaction.ts';

const entry = (transactionType: 'authorization' | 'transaction', id: string, day = '10'): RelTransaction => ({
  id,
  transactionType,
  date: parseDateTime(`2026-05-${day}T08:00:00`),
});

/** A history in pages of two. */
function historyOf(...all: readonly RelTransaction[]) {
  return vi.fn(async ({ last }: HistoryPart<RelTransaction>) => {
    // Without `last`, or with an unknown one, `findIndex` gives -1 and the page starts at 0. After
    // the first entry it gives 0, so the next page starts at 1.
    const start = all.findIndex(({ id }) => id === last?.id) + 1;
    // A page that just reaches the end is not yet the last: two entries give 2 > 2, which is
    // false, and an empty page follows.
    return ok({ items: all.slice(start, start + 2), isLast: start + 2 > all.length });
  });
}

test('what is booked follows once all that is pending is there, also where both have the same number', async () => {
  const pending = historyOf(entry('authorization', '9'), entry('authorization', '8'));
  const booked = historyOf(...['8', '7', '6'].map((id) => entry('transaction', id)));
  const list = new PagedList(transactionKey);
  const shown = () => list.state.items?.map(({ id }) => id).join('');
  // The first pending page is full and not the last, so nothing booked is shown yet, though it was
  // read too.
  await list.open(pendingFirst(pending, booked));
  expect(shown()).toBe('98');
  // Pending now gives an empty last page, so the first booked page, 8 and 7, is joined to it. The
  // two 8s differ in their key, `authorization 8` and `transaction 8`.
  await list.loadMore();
  expect(shown()).toBe('9887');
  // The last entry is now a booked one, so only the booked history is read on, from 7.
  await list.loadMore();
  expect(shown()).toBe('98876');
  expect(list.state.hasReachedEnd).toBe(true);
});

test('the newest of two histories are shown as long as one of them can be had', () => {
  const page = (...items: readonly RelTransaction[]) => ok({ items, isLast: true });
  const pending = page(entry('authorization', '5', '10'), entry('authorization', '3', '08'));
  const booked = page(entry('transaction', '4', '09'), entry('transaction', '2', '07'));
  // A failure would read as an empty list here, which is why the last check asks for `isErr`
  // instead.
  const ids = (found: ReturnType<typeof newestOf>) => found.unwrapOr([]).map(({ id }) => id);
  // Sorted by day these are 10, 09, 08 and 07; the limit of three drops the oldest.
  expect(ids(newestOf(pending, booked))).toEqual(['5', '4', '3']);
  expect(ids(newestOf(err('failed'), booked))).toEqual(['4', '2']);
  expect(newestOf(err('failed'), err('failed')).isErr()).toBe(true);
});
