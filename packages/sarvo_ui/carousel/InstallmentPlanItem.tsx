/*
 * Draws one choice of the instalment strip as a radio button with a number. Two borders lie on top
 * of each other: a thin grey one that stays and a thick one in the success colour that fades with
 * the selection. The tile keeps no selection of its own; it reports a tap and waits for
 * `isSelected`.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { ToggleArea } from '../inputs/selection/ToggleArea.tsx';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { radius } from '../themes/layout.ts';
import { useFollowing } from '../widgets/animation/useFollowing.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface InstallmentPlanItemProps {
  /** The number that the tile shows. */
  readonly value: number;
  readonly isSelected: boolean;
  /** Not told of taps on the selected tile. */
  readonly onTap: (value: number) => void;
  readonly testID?: string | undefined;
}

/**
 * Shared with the strip, which works out its scroll position from it, so the tile's style must use
 * this same value.
 */
export const tileWidth = 56;

export function InstallmentPlanItem({ value, isSelected, onTap, testID }: InstallmentPlanItemProps) {
  const { white, textSuccess, grey4 } = useColorTheme();
  // Fades both ways, in over 300 ms when the tile is selected and out when it no longer is.
  const opacity = useFollowing(isSelected ? 1 : 0, { duration: 300, easing: Easing.linear });
  return (
    <ToggleArea
      role="radio"
      isChecked={isSelected}
      label={undefined}
      onPress={() => {
        // Choosing the same number again would tell the owner nothing new.
        if (!isSelected) onTap(value);
      }}
      testID={testID}
      style={[styles.tile, { backgroundColor: white }]}
    >
      <View style={[styles.border, { borderWidth: 1, borderColor: grey4 }]} />
      <Animated.View style={[styles.border, { borderWidth: 3, borderColor: textSuccess, opacity }]} />
      <SarvoText.header5>{value}</SarvoText.header5>
    </ToggleArea>
  );
}

/**
 * The borders are laid over the tile instead of being its own, so the change from 1 to 3 doesn't
 * shift the number. The height has to match that of the strip.
 */
const styles = StyleSheet.create({
  tile: {
    width: tileWidth,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
  },
  border: { ...StyleSheet.absoluteFill, borderRadius: radius.m },
});
