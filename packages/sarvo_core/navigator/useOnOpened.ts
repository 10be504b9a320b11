import { useEffect, useEffectEvent } from 'react';

/** Does something once, as the screen opens: analytics hear of it, a search begins. */
export function useOnOpened(action: () => unknown): void {
  const onOpened = useEffectEvent(() => void action());
  useEffect(() => onOpened(), []);
}
