import { useEffect, useState } from 'react';
import { doubleTapMilliseconds } from './doubleTap.ts';

/**
 * Whether what is shown came just now. For a moment, taps are still meant for what was
 * there before: the second of a double tap would press what has come, unseen.
 */
export function useIsNew(shown: unknown): boolean {
  const [known, setKnown] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setKnown(shown), doubleTapMilliseconds);
    return () => clearTimeout(timer);
  }, [shown]);
  return shown !== known;
}
