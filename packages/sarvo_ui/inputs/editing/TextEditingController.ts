import { type Observable, Subject } from 'rxjs';
import { edit, type TextEdit } from './TextEdit.ts';

/** The text of a field and what is selected in it, for those who read or set it from outside. */
export class TextEditingController {
  readonly #changes = new Subject<void>();
  #value: TextEdit;

  constructor(text = '') {
    this.#value = edit(text);
  }

  get changes(): Observable<void> {
    return this.#changes;
  }

  get value(): TextEdit {
    return this.#value;
  }

  set value(value: TextEdit) {
    const { text, selection } = this.#value;
    const { start, end } = value.selection;
    if (value.text === text && start === selection.start && end === selection.end) return;
    this.#value = value;
    this.#changes.next();
  }

  get text(): string {
    return this.#value.text;
  }

  /** A new text puts the caret at its end; the same text leaves it where it stands. */
  set text(text: string) {
    if (text !== this.text) this.value = edit(text);
  }
}
