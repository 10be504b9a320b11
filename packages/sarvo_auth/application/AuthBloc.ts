import { Bloc, type CaseOf, copyWith, record, union } from 'sarvo_bloc';
import { InitializationException, type ISarvoInitializationService, token } from 'sarvo_core';
import type { Logger } from 'sarvo_shared_core';
import type { LogoutReason } from '../domain/session/LogoutReason.ts';
import type { RedirectTo } from '../domain/session/RedirectTo.ts';

export const AuthEvent = union('AuthEvent', {
  init: () => ({}),
});
export type AuthEvent = CaseOf<typeof AuthEvent>;

export interface AuthState {
  readonly status: 'isInitial' | 'isLoading' | 'isCompleted';
  readonly logoutReason: LogoutReason | undefined;
  /** Where to go, once the status is completed. */
  readonly redirect: RedirectTo | undefined;
}

/** Starts the packages and decides which screen the app opens first. */
export class AuthBloc extends Bloc<AuthEvent, AuthState> {
  readonly #initialization: ISarvoInitializationService;
  readonly #logger: Logger | undefined;

  constructor(initialization: ISarvoInitializationService, logger: Logger | undefined) {
    super(record('AuthState', { status: 'isInitial', logoutReason: undefined, redirect: undefined }));
    this.#initialization = initialization;
    this.#logger = logger;
  }

  protected readonly handlers = {
    init: async () => {
      try {
        await this.#initialization.initialize();
        this.#redirect('onboardingScreen');
      } catch (error) {
        if (!(error instanceof InitializationException)) {
          this.#logger?.e('AuthBloc: init exception: ', error);
        }
        this.#redirect('initializationFailed');
      }
    },
  };

  #redirect(redirect: RedirectTo): void {
    this.emit(copyWith(this.state, { status: 'isCompleted', redirect }));
  }
}
export const AuthBlocToken = token<AuthBloc>('AuthBloc');
