import { type NumberLocale, numberSymbols } from 'sarvo_shared_core';
import { onlyDigits } from '../editing/TextEdit.ts';
import { useController } from '../editing/useEditing.ts';
import { InputText, type InputTextProps } from '../fields/InputText.tsx';
import { CurrencyTextInputDecimalFormatter } from './CurrencyTextInputDecimalFormatter.ts';
import { amountIn } from './editAmount.ts';
import { useAmountHint } from './useAmountHint.ts';
import { wholeAmount } from './wholeAmount.ts';

export interface WholeNumberProps
  extends Pick<
    InputTextProps,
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

interface InputWholeNumberProps extends WholeNumberProps, Pick<InputTextProps, 'prefix' | 'suffix'> {
  readonly locale: NumberLocale;
  readonly maxDigits?: number;
}

/** A whole number of up to nine digits, or `maxDigits`, in an outlined field. */
export function InputWholeNumber(props: InputWholeNumberProps) {
  const { locale, maxDigits, maxValue, initValue = '', onChanged, ...field } = props;
  const show = (text: string) => wholeAmount(onlyDigits(text), locale);
  const isWhole = !initValue.includes(numberSymbols[locale].decimal);
  const controller = useController(undefined, isWhole ? show(initValue) : '');
  const { hint, onRead } = useAmountHint(controller, locale);
  return (
    <InputText
      {...field}
      helpText={field.isError ? field.helpText : (hint ?? field.helpText)}
      controller={controller}
      keyboardType="decimal-pad"
      inputFormatters={[new CurrencyTextInputDecimalFormatter({ locale, maxValue, maxDigits, onRead })]}
      inlineSuffix
      onChanged={(text) => onChanged(amountIn(text))}
      onFocusChanged={(focusNode) => {
        if (!focusNode.hasFocus) controller.text = show(controller.text);
        field.onFocusChanged?.(focusNode);
      }}
    />
  );
}
