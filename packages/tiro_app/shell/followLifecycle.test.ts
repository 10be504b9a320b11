/*
 * Runs followLifecycle against fakes that each write a word to one shared list, so that the order
 * of calls across the lock, the window and the tracking can be compared.
 */
import { IAppLock } from 'sarvo_shared';
import { ICurrentUserRepository, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import { linkCore } from '../testing/linkCore.ts';
import { followLifecycle } from './followLifecycle.ts';

const heard: string[] = [];
/**
 * Vitest moves vi.mock above the imports, and vi.hoisted takes this object along. The empty
 * functions are replaced once followLifecycle calls watchLifecycle.
 */
const app = vi.hoisted(() => ({ leave: () => {}, comeBack: async () => {} }));

vi.mock('./secureWindow', () => ({
  setSecureWindow: async (isSecure: boolean) => void heard.push(isSecure ? 'secured' : 'released'),
}));
vi.mock('sarvo_shared', async (original) => ({
  ...(await original<object>()),
  watchLifecycle: (hooks: { onInactive(): void; onResumed(): Promise<void> }) => {
    app.leave = hooks.onInactive;
    app.comeBack = hooks.onResumed;
  },
}));

test('what a customer sees is hidden before the app leaves, and shown once the window is free again', async () => {
  const { core } = linkCore();
  const user = { isAnonymous: false };
  core.di.registerSingleton(IAppLock, {
    onInactive: () => heard.push('hidden'),
    onResumed: () => heard.push('shown'),
  } as Partial<IAppLock> as IAppLock);
  core.di.registerSingleton(ICurrentUserRepository, {
    isCurrentUserAnonymous: async () => user.isAnonymous,
  } as Partial<ICurrentUserRepository> as ICurrentUserRepository);
  core.di.registerSingleton(SarvoTrackingServiceToken, {
    trackAnalyticsEvent: () => heard.push('tracked'),
  } as never);
  followLifecycle(core);

  // Leaving is not awaited: securing the window is still under way when the app comes back, and
  // has to finish before the release.
  app.leave();
  await app.comeBack();
  // splice(0) also empties the list for the second round.
  expect(heard.splice(0)).toEqual(['hidden', 'secured', 'released', 'shown', 'tracked']);
  user.isAnonymous = true;
  app.leave();
  await app.comeBack();
  // A guest's window is never secured, yet it is released all the same.
  expect(heard).toEqual(['hidden', 'released', 'shown', 'tracked']);
});
