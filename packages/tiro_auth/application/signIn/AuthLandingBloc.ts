import type { Result } from 'neverthrow';
import type { AuthFailure, AuthTokens, IIdentityRepository } from 'sarvo_auth';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import { timeToBlock } from '../../domain/timeToBlock.ts';

export const AuthLandingEvent = union('AuthLandingEvent', {
  /** Password managers may have filled in a name before, which stays. */
  init: (username = '') => ({ username }),
  /** The lock is over. */
  refresh: () => ({}),
  usernameChanged: (username: string) => ({ username }),
  passwordChanged: (password: string) => ({ password }),
  /** `otpToken` proves the one-time code that the identity service had asked for. */
  submit: (otpToken?: string) => ({ otpToken }),
});
export type AuthLandingEvent = CaseOf<typeof AuthLandingEvent>;
export interface AuthLandingState {
  readonly isLoading: boolean;
  readonly username: string;
  readonly password: string;
  /** What the last attempt led to. */
  readonly failureOrSuccess: Result<AuthTokens, AuthFailure> | undefined;
  /** For how many milliseconds the account is locked. */
  readonly timeToBlockAccount: number | undefined;
}

/** Signs a customer in by user name and password. */
export class AuthLandingBloc extends Bloc<AuthLandingEvent, AuthLandingState> {
  readonly #identity: Pick<IIdentityRepository, 'currentUser' | 'connectWithCredentials'>;

  constructor(identity: Pick<IIdentityRepository, 'currentUser' | 'connectWithCredentials'>) {
    super(
      record<AuthLandingState>('AuthLandingState', {
        isLoading: false,
        username: '',
        password: '',
        failureOrSuccess: undefined,
        timeToBlockAccount: undefined,
      }),
    );
    this.#identity = identity;
  }

  protected override readonly ignoredWhilePending = ['submit'] as const;

  protected readonly handlers: Handlers<AuthLandingEvent> = {
    init: ({ username }) => {
      if (this.state.username === '') this.patch({ username });
    },
    refresh: () => this.patch({ failureOrSuccess: undefined, timeToBlockAccount: undefined }),
    usernameChanged: ({ username }) =>
      // The lock is that of another account.
      this.patch({ username, failureOrSuccess: undefined, timeToBlockAccount: undefined }),
    passwordChanged: ({ password }) => this.patch({ password }),
    submit: async ({ otpToken }) => {
      if (this.state.username === '' || this.state.password === '') return;
      const cleared = { failureOrSuccess: undefined, timeToBlockAccount: undefined };
      await this.during('isLoading', () => this.#signIn(otpToken), cleared);
    },
  };

  async #signIn(otpCode: string | undefined): Promise<Partial<AuthLandingState>> {
    const { username, password } = this.state;
    const guest = (await this.#identity.currentUser()).unwrapOr(undefined);
    const result = await this.#identity.connectWithCredentials({
      username,
      password,
      otpCode,
      anonymousUserId: guest?.id,
    });
    // The same password is sent again, with the code.
    const isKept = result.isOk() || result.error.case === 'verificationRequired';
    return {
      failureOrSuccess: result,
      timeToBlockAccount: timeToBlock(result),
      ...(!isKept && { password: '' }),
    };
  }
}
