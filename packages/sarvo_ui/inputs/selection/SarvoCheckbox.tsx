import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { radius } from '../../themes/layout.ts';
import { SarvoIcon } from '../../widgets/icons/SarvoIcon.tsx';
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
      <View style={[styles.box, { borderColor: color }, value && { backgroundColor: color }]}>
        {value && <SarvoIcon name="checkmark_outline" size={16} color={colors.white} />}
      </View>
    </ToggleArea>
  );
}

const styles = StyleSheet.create({
  area: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: radius.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
