import { Cubit } from 'sarvo_bloc';

/** Either the outcome, or in how many seconds there may be one. */
export type Poll<T> = { readonly outcome: T } | { readonly askAgainAfter: number };

const shortestWait = 1;

/** Asks again and again, until there is an outcome. Attempts are counted from 1. */
export class PollCubit<T> extends Cubit<T | undefined> {
  readonly #ask: (attempt: number) => Promise<Poll<T>>;
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(firstAfter: number, ask: (attempt: number) => Promise<Poll<T>>) {
    super(undefined);
    this.#ask = ask;
    this.#wait(firstAfter, 1);
  }

  override close(): void {
    clearTimeout(this.#timer);
    super.close();
  }

  #wait(seconds: number, attempt: number): void {
    this.#timer = setTimeout(() => void this.#poll(attempt), seconds * 1000);
  }

  async #poll(attempt: number): Promise<void> {
    const poll = await this.#ask(attempt);
    if (this.isClosed) return;
    if ('outcome' in poll) this.emit(poll.outcome);
    else this.#wait(Math.max(shortestWait, poll.askAgainAfter), attempt + 1);
  }
}
