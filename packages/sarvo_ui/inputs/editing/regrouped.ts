import { edit, onlyDigits, type TextEdit } from './TextEdit.ts';

/** A typed number written another way, with the caret behind as many digits as before. */
export function regrouped({ text: typed, selection }: TextEdit, text: string): TextEdit {
  const { length } = onlyDigits(typed.slice(0, selection.end));
  return edit(text, new RegExp(`^-?(\\D*\\d){${length}}`).exec(text)?.[0].length);
}
