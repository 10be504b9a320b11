/*
 * Runs the formatted countdown on a faked clock and reads the text it renders, then checks the
 * formatter by itself. The countdown takes its end from the clock as it mounts, so each of its
 * tests renders first and moves time afterwards.
 */
import { act, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CountdownFormatted } from './CountdownFormatted.tsx';
import { formatterFor } from './formatDuration.ts';

// Starts 400 ms past a full second, so that the rounding to whole seconds has something to cut
// off.
beforeEach(() => vi.useFakeTimers({ now: 1_700_000_000_400 }));
afterEach(() => vi.useRealTimers());

const second = 1000;
/**
 * Without `act`, the text could be read before React has drawn what the interval set.
 */
const tick = (time: number) => act(() => vi.advanceTimersByTime(time));
const countdown = (duration: number, onFinish = vi.fn()) => (
  <CountdownFormatted
    duration={duration}
    onFinish={onFinish}
    builder={(text, isFinished) => `${text}${isFinished ? ' finished' : ''}`}
  />
);

test('counts to the end and tells of it once', () => {
  const onFinish = vi.fn();
  const { container } = render(countdown(3 * second, onFinish));
  const shown = [container.textContent];
  for (let seconds = 0; seconds < 5; seconds++) {
    tick(second);
    shown.push(container.textContent);
  }
  expect(shown).toEqual(['03', '02', '01', '00 finished', '00 finished', '00 finished']);
  expect(onFinish).toHaveBeenCalledOnce();
});

test('shows the time really left after the app was away', () => {
  const { container } = render(countdown(90 * second));
  // This moves the clock but fires no timer; the tick adds its own second, and 90 - 60 - 1 leaves
  // 29.
  vi.setSystemTime(Date.now() + 60 * second);
  tick(second);
  expect(container.textContent).toBe('00:29');
});

test('without time it is finished at once and tells of it at the first tick', () => {
  const onFinish = vi.fn();
  const { container } = render(countdown(-5 * second, onFinish));
  expect([container.textContent, onFinish.mock.calls.length]).toEqual(['00 finished', 0]);
  tick(second);
  expect(onFinish).toHaveBeenCalledOnce();
});

// The whole duration picks the form, not what is left: 59 seconds out of 90 keep their minutes.
test.each([
  [45, 45, '45'],
  [90, 59, '00:59'],
  [7200, 7199, '01:59:59'],
  [360_000, 360_000, '100:00:00'],
])('of %i seconds, %i are written %s', (whole, left, text) =>
  expect(formatterFor(whole * second)(left * second)).toBe(text),
);
