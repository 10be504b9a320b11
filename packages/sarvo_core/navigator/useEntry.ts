import { createContext, useContext, useEffect, useEffectEvent, useMemo } from 'react';
import type { NavigatorEntry } from './NavigatorEntry.ts';
import type { SarvoNavigator } from './SarvoNavigator.ts';

export const EntryContext = createContext<{
  readonly navigator: SarvoNavigator;
  readonly entry: NavigatorEntry;
} | null>(null);

export interface EntryHandle {
  readonly entry: NavigatorEntry;
  /** Closes this screen or dialog, also when another stands above it. */
  close(result?: unknown): void;
  /** Undoes something when this screen or dialog leaves, however it leaves. */
  lease(release: () => void): () => void;
}

/** The calling screen's or dialog's own place on the stack. */
export function useEntry(): EntryHandle {
  const context = useContext(EntryContext);
  if (context === null) throw new Error('useEntry is for screens and dialogs that the navigator shows');
  const { navigator, entry } = context;
  return useMemo(
    () => ({
      entry,
      close: (result?: unknown) => void navigator.stack.pop(entry, result),
      lease: (release: () => void) => entry.lease(release),
    }),
    [navigator, entry],
  );
}

/** For a page to which the customer came by what they proved or chose on others, such as a registration's. */
export function useStepOfWay(): void {
  const { entry } = useEntry();
  useEffect(() => {
    entry.isStep = true;
  }, [entry]);
}

/** Asked before the customer's own Back closes the screen; answering `false` keeps it. */
export function useBackGuard(mayLeave: () => boolean): void {
  const context = useContext(EntryContext);
  const ask = useEffectEvent(mayLeave);
  useEffect(() => {
    if (context === null) return;
    const { entry, navigator } = context;
    const release = entry.guard(() => ask());
    navigator.stack.touch();
    return () => {
      release();
      navigator.stack.touch();
    };
  }, [context]);
}
