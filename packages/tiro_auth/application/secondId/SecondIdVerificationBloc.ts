/*
 * Lets the customer pick a kind of identifier, enter its value and submit the two together.
 * `select` and `changeValue` both end in `#show`, which checks the value and writes kind, value
 * and validity in one step, so that `isValid` fits what the state holds. `submit` relies on that
 * flag and hands the pair to `post`, whose result lands in `failureOrSuccess`.
 */
import type { UserSecondIdType } from 'identityapi/common';
import type { Result } from 'neverthrow';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { IEnvironmentConfigRepository } from 'tiro_config';
import { isSecondIdValid } from '../../domain/secondId/secondIdRules.ts';
import type { UserVerificationFailure } from '../../domain/UserVerificationFailure.ts';

export const SecondIdVerificationEvent = union('SecondIdVerificationEvent', {
  select: (selectedId: UserSecondIdType) => ({ selectedId }),
  changeValue: (idValue: string) => ({ idValue }),
  submit: () => ({}),
});
export type SecondIdVerificationEvent = CaseOf<typeof SecondIdVerificationEvent>;
export interface SecondIdVerificationState<T, F = UserVerificationFailure> {
  readonly isLoading: boolean;
  readonly selectedId: UserSecondIdType | undefined;
  readonly idValue: string;
  readonly isValid: boolean;
  /** What the last submission led to. */
  readonly failureOrSuccess: Result<T, F> | undefined;
}

interface SecondIdVerificationOptions<T, F> {
  readonly environment: Pick<IEnvironmentConfigRepository, 'config'>;
  /** Chosen at once. */
  readonly firstChoice: UserSecondIdType | undefined;
  readonly post: (kind: UserSecondIdType, value: string) => Promise<Result<T, F>>;
}

/** Takes something that only the account's owner should know. `post` does what the journey wants it for. */
export class SecondIdVerificationBloc<T, F = UserVerificationFailure> extends Bloc<
  SecondIdVerificationEvent,
  SecondIdVerificationState<T, F>
> {
  readonly #options: SecondIdVerificationOptions<T, F>;
  /** What was entered for each kind, for who looks at another and comes back. */
  readonly #entered = new Map<UserSecondIdType | undefined, string>();

  constructor(options: SecondIdVerificationOptions<T, F>) {
    super(
      record<SecondIdVerificationState<T, F>>('SecondIdVerificationState', {
        isLoading: false,
        selectedId: undefined,
        idValue: '',
        isValid: false,
        failureOrSuccess: undefined,
      }),
    );
    this.#options = options;
    // Comes after `#options` is set, because handling `select` ends in `#show`, which reads the
    // options.
    if (options.firstChoice) this.add(SecondIdVerificationEvent.select(options.firstChoice));
  }

  protected override readonly ignoredWhilePending = ['submit'] as const;

  protected readonly handlers: Handlers<SecondIdVerificationEvent> = {
    // A kind with nothing entered yet gives `undefined`, which the default of `#show` turns into
    // an empty text. Entering `12` for one kind, looking at a second and coming back shows the
    // empty text, then `12` again.
    select: ({ selectedId }) => this.#show(selectedId, this.#entered.get(selectedId)),
    changeValue: ({ idValue }) => {
      const { selectedId } = this.state;
      this.#entered.set(selectedId, idValue);
      this.#show(selectedId, idValue);
    },
    submit: async () => {
      const { selectedId, idValue, isValid } = this.state;
      if (selectedId === undefined || !isValid) return;
      // Uses the pair read above, so that what is sent is what was checked, even if the customer
      // edits it while the call runs.
      const post = async () => ({ failureOrSuccess: await this.#options.post(selectedId, idValue) });
      await this.during('isLoading', post, { failureOrSuccess: undefined });
    },
  };

  #show(selectedId: UserSecondIdType | undefined, idValue = ''): void {
    // Read from the configuration at each check, not kept from construction.
    const { emailRegex } = this.#options.environment.config.tiroIdentity;
    const isValid = isSecondIdValid(selectedId, idValue, emailRegex);
    this.patch({ selectedId, idValue, isValid });
  }
}
