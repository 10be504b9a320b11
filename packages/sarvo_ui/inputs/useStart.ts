import { useEffectEvent, useLayoutEffect } from 'react';

/** Runs once, when the component and its fields are on screen. */
export function useStart(onStart: () => void): void {
  const start = useEffectEvent(onStart);
  useLayoutEffect(() => start(), []);
}
