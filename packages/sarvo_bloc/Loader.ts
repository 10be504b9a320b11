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

  constructor() {
    super({ value: undefined, isLoading: true, isError: false });
  }

  /** Nobody hears of a quiet request, nor of its failure, as long as there is something to show. */
  async load(request: () => PromiseLike<Result<T, unknown>>, isQuiet = false): Promise<void> {
    const isLatest = this.#begin();
    const { value, isLoading, isError } = this.state;
    const isHeard = !isQuiet || value === undefined || isError;
    this.emit({ value, isLoading: isLoading || isHeard, isError: false });
    let reply: Result<T, unknown> | undefined;
    try {
      reply = await request();
    } finally {
      // A request that throws is a fault for the log; the customer can still try again.
      if (isLatest()) {
        const value = reply?.isOk() ? reply.value : this.state.value;
        const isError = !reply?.isOk() && !(isQuiet && value !== undefined);
        this.emit({ value, isLoading: false, isError });
      }
    }
  }
}
