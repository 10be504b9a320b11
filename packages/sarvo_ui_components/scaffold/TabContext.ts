import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { useIsOnTop } from 'sarvo_core';

/**
 * For the pages of the main screen's tabs (not the browser's, which are in `tabTasks`), which lie under its navigation
 * bar: whether theirs is the one in sight.
 */
export const TabContext = createContext<boolean | undefined>(undefined);

/** Whether the navigation bar lies over the lower end of these pages, and not below them. */
export const BarOverTabsContext = createContext(true);

/** Whether the customer sees the calling page: no other lies above it, and its tab is the one in sight. */
export function useIsInFront(): boolean {
  const isTabShown = useContext(TabContext) ?? true;
  return useIsOnTop() && isTabShown;
}

/** Runs whenever the customer comes to the tab in which the calling page stands. */
export function useTabShown(onShown: () => void): void {
  const isShown = useContext(TabContext);
  const tell = useEffectEvent(onShown);
  useEffect(() => {
    if (isShown) tell();
  }, [isShown]);
}
