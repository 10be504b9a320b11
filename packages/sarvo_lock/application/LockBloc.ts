import type { Biometric, BiometricQuestion, ILocalAuthentication } from 'kub_platform';
import type { Result } from 'neverthrow';
import type { AuthFailure, AuthTokens, IIdentityRepository, IUserBiometricRepository } from 'sarvo_auth';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { ICurrentUserRepository } from 'sarvo_shared_core';
import { timeToBlock } from 'tiro_auth/parts';
import { systemClock } from '../domain/Clock.ts';
import type { LockDraft } from '../domain/LockDraft.ts';
import { Moment } from '../domain/Moment.ts';

export const LockEvent = union('LockEvent', {
  init: () => ({}),
  /** The account is no longer blocked. */
  refresh: () => ({}),
  passwordChanged: (newPassword: string) => ({ newPassword }),
  submit: () => ({}),
  /** The app leaves the front: what was typed stays nowhere. */
  clear: () => ({}),
  comeBack: () => ({}),
  biometricPressed: () => ({}),
});
export type LockEvent = CaseOf<typeof LockEvent>;

export interface LockState {
  readonly isLoading: boolean;
  readonly password: string;
  /** What the last attempt led to. */
  readonly failureOrSuccess: Result<AuthTokens, AuthFailure> | undefined;
  /** What the customer can unlock with beside the password; empty unless they chose to. */
  readonly biometrics: readonly Biometric[];
  /** As it may be shown. */
  readonly maskedUsername: string;
  readonly username: string;
  readonly nickname: string;
  readonly userId: string;
  /** For how many milliseconds the account is blocked. */
  readonly timeToBlockAccount: number | undefined;
}

interface LockBlocOptions {
  readonly currentUser: Pick<ICurrentUserRepository, 'getUser'>;
  readonly identity: Pick<
    IIdentityRepository,
    'getUsername' | 'unlockWithBiometric' | 'unlockWithPasswordAndId'
  >;
  readonly userBiometric: Pick<IUserBiometricRepository, 'getCurrentUserBiometricEnabled'>;
  readonly device: ILocalAuthentication;
  readonly draft: LockDraft;
  /** What the device asks with for a fingerprint or face. */
  readonly question: () => Omit<BiometricQuestion, 'customer'>;
  /** Once the customer sees the screen, they are asked without pressing the button. None where only that asks. */
  readonly isSeen: Promise<unknown> | undefined;
}

/** In milliseconds. After a longer one, the answer to what was typed before could let in whoever finds the device. */
const longestAbsence = 15_000;

/** Has the customer prove who they are. Each time the identity service gives the session new tokens. */
export class LockBloc extends Bloc<LockEvent, LockState> {
  readonly #options: LockBlocOptions;
  /** None while the app is in front. */
  #left: Moment | undefined;
  /** The customer was away for too long since they tried to unlock. */
  #isLate = false;

  constructor(options: LockBlocOptions) {
    super(
      record<LockState>('LockState', {
        isLoading: false,
        password: options.draft.password,
        failureOrSuccess: undefined,
        biometrics: [],
        maskedUsername: '',
        username: '',
        nickname: '',
        userId: '',
        timeToBlockAccount: undefined,
      }),
    );
    this.#options = options;
  }

  // The customer may type while the device waits for a finger.
  protected override readonly isConcurrent = true;
  protected override readonly ignoredWhilePending = ['submit', 'biometricPressed'] as const;

  protected readonly handlers: Handlers<LockEvent> = {
    init: () => this.#init(),
    refresh: () => this.patch({ failureOrSuccess: undefined, timeToBlockAccount: undefined }),
    passwordChanged: ({ newPassword }) => this.patch({ password: newPassword }),
    submit: async () => {
      const { password, userId } = this.state;
      if (password === '') return;
      await this.#unlock(async () => {
        const result = await this.#options.identity.unlockWithPasswordAndId(password, userId);
        return { failureOrSuccess: result, timeToBlockAccount: timeToBlock(result) };
      });
    },
    clear: () => {
      this.#left = new Moment(systemClock);
      this.patch({ password: '' });
    },
    comeBack: () => this.#endAbsence(),
    biometricPressed: async () => {
      const { device, identity, question } = this.#options;
      const { biometrics, userId: customer } = this.state;
      if (biometrics.length === 0 || !(await device.authenticate({ customer, ...question() }))) return;
      // A finger says nothing of how long the account is blocked.
      await this.#unlock(async () => ({ failureOrSuccess: await identity.unlockWithBiometric() }));
    },
  };

  async #init(): Promise<void> {
    const { currentUser, identity, userBiometric, device, isSeen } = this.#options;
    const [user, username] = await Promise.all([currentUser.getUser(), identity.getUsername()]);
    const known = user.unwrapOr(undefined);
    // First, since the password takes it: the device may be slow to say whose finger it knows.
    this.patch({
      maskedUsername: known?.username ?? '',
      nickname: known?.nickname ?? '',
      userId: known?.id ?? '',
      username: username.unwrapOr('') ?? '',
    });
    const [isBiometricEnabled, biometrics] = await Promise.all([
      userBiometric.getCurrentUserBiometricEnabled(),
      device.getEnrolledBiometrics(known?.id ?? ''),
    ]);
    if (isBiometricEnabled.unwrapOr(false)) this.patch({ biometrics });
    if (!isSeen) return;
    await isSeen;
    this.add(LockEvent.biometricPressed());
  }

  async #unlock(unlock: () => Promise<Partial<LockState>>): Promise<void> {
    if (this.state.isLoading) return;
    // Who tries is here, though a phone that asks outside the app may say so only later.
    this.#left = undefined;
    this.#isLate = false;
    const attempt = async () => {
      const outcome = await unlock();
      this.#endAbsence();
      // A refusal is told all the same.
      const isIgnored = this.#isLate && outcome.failureOrSuccess?.isOk();
      return { password: '', ...(isIgnored ? {} : outcome) };
    };
    await this.during('isLoading', attempt, { failureOrSuccess: undefined });
  }

  #endAbsence(): void {
    this.#isLate ||= this.#left !== undefined && this.#left.elapsed > longestAbsence;
    this.#left = undefined;
  }

  protected override patch(changes: Partial<LockState>): void {
    if (changes.password !== undefined) this.#options.draft.password = changes.password;
    super.patch(changes);
  }
}
