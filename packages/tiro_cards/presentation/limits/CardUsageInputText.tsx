import { CurrencyFormatter } from 'sarvo_shared_core';
import { CurrencyTextInputDecimalFormatter, onlyDigits } from 'sarvo_ui';
import { TiroInputText } from 'tiro_ui';

interface CardUsageInputTextProps {
  readonly label: string;
  readonly helpText: string;
  readonly isError: boolean;
  /** Called with the digits alone. */
  readonly onChanged: (digits: string) => void;
  readonly inputKey: string;
}

/** How often a card can be used: a number of up to four digits. */
export function CardUsageInputText({ onChanged, ...field }: CardUsageInputTextProps) {
  const { locale } = CurrencyFormatter.baseCurrency;
  return (
    <TiroInputText
      {...field}
      keyboardType="number-pad"
      inputFormatters={[new CurrencyTextInputDecimalFormatter({ locale, maxDigits: 4 })]}
      onChanged={(text) => onChanged(onlyDigits(text))}
    />
  );
}
