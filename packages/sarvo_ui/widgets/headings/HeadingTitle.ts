import { createContext } from 'react';

/** The heading that a button stands in: "show all" alone does not say of what. */
export const HeadingTitle = createContext<string | undefined>(undefined);
