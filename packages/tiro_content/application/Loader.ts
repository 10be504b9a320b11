import type { Result } from 'neverthrow';
import { Cubit } from 'sarvo_bloc';

export interface Loaded<T> {
  /** What came last. It stays until something new has come. */
  readonly value: T | undefined;
  readonly isLoading: boolean;
  readonly isError: boolean;
}

/** Loads what a screen shows. Only the latest request counts. */
export class Loader<T> extends Cubit<Loaded<T>> {
  #latest = 0;

  constructor() {
    super({ value: undefined, isLoading: true, isError: false });
  }

  async load(request: () => Promise<Result<T, unknown>>): Promise<void> {
    const own = ++this.#latest;
    this.emit({ ...this.state, isLoading: true, isError: false });
    const reply = await request();
    if (own !== this.#latest) return;
    const { value } = this.state;
    this.emit({ value: reply.unwrapOr(value), isLoading: false, isError: reply.isErr() });
  }
}
