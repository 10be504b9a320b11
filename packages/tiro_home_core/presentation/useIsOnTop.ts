import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { useEntry, useNavigator } from 'sarvo_core';

/** Whether no other page stands above the calling screen. Dialogs and sheets don't count. */
export function useIsOnTop(): boolean {
  const { entry } = useEntry();
  const { stack } = useNavigator();
  const subscribe = (onChange: () => void) => {
    const subscription = stack.changes.subscribe(onChange);
    return () => subscription.unsubscribe();
  };
  return useSyncExternalStore(subscribe, () => stack.page === entry);
}

/** Tells when a page above the calling screen was closed. */
export function useReturn(isOnTop: boolean, onReturn: () => void): void {
  const wasOnTop = useRef(isOnTop);
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    if (isOnTop && !wasOnTop.current) tell();
    wasOnTop.current = isOnTop;
  }, [isOnTop]);
}
