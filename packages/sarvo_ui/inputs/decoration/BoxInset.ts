import { createContext } from 'react';

/** How far the text in a field's box stands from its sides: the field itself reaches so much further. */
export const BoxInset = createContext(0);
