import { Cubit, record } from 'sarvo_bloc';
import { HttpError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';

export interface LoaderState<T> {
  readonly isLoading: boolean;
  /** Of the last try. What was loaded before stays. */
  readonly isError: boolean;
  readonly value: T | undefined;
}

/** Something that a screen shows once it is loaded, and that may be asked for again. */
export class Loader<T> extends Cubit<LoaderState<T>> {
  readonly #read: () => Promise<T>;
  readonly #logger: Logger;
  #isRunning = false;

  constructor(read: () => Promise<T>, logger: Logger) {
    super(record<LoaderState<T>>('LoaderState', { isLoading: true, isError: false, value: undefined }));
    this.#read = read;
    this.#logger = logger;
  }

  async load(): Promise<void> {
    if (this.#isRunning) return;
    this.#isRunning = true;
    this.#change({ isLoading: true, isError: false });
    try {
      this.#change({ isLoading: false, value: await this.#read() });
    } catch (error) {
      if (!(error instanceof HttpError)) this.#logger.wtf('Unexpected error in self-service', error);
      this.#change({ isLoading: false, isError: true });
    } finally {
      this.#isRunning = false;
    }
  }

  #change(changes: Partial<LoaderState<T>>): void {
    this.emit(record('LoaderState', { ...this.state, ...changes }));
  }
}
