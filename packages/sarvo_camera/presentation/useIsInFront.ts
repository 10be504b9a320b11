import { useState } from 'react';
import { useIsOnTop } from 'sarvo_core';
import { useLifecycle } from 'sarvo_shared';

/** Whether the customer sees the calling screen: the camera runs only then, and again after each return. */
export function useIsInFront(): boolean {
  const isOnTop = useIsOnTop();
  const [isAppInFront, setIsAppInFront] = useState(true);
  useLifecycle({ onPaused: () => setIsAppInFront(false), onResumed: () => setIsAppInFront(true) });
  return isAppInFront && isOnTop;
}
