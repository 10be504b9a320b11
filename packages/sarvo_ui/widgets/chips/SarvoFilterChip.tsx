/*
 * Draws a labelled checkbox in the shape of a chip, whose state lives with the caller. A press
 * changes nothing by itself: it hands the opposite of `isSelected` to `onSelected`, and the chip
 * looks different only once the caller passes the new value.
 */
import { StyleSheet } from 'react-native';
import { ToggleArea } from '../../inputs/selection/ToggleArea.tsx';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { radius, spacing } from '../../themes/layout.ts';
import { SarvoText } from '../text/SarvoText.tsx';

interface SarvoFilterChipProps {
  readonly isSelected: boolean;
  /** Told what the chip should become; the caller draws it so. */
  readonly onSelected: (isSelected: boolean) => void;
  readonly label: string;
  readonly testID?: string;
}

/** A chip that is ticked on and off, blue when on. */
export function SarvoFilterChip({ isSelected, onSelected, label, testID }: SarvoFilterChipProps) {
  const colors = useColorTheme();
  // Only colours differ between the two looks. The border is 1 wide in both, so ticking a chip
  // moves neither its label nor its neighbours.
  const look = isSelected
    ? { borderColor: colors.info, backgroundColor: colors.backgroundBlue }
    : { borderColor: colors.grey4, backgroundColor: colors.white };
  return (
    <ToggleArea
      role="checkbox"
      isChecked={isSelected}
      label={label}
      onPress={() => onSelected(!isSelected)}
      testID={testID}
      style={[styles.chip, look]}
    >
      <SarvoText.body1 color={isSelected ? colors.textInfo : colors.textSecondary}>{label}</SarvoText.body1>
    </ToggleArea>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
    borderWidth: 1,
    borderRadius: radius.m,
  },
});
