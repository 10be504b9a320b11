import { type NumberLocale, numberSymbols } from 'sarvo_shared_core';
import { regrouped } from '../editing/regrouped.ts';
import { edit, onlyDigits, type TextEdit, type TextInputFormatter } from '../editing/TextEdit.ts';
import { cutDigits } from './cutDigits.ts';
import { wholeAmount } from './wholeAmount.ts';

interface DecimalFormat {
  readonly locale: NumberLocale;
  /** A larger amount becomes this one. */
  readonly maxValue?: number | undefined;
  readonly maxDigits?: number;
}

/** Groups a whole amount of up to nine digits, or `maxDigits`, while it is typed, and refuses decimals. */
export class CurrencyTextInputDecimalFormatter implements TextInputFormatter {
  readonly #format: DecimalFormat;

  constructor(format: DecimalFormat) {
    this.#format = format;
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const { locale, maxValue = Number.POSITIVE_INFINITY, maxDigits = 9 } = this.#format;
    if (!/\d/.test(newValue.text)) return edit('');
    if (newValue.text.includes(numberSymbols[locale].decimal)) return oldValue;
    const typed = cutDigits(newValue, maxDigits);
    const amount = Math.min(Number(onlyDigits(typed.text)), maxValue);
    return regrouped(typed, wholeAmount(String(amount), locale));
  }
}
