/*
 * Checks that a failed write does not reach the caller: insertAll is made to reject, setCountOf
 * must still resolve, and countOf then answers 0 because no flow was stored beside the count.
 */
import { type KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { CaptureAttempts } from './CaptureAttempts.ts';

test('a full device keeps nobody from going on', async () => {
  const logger = recordingLogger();
  const storage: KubStorageProvider = new ReactiveInMemoryStorageProvider(logger);
  vi.spyOn(storage, 'insertAll').mockRejectedValue(new Error('The device is full'));
  const attempts = new CaptureAttempts(storage, 'Selfie', logger);
  await attempts.setCountOf('loan', 1);
  expect(await attempts.countOf('loan')).toBe(0);
});
