/*
 * Runs InboxBloc against a small back-end in memory that cuts its list into pages of ten and
 * announces each change it accepts. The tests change the back-end's identifiers directly to play
 * what happens elsewhere, then compare the numbers shown. They cover deleting, restoring, arrivals
 * and reading on, alone and mixed.
 */
import { err, ok } from 'neverthrow';
import { Subject } from 'rxjs';
import { Failure, parseDateTime } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import type { InboxChange } from '../../domain/inbox/InboxChanges.ts';
import { allCategoryId, type InboxMessage } from '../../domain/inbox/InboxMessage.ts';
import { InboxBloc } from './InboxBloc.ts';

const messageOf = (id: string): InboxMessage => ({
  id,
  title: id,
  textPreview: '',
  imageUrl: undefined,
  categoryId: Number(id) % 2 ? 'offers' : 'news',
  archived: false,
  dateRead: undefined,
  dataReceived: parseDateTime('2026-12-31T08:00:00Z'),
  externalMessageId: undefined,
});

/** An inbox with messages "1" to "25" at a back-end that may refuse. */
async function openInbox() {
  // Tests change this object in place, and the repository below reads it anew at each call.
  const backEnd = { ids: Array.from({ length: 25 }, (_, index) => String(index + 1)), isDown: false };
  const [changes, arrived] = [new Subject<InboxChange>(), new Subject<void>()];
  const inbox = new InboxBloc({
    changes: { changes, arrived },
    repository: {
      async getInboxList(category, page) {
        // What is asked for right after this arrives first.
        await undefined;
        const isIn = (it: InboxMessage) => category === allCategoryId || it.categoryId === category;
        const all = backEnd.ids.map(messageOf).filter(isIn);
        // Page 2 of 25 is the slice from 10 to 20, and page 3 holds the last five.
        return ok({ items: all.slice((page - 1) * 10, page * 10), totalCount: all.length });
      },
      async mark(change) {
        if (backEnd.isDown) return err(Failure('unexpected'));
        if (change.mark === 'archived') backEnd.ids = backEnd.ids.filter((id) => id !== change.id);
        // Comes before the reply, so the bloc hears of its own deletion a second time and must not
        // remove anything more.
        changes.next(change);
        return ok(undefined);
      },
    },
  });
  await inbox.openCategory(allCategoryId);
  const shown = () => inbox.state.items?.map(({ id }) => Number(id));
  return { inbox, backEnd, changes, arrived, shown };
}

const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);
const without = (list: readonly number[], ...gone: readonly number[]) =>
  list.filter((it) => !gone.includes(it));

test('each of several deleted messages comes back to its own place', async () => {
  const { inbox, changes, shown } = await openInbox();
  await inbox.delete(messageOf('3'));
  // With 3 gone, 7 stands at index 5, not 6. Putting 3 back at index 2 must not depend on that.
  await inbox.delete(messageOf('7'));
  expect(shown()).toEqual(without(upTo(10), 3, 7));
  changes.next({ id: '3', mark: 'unarchived' });
  expect(shown()).toEqual(without(upTo(10), 7));
});

test('a deleted message comes back to its place in another category too', async () => {
  const { inbox, backEnd, changes, shown } = await openInbox();
  await inbox.delete(messageOf('7'));
  await inbox.openCategory('offers');
  // Index 6 is where 8 stands now, so 7 comes back between 6 and 8.
  backEnd.ids.splice(6, 0, '7');
  changes.next({ id: '7', mark: 'unarchived' });
  // Its index in the full list would be wrong among the odd numbers, so the list has to be loaded
  // again.
  await vi.waitFor(() => expect(shown()?.slice(0, 5)).toEqual([1, 3, 5, 7, 9]));
});

test('a message that comes while the list is open stands on top of it', async () => {
  const { inbox, backEnd, arrived, shown } = await openInbox();
  await inbox.loadMore();
  backEnd.ids.unshift('101');
  arrived.next();
  // The first page is now 101 and 1 to 9. Just 101 is added, and the second page stays.
  await vi.waitFor(() => expect(shown()).toEqual([101, ...upTo(20)]));
});

test('however many messages have come while the customer was away, none is left out', async () => {
  const { inbox, backEnd, shown } = await openInbox();
  // Fifteen are more than a page: the first page is all new and can't show that five more stand
  // below it.
  const fresh = Array.from({ length: 15 }, (_, index) => 101 + index);
  backEnd.ids.unshift(...fresh.map(String));
  await inbox.takeIn();
  while (!inbox.state.hasReachedEnd) await inbox.loadMore();
  expect(shown()).toEqual([...fresh, ...upTo(25)]);
});

test('a message that the back-end keeps is back at once', async () => {
  const { inbox, backEnd, shown } = await openInbox();
  backEnd.isDown = true;
  // The message left the list before the refusal, so this covers putting it back.
  expect(await inbox.delete(messageOf('3'))).toBe(false);
  expect(shown()).toEqual(upTo(10));
});

test('the list goes on to its end without a gap, whatever was deleted and has come meanwhile', async () => {
  const { inbox, backEnd, shown } = await openInbox();
  await inbox.delete(messageOf('3'));
  await inbox.loadMore();
  const more = inbox.loadMore();
  // Lands while a page is on its way. With 3 and 7 gone, 12 moves from the top of the second page
  // to the end of the first, where it could be missed.
  await inbox.delete(messageOf('7'));
  await more;
  backEnd.ids.unshift('101', '102', '103');
  while (!inbox.state.hasReachedEnd) await inbox.loadMore();
  // The three that came on top are left out of the comparison; what counts is that 1 to 25 has no
  // gap.
  expect(without(shown() ?? [], 101, 102, 103)).toEqual(without(upTo(25), 3, 7));
});
