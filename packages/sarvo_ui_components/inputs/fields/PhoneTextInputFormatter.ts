import type { PhoneNumberConfig } from 'sarvo_shared_core';
import { edit, enter, onlyDigits, type TextEdit, type TextInputFormatter } from 'sarvo_ui';
import { nationalNumber } from './nationalNumber.ts';

/** Writes a mobile number the way its country does, and drops what is too long for one. */
export class PhoneTextInputFormatter implements TextInputFormatter {
  readonly #national: TextInputFormatter;
  readonly #mask: string;

  constructor(phoneNumbers: PhoneNumberConfig) {
    this.#national = nationalNumber(phoneNumbers);
    this.#mask = phoneNumbers.country.mobile.national.mask;
  }

  formatEditUpdate(_: TextEdit, { text, selection }: TextEdit): TextEdit {
    const shown = this.#format(text);
    if (selection.end === text.length) return edit(shown);
    // The caret stays behind the digit that it stood behind.
    return edit(shown, this.#format(text.slice(0, selection.end)).length);
  }

  #format(text: string): string {
    // No number at home begins with "00", so a country's follows.
    const digits = onlyDigits(enter(this.#national, text).text).replace(/^00(?=[1-9])/, '');
    let used = 0;
    let shown = '';
    for (const place of this.#mask) {
      if (used === digits.length) break;
      shown += place === '0' ? digits.charAt(used++) : place;
    }
    return shown;
  }
}
