/*
 * Draws a chip that shows it is chosen by fading a second border in over the first. Both borders
 * are layers laid behind the content; the grey one also carries the white ground and stays as it
 * is, while the green one changes its opacity. The caller holds the choice and passes it back as
 * `isSelected`.
 */
import type { ReactNode } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { pressedState } from '../../utils/pressedState.ts';
import { useFollowing } from '../animation/useFollowing.ts';
import { SarvoText } from '../text/SarvoText.tsx';

interface SelectableChipProps {
  readonly isSelected: boolean;
  /**
   * Called on each tap, also when the chip is already selected; the caller decides what that
   * means.
   */
  readonly onTap: () => void;
  readonly label: string;
  readonly leading?: ReactNode;
  readonly testID?: string;
}

/** A round chip with a green border when it is chosen. */
export function SelectableChip({ isSelected, onTap, label, leading, testID }: SelectableChipProps) {
  const { white, textSuccess, grey4 } = useColorTheme();
  const opacity = useFollowing(isSelected ? 1 : 0, { duration: 300, easing: Easing.linear });
  return (
    <Pressable
      role="button"
      {...pressedState(isSelected)}
      onPress={onTap}
      testID={testID}
      style={styles.chip}
    >
      <View style={[styles.border, { borderWidth: 1, borderColor: grey4, backgroundColor: white }]} />
      <Animated.View style={[styles.border, { borderWidth: 2, borderColor: textSuccess, opacity }]} />
      {leading && <View style={styles.leading}>{leading}</View>}
      <SarvoText.body2>{label}</SarvoText.body2>
    </Pressable>
  );
}

/**
 * The border's radius of 16 is half the height of 32, which makes the ends half circles. Change
 * one with the other.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    height: 32,
    paddingHorizontal: 12,
  },
  // Under the content, which must not move when the border grows.
  border: { ...StyleSheet.absoluteFill, borderRadius: 16 },
  leading: { marginRight: spacing.s },
});
