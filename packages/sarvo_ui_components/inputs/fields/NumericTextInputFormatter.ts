/*
 * Keeps a whole number grouped on every edit. The sign is taken off first, editAmount groups the
 * rest and places the caret, and the sign is put back with the caret moved by its length.
 */
import type { NumberLocale } from 'sarvo_shared_core';
import { edit, editAmount, onlyDigits, type TextEdit, type TextInputFormatter } from 'sarvo_ui';

/**
 * The largest signed 64-bit integer. It is a bigint because a plain number is exact only up to
 * 2^53 - 1.
 */
const largest = 2n ** 63n - 1n;
const formats: Readonly<Record<string, NumberLocale>> = {
  vi: 'vi',
  id: 'in',
  in: 'in',
  fil: 'tl',
  tl: 'tl',
  hi: 'hi',
};

/** Groups the digits of a whole number while it is typed. It may be negative. */
export class NumericTextInputFormatter implements TextInputFormatter {
  readonly #locale: NumberLocale;

  constructor(locale: string) {
    const [language = '', country] = locale.split(/[-_]/);
    // The country goes before the language: "en_IN" groups 1234567 as 12,34,567, as "hi" does. A
    // language that isn't listed falls back to en_US.
    this.#locale = country === 'IN' ? 'hi' : (formats[language] ?? 'en_US');
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const sign = newValue.text.startsWith('-') ? '-' : '';
    // A second zero clears the field.
    if (/^-?0{2,3}$/.test(newValue.text)) return edit(sign);
    const before = withoutSign(oldValue);
    const { text, selection } = editAmount(before, withoutSign(newValue), { locale: this.#locale });
    // Too large a number undoes the whole edit. The sign isn't counted, so the limit is the same
    // on both sides of zero. A text without digits passes, since BigInt('') is 0n.
    if (BigInt(onlyDigits(text)) > largest) return oldValue;
    return edit(sign + text, sign.length + selection.end);
  }
}

/**
 * Offsets move one to the left with the text: "-1,234" with the caret at 3 becomes "1,234" with it
 * at 2. A caret before the sign stays at 0.
 */
function withoutSign({ text, selection }: TextEdit): TextEdit {
  if (!text.startsWith('-')) return { text, selection };
  const place = (offset: number) => Math.max(0, offset - 1);
  return { text: text.slice(1), selection: { start: place(selection.start), end: place(selection.end) } };
}
