/*
 * Offers one amount in two ways, as a currency field above and a slider below, with the bounds
 * written at the slider's ends. Both work on the same state from `useBoundedAmount`: typing goes
 * through `field`, the knob through `drag`. Either way ends in `finish`, when the field loses the
 * focus or the knob has come to rest.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { type BoundedAmount, useBoundedAmount } from '../calculator/useBoundedAmount.ts';
import { InputCurrency } from '../currency/InputCurrency.tsx';
import { SarvoSlider } from './SarvoSlider.tsx';

const keyId = 'lumarWithdrawal';

/** An amount that is typed or chosen on a slider. */
export function DynamicSlider(props: BoundedAmount) {
  const { min, max } = props;
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nSarvoUi);
  // The slider can report fractions, so positions are rounded before `drag`: from 0 in a range of
  // 0 to 50, one key step is 50 / 20 = 2.5 and arrives as 3. The field takes at least 6 digits and
  // more where `max` needs them: 6 for 50000, 8 for 12000000.
  const { amount, formatted, field, drag, finish } = useBoundedAmount(props);
  return (
    <View style={styles.box}>
      <View style={styles.field}>
        <InputCurrency
          {...field}
          testID={`__dynamicCalculationSliderCurrencyTextField_${keyId}__`}
          keyId={keyId}
          maxDigits={Math.max(6, String(max).length)}
          onFocusChanged={({ hasFocus }) => !hasFocus && finish()}
        />
      </View>
      <View style={styles.row}>
        <SarvoText.caption2 color={textSecondary}>{formatted(min)}</SarvoText.caption2>
        <View style={styles.slider}>
          <SarvoSlider
            testID="__lumarWithdrawalSlider__"
            label={l10n.amount}
            valueText={formatted(amount)}
            value={amount}
            min={min}
            max={max}
            onChanged={(position) => drag(Math.round(position))}
            onChangeEnd={finish}
          />
        </View>
        <SarvoText.caption2 color={textSecondary}>{formatted(max)}</SarvoText.caption2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12 },
  field: { alignItems: 'center', paddingBottom: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  slider: { flex: 1, marginHorizontal: spacing.m },
});
