/*
 * A controlled radio row: it keeps no state, compares its value with the group's on each render,
 * and reports a tap through onChanged. The choice shows once the parent passes the new groupValue.
 */
import { StyleSheet, View } from 'react-native';
import { RadioCircle, SarvoText, spacing, ToggleArea } from 'sarvo_ui';

interface RadioButtonListTileProps {
  readonly value: string;
  /**
   * Undefined while nothing is chosen, which leaves the whole group unchecked.
   */
  readonly groupValue: string | undefined;
  readonly title: string;
  /** Bold, and without room around it. */
  readonly dense?: boolean;
  readonly onChanged: (value: string) => void;
  readonly testID?: string | undefined;
}

/** A row with a radio in front of its text; a tap anywhere chooses it. */
export function RadioButtonListTile(props: RadioButtonListTileProps) {
  const { value, groupValue, title, dense = false, onChanged, testID } = props;
  const isSelected = value === groupValue;
  const Title = dense ? SarvoText.body3 : SarvoText.body2;
  return (
    <ToggleArea
      role="radio"
      isChecked={isSelected}
      label={title}
      testID={testID}
      onPress={() => {
        // A tap on the chosen row is silent, so onChanged means a real change.
        if (!isSelected) onChanged(value);
      }}
      style={[styles.row, !dense && styles.padded]}
    >
      <RadioCircle isSelected={isSelected} isDisabled={false} />
      <View style={styles.title}>
        <Title>{title}</Title>
      </View>
    </ToggleArea>
  );
}

/**
 * A dense row is at least 48 high; for others padded comes later in the style array and raises
 * that to 56.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, minHeight: 48 },
  padded: { minHeight: 56, paddingHorizontal: spacing.m },
  title: { flexShrink: 1 },
});
