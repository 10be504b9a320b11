import type { Observable, Subscription } from 'rxjs';
import { after } from './after.ts';
import { onlyLatest } from './onlyLatest.ts';
import { whenInFront } from './whenInFront';

/**
 * Asks the back-end again and again, for a state machine that waits for something to happen there. Only the answer
 * to the last question counts. Nobody asks while the customer is away, nor after the state machine has closed.
 */
export class Poll<T> {
  readonly #request: (attempt: number) => Promise<T>;
  readonly #onAnswer: (answer: T, attempt: number) => number | undefined;
  readonly #begin = onlyLatest();
  readonly #owner: Subscription;
  #attempt = 0;
  #cancel = () => {};

  /** `onAnswer` gives in how many milliseconds to ask again, or nothing where the wait is over. Attempts count from 1. */
  constructor(
    owner: { readonly transitions: Observable<unknown> },
    request: (attempt: number) => Promise<T>,
    onAnswer: (answer: T, attempt: number) => number | undefined,
  ) {
    this.#request = request;
    this.#onAnswer = onAnswer;
    this.#owner = owner.transitions.subscribe({ complete: () => this.stop() });
  }

  /** Another wait begins, with a first question after so many milliseconds. */
  start(after = 0): Promise<void> {
    this.#attempt = 0;
    if (after === 0) return this.ask();
    this.stop();
    this.#askLater(after);
    return Promise.resolve();
  }

  /** Asks now instead of later. */
  async ask(): Promise<void> {
    this.stop();
    if (this.#owner.closed) return;
    const isLatest = this.#begin();
    const attempt = ++this.#attempt;
    const answer = await this.#request(attempt);
    if (!isLatest()) return;
    const next = this.#onAnswer(answer, attempt);
    if (next !== undefined && isLatest()) this.#askLater(next);
  }

  /** An answer that is still to come no longer counts. */
  stop(): void {
    this.#begin();
    this.#cancel();
  }

  #askLater(milliseconds: number): void {
    this.#cancel = after(milliseconds, () => {
      this.#cancel = whenInFront(() => void this.ask());
    });
  }
}
