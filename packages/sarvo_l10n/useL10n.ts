import { useSyncExternalStore } from 'react';
import { Messages } from './Messages.ts';

/** A package's texts; the component draws again when they read differently. */
export function useL10n<M>(texts: M): M {
  useSyncExternalStore(Messages.subscribe, () => Messages.version);
  return texts;
}
