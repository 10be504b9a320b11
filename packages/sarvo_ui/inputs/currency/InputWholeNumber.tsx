import { useL10n } from 'sarvo_l10n';
import { type NumberLocale, numberSymbols } from 'sarvo_shared_core';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { onlyDigits } from '../editing/TextEdit.ts';
import { useController, useText } from '../editing/useEditing.ts';
import { InputTextComponent, type InputTextComponentProps } from '../fields/InputTextComponent.tsx';
import { CurrencyTextInputDecimalFormatter } from './CurrencyTextInputDecimalFormatter.ts';
import { amountIn } from './editAmount.ts';
import { wholeAmount } from './wholeAmount.ts';

export interface WholeNumberProps
  extends Pick<
    InputTextComponentProps,
    | 'focusNode'
    | 'helpText'
    | 'inputKey'
    | 'isError'
    | 'label'
    | 'onFocusChanged'
    | 'shouldScrollStream'
    | 'testID'
  > {
  /** Called with the digits alone. */
  readonly onChanged: (digits: string) => void;
  /** The digits that the field starts with. Later changes are not taken over. */
  readonly initValue?: string | undefined;
  readonly maxValue?: number | undefined;
}

interface InputWholeNumberProps extends WholeNumberProps, Pick<InputTextComponentProps, 'prefix' | 'suffix'> {
  readonly locale: NumberLocale;
  readonly maxDigits?: number;
}

/** A whole number of up to nine digits, or `maxDigits`, in an outlined field. */
export function InputWholeNumber(props: InputWholeNumberProps) {
  const { locale, maxDigits, maxValue, initValue = '', onChanged, ...field } = props;
  const l10n = useL10n(L10nSarvoUi);
  const hasDecimals = (text: string) => text.includes(numberSymbols[locale].decimal);
  const show = (text: string) => wholeAmount(onlyDigits(text), locale);
  const controller = useController(undefined, hasDecimals(initValue) ? '' : show(initValue));
  const isCut = hasDecimals(useText(controller));
  return (
    <InputTextComponent
      {...field}
      helpText={isCut && !field.isError ? l10n.wholeNumbersOnly : field.helpText}
      controller={controller}
      keyboardType="decimal-pad"
      inputFormatters={[new CurrencyTextInputDecimalFormatter({ locale, maxValue, maxDigits })]}
      inlineSuffix
      onChanged={(text) => onChanged(amountIn(text))}
      onFocusChanged={(focusNode) => {
        if (!focusNode.hasFocus) controller.text = show(controller.text);
        field.onFocusChanged?.(focusNode);
      }}
    />
  );
}
