import type { NumberLocale } from 'sarvo_shared_core';
import { regrouped } from '../editing/regrouped.ts';
import { edit, onlyDigits, type TextEdit, type TextInputFormatter } from '../editing/TextEdit.ts';
import { cutDigits } from './cutDigits.ts';
import { wholeAmount } from './wholeAmount.ts';

interface CurrencyFormat {
  readonly locale: NumberLocale;
  /** The most digits kept; 0 keeps them all. */
  readonly maxDigits: number;
}

/** Groups the digits of a whole amount while it is typed. */
export class CurrencyTextInputFormatter implements TextInputFormatter {
  readonly #format: CurrencyFormat;

  constructor(format: CurrencyFormat) {
    this.#format = format;
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const { locale, maxDigits } = this.#format;
    const sign = newValue.text.startsWith('-') ? '-' : '';
    const digits = this.#digitsAfter(oldValue.text, newValue.text);
    // A second zero clears the field.
    if (/^(|00|000)$/.test(digits)) return edit(sign);

    const isLimited = maxDigits > 0;
    const text = sign + wholeAmount(isLimited ? digits.slice(0, maxDigits) : digits, locale);
    const shown = regrouped(isLimited ? cutDigits(newValue, maxDigits) : newValue, text);
    if (!deletedSeparator(oldValue, newValue)) return shown;

    const { start } = oldValue.selection;
    const rest = oldValue.text.slice(0, start - 1) + oldValue.text.slice(start + 1);
    return edit(wholeAmount(onlyDigits(rest), locale), shown.selection.end - 2);
  }

  /** Deleting a mark at the end takes the digit before it, or nothing would happen. */
  #digitsAfter(oldText: string, newText: string): string {
    const digits = onlyDigits(newText);
    const hasLostLast = oldText.length === newText.length + 1 && oldText.startsWith(newText);
    return hasLostLast && /\D$/.test(oldText) ? digits.slice(0, -1) : digits;
  }
}

/** A separator was selected and deleted: the digit before it is meant. */
function deletedSeparator({ text, selection: { start, end } }: TextEdit, newValue: TextEdit): boolean {
  const isOneShorter = text.length === newValue.text.length + 1;
  return isOneShorter && end === start + 1 && start > 0 && /\D/.test(text.charAt(start));
}
