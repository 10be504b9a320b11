import { expect, test } from 'vitest';
import { ApiLocker } from './ApiLocker.ts';

test('one takes the gate, and everybody who waits hears the same result', async () => {
  const locker = new ApiLocker();
  expect([locker.block(), locker.block()]).toEqual([true, false]);
  const waiting = [locker.outcome, locker.outcome];
  locker.unblock(true);
  expect(await Promise.all(waiting)).toEqual([true, true]);
  expect(locker.locked).toBe(false);
});

test.each([
  [
    'cleaned, then freed',
    (locker: ApiLocker) => {
      locker.cleanRequests();
      locker.unblock(false);
    },
  ],
  [
    'freed, then cleaned',
    (locker: ApiLocker) => {
      locker.unblock(false);
      locker.cleanRequests();
    },
  ],
])('a gate that is %s keeps nobody waiting and can be taken again', async (_, free) => {
  const locker = new ApiLocker();
  locker.block();
  const { outcome } = locker;
  free(locker);
  expect(await outcome).toBe(false);
  expect(locker.block()).toBe(true);
});

test('nobody waits at a free gate', async () => {
  const locker = new ApiLocker();
  locker.unblock(true);
  expect(await locker.outcome).toBe(false);
  expect(String(locker)).toBe('🐶 🔐 [locked: false, logoutInProgress: false]');
});
