export interface TextSelection {
  readonly start: number;
  readonly end: number;
}

/** A field's text with what is selected in it, counted in UTF-16 units. */
export interface TextEdit {
  readonly text: string;
  readonly selection: TextSelection;
}

/** Turns what an edit made of a field's text into what the field shows. */
export interface TextInputFormatter {
  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit;
}

const emptyEdit: TextEdit = { text: '', selection: { start: 0, end: 0 } };

/** A text with the caret at a place, or at its end. A place outside the text becomes the nearest one in it. */
export function edit(text: string, caret = text.length): TextEdit {
  const place = Math.max(0, Math.min(caret, text.length));
  return { text, selection: { start: place, end: place } };
}

/** What a formatter makes of a text that is typed or pasted into an empty field. */
export function enter(formatter: TextInputFormatter, text: string): TextEdit {
  return formatter.formatEditUpdate(emptyEdit, edit(text));
}

export function isSameSelection(a: TextSelection, b: TextSelection): boolean {
  return a.start === b.start && a.end === b.end;
}

/** Where the caret stands after an edit that tells only the new text: what stood behind it still does. */
export function caretAfter({ text, selection }: TextEdit, newText: string): TextSelection {
  return edit(newText, newText.length - (text.length - selection.end)).selection;
}

export function onlyDigits(text: string): string {
  return text.replace(/[^\d]+/g, '');
}

/** Whether what is typed or pasted takes the place of everything, as in an empty field. */
export const isAllSelected = ({ text, selection: { start, end } }: TextEdit): boolean =>
  start === 0 && end === text.length;

export function isDeletion(
  { text: old, selection }: TextEdit,
  { text, selection: { end } }: TextEdit,
): boolean {
  // A shorter text that was typed over a selected one may begin like that.
  if (selection.start < selection.end && end > selection.start) return false;
  return text.length < old.length && old.startsWith(text.slice(0, end)) && old.endsWith(text.slice(end));
}

/** What was typed or pasted; the whole text where it took the place of everything, as what the phone fills in does. */
export function inserted(oldValue: TextEdit, newValue: TextEdit): string {
  if (isDeletion(oldValue, newValue)) return '';
  const { text } = newValue;
  const before = oldValue.text.slice(0, oldValue.selection.start);
  const behind = oldValue.text.slice(oldValue.selection.end);
  const isBetween =
    text.length > before.length + behind.length && text.startsWith(before) && text.endsWith(behind);
  return isBetween ? text.slice(before.length, text.length - behind.length) : text;
}

/** A text written another way, sign by sign. The caret stays behind what it stood behind. */
export function rewritten(typed: TextEdit, write: (text: string) => string): TextEdit {
  const { text, selection } = typed;
  const shown = write(text);
  if (shown === text) return typed;
  return selection.end === text.length
    ? edit(shown)
    : edit(shown, write(text.slice(0, selection.end)).length);
}

/** For what a text must not have, wherever it was typed. */
export const rewriting = (write: (text: string) => string): TextInputFormatter => ({
  formatEditUpdate: (_, typed) => rewritten(typed, write),
});

/** Pasted numbers may be grouped; without this, the gaps would take the place of their last digits. */
export const digitFormatter = rewriting(onlyDigits);

/** For codes that are printed in capitals, and in groups. */
export const capitalsAndDigits = rewriting((text) => text.toUpperCase().replace(/[^A-Z0-9]/g, ''));

/** Phones type ’ where names and streets have '. */
export const straightApostrophes = rewriting((text) => text.replace(/[‘’ʼ]/g, "'"));
