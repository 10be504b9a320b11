/*
 * Shows the gate from the outside: `block` says whether the caller took it, `outcome` is what
 * others wait for, and `unblock` gives them the result.
 */
import { expect, test } from 'vitest';
import { ApiLocker } from './ApiLocker.ts';

test('one takes the gate, and everybody who waits hears the same result', async () => {
  const locker = new ApiLocker();
  expect([locker.block(), locker.block()]).toEqual([true, false]);
  // Taken while the gate is closed; at a free gate `outcome` gives false.
  const waiting = [locker.outcome, locker.outcome];
  locker.unblock(true);
  expect(await Promise.all(waiting)).toEqual([true, true]);
  expect(locker.locked).toBe(false);
});

test('nobody waits at a free gate', async () => {
  const locker = new ApiLocker();
  locker.unblock(true);
  expect(await locker.outcome).toBe(false);
  expect(String(locker)).toBe('🐶 🔐 [locked: false, logoutInProgress: false]');
});
