/*
 * Holds the selected tab, the signed-in customer's identifier and whether the keyboard has closed.
 * Every change arrives as an event, and its handler patches the one field concerned. The customer
 * is followed from initMain on; until then the identifier stays empty.
 */
import { type Observable, Subscription } from 'rxjs';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { CurrentUser, IAppStateRepository } from 'sarvo_shared_core';
import type { StartupMeasurementService } from 'tiro_tracking';

interface MainState {
  readonly selectedTab: number;
  /** Empty while nobody is signed in. */
  readonly userId: string;
  readonly hasKeyboardClosed: boolean;
}

export const MainEvent = union('MainEvent', {
  initMain: () => ({}),
  selectTab: (tabIndex: number) => ({ tabIndex }),
  userChanged: (user: CurrentUser | undefined) => ({ user }),
  keyboardHasClosed: (closed: boolean) => ({ closed }),
});
export type MainEvent = CaseOf<typeof MainEvent>;

interface MainServices {
  readonly appState: Pick<IAppStateRepository, 'completeAppStart'>;
  /** The customer now and at every change. */
  readonly users: Observable<CurrentUser | undefined>;
  readonly startup: Pick<StartupMeasurementService, 'stopMeasure'>;
}

/** Which tab the main screen shows, and to whom. */
export class MainBloc extends Bloc<MainEvent, MainState> {
  readonly #services: MainServices;
  /**
   * Already closed, so close works even if initMain never ran.
   */
  #users = Subscription.EMPTY;

  constructor(services: MainServices, initialTab: number) {
    super(record('MainState', { selectedTab: initialTab, userId: '', hasKeyboardClosed: true }));
    this.#services = services;
  }

  protected readonly handlers: Handlers<MainEvent> = {
    initMain: async () => {
      const { appState, startup, users } = this.#services;
      // Changes of customer go through the event queue like the others, instead of patching the
      // state from here.
      this.#users = users.subscribe((user) => this.add(MainEvent.userChanged(user)));
      // Measured up to here, without the time that completing the app's start takes.
      startup.stopMeasure('mainScreen');
      await appState.completeAppStart();
    },
    selectTab: ({ tabIndex }) => this.patch({ selectedTab: tabIndex }),
    // Signing out gives undefined, which empties the identifier again.
    userChanged: ({ user }) => this.patch({ userId: user?.id ?? '' }),
    keyboardHasClosed: ({ closed }) => this.patch({ hasKeyboardClosed: closed }),
  };

  override close(): void {
    // Goes first, so that no change of customer adds an event to a closed bloc.
    this.#users.unsubscribe();
    super.close();
  }
}
