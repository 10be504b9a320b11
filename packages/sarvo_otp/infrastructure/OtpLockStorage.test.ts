/*
 * Checks that a record goes once the later of its times is past, by the timer from `set` or by
 * `forgetPast` at the next start, while other things in the store stay.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { instantAt } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { OtpResponse } from '../domain/OtpResponse.ts';
import { OtpLockStorage } from './OtpLockStorage.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const inMinutes = (minutes: number) => instantAt(Date.now() + minutes * 60_000);

test.each([
  ['while the app runs', false],
  ['at the next start', true],
])('who asked for a code is named nowhere once its times are over, %s', async (_, isClosed) => {
  const logger = recordingLogger();
  const store = new ReactiveInMemoryStorageProvider(logger);
  const others = { language: 'vi', votes: {}, place: { latitude: 1 } };
  await store.insertAll(others);
  const locks = new OtpLockStorage(store, logger);
  await locks.set('0912345678', new OtpResponse({ lockedUntil: inMinutes(1), validTo: inMinutes(5) }));
  await locks.set('0987654321', new OtpResponse({ sessionId: 's', lockedUntil: inMinutes(30) }));
  // A closed app loses its timers, so here `forgetPast` alone can clear the record.
  if (isClosed) vi.clearAllTimers();
  await vi.advanceTimersByTimeAsync(2 * 60_000);
  // After 2 minutes the lock of 1 minute is over, but the code's 5 are not.
  expect(await store.getKeys()).toContain('0912345678');
  await vi.advanceTimersByTimeAsync(4 * 60_000);
  if (isClosed) await new OtpLockStorage(store, logger).forgetPast();
  // At 6 minutes both times of the first number are past; the second is locked until 30.
  expect(await store.getKeys()).toEqual([...Object.keys(others), '0987654321']);
});
