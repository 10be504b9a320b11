/*
 * Sets an already formatted amount between two AmountButtons and keeps no state of its own. The
 * owner computes the next amount in its callbacks and passes the new text back in. InputCalculator
 * does this with choose, which clamps to the bounds.
 */
import { StyleSheet, View } from 'react-native';
import { LiveRegion } from '../../containers/LiveRegion.tsx';
import { useControlNames } from '../../utils/useControlNames.ts';
import { Figure } from '../../widgets/text/Figure.tsx';
import { AmountButton } from './AmountButton.tsx';

interface AmountStepperProps {
  readonly amount: string;
  /** Left out at the bounds: the buttons do nothing there. */
  readonly onDecrease: (() => void) | undefined;
  /**
   * Required though it may be undefined, so a caller has to decide about the bound instead of
   * forgetting the callback.
   */
  readonly onIncrease: (() => void) | undefined;
}

/** A large amount between a minus and a plus. */
export function AmountStepper({ amount, onDecrease, onIncrease }: AmountStepperProps) {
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
      <LiveRegion text={amount} style={[styles.part, styles.middle]}>
        <Figure size="header4" textAlign="center" testID="__inputCalculatorValueText__">
          {amount}
        </Figure>
      </LiveRegion>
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

/**
 * The flex shares are 1, 2 and 1, so in a row 320 wide the amount gets 160 and each button 80. A
 * longer amount thus does not push the buttons about. middle must come after part in the style
 * array for its flex to win.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  part: { flex: 1, alignItems: 'center' },
  middle: { flex: 2 },
});
