import {
  edit,
  inserted,
  isDeletion,
  onlyDigits,
  regrouped,
  type TextEdit,
  type TextInputFormatter,
} from 'sarvo_ui';

/** Puts the separators into a date like "31/12/2024" while it is typed, and takes them back. */
export class DateTextInputFormatter implements TextInputFormatter {
  readonly separator: string;
  /** How many digits each field has. */
  readonly #lengths: readonly number[];

  /** For a pattern like "dd/MM/yyyy". */
  constructor(pattern: string) {
    this.separator = pattern.replace(/[dMyHms]/g, '').charAt(0);
    this.#lengths = pattern.split(this.separator).map((field) => field.length);
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    // Who types or pastes the separators may have left out zeros: "5/3/2024".
    const isSeparated = /\D/.test(inserted(oldValue, newValue));
    const typed = isSeparated ? edit(newValue.text.replace(/(?<!\d)\d(?=\D)/g, '0$&')) : newValue;
    const text = this.#separated(onlyDigits(typed.text), isDeletion(oldValue, newValue));
    return typed.selection.end === typed.text.length ? edit(text) : regrouped(typed, text);
  }

  #separated(digits: string, isDeleted: boolean): string {
    let start = 0;
    let text = '';
    for (const length of this.#lengths) {
      // A field that has just become full is followed by the next.
      if (start > 0 && digits.length >= start + Number(isDeleted)) text += this.separator;
      text += digits.slice(start, start + length);
      start += length;
    }
    return text;
  }
}
