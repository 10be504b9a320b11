import { useEffect, useEffectEvent } from 'react';

/**
 * Does something once, as the screen opens: analytics hear of it, a search begins.
 * What takes long can ask whether the screen `isThere` still.
 */
export function useOnOpened(action: (isThere: () => boolean) => unknown): void {
  const onOpened = useEffectEvent((isThere: () => boolean) => void action(isThere));
  useEffect(() => {
    let isOpen = true;
    onOpened(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, []);
}
