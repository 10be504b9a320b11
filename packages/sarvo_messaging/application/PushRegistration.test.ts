/*
 * Runs PushRegistration against a fake phone and a fake back-end whose state the tests read and
 * break at will. A test signs customers in through `signIn`, lets fake time pass with `wait`, then
 * looks at who owns which address and which topics the phone has joined. Storage, history and the
 * stream of users live outside the registration, so calling `start` again plays a restart of the
 * app.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { NEVER, ReplaySubject, Subject } from 'rxjs';
import type { CurrentUser } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MessageHistory } from './MessageHistory.ts';
import { PushRegistration } from './PushRegistration.ts';

// Fake time covers the date too, so retries after ten seconds, the limit of two minutes and the
// daily interval pass at once.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function open() {
  /** Who gets messages at which address, and what addresses the device has had. */
  const backEnd = { owners: new Map<string, string>(), isDown: false, isSilent: false, tests: 0 };
  const phone = { number: 1, topics: new Set<string>(), isOffline: false, hasNoTopics: false };
  // Replays the latest user, so a registration that starts later learns at once who is signed in.
  const users = new ReplaySubject<CurrentUser | undefined>(1);
  const [resumed, tested] = [new Subject<void>(), new Subject<void>()];
  const clearNotifications = vi.fn(async () => {});
  const [onFailed, noteFailedSetUp] = [vi.fn(), vi.fn()];
  let user: string | undefined;
  // Subscribed before the registration starts, so `user` is up to date when the registration
  // reacts. `register` gets just a token; the fake back-end takes the owner from here, as from a
  // session.
  users.subscribe((it) => {
    user = it?.id;
  });
  const storage = new ReactiveInMemoryStorageProvider(recordingLogger());
  const history = new MessageHistory();
  const start = () => {
    const registration = new PushRegistration({
      device: {
        tokenChanged: NEVER,
        getToken: async () => `address ${phone.number}`,
        getApnsToken: async () => undefined,
        // A new address has joined no topics. Offline it throws before anything changes, so the
        // old address stays.
        async renewToken() {
          if (phone.isOffline) throw new Error('offline');
          phone.number += 1;
          phone.topics.clear();
        },
        async joinTopic(topic) {
          if (phone.hasNoTopics) throw new Error('refused');
          phone.topics.add(topic);
        },
        leaveTopic: async (topic) => void phone.topics.delete(topic),
        allowNotifications: async () => {},
        clearNotifications,
      },
      repository: {
        async register(token) {
          if (backEnd.isDown) throw new Error('down');
          backEnd.owners.set(token, user ?? '');
        },
        async remove(token) {
          if (phone.isOffline) throw new Error('offline');
          backEnd.owners.delete(token);
        },
        noteNewToken: () => {},
        noteFailedSetUp,
        addressOf: (token) => ({ deviceMessagingToken: token, encoded: false }),
        // Answers before the request has even settled. The registration therefore has to listen
        // for `tested` before it asks, or it would miss the message and take a new address.
        async requestMessage() {
          backEnd.tests += 1;
          if (!backEnd.isSilent) tested.next();
        },
      },
      history,
      identity: { streamIdentity: () => users },
      storage,
      logger: recordingLogger(),
      resumed,
      left: NEVER,
      tested,
      onFailed,
    });
    void registration.start();
    return registration;
  };
  // Zero seconds is still of use: promise steps that are pending get to run.
  const wait = (seconds = 0) => vi.advanceTimersByTimeAsync(seconds * 1000);
  const signIn = async (next: CurrentUser | undefined) => {
    users.next(next);
    await wait();
  };
  return {
    backEnd,
    phone,
    history,
    registration: start(),
    start,
    signIn,
    resumed,
    clearNotifications,
    onFailed,
    noteFailedSetUp,
    wait,
  };
}

const [anna, binh]: CurrentUser[] = [
  { id: 'anna', signOnState: 'client' },
  { id: 'binh', signOnState: 'registered' },
];

test('each customer has an address of their own, and the next one sees no message of the last', async () => {
  const { backEnd, phone, history, registration, signIn, clearNotifications } = open();
  await signIn(anna);
  history.add({ id: '1', isDataMessage: false, text: 'Your card is on its way' });
  expect([...backEnd.owners]).toEqual([['address 1', 'anna']]);
  expect([...phone.topics]).toEqual(['topic-users-all', 'topic-users-customers']);
  // The first customer has no predecessor whose notifications would have to go; clearing takes a
  // change from one user to another.
  expect(clearNotifications).not.toHaveBeenCalled();
  // `remove` takes address 1 from the back-end but keeps the record of whose it was. Signing out
  // then finds a user other than anna, takes address 2 and loses the topics, so binh starts
  // afresh.
  await registration.remove();
  await signIn(undefined);
  await signIn(binh);
  expect([...backEnd.owners]).toEqual([['address 2', 'binh']]);
  expect([...phone.topics]).toEqual(['topic-users-all', 'topic-users-prospects']);
  expect(clearNotifications).toHaveBeenCalled();
  expect(history.state).toEqual([]);
});

