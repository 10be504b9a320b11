import type { NumberLocale } from 'sarvo_shared_core';
import type { TextEdit, TextInputFormatter } from '../editing/TextEdit.ts';
import { editAmount } from './editAmount.ts';

interface DecimalFormat {
  readonly locale: NumberLocale;
  /** A larger amount becomes this one. */
  readonly maxValue?: number | undefined;
  readonly maxDigits?: number | undefined;
}

/** Groups a whole amount of up to nine digits, or `maxDigits`, while it is typed. */
export class CurrencyTextInputDecimalFormatter implements TextInputFormatter {
  readonly #format: DecimalFormat;

  constructor(format: DecimalFormat) {
    this.#format = format;
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const { maxDigits = 9, ...format } = this.#format;
    return editAmount(oldValue, newValue, { ...format, maxDigits });
  }
}
