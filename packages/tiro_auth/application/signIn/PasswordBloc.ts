/*
 * Keeps the typed password, hands it to `post` on `submit` and stores the outcome with the lock
 * time that `timeToBlock` reads from it. A failure and a lock stay in the state while the customer
 * types on; `refresh` or the next attempt removes both.
 */
import type { Result } from 'neverthrow';
import type { AuthFailure } from 'sarvo_auth';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import { timeToBlock } from '../../domain/timeToBlock.ts';

export const PasswordEvent = union('PasswordEvent', {
  /** The lock is over. */
  refresh: () => ({}),
  passwordChanged: (password: string) => ({ password }),
  submit: () => ({}),
});
export type PasswordEvent = CaseOf<typeof PasswordEvent>;

export interface PasswordState<T> {
  readonly isLoading: boolean;
  readonly password: string;
  /** What the last attempt led to. */
  readonly failureOrSuccess: Result<T, AuthFailure> | undefined;
  /** For how many milliseconds the account is locked. */
  readonly timeToBlockAccount: number | undefined;
}

/** Takes a known customer's password. `post` does with it what the journey wants it for. */
export class PasswordBloc<T> extends Bloc<PasswordEvent, PasswordState<T>> {
  readonly #post: (password: string) => Promise<Result<T, AuthFailure>>;

  constructor(post: (password: string) => Promise<Result<T, AuthFailure>>) {
    super(
      record<PasswordState<T>>('PasswordState', {
        isLoading: false,
        password: '',
        failureOrSuccess: undefined,
        timeToBlockAccount: undefined,
      }),
    );
    this.#post = post;
  }

  protected override readonly ignoredWhilePending = ['submit'] as const;

  protected readonly handlers: Handlers<PasswordEvent> = {
    refresh: () => this.patch({ failureOrSuccess: undefined, timeToBlockAccount: undefined }),
    passwordChanged: ({ password }) => this.patch({ password }),
    submit: async () => {
      const { password } = this.state;
      // An empty password is dropped without a call, and an earlier failure stays in place.
      if (password === '') return;
      // The password is emptied after each answer, a success included, so a further attempt needs
      // a new `passwordChanged`; until then `submit` stops at the check above.
      const post = async () => {
        const result = await this.#post(password);
        return { password: '', failureOrSuccess: result, timeToBlockAccount: timeToBlock(result) };
      };
      await this.during('isLoading', post, { failureOrSuccess: undefined, timeToBlockAccount: undefined });
    },
  };
}
