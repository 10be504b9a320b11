import type { TextEdit, TextInputFormatter } from '../editing/TextEdit.ts';
import { type AmountLimits, editAmount } from './editAmount.ts';

/** Groups a whole amount of up to nine digits, or `maxDigits`, while it is typed. */
export class CurrencyTextInputDecimalFormatter implements TextInputFormatter {
  readonly #format: AmountLimits;

  constructor(format: AmountLimits) {
    this.#format = format;
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const { maxDigits = 9, ...format } = this.#format;
    return editAmount(oldValue, newValue, { ...format, maxDigits });
  }
}
