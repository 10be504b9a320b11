import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { InputCurrency } from '../currency/InputCurrency.tsx';
import { SarvoSlider } from '../sliders/SarvoSlider.tsx';
import { AmountStepper } from './AmountStepper.tsx';
import { nearestAmount, nextAmount } from './sliderAmounts.ts';
import { type BoundedAmount, useBoundedAmount } from './useBoundedAmount.ts';

interface InputCalculatorProps extends BoundedAmount {
  readonly title: string;
  /** What a tap on plus or minus changes, and how far apart the slider's stops are. */
  readonly step: number;
  /** The amount is typed; otherwise it has a minus and a plus beside it. */
  readonly editable: boolean;
  /** Told of each amount on the way there, as the knob moves. */
  readonly onMoved?: ((amount: number) => void) | undefined;
}

/** An amount between two bounds, chosen on a slider and by tapping or typing. */
export function InputCalculator(props: InputCalculatorProps) {
  const { title, min, max, step, editable } = props;
  const { textSecondary } = useColorTheme();
  const { amount, formatted, field, drag, finish, choose } = useBoundedAmount(props);
  return (
    <View style={styles.box}>
      <SarvoText.subtitle1>{title}</SarvoText.subtitle1>
      <View style={styles.amount}>
        {editable ? (
          <InputCurrency
            {...field}
            label={title}
            // One digit more than needed, so that a larger amount can be typed and explained.
            maxDigits={String(max).length + 1}
            onFocusChanged={({ hasFocus }) => !hasFocus && finish()}
          />
        ) : (
          <AmountStepper
            amount={formatted(amount)}
            onDecrease={amount === min ? undefined : () => choose(amount - step)}
            onIncrease={amount === max ? undefined : () => choose(amount + step)}
          />
        )}
      </View>
      <View style={styles.slider}>
        <SarvoSlider
          testID="__inputCalculatorSlider__"
          label={title}
          valueText={formatted(amount)}
          value={amount}
          min={min}
          max={max}
          onChanged={(position) => {
            const next = nearestAmount(position, props, amount);
            drag(next);
            props.onMoved?.(next);
          }}
          // By now a tap on plus or minus may have changed it.
          onChangeEnd={finish}
          nextValue={(direction) => nextAmount(amount, direction, props)}
        />
      </View>
      <View style={styles.bounds}>
        <SarvoText.body2 testID="__inputCalculatorMinText__" color={textSecondary}>
          {formatted(min)}
        </SarvoText.body2>
        <SarvoText.body2 testID="__inputCalculatorMaxText__" color={textSecondary}>
          {formatted(max)}
        </SarvoText.body2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: spacing.m },
  amount: { paddingVertical: spacing.m },
  slider: { paddingHorizontal: spacing.s },
  bounds: { flexDirection: 'row', justifyContent: 'space-between' },
});
