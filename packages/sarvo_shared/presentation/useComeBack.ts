import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsOnTop } from 'sarvo_core';
import { useLifecycle } from './lifecycle.ts';

/** Tells when the customer sees the page again: back in the app, past the lock screen, or from a page above. */
export function useComeBack(onBack: () => void): void {
  const isOnTop = useIsOnTop();
  const wasOnTop = useRef(isOnTop);
  const tell = useEffectEvent(onBack);
  useEffect(() => {
    if (isOnTop && !wasOnTop.current) tell();
    wasOnTop.current = isOnTop;
  }, [isOnTop]);
  useLifecycle({ onResumed: () => isOnTop && onBack() });
}
