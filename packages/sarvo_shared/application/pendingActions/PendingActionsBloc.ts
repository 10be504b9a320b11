import type { Observable, Subscription } from 'rxjs';
import { Bloc, type Handlers } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import {
  type CurrentUser,
  CustomerRequest,
  type INewPendingActionsRepository,
  isGuest,
  isSameCustomer,
} from 'sarvo_shared_core';
import {
  initialPendingActionsState,
  type PendingActionsEvent,
  type PendingActionsState,
} from './PendingActionsState.ts';

interface PendingActionsServices {
  readonly repository: INewPendingActionsRepository;
  /** Whose app it is, now and at every change. */
  readonly users: Observable<CurrentUser | undefined>;
}

/** A double tap opens an action once. */
const openingPause = 1000;
/** Home opens right after a sign-in, which has loaded the list already. */
const freshFor = 5000;

/** What the customer still has to do, for all screens that show it. */
export class PendingActionsBloc extends Bloc<PendingActionsEvent, PendingActionsState> {
  readonly #services: PendingActionsServices;
  readonly #users: Subscription;
  readonly #request = new CustomerRequest();
  #user: CurrentUser | undefined;
  #loadedAt = 0;
  #isOpening = false;

  constructor(services: PendingActionsServices) {
    super(initialPendingActionsState);
    this.#services = services;
    this.#users = services.users.subscribe((user) => this.#change(user));
  }

  protected readonly handlers: Handlers<PendingActionsEvent> = {
    init: ({ items }) => {
      if (items.length > 0) {
        // What is still being loaded would take their place. Home, which shows all, loads anew.
        this.#request.forget();
        this.#loadedAt = 0;
        this.patch({ status: 'isCompleted', items });
      } else if (!this.#request.isRunning && Date.now() > this.#loadedAt + freshFor) this.#load();
    },

    load: () => this.#load(),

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
  #change(user: CurrentUser | undefined): void {
    if (isSameCustomer(user, this.#user)) return;
    const hadCustomer = this.#user !== undefined;
    this.#user = user;
    this.#request.forget();
    if (hadCustomer) this.emit(initialPendingActionsState);
    this.#load();
  }

  /** Guests have nothing to do. What could not be loaded anew stays. */
  #load(): void {
    if (this.#user === undefined || isGuest(this.#user)) return;
    this.patch({ status: 'isLoading' });
    this.#request.start(
      () => this.#services.repository.load(),
      (reply) => {
        if (reply.isErr()) {
          this.patch({ status: 'isUnexpectedError' });
          return;
        }
        this.#loadedAt = Date.now();
        this.patch({ status: 'isCompleted', items: reply.value });
      },
    );
  }
}
export const PendingActionsBlocToken = token<PendingActionsBloc>('PendingActionsBloc');
