import { useEffect, useEffectEvent } from 'react';
import { useEntry } from './useEntry.ts';

/** Does something when the customer leaves the screen by their own Back: analytics hear of it. */
export function useOnTurnedBack(action: () => void): void {
  const { entry } = useEntry();
  const onTurnedBack = useEffectEvent(action);
  useEffect(() => {
    const subscription = entry.turnedBack.subscribe(() => onTurnedBack());
    return () => subscription.unsubscribe();
  }, [entry]);
}
