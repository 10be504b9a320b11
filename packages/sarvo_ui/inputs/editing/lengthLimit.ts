import type { TextEdit, TextInputFormatter } from './TextEdit.ts';
import { edit } from './TextEdit.ts';

/** The beginning of a text, without half a character at its end. */
export function cutToLength(text: string, maxLength: number | undefined): string {
  if (maxLength === undefined || text.length <= maxLength) return text;
  return text.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '');
}

/** Refuses what does not fit: letters typed into a full field, the end of a text pasted into one with room. */
export function lengthLimit(maxLength: number): TextInputFormatter {
  return {
    formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
      if (newValue.text.length <= maxLength) return newValue;
      const isFull = oldValue.text.length === maxLength;
      if (isFull && oldValue.selection.start === oldValue.selection.end) return oldValue;
      return edit(cutToLength(newValue.text, maxLength), newValue.selection.end);
    },
  };
}
