/*
 * Drives the pen hook with key events on a bare view and gathers its points in one list per line,
 * so that start, slanting step and lift can be read off the numbers.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { usePenKeys } from './usePenKeys.ts';

test('whoever has only a keyboard signs with it, each line from where the last one ended', () => {
  const lines: string[][] = [[]];
  function Pad() {
    const keys = usePenKeys({
      size: { x: 0, y: 0, width: 400, height: 200 },
      isBlank: lines.length === 1,
      onMoved: ({ x, y }) => lines.at(-1)?.push(`${x} ${y}`),
      onLifted: () => lines.push([]),
    });
    return <View testID="pad" {...keys} />;
  }
  const { rerender } = render(<Pad />);
  const pad = screen.getByTestId('pad');
  for (const key of ['ArrowRight', 'ArrowDown']) fireEvent.keyDown(pad, { key });
  for (const key of ['ArrowRight', 'ArrowDown']) fireEvent.keyUp(pad, { key });
  // The hook uses isBlank from the latest render: without this one, the second line would start at
  // 100 100 again, not at 116 108.
  rerender(<Pad />);
  fireEvent.keyDown(pad, { key: 'ArrowUp' });
  fireEvent.blur(pad);
  // The browser's own way back.
  fireEvent.keyDown(pad, { key: 'ArrowLeft', altKey: true });
  expect(lines).toEqual([['100 100', '108 100', '116 108'], ['116 108', '116 100'], []]);
});
