/*
 * Holds the state of the manual refresh block: who the customer is and how far the last refresh
 * has come. The customer stream and refresh() write to the same state, each through copyWith on
 * the current state, so neither overwrites the other's field.
 */
import type { Observable } from 'rxjs';
import { Cubit, copyWith, record } from 'sarvo_bloc';
import type { CurrentUser, LoadingState, Logger } from 'sarvo_shared_core';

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
    // Subscribed after super() and the first state, since a stream may deliver a customer during
    // subscribe and the callback reads this.state.
    this.#users = services.customer.subscribe((currentUser) =>
      this.emit(copyWith(this.state, { currentUser })),
    );
  }

  async refresh(): Promise<void> {
    // A second tap during a refresh does nothing; after success or failure another try is allowed.
    if (this.state.state === 'isLoading') return;
    const { refreshApplications, reloadPendingActions, logger } = this.#services;
    this.emit(copyWith(this.state, { state: 'isLoading' }));
    try {
      await refreshApplications();
      // Comes after the awaited refresh, or the reload could still show the old applications.
      reloadPendingActions();
      this.emit(copyWith(this.state, { state: 'isCompleted' }));
    } catch (error) {
      logger.e('Unexpected error in applications repository', error);
      this.emit(copyWith(this.state, { state: 'isUnexpectedError' }));
    }
  }

  override close(): void {
    // Stops the stream first, so that no customer is emitted into a closed cubit.
    this.#users.unsubscribe();
    super.close();
  }
}
