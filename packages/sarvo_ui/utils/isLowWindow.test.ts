// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { isLowWindow } from './isLowWindow';

const show = (width: number, height: number) => {
  vi.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(width);
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(height);
};

// The steps share the height that the module remembers between calls, so their order matters.
test('a page that opens while a phone still shows its keyboard is laid out as any other', () => {
  const matchMedia = vi.spyOn(window, 'matchMedia');
  matchMedia.mockReturnValue({ matches: true } as MediaQueryList);
  show(360, 640);
  expect(isLowWindow(400)).toBe(false);
  // Same width and a coarse pointer: the earlier 640 still counts, and is not below 400.
  show(360, 340);
  expect(isLowWindow(400)).toBe(false);
  // A new width drops the remembered height, so 340 counts.
  show(640, 340);
  expect(isLowWindow(400)).toBe(true);
  // Where there is a mouse, the window itself is low.
  matchMedia.mockReturnValue({ matches: false } as MediaQueryList);
  show(640, 800);
  expect(isLowWindow(400)).toBe(false);
  show(640, 340);
  expect(isLowWindow(400)).toBe(true);
});
