import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Subject } from 'rxjs';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { InputCurrency } from '../currency/InputCurrency.tsx';
import { SarvoSlider } from '../sliders/SarvoSlider.tsx';
import { useOwnerUpdate } from '../useOwnerUpdate.ts';
import { AmountStepper } from './AmountStepper.tsx';
import { nearestAmount, nextAmount } from './sliderAmounts.ts';

interface InputCalculatorProps {
  readonly title: string;
  readonly min: number;
  readonly max: number;
  readonly value: number;
  /** What a tap on plus or minus changes, and how far apart the slider's stops are. */
  readonly step: number;
  /** The currency's code. */
  readonly currency: string;
  /** The amount is typed; otherwise it has a minus and a plus beside it. */
  readonly editable: boolean;
  /** Told once an amount stands. */
  readonly onChanged: (amount: number) => void;
  /** Told of each amount on the way there, as the knob moves. */
  readonly onMoved?: ((amount: number) => void) | undefined;
  /** Whether the customer is typing or dragging an amount that `onChanged` has not told yet. */
  readonly onEditingChanged?: ((isEditing: boolean) => void) | undefined;
}

/** An amount between two bounds, chosen on a slider and by tapping or typing. */
export function InputCalculator(props: InputCalculatorProps) {
  const { title, min, max, value, step, currency, editable, onChanged } = props;
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nSarvoUi);
  const [shownAmounts] = useState(() => new Subject<string>());
  const clamp = (amount: number) => Math.max(min, Math.min(max, amount));
  const [amount, setAmount] = useState(clamp(value));
  const [bound, setBound] = useState<'min' | 'max'>();
  const [isEditing, setEditing] = useState(false);

  const formatted = (shown: number) => CurrencyFormatter.formatCurrency(shown, { currency });
  const take = (wanted: number) => {
    setAmount(clamp(wanted));
    setBound(wanted < min ? 'min' : wanted > max ? 'max' : undefined);
  };
  const show = (shown: number) => {
    take(shown);
    shownAmounts.next(String(clamp(shown)));
  };

  useOwnerUpdate(props, () => {
    // What is being typed or dragged is not taken away by a screen that draws itself anew.
    if (!isEditing) show(value);
  });

  const edit = (isNowEditing: boolean) => {
    setEditing(isNowEditing);
    props.onEditingChanged?.(isNowEditing);
  };
  const onEditingEnd = (last: number) => {
    show(last);
    edit(false);
    if (clamp(last) !== value) onChanged(clamp(last));
  };
  const errorTexts = { min: l10n.minAmount(formatted(min)), max: l10n.maxAmount(formatted(max)) };
  return (
    <View style={styles.box}>
      <SarvoText.subtitle1>{title}</SarvoText.subtitle1>
      <View style={styles.amount}>
        {editable ? (
          <InputCurrency
            label={title}
            currency={currency}
            initialValue={amount}
            valueStream={shownAmounts}
            // One digit more than needed, so that a larger amount can be typed and explained.
            maxDigits={String(max).length + 1}
            helpText={bound ? errorTexts[bound] : ''}
            isError
            onChanged={(digits) => take(Number(digits))}
            onFocusChanged={({ hasFocus }) => {
              if (hasFocus) edit(true);
              else onEditingEnd(amount);
            }}
          />
        ) : (
          <AmountStepper
            amount={formatted(amount)}
            onDecrease={amount === min ? undefined : () => onStep(-step)}
            onIncrease={amount === max ? undefined : () => onStep(step)}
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
            if (!isEditing) edit(true);
            const next = nearestAmount(position, props, amount);
            show(next);
            props.onMoved?.(next);
          }}
          // By now a tap on plus or minus may have changed it.
          onChangeEnd={() => onEditingEnd(amount)}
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

  function onStep(change: number) {
    const next = clamp(amount + change);
    setAmount(next);
    onChanged(next);
  }
}

const styles = StyleSheet.create({
  box: { padding: spacing.m },
  amount: { paddingVertical: spacing.m },
  slider: { paddingHorizontal: spacing.s },
  bounds: { flexDirection: 'row', justifyContent: 'space-between' },
});
