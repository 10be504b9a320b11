import type { Result } from 'neverthrow';
import type { SetPasswordFailure } from 'sarvo_auth';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { IEnvironmentConfigRepository } from 'tiro_config';
import { checkPin } from '../../domain/setPassword/passwordRules.ts';
import type { PasswordLengthProvider } from '../../infrastructure/PasswordLengthProvider.ts';

export const SetPasswordEvent = union('SetPasswordEvent', {
  init: (sessionId: string) => ({ sessionId }),
  setPassword: (password: string) => ({ password }),
  /** Sends the last password once more, unless it was refused. */
  submitAgain: () => ({}),
  /** Forgets the password, once whoever needs it has it. */
  clear: () => ({}),
  /** Types a PIN, for screens that draw the keys themselves. */
  addDigit: (digitOfPin: number) => ({ digitOfPin }),
  backspace: () => ({}),
});
export type SetPasswordEvent = CaseOf<typeof SetPasswordEvent>;

interface SetPasswordState<T> {
  /** Also after a success: the screen waits until the next one is there. */
  readonly isLoading: boolean;
  /** What the last submission led to. */
  readonly failureOrSuccess: Result<T, SetPasswordFailure> | undefined;
  readonly password: string;
  /** The registration or recovery in which the password is set. */
  readonly sessionId: string;
  readonly requiredPasswordLength: number;
  readonly hasRepeatingDigits: boolean;
  readonly hasSucceedingDigits: boolean;
}

export interface SetPasswordServices {
  readonly environment: Pick<IEnvironmentConfigRepository, 'config'>;
  readonly passwordLength: Pick<PasswordLengthProvider, 'getPasswordLength'>;
}

/** Sets the password that a journey ends with. */
export abstract class SetPasswordBloc<T> extends Bloc<SetPasswordEvent, SetPasswordState<T>> {
  readonly #services: SetPasswordServices;

  constructor(services: SetPasswordServices) {
    super(
      record<SetPasswordState<T>>('SetPasswordState', {
        isLoading: false,
        failureOrSuccess: undefined,
        password: '',
        sessionId: '',
        requiredPasswordLength: services.environment.config.tiroIdentity.passwordLength,
        hasRepeatingDigits: true,
        hasSucceedingDigits: true,
      }),
    );
    this.#services = services;
  }

  protected override readonly ignoredWhilePending = ['setPassword'] as const;

  protected readonly handlers: Handlers<SetPasswordEvent> = {
    init: async ({ sessionId }) => {
      const requiredPasswordLength = await this.#services.passwordLength.getPasswordLength();
      this.patch({ sessionId, requiredPasswordLength });
    },
    setPassword: ({ password }) => {
      const post = async () => {
        const failureOrSuccess = await this.post(password, this.state.sessionId);
        if (failureOrSuccess.isOk()) return { failureOrSuccess, isLoading: true };
        const mayWorkLater = failureOrSuccess.error.case === 'unexpected';
        return { failureOrSuccess, password: mayWorkLater ? password : '' };
      };
      return this.during('isLoading', post, { failureOrSuccess: undefined, password });
    },
    submitAgain: () => {
      const { password } = this.state;
      if (password !== '') this.add(SetPasswordEvent.setPassword(password));
    },
    clear: () => this.patch({ password: '' }),
    addDigit: ({ digitOfPin }) => {
      const { password, requiredPasswordLength } = this.state;
      if (password.length < requiredPasswordLength) this.#typePin(`${password}${digitOfPin}`);
    },
    backspace: () => {
      const { password } = this.state;
      if (password !== '') this.#typePin(password.slice(0, -1));
    },
  };

  /** Gives what the journey goes on with. Only an `unexpected` failure may end better at a second try. */
  protected abstract post(password: string, sessionId: string): Promise<Result<T, SetPasswordFailure>>;

  #typePin(password: string): void {
    const { tiroIdentity } = this.#services.environment.config;
    this.patch({ isLoading: false, password, ...checkPin(password, tiroIdentity) });
  }
}
