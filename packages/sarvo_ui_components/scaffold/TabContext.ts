import { createContext, useContext, useEffect, useEffectEvent } from 'react';

/**
 * For the pages of the main screen's tabs (not the browser's, which are in `tabTasks`), which lie under its navigation
 * bar: whether theirs is the one in sight.
 */
export const TabContext = createContext<boolean | undefined>(undefined);

/** Whether the navigation bar lies over the lower end of these pages, and not below them. */
export const BarOverTabsContext = createContext(true);

/** Runs whenever the customer comes to the tab in which the calling page stands. */
export function useTabShown(onShown: () => void): void {
  const isShown = useContext(TabContext);
  const tell = useEffectEvent(onShown);
  useEffect(() => {
    if (isShown) tell();
  }, [isShown]);
}
