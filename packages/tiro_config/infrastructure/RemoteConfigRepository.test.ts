import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { RemoteConfigRepository } from './RemoteConfigRepository.ts';

test.each([
  ['never answers', () => new Promise<never>(() => {})],
  ['fails', () => Promise.reject(new Error('no connection'))],
])('the app starts with the values of the last run where their service %s', async (_, fetchAndActivate) => {
  vi.useFakeTimers();
  const client = { setSettings: async () => {}, fetchAndActivate, getInt: () => 4 };
  const repository = new RemoteConfigRepository(client, recordingLogger());
  const starting = repository.init();
  await vi.advanceTimersByTimeAsync(2000);
  await starting;
  expect(repository.getIntValueByKey('pin_length')._unsafeUnwrap()).toBe(4);
  vi.useRealTimers();
});
