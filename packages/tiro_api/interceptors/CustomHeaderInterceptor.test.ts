/*
 * Checks the `cache-control` header that a request gets on phones and in browsers, with a storage
 * that lives in memory.
 */
import { PlatformService } from 'kub_platform';
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { testRequest } from 'sarvo_http/testing';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { CustomHeaderRepository } from '../testScenarios/CustomHeaderRepository.ts';
import { CustomHeaderInterceptor } from './CustomHeaderInterceptor.ts';

test.each([
  [false, 'no-store'],
  // Another host would have to allow it first.
  [true, undefined],
])('phones are told to keep no reply on the disk (in the browser: %s)', async (isWeb, expected) => {
  const testScenarios = new CustomHeaderRepository(new ReactiveInMemoryStorageProvider(recordingLogger()));
  const platform = new PlatformService();
  // The table's `undefined` means that the header is absent: `withHeaders` leaves out what is
  // given as `undefined`, so a browser request carries no trace of it.
  const { headers } = await new CustomHeaderInterceptor({ platform, testScenarios, isWeb }).onRequest(
    testRequest({}),
  );
  expect(headers['cache-control']).toBe(expected);
});
