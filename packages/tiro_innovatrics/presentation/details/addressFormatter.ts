import { edit, type TextInputFormatter } from 'sarvo_ui';
import { vietnameseLetters } from '../../domain/details/fieldRules.ts';

const addressText = new RegExp(`^[0-9/.,${vietnameseLetters}]*$`);

/** Keeps a field from taking signs that no address has. Those that were read from a card can be deleted. */
export const addressFormatter: TextInputFormatter = {
  formatEditUpdate(before, after) {
    // Pasted letters may come apart from their marks.
    const text = after.text.normalize();
    if (!addressText.test(text) && text.length >= before.text.length) return before;
    return text === after.text ? after : edit(text);
  },
};
