import { useState } from 'react';

const doubleTapMilliseconds = 400;

/** A tap beside what has just opened is the second of a double tap, and does not close it. */
export function useBackdropTap(close: () => void): () => void {
  const [openedAt] = useState(() => performance.now());
  return () => {
    if (performance.now() - openedAt > doubleTapMilliseconds) close();
  };
}
