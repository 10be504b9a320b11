import type { NumberLocale } from 'sarvo_shared_core';
import { edit, type TextEdit, type TextInputFormatter } from '../editing/TextEdit.ts';
import { type AmountLimits, editAmount } from './editAmount.ts';

interface CurrencyFormat extends Pick<AmountLimits, 'onRead'> {
  readonly locale: NumberLocale;
  /** The most digits kept; 0 keeps them all. */
  readonly maxDigits: number;
}

/** Groups the digits of a whole amount while it is typed. A second zero clears the field. */
export class CurrencyTextInputFormatter implements TextInputFormatter {
  readonly #format: CurrencyFormat;

  constructor(format: CurrencyFormat) {
    this.#format = format;
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const { maxDigits, ...format } = this.#format;
    if (oldValue.text === '0' && newValue.text === '00') return edit('');
    return editAmount(oldValue, newValue, { ...format, maxDigits: maxDigits > 0 ? maxDigits : undefined });
  }
}
