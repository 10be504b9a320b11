import { createContext } from 'react';

/** Takes whether the page's bar shows a title. */
export const BarTitleContext = createContext<(isShown: boolean) => void>(() => {});
