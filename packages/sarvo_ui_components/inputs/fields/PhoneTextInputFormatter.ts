import type { PhoneNumberConfig } from 'sarvo_shared_core';
import {
  edit,
  enter,
  inserted,
  isAllSelected,
  onlyDigits,
  type TextEdit,
  type TextInputFormatter,
} from 'sarvo_ui';
import { nationalNumber } from './nationalNumber.ts';

/** Writes a mobile number the way its country does, and drops what is too long for one. */
export class PhoneTextInputFormatter implements TextInputFormatter {
  readonly #national: TextInputFormatter;
  readonly #pattern: RegExp;
  readonly #mask: string;

  constructor(phoneNumbers: PhoneNumberConfig) {
    this.#national = nationalNumber(phoneNumbers);
    this.#pattern = phoneNumbers.phoneNumberPattern;
    this.#mask = phoneNumbers.country.mobile.national.mask;
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const { text, selection } = newValue;
    const added = inserted(oldValue, newValue);
    const pasted = added.length > 1 ? enter(this.#national, added).text : '';
    if (this.#pattern.test(pasted)) return edit(this.#masked(pasted));

    const isAtEnd = selection.end === text.length;
    const digits = added !== '' && isAtEnd ? this.#withoutCountry(text, added) : onlyDigits(text);
    // What is put into a number must not push its end out, which would be missing when another digit is deleted.
    if (!isAllSelected(oldValue) && digits.length > onlyDigits(this.#mask).length) return oldValue;
    // The caret stays behind the digit that it stood behind.
    return edit(
      this.#masked(digits),
      isAtEnd ? undefined : this.#masked(text.slice(0, selection.end)).length,
    );
  }

  /** Whether a text is already as the field writes it. */
  isFormatted(text: string): boolean {
    return this.#masked(text) === text;
  }

  #withoutCountry(text: string, added: string): string {
    const digits = onlyDigits(enter(this.#national, text).text);
    // No number at home begins with "00", so a country's follows. One may for a moment while a digit is corrected.
    return added.length > 1 || digits.length === 3 ? digits.replace(/^00(?=[1-9])/, '') : digits;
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
