import { digitFormatter, edit, inserted, onlyDigits, type TextInputFormatter } from 'sarvo_ui';

/** The last four digits of a card. Of a whole number that is pasted, the first ones would be a wrong guess. */
export const lastDigits: TextInputFormatter = {
  formatEditUpdate(before, after) {
    const pasted = onlyDigits(inserted(before, after));
    return pasted.length > 4 ? edit(pasted.slice(-4)) : digitFormatter.formatEditUpdate(before, after);
  },
};
