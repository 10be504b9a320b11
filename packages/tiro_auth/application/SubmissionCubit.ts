import { Cubit, copyWith, record } from 'sarvo_bloc';

interface SubmissionState<R> {
  readonly isLoading: boolean;
  /** What the last submission led to. */
  readonly result: R | undefined;
}

/** Sends something to the back-end, once however often the button is pressed. */
export class SubmissionCubit<A extends readonly unknown[], R> extends Cubit<SubmissionState<R>> {
  readonly #send: (...values: A) => Promise<R>;

  constructor(send: (...values: A) => Promise<R>) {
    super(record<SubmissionState<R>>('SubmissionState', { isLoading: false, result: undefined }));
    this.#send = send;
  }

  async submit(...values: A): Promise<void> {
    if (this.state.isLoading) return;
    this.emit(copyWith(this.state, { isLoading: true, result: undefined }));
    const result = await this.#send(...values);
    this.emit(copyWith(this.state, { isLoading: false, result }));
  }

  /** Forgets the result. */
  refresh(): void {
    this.emit(copyWith(this.state, { result: undefined }));
  }
}
