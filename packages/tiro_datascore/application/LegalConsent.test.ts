/*
 * Takes one LegalConsent through its reasons to ask, each step building on what the earlier ones
 * stored. The storage is the real class over memory, while the customer and the back-end's answer
 * are variables that the stubs read at each call.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { err, ok } from 'neverthrow';
import { CurrentUser } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { DataScoreFailure } from '../domain/failures.ts';
import { DatascoreStorage } from '../infrastructure/DatascoreStorage.ts';
import { LegalConsent } from './LegalConsent.ts';

afterEach(() => void vi.useRealTimers());

test('customers are asked at first, when the back-end says so, and 30 days after the last time', async () => {
  vi.useFakeTimers({ now: new Date(2026, 0, 1, 9), toFake: ['Date'] });
  let user = 'Lan';
  let answer = ok(false) as Awaited<
    ReturnType<ConstructorParameters<typeof LegalConsent>[0]['isConsentMissing']>
  >;
  const storage = new DatascoreStorage(new ReactiveInMemoryStorageProvider(recordingLogger()), {
    getCurrentUser: async () => CurrentUser({ id: user }),
  });
  const consent = new LegalConsent({ isConsentMissing: async () => answer }, storage);
  expect(await consent.isDue()).toBe(true);
  await storage.completeLegalConsent();
  expect(await consent.isDue()).toBe(false);
  await storage.setLastCheck();
  // One minute short of 30 days since the check at 9:00 on 1 January. Exactly 30 days, as in the
  // next step, already counts as old.
  vi.setSystemTime(new Date(2026, 0, 31, 8, 59));
  expect(await consent.isDue()).toBe(false);
  vi.setSystemTime(new Date(2026, 0, 31, 9));
  expect(await consent.isDue()).toBe(true);
  // The first-start mark belongs to the device, the last check to the customer. Nam has none, so
  // age alone doesn't make him due.
  user = 'Nam';
  expect(await consent.isDue()).toBe(false);
  answer = ok(true);
  expect(await consent.isDue()).toBe(true);
  answer = err(DataScoreFailure.unexpected());
  expect(await consent.isDue()).toBe(false);
});
