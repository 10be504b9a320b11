import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { filter, fromEvent, interval, merge, NEVER, switchMap } from 'rxjs';

interface ActivityDetectorProps {
  readonly onActivity: () => void;
  readonly children: ReactNode;
}

/** Notes every touch, click, key and turn of the wheel, whatever it is for. */
export function ActivityDetector({ onActivity, children }: ActivityDetectorProps) {
  const note = useEffectEvent(onActivity);
  useEffect(() => {
    const options = { capture: true, passive: true };
    const here = ['pointerdown', 'keydown', 'wheel'].map((type) => fromEvent(window, type, options));
    const noted = merge(...here, activityInFrames()).subscribe(() => note());
    return () => noted.unsubscribe();
  }, []);
  return children;
}

/** In seconds. So long counts who writes in a frame where the browser tells nothing of it. */
const longestInFrame = 10 * 60;

/**
 * Frames of others, such as the chat, tell nothing of keys and clicks. But for some seconds after each, browsers let
 * the whole page do what only people may start. Firefox says so from 120 on.
 */
function activityInFrames() {
  return merge(fromEvent(window, 'blur'), fromEvent(window, 'focus')).pipe(
    switchMap(({ type }) => (type === 'blur' ? interval(1000) : NEVER)),
    filter(
      (seconds) =>
        document.visibilityState === 'visible' &&
        (navigator.userActivation?.isActive ?? (seconds < longestInFrame && isInFrame())),
    ),
  );
}

const isInFrame = () => document.hasFocus() && document.activeElement instanceof HTMLIFrameElement;
