import type { PhoneNumberConfig } from 'sarvo_shared_core';
import { edit, enter, inserted, onlyDigits, type TextEdit, type TextInputFormatter } from 'sarvo_ui';
import { nationalNumber } from './nationalNumber.ts';

/** Writes a mobile number the way its country does, and drops what is too long for one. */
export class PhoneTextInputFormatter implements TextInputFormatter {
  readonly #national: TextInputFormatter;
  readonly #mask: string;

  constructor(phoneNumbers: PhoneNumberConfig) {
    this.#national = nationalNumber(phoneNumbers);
    this.#mask = phoneNumbers.country.mobile.national.mask;
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const { text, selection } = newValue;
    const added = inserted(oldValue, newValue);
    if (added !== '' && selection.end === text.length) {
      const number = enter(this.#national, text).text;
      // No number at home begins with "00", so a country's follows. One may for a moment while a digit is corrected.
      const isCountryNext = added.length > 1 || onlyDigits(text).length === 3;
      return edit(this.#masked(isCountryNext ? onlyDigits(number).replace(/^00(?=[1-9])/, '') : number));
    }
    // A digit in the middle must not push the last one out, which would be missing when another one is deleted.
    const isFull = onlyDigits(text).length > onlyDigits(this.#mask).length;
    if (isFull && added.length === 1) return oldValue;
    // The caret stays behind the digit that it stood behind.
    return edit(this.#masked(text), this.#masked(text.slice(0, selection.end)).length);
  }

  /** Whether a text is already as the field writes it. */
  isFormatted(text: string): boolean {
    return this.#masked(text) === text;
  }

  #masked(text: string): string {
    const digits = onlyDigits(text);
    let used = 0;
    let shown = '';
    for (const place of this.#mask) {
      if (used === digits.length) break;
      shown += place === '0' ? digits.charAt(used++) : place;
    }
    return shown;
  }
}
