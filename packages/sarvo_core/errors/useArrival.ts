import { useEffect, useEffectEvent } from 'react';
import { LateCode } from './isMissingCode.ts';

/** Who waits on for code that is late need not ask for it again. */
export function useArrival(error: unknown, onArrived: () => void): void {
  const goOn = useEffectEvent(onArrived);
  useEffect(() => {
    if (!(error instanceof LateCode)) return;
    let isThere = true;
    error.arrival.then(
      () => isThere && goOn(),
      () => {},
    );
    return () => {
      isThere = false;
    };
  }, [error]);
}
