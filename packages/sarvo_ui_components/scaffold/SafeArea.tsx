/*
 * Pads its children by the window's insets, but only at the sides that `keep` names; the others
 * get 0.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useInsets } from 'sarvo_ui';
import type { SafeAreaCustomSettings } from './SafeAreaCustomSettings.ts';

interface SafeAreaProps {
  readonly keep: SafeAreaCustomSettings;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

export function SafeArea({ keep, style, children }: SafeAreaProps) {
  const insets = useInsets();
  const padding = {
    paddingLeft: keep.left ? insets.left : 0,
    paddingTop: keep.top ? insets.top : 0,
    paddingRight: keep.right ? insets.right : 0,
    paddingBottom: keep.bottom ? insets.bottom : 0,
  };
  // `style` comes last, so a `paddingTop` given there replaces the inset instead of adding to it.
  return <View style={[padding, style]}>{children}</View>;
}
