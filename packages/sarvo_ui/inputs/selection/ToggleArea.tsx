import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

interface ToggleAreaProps {
  readonly role: 'checkbox' | 'radio' | 'switch';
  readonly isChecked: boolean;
  /** Its name, where what it shows does not say it. */
  readonly label?: string | undefined;
  readonly onPress: (() => void) | undefined;
  readonly testID?: string | undefined;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** What is tapped to choose something, by finger, keyboard or screen reader. */
export function ToggleArea(props: ToggleAreaProps) {
  const { role, isChecked, label, onPress, testID, style, children } = props;
  // In the browser only buttons hear the space key, and this is the one that ticks a box.
  const onKeyDown: ViewProps['onKeyDown'] = (event) => {
    if (event.nativeEvent.key !== ' ' || onPress === undefined) return;
    event.preventDefault();
    onPress();
  };
  return (
    <View onKeyDown={onKeyDown}>
      <Pressable
        role={role}
        aria-checked={isChecked}
        aria-label={label}
        disabled={onPress === undefined}
        onPress={onPress}
        testID={testID}
        style={style}
      >
        {children}
      </Pressable>
    </View>
  );
}
