import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, numberSymbols } from 'sarvo_shared_core';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { SarvoPadding } from '../../widgets/padding/SarvoPadding.tsx';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { onlyDigits } from '../editing/TextEdit.ts';
import { useController, useText } from '../editing/useEditing.ts';
import { InputTextComponent, type InputTextComponentProps } from '../fields/InputTextComponent.tsx';
import { CurrencyTextInputDecimalFormatter } from './CurrencyTextInputDecimalFormatter.ts';
import { amountIn } from './editAmount.ts';
import { wholeAmount } from './wholeAmount.ts';

type Field = Pick<
  InputTextComponentProps,
  | 'focusNode'
  | 'helpText'
  | 'inputKey'
  | 'isError'
  | 'label'
  | 'onFocusChanged'
  | 'shouldScrollStream'
  | 'testID'
>;

interface InputTextCurrencyProps extends Field {
  /** The currency's code. */
  readonly currency: string;
  /** Called with the digits alone. */
  readonly onChanged: (digits: string) => void;
  /** The digits that the field starts with. Later changes are not taken over. */
  readonly initValue?: string | undefined;
  readonly maxValue?: number | undefined;
}

/** A whole amount of up to nine digits in an outlined field. */
export function InputTextCurrency(props: InputTextCurrencyProps) {
  const { currency, onChanged, initValue = '', maxValue, ...field } = props;
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nSarvoUi);
  const locale = CurrencyFormatter.currencyLocale(currency);
  const hasDecimals = (text: string) => text.includes(numberSymbols[locale].decimal);
  const show = (text: string) => wholeAmount(onlyDigits(text), locale);
  const controller = useController(undefined, hasDecimals(initValue) ? '' : show(initValue));
  const isCut = hasDecimals(useText(controller));

  const symbol = (
    <SarvoText.body2 color={textSecondary}>
      {CurrencyFormatter.currencySymbol(currency) ?? currency}
    </SarvoText.body2>
  );
  const isBehind = currency === 'vnd';
  return (
    <InputTextComponent
      {...field}
      helpText={isCut && !field.isError ? l10n.wholeAmountsOnly : field.helpText}
      controller={controller}
      keyboardType="decimal-pad"
      inputFormatters={[new CurrencyTextInputDecimalFormatter({ locale, maxValue })]}
      prefix={
        !isBehind && (
          <SarvoPadding value={spacing.xs} right>
            {symbol}
          </SarvoPadding>
        )
      }
      suffix={isBehind && <View style={styles.suffix}>{symbol}</View>}
      inlineSuffix
      onChanged={(text) => onChanged(amountIn(text))}
      onFocusChanged={(focusNode) => {
        if (!focusNode.hasFocus) controller.text = show(controller.text);
        field.onFocusChanged?.(focusNode);
      }}
    />
  );
}

const styles = StyleSheet.create({ suffix: { width: 24, alignItems: 'flex-end' } });
