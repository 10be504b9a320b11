/*
 * Holds a date of birth and sends it to the identity service under the sign-up session given at
 * construction. `changeValue` stores the date, `submit` sends the stored one, and both write the
 * state through `#change`. `status` goes from `isInitial` to `isLoading` and then to
 * `isCompleted`, which a refusal reaches too: whether it worked is told by `failureOrSuccess`.
 */
import type { Result } from 'neverthrow';
import type { IIdentityRepository, SignUpFailure } from 'sarvo_auth';
import { Bloc, type CaseOf, copyWith, record, union } from 'sarvo_bloc';
import type { LoadingState } from 'sarvo_shared_core';
import type { Temporal } from 'temporal-polyfill';

export const RegistrationSecondIdEvent = union('RegistrationSecondIdEvent', {
  changeValue: (dateOfBirth: Temporal.PlainDate) => ({ dateOfBirth }),
  submit: () => ({}),
});
export type RegistrationSecondIdEvent = CaseOf<typeof RegistrationSecondIdEvent>;

export interface RegistrationSecondIdState {
  readonly status: LoadingState;
  readonly dateOfBirth: Temporal.PlainDate | undefined;
  /** What the last submission led to. */
  readonly failureOrSuccess: Result<void, SignUpFailure> | undefined;
}

/** Takes from a new customer what they will prove themselves by when they forget their password. */
export class RegistrationSecondIdBloc extends Bloc<RegistrationSecondIdEvent, RegistrationSecondIdState> {
  readonly #identity: Pick<IIdentityRepository, 'signUpV5SecondaryIdentifier'>;
  readonly #signUpSessionId: string;

  constructor(identity: Pick<IIdentityRepository, 'signUpV5SecondaryIdentifier'>, signUpSessionId: string) {
    super(
      record<RegistrationSecondIdState>('RegistrationSecondIdState', {
        status: 'isInitial',
        dateOfBirth: undefined,
        failureOrSuccess: undefined,
      }),
    );
    this.#identity = identity;
    this.#signUpSessionId = signUpSessionId;
  }

  protected override readonly onceAtATime = ['submit'] as const;

  protected readonly handlers = {
    changeValue: ({ dateOfBirth }: { readonly dateOfBirth: Temporal.PlainDate }) =>
      this.#change({ dateOfBirth }),
    submit: async () => {
      const { dateOfBirth } = this.state;
      // Drops the outcome of an earlier submission, so that no old failure shows while the new one
      // runs. The date was read before the wait, so a change in the meantime does not alter what
      // is sent.
      if (dateOfBirth === undefined) return;
      this.#change({ status: 'isLoading', failureOrSuccess: undefined });
      // A `PlainDate` turns into ISO text, so 17 May 1990 is sent as `1990-05-17 00:00:00.000`.
      const failureOrSuccess = await this.#identity.signUpV5SecondaryIdentifier(
        'dateOfBirth',
        this.#signUpSessionId,
        `${dateOfBirth} 00:00:00.000`,
      );
      this.#change({ status: 'isCompleted', failureOrSuccess });
    },
  };

  #change(changes: Partial<RegistrationSecondIdState>): void {
    this.emit(copyWith(this.state, changes));
  }
}
