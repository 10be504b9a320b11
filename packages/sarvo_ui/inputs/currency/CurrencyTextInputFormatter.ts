import { edit, type TextEdit, type TextInputFormatter } from '../editing/TextEdit.ts';
import { type AmountLimits, editAmount } from './editAmount.ts';

/** Groups the digits of a whole amount while it is typed. A second zero clears the field. */
export class CurrencyTextInputFormatter implements TextInputFormatter {
  readonly #format: AmountLimits;

  constructor(format: AmountLimits) {
    this.#format = format;
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    if (oldValue.text === '0' && newValue.text === '00') return edit('');
    return editAmount(oldValue, newValue, this.#format);
  }
}
