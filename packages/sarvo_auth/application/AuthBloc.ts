/*
 * Holds the state machine behind the app's start and its sign-outs. `init` runs the packages'
 * initialization and then adds `checkState`, which names a screen, asks for an anonymous session
 * or signs out a customer who was away too long. A sign-out ends by adding `createAnonymous`, even
 * when a step of it throws. The status `isLoading` marks that work, and the state with
 * `isCompleted` carries the screen to open.
 */
import { Bloc, type CaseOf, copyWith, type Handlers, record, union, waitAtMost } from 'sarvo_bloc';
import { InitializationException, type ISarvoInitializationService, token } from 'sarvo_core';
import type {
  IAppStateRepository,
  IAppVersion,
  ICurrentUserRepository,
  LoadingState,
  Logger,
} from 'sarvo_shared_core';
import type { ApiLocker } from 'tiro_api';
import type { IIdentityRepository } from '../domain/session/IIdentityRepository.ts';
import type { ITokenManager } from '../domain/session/ITokenManager.ts';
import type { LogoutReason } from '../domain/session/LogoutReason.ts';
import type { RedirectTo } from '../domain/session/RedirectTo.ts';

/** What a sign-out leaves to the screens. */
interface AfterLogout {
  readonly redirectAfterLogout?: boolean;
  readonly logoutReason?: LogoutReason;
  readonly wasPreviousUserInsider?: boolean;
  readonly hasDeletionFailed?: boolean;
}

export const AuthEvent = union('AuthEvent', {
  /** Starts the app. */
  init: () => ({}),
  checkState: () => ({}),
  // The completed state is built afresh from the initial one, so what a sign-out has to tell
  // travels in this event.
  createAnonymous: (after: AfterLogout = {}) => after,
  logout: (logoutReason: LogoutReason, showLogoutIndication: boolean) => ({
    logoutReason,
    showLogoutIndication,
  }),
});
export type AuthEvent = CaseOf<typeof AuthEvent>;

export interface AuthState {
  readonly status: LoadingState;
  /** The app shell is to leave all screens of the customer who was signed out. */
  readonly redirectAfterLogout: boolean;
  /**
   * Asked before the session ends, as the user can't be asked afterwards.
   */
  readonly wasPreviousUserInsider: boolean;
  readonly logoutReason: LogoutReason | undefined;
  /** The account was to be deleted, and is still there. */
  readonly hasDeletionFailed: boolean;
  /** Where to go, once the status is completed. */
  readonly redirect: RedirectTo | undefined;
  /**
   * Set while a sign-out runs and cleared as soon as the anonymous session is being made.
   */
  readonly showLogoutIndication: boolean;
}

const initialState: AuthState = record('AuthState', {
  status: 'isInitial',
  redirectAfterLogout: false,
  wasPreviousUserInsider: false,
  logoutReason: undefined,
  hasDeletionFailed: false,
  redirect: undefined,
  showLogoutIndication: false,
});

interface AuthBlocOptions {
  readonly initialization: ISarvoInitializationService;
  readonly identity: IIdentityRepository;
  readonly currentUser: ICurrentUserRepository;
  readonly tokens: ITokenManager;
  readonly gate: ApiLocker;
  readonly logger: Logger;
  readonly appState: IAppStateRepository | undefined;
  readonly appVersion: IAppVersion | undefined;
  readonly hasMobileServices: () => Promise<boolean>;
}

/** Starts the packages, decides which screen the app opens first, and signs customers out. */
export class AuthBloc extends Bloc<AuthEvent, AuthState> {
  readonly #options: AuthBlocOptions;

  constructor(options: AuthBlocOptions) {
    super(initialState);
    this.#options = options;
  }

  /**
   * Several calls can be refused at about the same time, each asking for a sign-out; one is
   * enough.
   */
  protected override readonly ignoredWhilePending = ['logout'] as const;

