/*
 * Wraps its children in a view whose `boxShadow` is built from a colour, an opacity, a blur and an
 * offset. `style` is applied after the shadow, so a `boxShadow` in it would win.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { type Color, withOpacity } from '../../themes/colors.ts';

interface SarvoElevationProps {
  readonly shadowColor?: Color;
  readonly shadowOpacity?: number;
  readonly blurRadius?: number;
  readonly offset?: { readonly x: number; readonly y: number };
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** A soft shadow around its child. Give `style` the child's corner radius, so that the shadow follows it. */
export function SarvoElevation({
  shadowColor,
  shadowOpacity = 0.25,
  blurRadius = 12,
  offset = { x: 0, y: 2 },
  style,
  children,
}: SarvoElevationProps) {
  const { grey3 } = useColorTheme();
  // The opacity applies to a passed `shadowColor` as well as to the theme's grey. The default
  // offset and blur give `0px 2px 12px` and then this colour.
  const color = withOpacity(shadowColor ?? grey3, shadowOpacity);
  return (
    <View style={[{ boxShadow: `${offset.x}px ${offset.y}px ${blurRadius}px ${color}` }, style]}>
      {children}
    </View>
  );
}
