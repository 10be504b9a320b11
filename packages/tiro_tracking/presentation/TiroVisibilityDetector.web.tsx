import { useEffect, useEffectEvent, useRef } from 'react';
import type { TiroVisibilityDetectorProps } from './TiroVisibilityDetectorProps.ts';

/** Tells each time that all of its content has come into sight. */
export function TiroVisibilityDetector({ children, onVisible }: TiroVisibilityDetectorProps) {
  const area = useRef<HTMLDivElement>(null);
  const tell = useEffectEvent(onVisible);
  useEffect(() => {
    if (area.current === null) return;
    const look = ([entry]: IntersectionObserverEntry[]) => {
      if (entry?.intersectionRatio === 1) tell();
    };
    const observer = new IntersectionObserver(look, { threshold: 1 });
    observer.observe(area.current);
    return () => observer.disconnect();
  }, []);
  return <div ref={area}>{children}</div>;
}
