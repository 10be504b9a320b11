import { CurrencyFormatter } from 'sarvo_shared_core';
import { InputWholeNumber } from 'sarvo_ui';

interface CardUsageInputTextProps {
  readonly label: string;
  readonly helpText: string;
  readonly isError: boolean;
  /** Called with the digits alone. */
  readonly onChanged: (digits: string) => void;
  readonly inputKey: string;
}

/** How often a card can be used: a number of up to four digits. */
export function CardUsageInputText(props: CardUsageInputTextProps) {
  return <InputWholeNumber {...props} locale={CurrencyFormatter.baseCurrency.locale} maxDigits={4} />;
}
