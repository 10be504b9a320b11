import { useState } from 'react';
import { useLifecycle } from 'sarvo_shared';
import { useIsCovered } from './useIsCovered.ts';

/** Whether the customer sees the calling screen: the camera runs only then, and again after each return. */
export function useIsInFront(): boolean {
  const isCovered = useIsCovered();
  const [isAppInFront, setIsAppInFront] = useState(true);
  useLifecycle({ onPaused: () => setIsAppInFront(false), onResumed: () => setIsAppInFront(true) });
  return isAppInFront && !isCovered;
}
