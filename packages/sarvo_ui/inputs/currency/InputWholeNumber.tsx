import { useL10n } from 'sarvo_l10n';
import { type NumberLocale, numberSymbols } from 'sarvo_shared_core';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { onlyDigits } from '../editing/TextEdit.ts';
import { useController, useText } from '../editing/useEditing.ts';
import { InputText, type InputTextProps } from '../fields/InputText.tsx';
import { CurrencyTextInputDecimalFormatter } from './CurrencyTextInputDecimalFormatter.ts';
import { useTypedAmount } from './useTypedAmount.ts';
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
  /** Called with the digits alone; with none as long as there are too many. */
  readonly onChanged: (digits: string) => void;
  /** The digits that the field starts with. Later changes are not taken over. */
  readonly initValue?: string | undefined;
  /** Takes the place of a larger number when the field is left. Until then, the owner is told what stands there. */
  readonly maxValue?: number | undefined;
}

interface InputWholeNumberProps extends WholeNumberProps, Pick<InputTextProps, 'prefix' | 'suffix'> {
  readonly locale: NumberLocale;
  readonly maxDigits?: number;
}

/** A whole number of up to nine digits, or `maxDigits`, in an outlined field. */
export function InputWholeNumber(props: InputWholeNumberProps) {
  const { locale, maxDigits = 9, maxValue, initValue = '', onChanged, ...field } = props;
  const l10n = useL10n(L10nSarvoUi);
  const show = (text: string) => wholeAmount(onlyDigits(text), locale);
  const isWhole = !initValue.includes(numberSymbols[locale].decimal);
  const controller = useController(undefined, isWhole ? show(initValue) : '');
  const limits = { locale, maxDigits, maxValue };
  const { onRead, isAbove, isTooLong, problem, hint, told } = useTypedAmount(controller, limits);
  const limit = maxValue === undefined ? '' : show(String(maxValue));
  const isTooMuch = isAbove(useText(controller));
  const ownText = problem || (isTooMuch ? l10n.maxAmount(limit) : hint);
  const hasOwnersError = field.isError && field.helpText && !problem;
  const leave = () => {
    const isCut = isAbove(controller.text);
    controller.text = isCut ? limit : show(controller.text);
    if (isCut) onChanged(told(limit));
  };
  return (
    <InputText
      {...field}
      isError={field.isError || isTooLong || isTooMuch}
      helpText={hasOwnersError ? field.helpText : ownText || field.helpText}
      controller={controller}
      keyboardType="decimal-pad"
      inputFormatters={[new CurrencyTextInputDecimalFormatter({ ...limits, onRead })]}
      inlineSuffix
      onChanged={(text) => onChanged(told(text))}
      onFocusChanged={(focusNode) => {
        if (!focusNode.hasFocus) leave();
        field.onFocusChanged?.(focusNode);
      }}
    />
  );
}
