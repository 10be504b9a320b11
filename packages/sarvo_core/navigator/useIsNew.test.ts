// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { noteTap } from './lastTap.ts';
import { useIsNew } from './useIsNew';

test('a step that took a while can be tapped at once, one that came with a tap not by the second of a double one', async () => {
  vi.useFakeTimers();
  const { result, rerender } = renderHook((step) => useIsNew(step), { initialProps: 1 });
  // The hook's timer sets state, so time passes inside `act`, and React has rendered again before
  // `result.current` is read.
  const wait = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
  const tap = () => noteTap({ timeStamp: performance.now(), clientX: 0, clientY: 0 });
  tap();
  await wait(1000);
  rerender(2);
  await wait(10);
  expect(result.current).toBe(false);

  tap();
  rerender(3);
  await wait(300);
  expect(result.current).toBe(true);
  // Together with the 300 before, this makes 400, just `doubleTapMilliseconds` since step 3 came:
  // its timer fires and step 3 becomes the known one.
  await wait(100);
  expect(result.current).toBe(false);
});
