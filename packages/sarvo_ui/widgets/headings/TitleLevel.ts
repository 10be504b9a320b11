import { createContext } from 'react';

/** The rank of the heading over a page's content: the second, where the page has its title in a bar. */
export const TitleLevel = createContext<1 | 2>(1);
