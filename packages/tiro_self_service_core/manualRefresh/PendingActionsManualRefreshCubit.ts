/*
 * Runs a refresh of the customer's applications and keeps its progress, along with the current
 * user, in one state. Two sources patch that state: the subscription to the user stream and
 * refresh. close ends the subscription.
 */
import type { Observable } from 'rxjs';
import { Cubit, record } from 'sarvo_bloc';
import { attempt } from 'sarvo_http';
import { type CurrentUser, Failure, type LoadingState, type Logger } from 'sarvo_shared_core';

interface ManualRefreshState {
  readonly state: LoadingState;
  readonly currentUser: CurrentUser | undefined;
}

interface ManualRefreshServices {
  readonly customer: Observable<CurrentUser | undefined>;
  /** Has the back-end look at the customer's applications once more. */
  readonly refreshApplications: () => Promise<void>;
  /** Shows what has come of it. */
  readonly reloadPendingActions: () => void;
  readonly logger: Logger;
}

/** Lets customers who wait for news of their application ask for it. */
export class PendingActionsManualRefreshCubit extends Cubit<ManualRefreshState> {
  readonly #services: ManualRefreshServices;
  readonly #users;

  constructor(services: ManualRefreshServices) {
    super(record('PendingActionsManualRefreshState', { state: 'isInitial', currentUser: undefined }));
    this.#services = services;
    // A BehaviorSubject emits as soon as it is subscribed to, so this must come after super has
    // set the first state.
    this.#users = services.customer.subscribe((currentUser) => this.patch({ currentUser }));
  }

  async refresh(): Promise<void> {
    // Works because 'isLoading' is set below before anything is awaited, so a second tap can't
    // slip in between.
    if (this.state.state === 'isLoading') return;
    const { refreshApplications, reloadPendingActions, logger } = this.#services;
    this.patch({ state: 'isLoading' });
    const message = 'Unexpected error in applications repository';
    const reply = await attempt(refreshApplications, { unexpected: Failure('unexpected'), logger, message });
    // The reload is for success alone; after a failure there is nothing new to show.
    if (reply.isOk()) reloadPendingActions();
    this.patch({ state: reply.isOk() ? 'isCompleted' : 'isUnexpectedError' });
  }

  override close(): void {
    // Unsubscribed first, so that no user arrives at a closed cubit.
    this.#users.unsubscribe();
    super.close();
  }
}
