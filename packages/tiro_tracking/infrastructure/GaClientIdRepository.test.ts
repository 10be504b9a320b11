/*
 * Checks the three outcomes of asking for a client id: none, a rejection and a value. The back end
 * may hear of the last one only.
 */
import { UserV2Api } from 'selfcareapi/userProfiles';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { GaClientIdRepository } from './GaClientIdRepository.ts';

test('analytics without a client id, or out of order, keeps nobody from going on', async () => {
  const { di, backEnd, logger } = testServices(() => ({ status: 200 }));
  const services = { api: di.get(UserV2Api), getDeviceId: async () => 'phone-1', logger };
  // Each repository gets its own id source but shares the logger and back end, so lines and
  // requests add up.
  const withId = (getGaClientId: () => Promise<string | undefined>) =>
    new GaClientIdRepository({ ...services, getGaClientId });
  const without = await withId(async () => undefined).updateGaClientId();
  expect(without._unsafeUnwrapErr().case).toBe('notImplemented');
  const broken = withId(() => Promise.reject(new Error('No plugin')));
  expect(await broken.getGaClientId()).toBeUndefined();
  expect(logger.lines).toEqual([expect.stringContaining('Update clientId on unsupported platform')]);
  // Has to stand before the next update, which does send a request.
  expect(backEnd).not.toHaveBeenCalled();
  await withId(async () => 'GA1.2').updateGaClientId();
  expect(backEnd.mock.lastCall?.[0].body).toMatchObject({
    value: { gaClientId: 'GA1.2', deviceId: 'phone-1' },
  });
});
