import { StyleSheet, View } from 'react-native';
import { spacing, touchSize } from '../../themes/layout.ts';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { RadioCircle } from './RadioCircle.tsx';
import { ToggleArea } from './ToggleArea.tsx';

interface SarvoRadioProps<T> {
  /** What this radio stands for. */
  readonly value: T;
  /** What is chosen in its group. */
  readonly groupValue: T | undefined;
  /** Without it the radio is disabled. */
  readonly onChanged?: ((value: T) => void) | undefined;
  /** Shown beside the circle. */
  readonly label?: string | undefined;
  /** What a screen reader calls a radio without a label of its own. */
  readonly 'aria-label'?: string | undefined;
  readonly testID?: string | undefined;
}

export function SarvoRadio<T>({ value, groupValue, onChanged, label, testID, ...aria }: SarvoRadioProps<T>) {
  const isSelected = value === groupValue;
  return (
    <ToggleArea
      role="radio"
      isChecked={isSelected}
      label={label ?? aria['aria-label']}
      onPress={onChanged && (() => onChanged(value))}
      testID={testID}
      style={styles.area}
    >
      <RadioCircle isSelected={isSelected} isDisabled={onChanged === undefined} />
      {label !== undefined && (
        <View style={styles.label}>
          <SarvoText.button2>{label}</SarvoText.button2>
        </View>
      )}
    </ToggleArea>
  );
}

/** The circle and its margin are 28 wide; the rest is room for a finger that takes none from the neighbours. */
const reach = (touchSize - 28) / 2;
const styles = StyleSheet.create({
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    padding: reach,
    margin: -reach,
  },
  label: { flexShrink: 1, padding: spacing.s },
});
