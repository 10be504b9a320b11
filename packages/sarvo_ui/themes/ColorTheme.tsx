/*
 * Passes one set of colours down the tree by React context, with the default set where no provider
 * stands above.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type ColorThemeData, getDefaultColorThemeData } from './ColorThemeData.ts';

/**
 * Built once, so that memos depending on the colours see the same object at each render.
 */
const fallback = getDefaultColorThemeData();
const ColorContext = createContext<ColorThemeData>(fallback);

interface ColorThemeProps {
  readonly data: ColorThemeData;
  readonly children: ReactNode;
}

export function ColorTheme({ data, children }: ColorThemeProps) {
  return <ColorContext.Provider value={data}>{children}</ColorContext.Provider>;
}

/** The colours of the nearest `ColorTheme`, or the default ones. */
export function useColorTheme(): ColorThemeData {
  return useContext(ColorContext);
}
