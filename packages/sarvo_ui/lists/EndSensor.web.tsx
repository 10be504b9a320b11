import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';
import type { EndSensorProps } from './EndSensorProps.ts';

/** Stands at the end of a list and reaches back over it, so that it comes into sight before the end does. */
export function EndSensor({ isHorizontal, onNear }: EndSensorProps) {
  const sensor = useRef<HTMLDivElement>(null);
  const tell = useEffectEvent(onNear);
  useEffect(() => {
    if (sensor.current === null) return;
    const observer = new IntersectionObserver((entries) => {
      if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
      observer.disconnect();
      tell();
    });
    observer.observe(sensor.current);
    return () => observer.disconnect();
  }, []);
  return (
    <div style={placeStyle}>
      <div ref={sensor} style={isHorizontal ? beside : above} />
    </div>
  );
}

const placeStyle: CSSProperties = { position: 'relative' };
const reach: CSSProperties = { position: 'absolute', bottom: 0, right: 0, pointerEvents: 'none' };
const above: CSSProperties = { ...reach, left: 0, height: '100vh' };
const beside: CSSProperties = { ...reach, top: 0, width: '100vw' };
