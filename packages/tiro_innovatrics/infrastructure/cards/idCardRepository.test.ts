/*
 * Runs a name lookup against a stubbed back-end and checks which path it asks for. With a number
 * the request goes to v2 and ends in that number; without one it goes to v1.
 */
import { ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { testFlags } from 'sarvo_shared_core/testing';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { idCardRepository } from './idCardRepository.ts';

test.each([
  ['90000002', '/biometric-document/v2/pif/customer-name/90000002'],
  [undefined, '/biometric-document/v1/pif/customer-name'],
])('the name of a customer is asked for by their number, if that is given: %s', async (cuid, path) => {
  const { di, backEnd } = testServices(() => ({ body: {} }));
  di.registerSingleton(ICurrentUserRepository, { isInsider: async () => false } as ICurrentUserRepository);
  di.registerSingleton(IFeatureFlagRepository, testFlags().repository);
  await idCardRepository(di).pifNameRequest(cuid);
  // Looks at the last request alone, so an earlier one would go unnoticed.
  expect(backEnd.mock.lastCall?.[0].path).toBe(path);
});
