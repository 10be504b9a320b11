import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import type { Logger } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { AndroidPlayReferrerService } from './AndroidPlayReferrerService.ts';
import { AppStateRepository } from './AppStateRepository.ts';

const errors: string[] = [];
const silent = () => {};
const logger: Logger = {
  v: silent,
  d: silent,
  i: silent,
  w: silent,
  e: (message) => void errors.push(message),
  wtf: silent,
};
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
  const service = (readReferrer: () => Promise<string | undefined>) =>
    new AndroidPlayReferrerService({
      appState,
      logger,
      tracking: { trackInstallReferrer: async (referrer) => void tracked.push(referrer) },
      readReferrer,
    });
  await service(async () => {
    throw new Error('no store');
  }).init();
  expect(errors).toEqual(['Failed to get referrer details: ']);
  await service(async () => 'utm_source=fb').init();
  await appState.completeAppStart();
  await service(async () => 'utm_source=other').init();
  expect(tracked).toEqual(['utm_source=fb']);
  expect(await appState.getAndroidInstallReferrer()).toEqual({ referrerUrl: 'utm_source=fb' });
});
