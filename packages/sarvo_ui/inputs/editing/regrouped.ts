import { edit, type TextEdit } from './TextEdit.ts';

/** A typed text written another way, with the caret as far from the end as it was. */
export function regrouped(typed: TextEdit, text: string): TextEdit {
  const fromEnd = typed.text.length - typed.selection.end;
  return edit(text, fromEnd <= text.length ? text.length - fromEnd : text.length);
}
