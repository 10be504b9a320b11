import { edit, type TextEdit, type TextInputFormatter } from 'sarvo_ui';

/** Puts the separators into a date like "31/12/2024" while it is typed, and takes them back. */
export class DateTextInputFormatter implements TextInputFormatter {
  readonly separator: string;

  /** Takes the separator from a pattern like "dd/MM/yyyy". */
  constructor(pattern: string) {
    this.separator = pattern.replace(/[dMyHms]/g, '').charAt(0);
  }

  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit {
    const { text } = newValue;
    const caret = newValue.selection.end;
    switch (`${oldValue.text.length} to ${text.length}`) {
      case '1 to 2':
      case '4 to 5':
        return edit(text + this.separator, caret + 1);
      case '2 to 3':
      case '5 to 6':
        // The separator had been deleted.
        return edit(text.slice(0, -1) + this.separator + text.slice(-1), caret + 1);
      case '4 to 3':
      case '7 to 6':
        return edit(text.slice(0, -1), caret - 1);
      default:
        return newValue;
    }
  }
}
