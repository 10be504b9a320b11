/*
 * Turns a currency code into a symbol and a number locale and leaves all editing to
 * InputWholeNumber. The remaining props pass through unchanged; maxDigits is not among them, so
 * the default of nine applies.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoPadding } from '../../widgets/padding/SarvoPadding.tsx';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { InputWholeNumber, type WholeNumberProps } from './InputWholeNumber.tsx';

interface InputTextCurrencyProps extends WholeNumberProps {
  /** The currency's code. */
  readonly currency: string;
}

/** A whole amount of up to nine digits in an outlined field. */
export function InputTextCurrency({ currency, ...field }: InputTextCurrencyProps) {
  const { textSecondary } = useColorTheme();
  const symbol = (
    <SarvoText.body2 color={textSecondary}>
      {CurrencyFormatter.currencySymbol(currency) ?? currency}
    </SarvoText.body2>
  );
  // Just 'vnd' has its symbol behind the number; other codes get it in front. InputCurrency
  // divides them differently: there 'inr' alone comes first.
  const isBehind = currency === 'vnd';
  return (
    <InputWholeNumber
      {...field}
      locale={CurrencyFormatter.currencyLocale(currency)}
      prefix={
        !isBehind && (
          <SarvoPadding value={spacing.xs} right>
            {symbol}
          </SarvoPadding>
        )
      }
      suffix={isBehind && <View style={styles.suffix}>{symbol}</View>}
    />
  );
}

/**
 * A fixed width with the symbol at its right edge, whatever the symbol's own width.
 */
const styles = StyleSheet.create({ suffix: { width: 24, alignItems: 'flex-end' } });
