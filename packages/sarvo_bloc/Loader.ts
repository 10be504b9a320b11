import type { Result } from 'neverthrow';
import { Cubit } from './Cubit.ts';
import { onlyLatest } from './onlyLatest.ts';

export interface Loaded<T> {
  /** What came last. It stays until something new has come. */
  readonly value: T | undefined;
  readonly isLoading: boolean;
  readonly isError: boolean;
}

/** Loads what a screen shows. Only the latest request counts. */
export class Loader<T> extends Cubit<Loaded<T>> {
  readonly #begin = onlyLatest();
  /** What came last, once all of it was there. */
  #whole: T | undefined;

  constructor() {
    super({ value: undefined, isLoading: true, isError: false });
  }

  /**
   * Nobody hears of a quiet request, nor of its failure, as long as there is something to show. Where nothing is, the
   * request can `show` what comes before the rest.
   */
  async load(
    request: (show: (part: T) => void) => PromiseLike<Result<T, unknown>>,
    isQuiet = false,
  ): Promise<void> {
    const isLatest = this.#begin();
    const { value, isLoading, isError } = this.state;
    const isHeard = !isQuiet || this.#whole === undefined || isError;
    const show = (part: T) => {
      if (isLatest() && this.#whole === undefined)
        this.emit({ value: part, isLoading: false, isError: false });
    };
    this.emit({ value, isLoading: isLoading || isHeard, isError: false });
    let reply: Result<T, unknown> | undefined;
    try {
      reply = await request(show);
    } finally {
      // A request that throws is a fault for the log; the customer can still try again.
      if (isLatest()) {
        if (reply?.isOk()) this.#whole = reply.value;
        const isError = !reply?.isOk() && !(isQuiet && this.#whole !== undefined);
        this.emit({ value: this.#whole, isLoading: false, isError });
      }
    }
  }
}
