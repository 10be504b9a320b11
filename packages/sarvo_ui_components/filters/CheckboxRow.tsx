/*
 * Draws a labelled check box row that keeps no tick of its own. A tap reports the opposite of the
 * value it was drawn with, and the mark changes once the caller passes that back.
 */
import { StyleSheet } from 'react-native';
import { CheckboxMark, SarvoText, spacing, ToggleArea, touchSize, useColorTheme } from 'sarvo_ui';

interface CheckboxRowProps {
  readonly label: string;
  readonly value: boolean;
  readonly onChanged: (value: boolean) => void;
}

/** A row with a check box in front of its text; a tap anywhere ticks it. */
export function CheckboxRow({ label, value, onChanged }: CheckboxRowProps) {
  const { info, grey4 } = useColorTheme();
  // The label is given twice: to the touch area as its name, and to the text that is seen.
  return (
    <ToggleArea
      role="checkbox"
      isChecked={value}
      label={label}
      onPress={() => onChanged(!value)}
      style={styles.row}
    >
      <CheckboxMark isChecked={value} color={value ? info : grey4} />
      <SarvoText.body2 style={styles.label}>{label}</SarvoText.body2>
    </ToggleArea>
  );
}

/**
 * Without flexShrink a long label would run out of the row and not wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, minHeight: touchSize },
  label: { flexShrink: 1 },
});
