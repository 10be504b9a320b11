/*
 * Joins the drawn check box to a ToggleArea, which gives it its role, name and press. The tick
 * follows `value` alone: a tap only reports the opposite value, and nothing changes until the
 * owner passes it back.
 */
import { StyleSheet } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { CheckboxMark } from './CheckboxMark.tsx';
import { ToggleArea } from './ToggleArea.tsx';

interface SarvoCheckboxProps {
  readonly value: boolean;
  /** Without it the box is disabled. */
  readonly onChanged?: ((value: boolean) => void) | undefined;
  /** What a screen reader calls the box: the text beside it. */
  readonly 'aria-label': string;
  readonly testID?: string | undefined;
}

export function SarvoCheckbox({ value, onChanged, testID, ...aria }: SarvoCheckboxProps) {
  const colors = useColorTheme();
  // A checked box without `onChanged` keeps its tick but turns grey. The missing callback also
  // reaches ToggleArea as an undefined `onPress`, which disables the press.
  const color = value && onChanged ? colors.info : colors.grey4;
  return (
    <ToggleArea
      role="checkbox"
      isChecked={value}
      label={aria['aria-label']}
      onPress={onChanged && (() => onChanged(!value))}
      testID={testID}
      style={styles.area}
    >
      <CheckboxMark isChecked={value} color={color} />
    </ToggleArea>
  );
}

const styles = StyleSheet.create({
  area: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
