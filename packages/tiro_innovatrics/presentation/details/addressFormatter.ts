import { edit, inserted, type TextInputFormatter } from 'sarvo_ui';
import { vietnameseLetters } from '../../domain/details/fieldRules.ts';

const otherSigns = new RegExp(`[^0-9/.,${vietnameseLetters}]+`, 'g');

/** Keeps signs out of a field that no address has. Those that were read from a card stay until they are deleted. */
export const addressFormatter: TextInputFormatter = {
  formatEditUpdate(before, after) {
    const typed = inserted(before, after);
    // What they part in a pasted address is two words.
    const taken = typed.replace(otherSigns, typed.length > 1 ? ' ' : '');
    if (taken === typed) return after;
    const { text, selection } = after;
    const start = selection.end - typed.length;
    return edit(text.slice(0, start) + taken + text.slice(selection.end), start + taken.length);
  },
};
