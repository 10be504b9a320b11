import { createContext } from 'react';

/** How tests find the app bar of the screen, unless it has a key of its own. */
export const AppBarKeyContext = createContext<string | undefined>(undefined);
