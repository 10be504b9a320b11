import { edit, type TextEdit } from '../editing/TextEdit.ts';

/** Drops the last digits of a typed text that has too many. What was typed in front of them stays behind the caret. */
export function cutDigits(typed: TextEdit, maxDigits: number): TextEdit {
  const [kept] = new RegExp(`^(\\D*\\d){${maxDigits}}(?=.*\\d)`).exec(typed.text) ?? [typed.text];
  return edit(kept, typed.selection.end);
}
