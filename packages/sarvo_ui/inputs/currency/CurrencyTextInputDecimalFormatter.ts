import type { NumberLocale } from 'sarvo_shared_core';
import type { TextEdit, TextInputFormatter } from '../editing/TextEdit.ts';
import { editAmount } from './editAmount.ts';

interface DecimalFormat {
  readonly locale: NumberLocale;
  /** A larger amount becomes this one. */
  readonly maxValue?: number | undefined;
  readonly maxDigits?: number;
}

/** Groups a whole amount of up to nine digits, or `maxDigits`, while it is typed. */
export class CurrencyTextInputDecimalFormatter implements TextInputFormatter {
  readonly #format: DecimalFormat;

  constructor(format: DecimalFormat) {
    this.#format = format;
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    return editAmount(oldValue, newValue, { maxDigits: 9, ...this.#format });
  }
}
