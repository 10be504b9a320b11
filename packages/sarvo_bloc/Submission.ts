import { Cubit } from './Cubit.ts';

interface SubmissionState<R> {
  readonly isLoading: boolean;
  /** What the last submission led to. */
  readonly result: R | undefined;
}

/** Sends something to the back-end, once however often the button is pressed. */
export class Submission<A extends readonly unknown[], R> extends Cubit<SubmissionState<R>> {
  readonly #send: (...values: A) => Promise<R>;

  constructor(send: (...values: A) => Promise<R>) {
    super({ isLoading: false, result: undefined });
    this.#send = send;
  }

  /** Gives what came of it, or nothing where another is on its way or the customer has left meanwhile. */
  async submit(...values: A): Promise<R | undefined> {
    if (this.state.isLoading) return undefined;
    this.emit({ isLoading: true, result: undefined });
    let result: R | undefined;
    try {
      result = await this.#send(...values);
    } finally {
      this.emit({ isLoading: false, result });
    }
    return this.isClosed ? undefined : result;
  }

  /** Forgets the result. */
  refresh(): void {
    this.emit({ ...this.state, result: undefined });
  }
}
