/*
 * Draws a check box from its props alone: an outline in `color`, filled with the same colour and
 * given a white tick while checked. It keeps no state and hears no taps; SarvoCheckbox wraps it in
 * a ToggleArea for that.
 */
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import type { Color } from '../../themes/colors.ts';
import { radius } from '../../themes/layout.ts';
import { ownColors } from '../../themes/ownColors.ts';
import { SarvoIcon } from '../../widgets/icons/SarvoIcon.tsx';

interface CheckboxMarkProps {
  readonly isChecked: boolean;
  readonly color: Color;
}

/** The look of a check box. */
export function CheckboxMark({ isChecked, color }: CheckboxMarkProps) {
  const { white } = useColorTheme();
  return (
    <View style={[styles.box, { borderColor: color }, isChecked && { backgroundColor: color }]}>
      {isChecked && <SarvoIcon name="checkmark_outline" size={16} color={white} />}
    </View>
  );
}

/**
 * The border counts within the 20, so 20 - 2 * 2 = 16 is left inside, just the size of the tick.
 */
const styles = StyleSheet.create({
  box: {
    ...ownColors,
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: radius.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
