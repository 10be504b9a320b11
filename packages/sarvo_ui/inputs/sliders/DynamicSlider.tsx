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
import { useOwnerUpdate } from '../useOwnerUpdate.ts';
import { SarvoSlider } from './SarvoSlider.tsx';

interface DynamicSliderProps {
  readonly value: number;
  readonly min: number;
  readonly max: number;
  /** The code of a currency other than the market's. */
  readonly currency?: string | undefined;
  readonly onChanged: (amount: number) => void;
}

const keyId = 'lumarWithdrawal';

/** An amount that is typed or chosen on a slider, and reported once it stands. */
export function DynamicSlider(props: DynamicSliderProps) {
  const { value, min, max, onChanged, currency = CurrencyFormatter.baseCurrency.code } = props;
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nSarvoUi);
  const [shownAmounts] = useState(() => new Subject<string>());
  const [typed, setTyped] = useState(value);
  const [committed, setCommitted] = useState(value);

  const clamp = (amount: number) => Math.max(min, Math.min(max, amount));
  const take = (amount: number) => {
    setTyped(amount);
    setCommitted(amount);
    shownAmounts.next(Math.round(amount).toFixed(0));
  };
  useOwnerUpdate(props, (previous) => {
    if (value !== previous.value) take(value);
  });

  const commit = () => {
    if (typed === committed) return;
    const allowed = clamp(typed);
    take(allowed);
    onChanged(Math.round(allowed));
  };

  const formatted = (amount: number) => CurrencyFormatter.formatCurrency(Math.round(amount), { currency });
  return (
    <View style={styles.box}>
      <View style={styles.field}>
        <InputCurrency
          testID={`__dynamicCalculationSliderCurrencyTextField_${keyId}__`}
          keyId={keyId}
          currency={currency.toLowerCase()}
          initialValue={value}
          valueStream={shownAmounts}
          maxDigits={6}
          onChanged={(digits) => setTyped(Number(digits))}
          onFocusChanged={({ hasFocus }) => {
            if (!hasFocus) commit();
          }}
        />
      </View>
      <View style={styles.row}>
        <SarvoText.caption2 color={textSecondary}>{formatted(min)}</SarvoText.caption2>
        <View style={styles.slider}>
          <SarvoSlider
            testID="__lumarWithdrawalSlider__"
            label={l10n.amount}
            valueText={formatted(clamp(typed))}
            value={clamp(typed)}
            min={min}
            max={max}
            onChanged={(position) => take(Math.round(position))}
            onChangeEnd={(position) => onChanged(Math.round(position))}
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
