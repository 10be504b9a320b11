/** Waits until the customer stops typing or tapping: of actions that follow each other closely, only the last runs. */
export class Debouncer {
  readonly #milliseconds: number;
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(milliseconds: number) {
    this.#milliseconds = milliseconds;
  }

  debounce(action: () => void): void {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(action, this.#milliseconds);
  }

  cancel(): void {
    clearTimeout(this.#timer);
  }
}
