import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { useColorTheme } from './ColorTheme.tsx';
import { getDarkThemeData, getDefaultThemeData, type PlatformThemeData } from './PlatformThemeData.ts';
import { useTextStyleTheme } from './TextStyleTheme.tsx';

const PlatformContext = createContext<PlatformThemeData | null>(null);

interface PlatformThemeProps {
  readonly isDark: boolean;
  readonly children: ReactNode;
}

/** Draws what is inside in the light or the dark theme, made of the colours and text styles above it. */
export function PlatformTheme({ isDark, children }: PlatformThemeProps) {
  const colors = useColorTheme();
  const texts = useTextStyleTheme();
  const data = useMemo(
    () => (isDark ? getDarkThemeData : getDefaultThemeData)(colors, texts),
    [isDark, colors, texts],
  );
  return <PlatformContext.Provider value={data}>{children}</PlatformContext.Provider>;
}

/** The theme of the nearest `PlatformTheme`, or the light one. */
export function usePlatformTheme(): PlatformThemeData {
  const colors = useColorTheme();
  const texts = useTextStyleTheme();
  return useContext(PlatformContext) ?? getDefaultThemeData(colors, texts);
}
