import { useContext, useLayoutEffect } from 'react';
import { EntryContext } from './useEntry.ts';

/** In browsers, the screen's frame keeps the second tap of a double one out of what has come, and no other tap. */
export function useIsNew(shown: unknown): boolean {
  const entry = useContext(EntryContext)?.entry;
  useLayoutEffect(() => entry?.renewed.next(), [entry, shown]);
  return false;
}
