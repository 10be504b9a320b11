/*
 * Checks that firstTaps answers true for an unknown message even when storage refuses to remember
 * it.
 */
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { firstTaps } from './firstTaps.ts';

test('on a device that is full, a tapped message opens all the same', async () => {
  const storage = { get: async () => null, insert: () => Promise.reject(new Error('full')) };
  expect(await firstTaps(storage, recordingLogger())('1')).toBe(true);
});
