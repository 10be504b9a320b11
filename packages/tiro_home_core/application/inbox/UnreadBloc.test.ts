/*
 * Checks when UnreadBloc asks for counts and what then reaches the state and the app's icon. The
 * first test records which categories are asked for; the second feeds a fixed row of replies, some
 * of them failures, and looks at the badge after each step.
 */
import { err, ok, type Result } from 'neverthrow';
import { BehaviorSubject, ReplaySubject, Subject } from 'rxjs';
import { CurrentUser } from 'sarvo_shared_core';
import { settled } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { UnreadBloc } from './UnreadBloc.ts';

test('the inbox asks for its categories as long as it is looked at, and for the total once, for guests too', async () => {
  const opened = new ReplaySubject<void>(1);
  const returned = new Subject<void>();
  const asked: string[] = [];
  const unread = new UnreadBloc({
    events: {
      customer: new BehaviorSubject(CurrentUser({ id: 'guest', signOnState: 'anonymous' })),
      opened,
      refreshed: new Subject<void>(),
      returned,
    },
    changes: new Subject(),
    getUnreadCount: async (id) => {
      asked.push(id || 'all');
      return ok(2);
    },
    showBadge: async () => {},
  });
  const takeAsked = async () => {
    await vi.waitFor(() => expect(asked).not.toEqual([]));
    // Empties the record, so each expectation counts just what was asked since the one before.
    return asked.splice(0);
  };
  // Home opens right after the sign-in.
  opened.next();
  // The customer's arrival has asked already, and opening home right after adds nothing.
  expect(await takeAsked()).toHaveLength(1);
  await settled();
  opened.next();
  expect(asked).toEqual([]);
  // One second past the five for which counts are fresh. The clock then stands still at that time.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 6000);
  opened.next();
  expect(await takeAsked()).toHaveLength(1);
  unread.follow(['offers', 'news']);
  // The total, and one for each of the two categories.
  expect(await takeAsked()).toHaveLength(3);
  unread.follow([]);
  // Following nothing doesn't ask by itself; the return asks for the total alone.
  returned.next();
  expect(await takeAsked()).toHaveLength(1);
  // Counts no longer asked for stay as they were last known.
  expect(unread.state).toMatchObject({ offers: 2, news: 2 });
});

test("the app's icon shows what the lender has just counted, and nothing of the customer before", async () => {
  const customer = new BehaviorSubject(CurrentUser({ id: 'first', signOnState: 'client' }));
  const returned = new Subject<void>();
  // One reply for each load, in order: the start, three returns, and the next customer.
  const replies: Result<number, string>[] = [err('offline'), ok(2), err('offline'), ok(0), err('offline')];
  const showBadge = vi.fn(async () => {});
  const unread = new UnreadBloc({
    events: { customer, opened: new ReplaySubject(), refreshed: new Subject(), returned },
    changes: new Subject(),
    getUnreadCount: async () => replies.shift() ?? err('too many'),
    showBadge,
  });
  const shownAfter = async (happen: () => void) => {
    happen();
    await settled();
    return showBadge.mock.calls.splice(0).flat();
  };
  expect(await shownAfter(() => {})).toEqual([]);
  expect(await shownAfter(() => returned.next())).toEqual([2]);
  // A failed count leaves the icon alone, and the state keeps its 2.
  expect(await shownAfter(() => returned.next())).toEqual([]);
  expect(unread.state).toEqual({ allCategoryId: 2 });
  expect(await shownAfter(() => returned.next())).toEqual([0]);
  // This 0 comes from the change of customer itself, since the last reply fails.
  expect(await shownAfter(() => customer.next(CurrentUser({ id: 'next' })))).toEqual([0]);
  expect(unread.state).toEqual({});
});
