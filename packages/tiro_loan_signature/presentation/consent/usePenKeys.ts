import { useRef } from 'react';
import type { LayoutRectangle, ViewProps } from 'react-native';
import type { InkPoint } from '../../domain/consent/strokeShape.ts';

const directions: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};
const step = 8;
/** Milliseconds that a hand takes for a step: keys repeat so slowly that the line would be very thick. */
const pace = 8;

interface PenKeys {
  readonly size: LayoutRectangle | undefined;
  readonly isBlank: boolean;
  readonly onMoved: (point: InkPoint) => void;
  readonly onLifted: () => void;
}

/** Moves the pen by the arrow keys, askew while two are held. A new line begins where the last one ended. */
export function usePenKeys({ size, isBlank, onMoved, onLifted }: PenKeys) {
  const held = useRef(new Set<string>());
  const pen = useRef<InkPoint>(undefined);
  const lift = () => {
    if (held.current.size > 0) onLifted();
    held.current.clear();
  };
  const onKeyDown: ViewProps['onKeyDown'] = (event) => {
    const { key, altKey, ctrlKey, metaKey } = event.nativeEvent;
    if (size === undefined || !(key in directions) || altKey || ctrlKey || metaKey) return;
    event.preventDefault();
    const isDown = held.current.size > 0;
    const begin = { x: size.width / 4, y: size.height / 2, time: 0 };
    const from = isBlank && !isDown ? begin : (pen.current ?? begin);
    if (!isDown) onMoved(from);
    held.current.add(key);
    const way = [...held.current].map((each) => directions[each] ?? [0, 0]);
    const within = (value: number, end: number) => Math.min(Math.max(value, step), end - step);
    pen.current = {
      x: within(from.x + step * way.reduce((sum, [x]) => sum + x, 0), size.width),
      y: within(from.y + step * way.reduce((sum, [, y]) => sum + y, 0), size.height),
      time: from.time + pace,
    };
    onMoved(pen.current);
  };
  const onKeyUp: ViewProps['onKeyUp'] = ({ nativeEvent: { key } }) => {
    if (held.current.size === 1 && held.current.has(key)) lift();
    held.current.delete(key);
  };
  return { onKeyDown, onKeyUp, onBlur: lift };
}
