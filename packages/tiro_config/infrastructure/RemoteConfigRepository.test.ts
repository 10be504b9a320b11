/*
 * Checks that init of the remote configuration finishes when the service hangs or fails, and how
 * errors are labelled in the log. The clients are hand-made objects whose getInt gives 4, in place
 * of a value already on the device.
 */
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
  // Not awaited yet: the clock has to be moved first, or the hanging case would never end.
  const starting = repository.init();
  // Matches the repository's patience of 2000 ms.
  await vi.advanceTimersByTimeAsync(2000);
  await starting;
  expect(repository.getIntValueByKey('pin_length')._unsafeUnwrap()).toBe(4);
  vi.useRealTimers();
});

test.each([
  [Object.assign(new Error('throttled'), { code: 'remote_config/throttled' }), 'Platform exception'],
  [new Error('broken'), 'Unexpected error'],
])('the log tells an error of the platform from any other: %s', async (error, kind) => {
  const logger = recordingLogger();
  const client = { setSettings: () => Promise.reject(error), fetchAndActivate: vi.fn(), getInt: () => 4 };
  await new RemoteConfigRepository(client, logger).init();
  expect(logger.lines.join()).toContain(`${kind} in remote config repository`);
});
