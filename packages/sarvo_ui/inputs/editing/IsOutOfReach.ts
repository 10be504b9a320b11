import { createContext } from 'react';

/** Something lies over a phone's fields. They keep the focus, and the keyboard with it, and take no typing. */
export const IsOutOfReach = createContext(false);
