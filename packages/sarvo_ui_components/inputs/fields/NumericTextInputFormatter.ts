import type { NumberLocale } from 'sarvo_shared_core';
import { edit, onlyDigits, regrouped, type TextEdit, type TextInputFormatter, wholeAmount } from 'sarvo_ui';

const largest = 2n ** 63n - 1n;
const formats: Readonly<Record<string, NumberLocale>> = {
  vi: 'vi',
  id: 'in',
  in: 'in',
  fil: 'tl',
  tl: 'tl',
  hi: 'hi',
};

/** Groups the digits of a whole number while it is typed. */
export class NumericTextInputFormatter implements TextInputFormatter {
  readonly #format: NumberLocale;

  constructor(locale: string) {
    const [language = '', country] = locale.split(/[-_]/);
    this.#format = country === 'IN' ? 'hi' : (formats[language] ?? 'en_US');
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const sign = newValue.text.startsWith('-') ? '-' : '';
    const digits = onlyDigits(newValue.text);
    // A second zero clears the field.
    if (/^(|00|000)$/.test(digits)) return edit(sign);
    if (BigInt(digits) > largest) return oldValue;
    return regrouped(newValue, sign + wholeAmount(digits, this.#format));
  }
}
