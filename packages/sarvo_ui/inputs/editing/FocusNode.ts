import { type Observable, Subject } from 'rxjs';

/** What a focus node moves the focus to. */
interface Focusable {
  focus(): void;
  blur(): void;
}

/** The focus of one field, for those who ask about it or move it from outside. */
export class FocusNode {
  readonly #changes = new Subject<void>();
  #target: Focusable | null = null;
  #isWanted = false;
  #hasFocus = false;

  get changes(): Observable<void> {
    return this.#changes;
  }

  get hasFocus(): boolean {
    return this.#hasFocus;
  }

  /** Also before the field is on screen: it takes the focus then. */
  requestFocus(): void {
    this.#isWanted = this.#target === null;
    this.#target?.focus();
  }

  unfocus(): void {
    this.#isWanted = false;
    this.#target?.blur();
    // Phones tell of it later; whoever gave the focus up goes on with a field that has lost it.
    this.report(false);
  }

  /** For the field: what takes the focus, until it leaves the screen. */
  attach(target: Focusable): () => void {
    this.#target = target;
    if (this.#isWanted) this.requestFocus();
    return () => {
      this.#target = null;
      this.#hasFocus = false;
    };
  }

  /** For the field: tells what the platform said. */
  report(hasFocus: boolean): void {
    if (hasFocus === this.#hasFocus) return;
    this.#hasFocus = hasFocus;
    this.#changes.next();
  }
}
