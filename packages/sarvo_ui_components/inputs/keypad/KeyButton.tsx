/*
 * Draws the cells of a keypad row: a key that turns grey while it is pressed, and an empty place.
 * Both share one style, so they divide the row's width equally, and the row has to set the height.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { radius, useColorTheme } from 'sarvo_ui';

interface KeyButtonProps {
  readonly label: string;
  readonly onTap: () => void;
  readonly testID: string;
  readonly children: ReactNode;
}

/** One key of a keypad, as large as its row allows. */
export function KeyButton({ label, onTap, testID, children }: KeyButtonProps) {
  const { backgroundGrey } = useColorTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      testID={testID}
      onPress={onTap}
      style={({ pressed }) => [styles.key, pressed && { backgroundColor: backgroundGrey }]}
    >
      {children}
    </Pressable>
  );
}

/**
 * Holds a column free. Without it the keys beside it would grow wider and leave the columns above.
 */
export function BlankKey() {
  return <View style={styles.key} />;
}

const styles = StyleSheet.create({
  key: { flex: 1, borderRadius: radius.m, alignItems: 'center', justifyContent: 'center' },
});
