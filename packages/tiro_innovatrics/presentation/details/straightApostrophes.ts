import type { TextInputFormatter } from 'sarvo_ui';

/** Phones type ’ where names and streets have '. */
export const straightApostrophes: TextInputFormatter = {
  formatEditUpdate: (_, typed) => ({ ...typed, text: typed.text.replaceAll('’', "'") }),
};
