import { useContext, useLayoutEffect } from 'react';
import { EntryContext } from './useEntry.ts';

/** Whenever something else is shown on the same screen, browsers keep the second tap of a double one out of it. */
export function useRenewal(shown: unknown): void {
  const entry = useContext(EntryContext)?.entry;
  useLayoutEffect(() => entry?.renewed.next(), [entry, shown]);
}
