import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useHasPassed } from './useHasPassed.ts';

test('each wait is given its time, also when it follows another one', () => {
  vi.useFakeTimers();
  const { result, rerender } = renderHook(({ id }) => useHasPassed(15, id), { initialProps: { id: 'one' } });
  expect(result.current).toBe(false);
  act(() => void vi.advanceTimersByTime(15_000));
  expect(result.current).toBe(true);
  rerender({ id: 'next' });
  expect(result.current).toBe(false);
  act(() => void vi.advanceTimersByTime(15_000));
  expect(result.current).toBe(true);
  vi.useRealTimers();
});
