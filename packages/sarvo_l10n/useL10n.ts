import { useSyncExternalStore } from 'react';
import { Messages } from './Messages.ts';

const subscribe = (onChange: () => void) => {
  const subscription = Messages.changes.subscribe(onChange);
  return () => subscription.unsubscribe();
};

/** A package's texts; the component draws again when they read differently. */
export function useL10n<M>(texts: M): M {
  useSyncExternalStore(subscribe, () => Messages.version);
  return texts;
}
