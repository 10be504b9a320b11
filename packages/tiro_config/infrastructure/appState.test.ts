/*
 * Runs the app state on in-memory storage, to check the first start, the unlock counter and the
 * reading of the install referrer. The steps within a test build on each other, as they share one
 * app state.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { AndroidPlayReferrerService } from './AndroidPlayReferrerService.ts';
import { AppStateRepository } from './AppStateRepository.ts';

/**
 * Shared by both tests, so the exact comparison of its lines below holds only while the first test
 * logs nothing.
 */
const logger = recordingLogger();
/**
 * Each call brings new storage, so each test begins as a fresh installation.
 */
const newAppState = () => new AppStateRepository(new ReactiveInMemoryStorageProvider(logger), logger);

test('the app knows its first start and counts unlocks', async () => {
  const appState = newAppState();
  expect((await appState.isFirstStart())._unsafeUnwrap()).toBe(true);
  await appState.completeAppStart();
  expect((await appState.isFirstStart())._unsafeUnwrap()).toBe(false);
  await appState.setUnlockCounter();
  await appState.setUnlockCounter();
  expect(await appState.getUnlockCounter()).toBe(2);
});

test('the install referrer is read at the first start only, and may fail', async () => {
  const appState = newAppState();
  const tracked: string[] = [];
  const service = (readReferrer: () => Promise<{ referrerUrl: string }>) =>
    new AndroidPlayReferrerService({
      appState,
      logger,
      tracking: { trackInstallReferrer: async (referrer) => void tracked.push(referrer) },
      readReferrer,
    });
  // The error must not escape init, or this await would end the test.
  await service(async () => {
    throw new Error('no store');
  }).init();
  expect(logger.lines).toEqual([expect.stringContaining('Failed to get referrer details')]);
  await service(async () => ({ referrerUrl: 'utm_source=fb' })).init();
  // Only this ends the first start; the failed read above didn't, so the second service may read
  // again.
  await appState.completeAppStart();
  await service(async () => ({ referrerUrl: 'utm_source=other' })).init();
  expect(tracked).toEqual(['utm_source=fb']);
  expect(await appState.getAndroidInstallReferrer()).toEqual({ referrerUrl: 'utm_source=fb' });
});
