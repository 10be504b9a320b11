import { useSyncExternalStore } from 'react';
import { useEntry, useNavigator } from 'sarvo_core';

/** Whether another page lies over the calling screen: the camera must not run where nobody sees what it sees. */
export function useIsCovered(): boolean {
  const { stack } = useNavigator();
  const { entry } = useEntry();
  return useSyncExternalStore(
    (onChange) => {
      const subscription = stack.changes.subscribe(onChange);
      return () => subscription.unsubscribe();
    },
    () => stack.entries.slice(stack.entries.indexOf(entry) + 1).some((above) => above.isPage),
  );
}
