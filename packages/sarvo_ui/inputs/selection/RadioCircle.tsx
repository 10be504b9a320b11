/*
 * Draws a radio button's ring, and its dot while selected, from two flags; taps and the choice
 * itself are left to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { ownColors } from '../../themes/ownColors.ts';

interface RadioCircleProps {
  readonly isSelected: boolean;
  readonly isDisabled: boolean;
}

/** The look of a radio button. */
export function RadioCircle({ isSelected, isDisabled }: RadioCircleProps) {
  const colors = useColorTheme();
  // Disabled wins over selected: a radio that is both keeps its dot, but dot and ring turn grey.
  const color = isSelected && !isDisabled ? colors.info : colors.grey4;
  const backgroundColor = isDisabled ? colors.backgroundGreyDark : colors.white;
  return (
    <View style={[styles.circle, { borderColor: color, backgroundColor }]}>
      {isSelected && <View style={[styles.dot, { backgroundColor: color }]} />}
    </View>
  );
}

/**
 * With its margin the circle takes 20 + 2 * 4 = 28, the width from which SarvoRadio works out its
 * touch area; change them together.
 */
const styles = StyleSheet.create({
  circle: {
    ...ownColors,
    width: 20,
    height: 20,
    margin: 4,
    borderWidth: 2,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
