import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

/** The finger goes twice as far as what it pulls. */
const resistance = 0.5;
const farEnough = 64;
const farthest = 96;

/** How far a finger pulls content down that already stands at its top. Let go far enough, it refreshes. */
export function usePull(area: RefObject<HTMLElement | null>, enabled: boolean, refresh: () => void): number {
  const [pulled, setPulled] = useState(0);
  const release = useEffectEvent(refresh);
  useEffect(() => {
    const element = area.current;
    if (element === null || !enabled) return;
    let start: { readonly x: number; readonly y: number } | undefined;
    let distance = 0;
    const pull = (next: number) => {
      distance = next;
      setPulled(next);
    };
    const onStart = ({ target, touches }: TouchEvent) => {
      const finger = touches.length === 1 ? touches[0] : undefined;
      start = finger && isPullable(target) ? { x: finger.clientX, y: finger.clientY } : undefined;
    };
    const onMove = (event: TouchEvent) => {
      const finger = event.touches[0];
      if (start === undefined || finger === undefined) return;
      const down = finger.clientY - start.y;
      const way = down * resistance;
      if (distance === 0 && down <= Math.abs(finger.clientX - start.x)) {
        // Begun upwards, it is scrolling; begun sideways, it moves a slider or a row of cards.
        start = undefined;
        return;
      }
      event.preventDefault();
      pull(Math.max(0, Math.min(farthest, way)));
    };
    const onEnd = () => {
      if (distance >= farEnough) release();
      start = undefined;
      pull(0);
    };
    const onCancel = () => {
      start = undefined;
      pull(0);
    };
    element.addEventListener('touchstart', onStart, { passive: true });
    element.addEventListener('touchmove', onMove, { passive: false });
    element.addEventListener('touchend', onEnd);
    element.addEventListener('touchcancel', onCancel);
    return () => {
      element.removeEventListener('touchstart', onStart);
      element.removeEventListener('touchmove', onMove);
      element.removeEventListener('touchend', onEnd);
      element.removeEventListener('touchcancel', onCancel);
    };
  }, [area, enabled]);
  return pulled;
}

/**
 * At the top of all that scrolls, a page around it whose bar has left included, and not on a knob or a pad, which keep
 * the finger to themselves.
 */
function isPullable(target: EventTarget | null): boolean {
  let element = target instanceof Element ? target : null;
  while (element !== null) {
    if (element.scrollTop > 0 || getComputedStyle(element).touchAction === 'none') return false;
    element = element.parentElement;
  }
  return true;
}
