import {
  edit,
  inserted,
  isAllSelected,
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
  readonly #isYearShort: boolean;

  /** For a pattern like "dd/MM/yyyy". */
  constructor(pattern: string) {
    this.separator = pattern.replace(/[dMyHms]/g, '').charAt(0);
    this.#lengths = pattern.split(this.separator).map((field) => field.length);
    this.#isYearShort = /(?<!y)yy$/.test(pattern);
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    // Who types or pastes the separators may have left out zeros: "5/3/2024".
    const isSeparated = /\D/.test(inserted(oldValue, newValue));
    const typed = isSeparated ? edit(newValue.text.replace(/(?<!\d)\d(?=\D)/g, '0$&')) : newValue;
    const isAtEnd = typed.selection.end === typed.text.length;
    const digits = isAtEnd ? this.#withShortYear(onlyDigits(typed.text)) : onlyDigits(typed.text);
    // What is put into a date must not push its end out, which would be missing when something else is deleted.
    if (!isAllSelected(oldValue) && digits.length > this.#length) return oldValue;
    const text = this.#separated(digits, isDeletion(oldValue, newValue));
    return isAtEnd ? edit(text) : regrouped(typed, text);
  }

  get #length(): number {
    return this.#lengths.reduce((sum, length) => sum + length, 0);
  }

  /** Who writes the year in full, "08/2027", means "08/27" and not the year '20. */
  #withShortYear(digits: string): string {
    const year = digits.slice(this.#length - 2);
    const isFull = this.#isYearShort && year.length > 2 && year.startsWith('20');
    return isFull ? digits.slice(0, this.#length - 2) + year.slice(2) : digits;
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