  protected readonly handlers: Handlers<AuthEvent> = {
    init: () =>
      this.#orFail(async () => {
        // The check is added only once this resolves. If it throws, `#orFail` picks the screen and
        // no check follows.
        await this.#options.initialization.initialize();
        this.add(AuthEvent.checkState());
      }),
    checkState: () => this.#orFail(() => this.#checkState()),
    createAnonymous: (after) => this.#createAnonymous(after),
    logout: ({ logoutReason, showLogoutIndication }) =>
      this.#logout(logoutReason, { redirectAfterLogout: true, showLogoutIndication }),
  };

  /** A start that goes wrong must lead somewhere. */
  async #orFail(step: () => Promise<void>): Promise<void> {
    const { logger, hasMobileServices } = this.#options;
    try {
      await step();
    } catch (error) {
      if (error instanceof InitializationException) return this.#redirect('initializationFailed');
      logger.e('AuthBloc: init exception: ', error);
      // If this check fails too, the device counts as supported, and the customer sees the general
      // failure screen.
      const isSupported = await hasMobileServices().catch(() => true);
      this.#redirect(isSupported ? 'initializationFailed' : 'unsupportedServices');
    }
  }

  async #checkState(): Promise<void> {
    // A session that was refused meanwhile has been ended, and the next one is on its way.
    if (this.state.status === 'isLoading') return;
    const { appVersion, hasMobileServices, currentUser, tokens, identity } = this.#options;
    // The order matters: an outdated app or an unsupported device is told so whatever the session,
    // and only then are tokens and user read.
    if (await appVersion?.isForceUpdateNeeded()) return this.#redirect('forceUpgrade');
    if (!(await hasMobileServices())) return this.#redirect('unsupportedServices');
    // Tokens without a user, or a user without tokens, are no session.
    const hasSession = (await tokens.getTokens()) && (await currentUser.getCurrentUser());
    if (!hasSession) return this.add(AuthEvent.createAnonymous());
    // Comes before the date check, so an anonymous user never gets to the lock screen.
    if (await currentUser.isCurrentUserAnonymous()) return this.#redirect('mainScreen');
    if (await identity.isLastLoginInValidDateRange()) return this.#redirect('lockScreen');
    // Called directly, not by an event, because at the start there are no customer screens to
    // leave.
    await this.#logout('inactivityThresholdExceeded', {
      redirectAfterLogout: false,
      showLogoutIndication: false,
    });
  }

  async #logout(
    reason: LogoutReason,
    show: Pick<AuthState, 'redirectAfterLogout' | 'showLogoutIndication'>,
  ): Promise<void> {
    const { currentUser, gate } = this.#options;
    const { redirectAfterLogout, showLogoutIndication } = show;
    this.patch({ status: 'isLoading', showLogoutIndication });
    gate.logoutInProgress = true;
    // Grows step by step, so that `finally` passes on whatever was known when a step threw. If
    // `isInsider` fails, the reason still gets through.
    let after: AfterLogout = { redirectAfterLogout, logoutReason: reason };
    try {
      after = { ...after, wasPreviousUserInsider: await currentUser.isInsider() };
      const isDone = await this.#endSession(reason);
      after = { ...after, hasDeletionFailed: reason === 'userDisabling' && !isDone };
    } finally {
      // Runs after an error too, or the gate would stay marked as in a sign-out. The error isn't
      // caught here and goes on to the caller.
      gate.unblock(false);
      gate.logoutInProgress = false;
      this.add(AuthEvent.createAnonymous(after));
    }
  }

  /**
   * Tells whether the sign-out went through. An expired session is just reset and counts as done;
   * for other reasons the result of `userLogout` decides.
   */
  async #endSession(reason: LogoutReason): Promise<boolean> {
    const { identity, currentUser } = this.#options;
    if (reason === 'tokenExpired') {
      await identity.resetUser();
      return true;
    }
    // The user is looked up only for a deletion; for other reasons this is false without a call.
    const anonymous = reason === 'userDisabling' && (await currentUser.isCurrentUserAnonymous());
    return (await identity.userLogout(reason, { anonymous })).isOk();
  }

  async #createAnonymous(after: AfterLogout): Promise<void> {
    const { identity, appState } = this.#options;
    this.patch({ status: 'isLoading', showLogoutIndication: false });
    // Started before the first await, so that connecting and the look at the first start overlap.
    const connecting = identity.connectAsAnonymous();
    // A missing repository and a failed answer both count as a first start.
    const isFirstStart = (await appState?.isFirstStart())?.unwrapOr(true) ?? true;
    // New customers begin without it, and nobody waits long for it. The next call gets itself one.
    const session = isFirstStart ? undefined : await waitAtMost(3000, connecting);
    // On a first start the onboarding opens, whatever becomes of the connection. Otherwise a
    // session that is ok in time opens the main screen, and a failed or late one the sign-in
    // screen.
    this.emit(
      copyWith(initialState, {
        status: 'isCompleted',
        redirectAfterLogout: after.redirectAfterLogout ?? false,
        wasPreviousUserInsider: after.wasPreviousUserInsider ?? false,
        logoutReason: after.logoutReason,
        hasDeletionFailed: after.hasDeletionFailed ?? false,
        redirect: isFirstStart ? 'onboardingScreen' : session?.isOk() ? 'mainScreen' : 'signInScreen',
      }),
    );
  }

  /**
   * Starts from the initial state, so no reason or flag of an earlier sign-out remains.
   */
  #redirect(redirect: RedirectTo): void {
    this.emit(copyWith(initialState, { status: 'isCompleted', redirect }));
  }

  override close(): void {
    this.#options.identity.close();
    super.close();
  }
}
export const AuthBlocToken = token<AuthBloc>('AuthBloc');
