import { useContext } from 'react';
import { useLatest } from 'sarvo_bloc';
import { EntryContext } from './useEntry.ts';

/** Whether no other page stands above the calling screen. Dialogs and sheets don't count. */
export function useIsOnTop(): boolean {
  const context = useContext(EntryContext);
  const stack = context?.navigator.stack;
  return useLatest(stack?.changes, () => stack?.page === context?.entry);
}
