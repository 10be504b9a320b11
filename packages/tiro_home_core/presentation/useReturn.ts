import { useEffect, useEffectEvent, useRef } from 'react';

/** Tells when a page above the calling screen was closed. */
export function useReturn(isOnTop: boolean, onReturn: () => void): void {
  const wasOnTop = useRef(isOnTop);
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    if (isOnTop && !wasOnTop.current) tell();
    wasOnTop.current = isOnTop;
  }, [isOnTop]);
}
