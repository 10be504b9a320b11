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

/** Pasted numbers may be grouped; without this, the gaps would take the place of their last digits. */
export const digitFormatter: TextInputFormatter = {
  formatEditUpdate: (_, typed) => (/^\d*$/.test(typed.text) ? typed : edit(onlyDigits(typed.text))),
};

/** Phones type ’ where names and streets have '. */
export const straightApostrophes: TextInputFormatter = {
  formatEditUpdate: (_, typed) => ({ ...typed, text: typed.text.replaceAll('’', "'") }),
};
