/*
 * Passes text styles down the tree by React context.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { getDefaultTextStyleThemeData, type TextStyleThemeData } from './TextStyleThemeData.ts';

/**
 * Null tells that no provider stands above. The hook then builds the default styles without a
 * language code, which gives Lexend; Hindi needs a provider with its own styles.
 */
const TextStyleContext = createContext<TextStyleThemeData | null>(null);

interface TextStyleThemeProps {
  readonly data: TextStyleThemeData;
  readonly children: ReactNode;
}

export function TextStyleTheme({ data, children }: TextStyleThemeProps) {
  return <TextStyleContext.Provider value={data}>{children}</TextStyleContext.Provider>;
}

/** The text styles of the nearest `TextStyleTheme`, or the default ones. */
export function useTextStyleTheme(): TextStyleThemeData {
  return useContext(TextStyleContext) ?? getDefaultTextStyleThemeData();
}
