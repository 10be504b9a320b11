import type { CountryPhoneData } from 'sarvo_shared_core';
import { edit, onlyDigits, type TextEdit, type TextInputFormatter } from 'sarvo_ui';

/** Writes a mobile number the way its country does, and drops what is too long for one. */
export class PhoneTextInputFormatter implements TextInputFormatter {
  readonly #country: CountryPhoneData;

  constructor(country: CountryPhoneData) {
    this.#country = country;
  }

  formatEditUpdate(_: TextEdit, newValue: TextEdit): TextEdit {
    const { text, selection } = newValue;
    const shown = this.#mask(this.#nationalDigits(text));
    if (selection.end === text.length) return edit(shown);
    // The caret stays behind the digit that it stood behind.
    return edit(shown, this.#mask(this.#nationalDigits(text.slice(0, selection.end))).length);
  }

  /** Address books keep numbers with their country: "+84 901 234 567". */
  #nationalDigits(text: string): string {
    const [plus, code] = ['+', this.#country.phoneCode];
    const digits = onlyDigits(text);
    return text.trim().startsWith(plus) && digits.startsWith(code) ? `0${digits.slice(code.length)}` : digits;
  }

  #mask(digits: string): string {
    const { mask } = this.#country.mobile.national;
    let used = 0;
    let shown = '';
    for (const place of mask) {
      if (used === digits.length) break;
      shown += place === '0' ? digits.charAt(used++) : place;
    }
    return shown;
  }
}
