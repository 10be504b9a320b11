import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface WideTapProps {
  readonly onTap: (() => void) | undefined;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string | undefined;
  readonly children: ReactNode;
}

/** Lets a finger hit the whole card; keyboards and screen readers have the control inside it. */
export function WideTap({ onTap, style, testID, children }: WideTapProps) {
  return (
    // Never disabled: that would count for the controls inside, too.
    <Pressable accessible={false} tabIndex={-1} onPress={onTap} style={style} testID={testID}>
      {children}
    </Pressable>
  );
}
