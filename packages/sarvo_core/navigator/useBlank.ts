import { useContext, useEffect } from 'react';
import { EntryContext } from './useEntry.ts';

/** While a page has nothing to show of what it is for, the customer has not read it. */
export function useBlank(isBlank: boolean): void {
  const place = useContext(EntryContext);
  useEffect(() => {
    if (!place || !isBlank) return;
    const { entry, navigator } = place;
    const set = (value: boolean) => {
      entry.isBlank = value;
      navigator.stack.touch();
    };
    set(true);
    return () => set(false);
  }, [place, isBlank]);
}
