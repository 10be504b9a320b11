/*
 * Watches a block with the browser's `IntersectionObserver` and passes the visible share to
 * `followSight`, which decides when `onVisible` or `onHidden` is due.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { followSight } from './followSight.ts';
import type { TiroVisibilityDetectorProps } from './TiroVisibilityDetectorProps.ts';

/**
 * The shares 0, 0.1 and so on up to 1: the browser reports when one is crossed, not on each
 * scrolled pixel.
 */
const tenths = Array.from({ length: 11 }, (_, index) => index / 10);

/** Tells whether the customer sees its content. */
export function TiroVisibilityDetector({
  children,
  whole,
  onVisible,
  onHidden,
}: TiroVisibilityDetectorProps) {
  const area = useRef<HTMLDivElement>(null);
  // Reaches the callbacks of the latest render, so new ones do not restart the observer.
  const tell = useEffectEvent((sight: 'visible' | 'hidden') =>
    (sight === 'visible' ? onVisible : onHidden)?.(),
  );
  useEffect(() => {
    if (area.current === null) return;
    const look = followSight((sight) => tell(sight), whole);
    const observer = new IntersectionObserver(([entry]) => look(entry?.intersectionRatio ?? 0), {
      threshold: tenths,
    });
    observer.observe(area.current);
    return () => observer.disconnect();
  }, [whole]);
  return (
    <div ref={area} style={asView}>
      {children}
    </div>
  );
}

/** In a plain block, a button is no wider than its text. */
const asView = { display: 'flex', flexDirection: 'column' } as const;
