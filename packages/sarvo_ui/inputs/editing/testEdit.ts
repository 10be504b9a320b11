/*
 * Writes a text and its selection as one string and back, so that tests can show both.
 */
import type { TextEdit } from './TextEdit.ts';

/** Reads "1.2|34": a text with its caret, or "1[.]234" with a selection. */
export function parseEdit(shown: string): TextEdit {
  const start = shown.search(/[|[]/);
  const text = shown.replace(/[|[\]]/g, '');
  // In "1[.]234" the `]` is at 3; without the `[` before it, the end is 2.
  return { text, selection: { start, end: shown.includes(']') ? shown.indexOf(']') - 1 : start } };
}

export function showEdit({ text, selection: { start, end } }: TextEdit): string {
  const selected = start === end ? '|' : `[${text.slice(start, end)}]`;
  return text.slice(0, start) + selected + text.slice(end);
}
