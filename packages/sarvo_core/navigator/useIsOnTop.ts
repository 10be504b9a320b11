import { useContext } from 'react';
import { useLatest } from 'sarvo_bloc';
import { EntryContext } from './useEntry.ts';

/** Whether no other page stands above the calling screen or dialog. Dialogs and sheets don't count. */
export function useIsOnTop(): boolean {
  const context = useContext(EntryContext);
  return useLatest(context?.navigator.stack.changes, () => {
    if (context === null) return true;
    const { entries } = context.navigator.stack;
    return !entries.slice(entries.indexOf(context.entry) + 1).some(({ isPage }) => isPage);
  });
}
