/*
 * Draws a dashed outline around its children and, a small gap further in, a filled box with the
 * same rounding.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { radius, spacing } from '../themes/layout.ts';

/** A grey tile that waits for a photo. */
export function DashedContainer({ children }: { readonly children: ReactNode }) {
  const { grey4, backgroundGreyDark } = useColorTheme();
  // `as const` keeps 'dashed' as a literal; as a plain string it would not fit the style type of
  // `View`.
  const outline = {
    padding: spacing.xs,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: grey4,
    borderRadius: radius.m,
  } as const;
  return (
    <View style={outline}>
      <View style={{ borderRadius: radius.m, backgroundColor: backgroundGreyDark }}>{children}</View>
    </View>
  );
}
