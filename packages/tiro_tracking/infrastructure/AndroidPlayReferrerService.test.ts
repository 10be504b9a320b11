/*
 * Checks that the install referrer is read and passed on at a first start only, and that a failed
 * read is logged, not thrown. Each start builds a new service, while the flag and the list carry
 * over.
 */
import { ok } from 'neverthrow';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { AndroidPlayReferrerService } from './AndroidPlayReferrerService.ts';

test('the install referrer is read at the first start only, and may fail', async () => {
  const logger = recordingLogger();
  let isFirst = true;
  const told: unknown[] = [];
  const start = (readReferrer: () => Promise<{ referrerUrl: string }>) =>
    new AndroidPlayReferrerService({
      appState: {
        isFirstStart: async () => ok(isFirst),
        setAndroidInstallReferrer: async (referrer) => void told.push(referrer),
      },
      logger,
      tracking: { trackInstallReferrer: async (referrer) => void told.push(referrer) },
      readReferrer,
    }).init();
  await start(async () => {
    throw new Error('no store');
  });
  expect(logger.lines).toEqual([expect.stringContaining('Failed to get referrer details')]);
  await start(async () => ({ referrerUrl: 'utm_source=fb' }));
  isFirst = false;
  await start(async () => ({ referrerUrl: 'utm_source=other' }));
  // Two entries from one start: the bare URL for tracking, then the whole object for the app
  // state.
  expect(told).toEqual(['utm_source=fb', { referrerUrl: 'utm_source=fb' }]);
});
