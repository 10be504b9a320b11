import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { isLowWindow } from './isLowWindow';

/**
 * Whether nothing may stay in place while the rest scrolls: bars take half of the lowest window that has them. Asked
 * as the page opens and when its width changes, as it does when it is enlarged or turned: a keyboard that comes and
 * goes rearranges nothing.
 */
export function useIsLowWindow(lowest = 400): boolean {
  const { width } = useWindowDimensions();
  const [asked, setAsked] = useState(() => ({ width, isLow: isLowWindow(lowest) }));
  if (asked.width === width) return asked.isLow;
  const now = { width, isLow: isLowWindow(lowest) };
  setAsked(now);
  return now.isLow;
}
