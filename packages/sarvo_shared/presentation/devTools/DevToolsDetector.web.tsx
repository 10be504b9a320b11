/*
 * Feeds touch and mouse events from the whole document into the handlers of useTopSwipe. The
 * document listeners are added once, after mounting, and effect events let them reach the handlers
 * of the latest render. The children are returned as they are, with no element around them.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useTopSwipe } from './useTopSwipe.ts';

type Contact = MouseEvent | TouchEvent;

/**
 * With no finger left in touches the first entry is undefined, which begin and move check for.
 */
const pointOf = (event: Contact) => ('touches' in event ? event.touches[0] : event);

/** Watches finger and mouse on their way through the whole app; whatever they meet below still gets them. */
export function DevToolsDetector({ children }: { readonly children: ReactNode }) {
  const swipe = useTopSwipe();
  const begin = useEffectEvent((event: Contact) => {
    const point = pointOf(event);
    if (point) swipe.begin(point.clientX, point.clientY);
  });
  const move = useEffectEvent((event: Contact) => {
    const point = pointOf(event);
    if (point) swipe.move(point.clientX);
  });
  const end = useEffectEvent(() => swipe.end());
  useEffect(() => {
    const watching = new AbortController();
    // Capturing hears an event before a handler below can stop it; passive listeners cannot hold
    // up scrolling. The shared signal lets one abort remove the listeners together.
    const options = { capture: true, passive: true, signal: watching.signal };
    for (const type of ['touchstart', 'mousedown'] as const)
      document.addEventListener(type, (event) => begin(event), options);
    for (const type of ['touchmove', 'mousemove'] as const)
      document.addEventListener(type, (event) => move(event), options);
    for (const type of ['touchend', 'mouseup'] as const)
      document.addEventListener(type, () => end(), options);
    return () => watching.abort();
  }, []);
  return children;
}
