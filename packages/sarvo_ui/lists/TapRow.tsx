/*
 * Lays its children out in a row and, if it is given a handler, makes the whole of it one button.
 * Without a handler it draws a plain `View`, with no button role and no pressed colour.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { withOpacity } from '../themes/colors.ts';

interface TapRowProps {
  /** Without it the row is only read. */
  readonly onTap?: (() => void) | undefined;
  /**
   * Applied after the row's own style, so it can override even `flexDirection`.
   */
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string | undefined;
  readonly children: ReactNode;
}

/** A row that is tapped as a whole. */
export function TapRow({ onTap, style, testID, children }: TapRowProps) {
  // Read before the early return, so that the hooks stay the same when `onTap` comes or goes
  // between renders.
  const { grey1 } = useColorTheme();
  if (onTap === undefined) {
    return (
      <View style={[styles.row, style]} testID={testID}>
        {children}
      </View>
    );
  }
  // Comes last in the style list, so while a finger is down it replaces any background from
  // `style`.
  const ripple = withOpacity(grey1, 0.08);
  return (
    <Pressable
      role="button"
      onPress={onTap}
      testID={testID}
      style={({ pressed }) => [styles.row, style, pressed && { backgroundColor: ripple }]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
