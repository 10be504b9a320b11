import { useContext, useSyncExternalStore } from 'react';
import { EntryContext } from './useEntry.ts';

/** Whether no other page stands above the calling screen. Dialogs and sheets don't count. */
export function useIsOnTop(): boolean {
  const context = useContext(EntryContext);
  const stack = context?.navigator.stack;
  const subscribe = (onChange: () => void) => {
    const subscription = stack?.changes.subscribe(onChange);
    return () => subscription?.unsubscribe();
  };
  return useSyncExternalStore(subscribe, () => stack?.page === context?.entry);
}
