/*
 * Checks the debouncer on fake timers, so the waits take no real time and can stop at an exact
 * millisecond.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Debouncer } from './Debouncer.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('of a burst only the last action runs, and none after cancelling', () => {
  const debouncer = new Debouncer(100);
  const ran: string[] = [];
  debouncer.debounce(() => ran.push('a'));
  // One millisecond short of the delay of 100, so "a" is still waiting when "b" replaces it.
  vi.advanceTimersByTime(99);
  debouncer.debounce(() => ran.push('b'));
  vi.advanceTimersByTime(500);
  debouncer.debounce(() => ran.push('c'));
  debouncer.cancel();
  vi.advanceTimersByTime(500);
  expect(ran).toEqual(['b']);
});
