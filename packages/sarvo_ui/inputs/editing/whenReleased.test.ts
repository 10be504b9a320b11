// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { whenReleased } from './whenReleased.ts';

const mouse = (type: string) => dispatchEvent(new Event(type));

test('a field that takes the focus under a pressed button waits for it, and one that a tap has opened does not', () => {
  const run = vi.fn();
  mouse('mousedown');
  whenReleased(run);
  expect(run).not.toHaveBeenCalled();
  mouse('mouseup');
  expect(run).toHaveBeenCalledOnce();
  whenReleased(run);
  expect(run).toHaveBeenCalledTimes(2);
});
