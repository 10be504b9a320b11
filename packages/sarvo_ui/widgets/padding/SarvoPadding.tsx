/*
 * Wraps its children in a view with one padding value on the chosen sides: 16 with `left` and
 * `top` gives 16 there and 0 on the others.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface SarvoPaddingProps {
  readonly value: number;
  readonly left?: boolean;
  readonly right?: boolean;
  readonly top?: boolean;
  readonly bottom?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** The same padding on each side that is named. */
export function SarvoPadding({ value, left, right, top, bottom, style, children }: SarvoPaddingProps) {
  const padding = {
    paddingLeft: left ? value : 0,
    paddingRight: right ? value : 0,
    paddingTop: top ? value : 0,
    paddingBottom: bottom ? value : 0,
  };
  // `style` comes last, so a `paddingTop` in it wins over the one above.
  return <View style={[padding, style]}>{children}</View>;
}
