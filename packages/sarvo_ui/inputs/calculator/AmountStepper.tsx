import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { useTextStyleTheme } from '../../themes/TextStyleTheme.tsx';
import { useControlNames } from '../../utils/useControlNames.ts';
import { AmountButton } from './AmountButton.tsx';
import { FittedText } from './FittedText';

interface AmountStepperProps {
  readonly amount: string;
  /** Left out at the bounds: the buttons do nothing there. */
  readonly onDecrease: (() => void) | undefined;
  readonly onIncrease: (() => void) | undefined;
}

/** A large amount between a minus and a plus. */
export function AmountStepper({ amount, onDecrease, onIncrease }: AmountStepperProps) {
  const { textPrimary } = useColorTheme();
  const { header4 } = useTextStyleTheme();
  const names = useControlNames();
  return (
    <View style={styles.row}>
      <View style={styles.part}>
        <AmountButton
          icon="remove_outline"
          label={names.decrease}
          testID="__inputCalculatorDecreseButton__"
          onTap={onDecrease}
        />
      </View>
      <View style={[styles.part, styles.middle]} aria-live="polite">
        <FittedText
          testID="__inputCalculatorValueText__"
          fontSize={header4.fontSize ?? 32}
          minFontSize={12}
          style={[header4, styles.amount, { color: textPrimary }]}
        >
          {amount}
        </FittedText>
      </View>
      <View style={styles.part}>
        <AmountButton
          icon="add_outline"
          label={names.increase}
          testID="__inputCalculatorIncreseButton__"
          onTap={onIncrease}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  part: { flex: 1, alignItems: 'center' },
  middle: { flex: 2 },
  amount: { textAlign: 'center' },
});
