import { type NumberLocale, numberSymbols } from 'sarvo_shared_core';
import { edit, onlyDigits, type TextEdit, type TextInputFormatter } from '../editing/TextEdit.ts';
import { wholeAmount } from './wholeAmount.ts';

const maxDigits = 9;

interface DecimalFormat {
  readonly locale: NumberLocale;
  /** A larger amount becomes this one. */
  readonly maxValue?: number | undefined;
}

/** Groups a whole amount of up to nine digits while it is typed, and refuses decimals. */
export class CurrencyTextInputDecimalFormatter implements TextInputFormatter {
  readonly #format: DecimalFormat;

  constructor(format: DecimalFormat) {
    this.#format = format;
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const { locale, maxValue = Number.POSITIVE_INFINITY } = this.#format;
    const digits = onlyDigits(newValue.text).slice(0, maxDigits);
    if (digits === '') return edit('');
    if (newValue.text.includes(numberSymbols[locale].decimal)) return oldValue;
    const text = wholeAmount(String(Math.min(Number(digits), maxValue)), locale);
    const { end } = newValue.selection;
    const fromEnd = newValue.text.length - end;
    return edit(text, fromEnd <= text.length ? text.length - fromEnd : end);
  }
}
