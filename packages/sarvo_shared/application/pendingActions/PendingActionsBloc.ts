import { type Observable, Subscription } from 'rxjs';
import { Bloc, copyWith, type Handlers } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type {
  CurrentUser,
  INewPendingActionsRepository,
  Logger,
  PendingActionModel,
} from 'sarvo_shared_core';
import {
  initialPendingActionsState,
  PendingActionsEvent,
  type PendingActionsState,
} from './PendingActionsState.ts';

interface PendingActionsServices {
  readonly repository: INewPendingActionsRepository;
  /** Whose app it is, now and at every change. */
  readonly users: () => Observable<CurrentUser | undefined>;
  readonly logger: Logger;
}

/** A double tap opens an action once. */
const openingPause = 1000;
/** Home opens right after a sign-in, which has loaded the list already. */
const freshFor = 5000;

/** What the customer still has to do, for all screens that show it. */
export class PendingActionsBloc extends Bloc<PendingActionsEvent, PendingActionsState> {
  readonly #services: PendingActionsServices;
  #users = Subscription.EMPTY;
  #user: CurrentUser | undefined;
  #loadedAt = 0;
  #isOpening = false;

  constructor(services: PendingActionsServices) {
    super(initialPendingActionsState);
    this.#services = services;
  }

  /** Home opening and a customer signing in ask for the same list. */
  protected override readonly onceAtATime = ['load'] as const;

  protected readonly handlers: Handlers<PendingActionsEvent> = {
    init: ({ items }) => {
      this.#followUsers();
      if (items.length > 0) this.emit(copyWith(this.state, { status: 'isCompleted', items }));
      else if (this.#hasAccount && Date.now() > this.#loadedAt + freshFor)
        this.add(PendingActionsEvent.load());
    },

    load: async () => {
      this.emit(copyWith(this.state, { status: 'isLoading' }));
      let items: readonly PendingActionModel[];
      let user: CurrentUser | undefined;
      do {
        user = this.#user;
        items = await this.#load();
      } while (user !== this.#user);
      this.#loadedAt = Date.now();
      this.emit(copyWith(this.state, { status: 'isCompleted', items }));
    },

    open: ({ item }) => {
      if (this.#isOpening) return;
      this.#isOpening = true;
      setTimeout(() => {
        this.#isOpening = false;
      }, openingPause);
      this.#services.repository.open(item);
    },
  };

  override close(): void {
    this.#users.unsubscribe();
    super.close();
  }

  /** Nobody sees what another customer had to do, nor a reply that was theirs. */
  #followUsers(): void {
    this.#users.unsubscribe();
    this.#users = this.#services.users().subscribe((user) => {
      if (user?.id === this.#user?.id && user?.signOnState === this.#user?.signOnState) return;
      this.#user = user;
      this.#loadedAt = 0;
      this.emit(copyWith(this.state, { items: [] }));
      if (this.#hasAccount) this.add(PendingActionsEvent.load());
    });
  }

  /** Nobody else has anything to do. */
  get #hasAccount(): boolean {
    return this.#user !== undefined && this.#user.signOnState !== 'anonymous';
  }

  async #load(): Promise<readonly PendingActionModel[]> {
    const { repository, logger } = this.#services;
    try {
      return (await repository.load()).unwrapOr([]);
    } catch (error) {
      logger.wtf('Unexpected error in pending actions', error);
      return [];
    }
  }
}
export const PendingActionsBlocToken = token<PendingActionsBloc>('PendingActionsBloc');
