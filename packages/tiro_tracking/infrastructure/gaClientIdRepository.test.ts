/*
 * Checks that neither a failing read of the analytics id nor a back-end that answers 500 makes the
 * repository's promises reject.
 */
import { IPlatformService } from 'kub_platform';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { gaClientIdRepository } from './gaClientIdRepository.ts';

test('analytics out of order, or a back-end that is down, keep nobody from going on', async () => {
  const { di, backEnd, logger } = testServices(() => ({ status: 500 }));
  di.registerSingleton(IPlatformService, { getDeviceId: async () => 'phone-1' } as never);
  const analytics = gaClientIdRepository(di, () => Promise.reject(new Error('No plugin')));
  expect(await analytics.getGaClientId()).toBeUndefined();
  expect(logger.lines).toEqual([expect.stringContaining('Update clientId on unsupported platform')]);
  // Awaited without a catch, so a rejection would fail the test. The body checked below shows that
  // the request was really made.
  await analytics.updateGaClientId('GA1.2');
  expect(backEnd.mock.lastCall?.[0].body).toMatchObject({
    value: { gaClientId: 'GA1.2', deviceId: 'phone-1' },
  });
});
