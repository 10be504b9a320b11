// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { whenReleased } from './whenReleased.ts';

const mouse = (type: string) => dispatchEvent(new Event(type));

test('a field that a press takes the focus from hears of it after the click, unless it has it again', () => {
  vi.useFakeTimers();
  const [run, runAgain] = [vi.fn(), vi.fn()];
  // The fake timers stand still, so the press counts as going on until `mouseup` ends it.
  mouse('mousedown');
  whenReleased(run, () => true);
  whenReleased(runAgain, () => false);
  mouse('mouseup');
  mouse('click');
  // `mouseup` has only set a timer by now, which leaves the click its turn first.
  expect(run).not.toHaveBeenCalled();
  vi.runAllTimers();
  vi.useRealTimers();
  expect(run).toHaveBeenCalledOnce();
  expect(runAgain).not.toHaveBeenCalled();
});

test('what a tap opens takes the focus at once', () => {
  const run = vi.fn();
  mouse('mousedown');
  mouse('mouseup');
  // `mouseup` has already ended the press, so `run` is called directly, without a timer.
  whenReleased(run, () => true);
  expect(run).toHaveBeenCalledOnce();
});
