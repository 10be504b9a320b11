import { type ReactNode, useEffect, useEffectEvent } from 'react';

interface ActivityDetectorProps {
  readonly onActivity: () => void;
  readonly children: ReactNode;
}

/** Notes every touch, click, key and turn of the wheel, whatever it is for. */
export function ActivityDetector({ onActivity, children }: ActivityDetectorProps) {
  const note = useEffectEvent(onActivity);
  useEffect(() => {
    const listening = new AbortController();
    const options = { capture: true, passive: true, signal: listening.signal };
    for (const type of ['pointerdown', 'keydown', 'wheel']) {
      window.addEventListener(type, () => note(), options);
    }
    return () => listening.abort();
  }, []);
  return children;
}
