import { useEffect, useState } from 'react';
import { doubleTapMilliseconds } from './doubleTap.ts';
import { lastTap } from './lastTap.ts';

/**
 * Whether the tap that brought what is shown may still be followed by the second of a double one, which would press it
 * unseen. What took longer to come can be tapped at once.
 */
export function useIsNew(shown: unknown): boolean {
  const [known, setKnown] = useState<unknown>();
  useEffect(() => {
    const rest = lastTap().timeStamp + doubleTapMilliseconds - performance.now();
    const timer = setTimeout(() => setKnown(shown), rest);
    return () => clearTimeout(timer);
  }, [shown]);
  return shown !== known;
}
