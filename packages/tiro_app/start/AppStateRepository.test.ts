/*
 * Checks `AppStateRepository` against storage in memory, from an empty store on.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { AppStateRepository } from './AppStateRepository.ts';

const logger = recordingLogger();
/**
 * New storage at each call, so nothing is left over from another test.
 */
const newAppState = () => new AppStateRepository(new ReactiveInMemoryStorageProvider(logger), logger);

test('the app knows its first start and counts unlocks', async () => {
  const appState = newAppState();
  // `_unsafeUnwrap` throws on an error, so a failed read fails the test as well.
  expect((await appState.isFirstStart())._unsafeUnwrap()).toBe(true);
  await appState.completeAppStart();
  expect((await appState.isFirstStart())._unsafeUnwrap()).toBe(false);
  await appState.setUnlockCounter();
  await appState.setUnlockCounter();
  expect(await appState.getUnlockCounter()).toBe(2);
});
