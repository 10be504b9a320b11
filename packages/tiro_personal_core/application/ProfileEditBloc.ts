import type { Result } from 'neverthrow';
import { Cubit, copyWith, record } from 'sarvo_bloc';

export interface ProfileEditState<V, T, F> {
  readonly value: V;
  readonly isLoading: boolean;
  /** What the last save led to. */
  readonly failureOrSuccess: Result<T, F> | undefined;
}

/** Something of the profile that the customer changes and then saves. */
export class ProfileEditBloc<V, T, F> extends Cubit<ProfileEditState<V, T, F>> {
  readonly #post: (value: V) => Promise<Result<T, F>>;

  constructor(value: V, post: (value: V) => Promise<Result<T, F>>) {
    super(
      record<ProfileEditState<V, T, F>>('ProfileEditState', {
        value,
        isLoading: false,
        failureOrSuccess: undefined,
      }),
    );
    this.#post = post;
  }

  change(value: V): void {
    this.emit(copyWith(this.state, { value }));
  }

  /** Once, however often the button is pressed. */
  async save(): Promise<void> {
    if (this.state.isLoading) return;
    this.emit(copyWith(this.state, { isLoading: true, failureOrSuccess: undefined }));
    const failureOrSuccess = await this.#post(this.state.value);
    this.emit(copyWith(this.state, { isLoading: false, failureOrSuccess }));
  }
}