test('whoever signs out offline gets no more messages here once the device is online, after a restart too', async () => {
  const { backEnd, phone, registration, start, signIn, resumed, wait } = open();
  await signIn(anna);
  phone.isOffline = true;
  // Fails at the back-end, which still has address 1 as anna's. The stored record survives too,
  // and it tells the restarted registration that a new address is due.
  await registration.remove();
  await signIn(undefined);
  // Outlasts the tries at 0, 10 and 20 seconds, which fail while the phone is offline.
  await wait(60);
  start();
  phone.isOffline = false;
  resumed.next();
  await signIn(binh);
  await wait(10);
  // Looked up by the current number, as the first registration still runs beside the restarted one
  // and both may renew the address.
  expect(backEnd.owners.get(`address ${phone.number}`)).toBe('binh');
  expect(phone.number).toBeGreaterThan(1);
});

test('a customer who gets their first product or becomes an insider changes the topics, not the address', async () => {
  const { phone, signIn } = open();
  const topics = ['topic-users-all', 'topic-users-customers'];
  await signIn(binh);
  const client = { ...binh, signOnState: 'client' } as const;
  // The id stays the same, so the address is kept. The new topics alone make the stream of users
  // count this as a change: prospects is left, customers and the two test topics are joined.
  await signIn({ ...client, accessLevel: 'insider' });
  expect([...phone.topics]).toEqual([...topics, ...topics.map((topic) => `x-test-${topic}`)]);
  await signIn(client);
  expect([...phone.topics]).toEqual(topics);
  expect(phone.number).toBe(1);
});

test('a registration that fails is tried three times, and again when the customer comes back', async () => {
  const { backEnd, phone, signIn, resumed, onFailed, wait } = open();
  backEnd.isDown = true;
  await signIn(anna);
  await wait(60);
  // The first try and two retries, at 0, 10 and 20 seconds, each tell of their failure; after that
  // it rests until the next occasion.
  expect(onFailed).toHaveBeenCalledTimes(3);
  // What goes to many reaches the phone all the same.
  expect(phone.topics.size).toBe(2);
  backEnd.isDown = false;
  // Coming back starts a new round with its full number of tries.
  resumed.next();
  await wait();
  expect(backEnd.owners.size).toBe(1);
});

test('the next customer has another address and no topic of the last, though the back-end never took theirs', async () => {
  const { backEnd, phone, signIn } = open();
  backEnd.isDown = true;
  // The back-end refuses, yet the record with anna's id and topics is stored. From it the next
  // step knows that prospects must be left, and binh's sign-in that the address was anna's.
  await signIn({ ...anna, signOnState: 'registered' });
  await signIn(anna);
  expect([...phone.topics]).toEqual(['topic-users-all', 'topic-users-customers']);
  backEnd.isDown = false;
  await signIn(binh);
  expect([...backEnd.owners]).toEqual([['address 2', 'binh']]);
  expect([...phone.topics]).toEqual(['topic-users-all', 'topic-users-prospects']);
});

test('analytics hear once of a phone that joins no topic', async () => {
  const { phone, signIn, noteFailedSetUp, wait } = open();
  phone.hasNoTopics = true;
  await signIn(anna);
  await wait(60);
  // The registration is tried three times and refused each time, but a flag in it lets just the
  // first failure through to analytics.
  expect(noteFailedSetUp).toHaveBeenCalledTimes(1);
});

test('once a day a message is asked for, and a device that gets none takes a new address', async () => {
  const { backEnd, signIn, resumed, wait } = open();
  await signIn(anna);
  resumed.next();
  await wait(200);
  // Signing in asked for the one message. Coming back the same day asks for none, and as the
  // message came, the address stays.
  expect([backEnd.tests, [...backEnd.owners.keys()]]).toEqual([1, ['address 1']]);
  backEnd.isSilent = true;
  // With the 200 seconds waited before, 86,600 seconds have passed, more than the 86,400 of a day,
  // so the next return asks again.
  await wait(24 * 3600);
  resumed.next();
  // Longer than the 120 seconds after which a message that has not come counts as lost. The phone
  // then registers as address 2; address 1 stays in the fake back-end, as nobody removes it there.
  await wait(200);
  expect([backEnd.tests, [...backEnd.owners.keys()]]).toEqual([2, ['address 1', 'address 2']]);
  backEnd.isSilent = false;
  // The next customer's address is a new one too.
  await signIn(binh);
  // A change of customer also deletes the time of the last try, so binh's new address is tried out
  // on the same day.
  expect(backEnd.tests).toBe(3);
});
