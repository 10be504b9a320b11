/*
 * Runs the link queue on fake timers in the app that linkCore sets up, and compares the names of
 * the links that opened. The helper open lets home open once unless the app is still starting,
 * since no link opens before that. The tests then add links, change the lock, the session or the
 * network, and move the clock on. As the queue waits a second after each link, the seconds that
 * pass decide how many can have opened.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { linkCore } from '../testing/linkCore.ts';
import { DeeplinkModel } from './DeeplinkModel.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * The async form also lets promises settle, so seconds(0) is enough where a link waits for nothing
 * but promises.
 */
const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);
const anna = { id: 'anna', signOnState: 'client' } as const;

/** The customer is at home, unless the app has only just started. */
function open({ isStarting = false } = {}) {
  const app = linkCore();
  const { links, home } = app;
  const add = (...names: readonly string[]) => {
    for (const name of names) links.add(new DeeplinkModel(name));
  };
  if (!isStarting) home.opened.next();
  return { ...app, add, names: () => app.opened.map(([link]) => String(link).slice('link '.length)) };
}

test('the last link that came before home opens there', async () => {
  const { home, add, names } = open({ isStarting: true });
  // Until home opens, each add cuts the queue down to its last link, so "b" drives out "a".
  add('a', 'b');
  await seconds(2);
  expect(names()).toEqual([]);
  home.opened.next();
  await seconds(2);
  expect(names()).toEqual(['b']);
});

test('a burst of links opens one a second, in order, and each once', async () => {
  const { add, names } = open();
  add('a', 'b');
  await seconds(0);
  // "a" is still within its second, so this repeat is dropped, while the other link lines up
  // behind "b".
  add('a', 'ưu-đãi');
  expect(names()).toEqual(['a']);
  await seconds(2);
  expect(names()).toEqual(['a', 'b', 'ưu-đãi']);
});

test('a link that is tapped again while the code for it is on its way opens once', async () => {
  const { add, names } = open();
  // "b" is still waiting here, so the second one replaces the first instead of joining it.
  add('a', 'b', 'b');
  await seconds(5);
  expect(names()).toEqual(['a', 'b']);
});

test.each([
  ['the lock falls', { locked: true }],
  ['the app leaves the front, and perhaps locks as it comes back', { isCovered: true }],
])('a second link just before %s waits for the customer', async (_, change) => {
  const { add, names, setLock } = open();
  add('a', 'b');
  // Half a second in, "a" is open and its second still runs. When that ends the queue finds that
  // it may not open, and keeps "b".
  await seconds(0.5);
  setLock(change);
  await seconds(5);
  expect(names()).toEqual(['a']);
  setLock({ locked: false, isCovered: false });
  await seconds(0);
  expect(names()).toEqual(['a', 'b']);
});

test('nor does a link open behind the lock that fell while the code for it was on its way', async () => {
  const { add, names, setLock } = open();
  add('a');
  // Falls after the queue has begun to load, so it is the second look at the lock, after loading,
  // that holds the link back.
  setLock({ locked: true });
  await seconds(2);
  expect(names()).toEqual([]);
});

test('a link waits until the customer has answered what another one asks', async () => {
  const { links, add, names } = open();
  const answer = Promise.withResolvers<string>();
  // The question counts from this call on, before its promise settles, so the link added next has
  // to wait.
  const question = links.holdWhile(() => answer.promise);
  add('a');
  await seconds(2);
  expect(names()).toEqual([]);
  // The end of the question sets the queue going again by itself; no event of home or the lock is
  // needed.
  answer.resolve('stay');
  expect(await question).toBe('stay');
  await seconds(0);
  expect(names()).toEqual(['a']);
});

test.each([
  ['the same customer', 'anna', ['/card']],
  ['somebody else', 'binh', []],
])(
  'a customer’s own link that waits when they must sign in anew is there for %s',
  async (_, id, expected) => {
    const { links, names, session, auth, home, setLock } = open();
    session.user = anna;
    setLock({ locked: true });
    links.add(new DeeplinkModel('/card', { customerId: anna.id }));
    // Signing out unlocks the app, and a guest comes first.
    auth.state.status = 'isLoading';
    // Unlocking wakes the queue, and the session that is still loading is what holds the link
    // back.
    setLock({ locked: false });
    await seconds(0);
    auth.state.status = 'isCompleted';
    session.user = { id: 'guest', signOnState: 'anonymous' };
    // A guest neither gets the link nor clears it away, so it goes on waiting for its customer.
    home.opened.next();
    await seconds(2);
    expect(names()).toEqual([]);
    // For "anna" the link opens now, and her second visit home below opens nothing more. For
    // "binh" it is dropped for good, so it doesn't open when anna returns.
    session.user = { ...anna, id };
    home.opened.next();
    await seconds(2);
    session.user = anna;
    home.opened.next();
    await seconds(2);
    expect(names()).toEqual(expected);
  },
);

test('whoever gives up on a link that the network did not bring is not led there later', async () => {
  const { add, names, network } = open();
  // Loading now brings nothing, which empties the queue: "a" is gone before the network is back.
  network.isThere = false;
  add('a');
  await seconds(2);
  network.isThere = true;
  add('b');
  await seconds(2);
  expect(names()).toEqual(['b']);
});
