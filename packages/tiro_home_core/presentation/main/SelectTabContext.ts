import { createContext } from 'react';
import type { Tab } from './BottomMenuItems.ts';

/** Shows another tab of the main screen, for what stands on one of them. */
export const SelectTabContext = createContext<(tab: Tab) => void>(() => {});
