import type { IIdentityRepository } from 'sarvo_auth';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { LockStatus } from 'sarvo_shared';
import type { ICurrentUserRepository, Logger } from 'sarvo_shared_core';

export const LockStatusEvent = union('LockStatusEvent', {
  /** Guests are never locked out. */
  setLock: (replaceCurrentScreen: boolean) => ({ replaceCurrentScreen }),
  /** The customer has proved who they are. */
  unlock: () => ({}),
  followStored: () => ({}),
  uncover: () => ({}),
});
export type LockStatusEvent = CaseOf<typeof LockStatusEvent>;

interface LockStatusOptions {
  readonly currentUser: Pick<ICurrentUserRepository, 'isCurrentUserAnonymous'>;
  readonly identity: Pick<IIdentityRepository, 'setAppLocked'>;
  readonly logger: Logger;
}

/** Whether the app is locked. Nobody waits for the store, which can hang. */
export class LockStatusBloc extends Bloc<LockStatusEvent, LockStatus> {
  readonly #options: LockStatusOptions;
  #isStoredLocked = false;

  constructor(options: LockStatusOptions) {
    super(
      record('LockStatus', {
        locked: false,
        replaceCurrentScreen: false,
        isCovered: false,
      }),
    );
    this.#options = options;
  }

  protected readonly handlers: Handlers<LockStatusEvent> = {
    setLock: async ({ replaceCurrentScreen }) => {
      if (this.state.locked || (await this.isGuest())) return;
      this.patch({ locked: true, replaceCurrentScreen });
      void this.#store(true);
    },
    unlock: () => {
      // First, since what is shown now may be the change of a phone number, which needs a token.
      void this.#store(false);
      this.patch({ locked: false, replaceCurrentScreen: false });
    },
    followStored: () => this.patch({ locked: this.#isStoredLocked, replaceCurrentScreen: false }),
    // In turn, so that what is to be locked is not seen for a moment.
    uncover: () => this.patch({ isCovered: false }),
  };

  isGuest(): Promise<boolean> {
    return this.#options.currentUser.isCurrentUserAnonymous();
  }

  /** Signing in and out unlock the app: the session tells. */
  follow(isLocked: boolean): void {
    this.#isStoredLocked = isLocked;
    this.add(LockStatusEvent.followStored());
  }

  /** At once: the system takes its picture of the app now. */
  cover(): void {
    this.patch({ isCovered: true });
  }

  async #store(isLocked: boolean): Promise<void> {
    try {
      await this.#options.identity.setAppLocked(isLocked);
    } catch (error) {
      // The screens are locked all the same.
      this.#options.logger.e('The lock could not be stored', error);
    }
  }
}
export const LockStatusBlocToken = token<LockStatusBloc>('LockStatusBloc');
