/*
 * A face finder whose preparation never ends must not hold up the camera: after 3000 faked
 * milliseconds, the longest wait, prepare answers true.
 */
import type { SarvoNavigator } from 'sarvo_core';
import { expect, test, vi } from 'vitest';
import { OwnCamera } from './OwnCamera.ts';

test('on a slow network, the camera opens before it can find faces', async () => {
  vi.useFakeTimers();
  const faces = { prepare: () => new Promise<never>(() => {}) };
  const isReady = new OwnCamera({} as SarvoNavigator, faces).prepare();
  await vi.advanceTimersByTimeAsync(3000);
  expect(await isReady).toBe(true);
});
