/*
 * Holds the dashboard's quick actions for the current customer, either as identifiers for the app
 * to build or as complete items from the back-end. Changes of customer, refreshes, returns to a
 * missing belt and changes of language become events, and their handlers end in `#load`. That
 * picks the kind of request by flag and sends the reply back as a `loaded` event. A failed reply
 * changes nothing but the loading mark, so what was shown stays.
 */
import { filter, merge, type Observable, Subscription } from 'rxjs';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { LocaleInfo } from 'sarvo_localizations';
import { type CurrentUser, CustomerRequest, type IFeatureFlagRepository } from 'sarvo_shared_core';
import type { UserActionBeltWidget } from '../../domain/dashboard.ts';
import type { HomeEvents } from '../../domain/HomeEvents.ts';
import type { ActionBeltRepository } from '../../infrastructure/actionBeltRepository.ts';

interface ActionBeltState {
  readonly isLoading: boolean;
  readonly user: CurrentUser | undefined;
  /** Identifiers of actions that the app builds itself. */
  readonly widgets: readonly string[] | undefined;
  /** Complete actions. Where there are any, even none at all, they stand in for the app's own. */
  readonly actionBeltWidgets: readonly UserActionBeltWidget[] | undefined;
}

/** The back-end could not be asked which actions there are. */
export const isBeltMissing = ({ isLoading, widgets, actionBeltWidgets }: ActionBeltState): boolean =>
  !isLoading && widgets === undefined && actionBeltWidgets === undefined;

/**
 * `isLoading` is true here, so a belt still on its way does not count as missing.
 */
const emptyBelt = { isLoading: true, widgets: undefined, actionBeltWidgets: undefined } as const;

const ActionBeltEvent = union('ActionBeltEvent', {
  userChanged: (user: CurrentUser | undefined) => ({ user }),
  loadWidgets: () => ({}),
  // Carries just the fields that the reply changes; an empty object means that the request failed.
  loaded: (changes: Partial<ActionBeltState>) => ({ changes }),
});
type ActionBeltEvent = CaseOf<typeof ActionBeltEvent>;

interface ActionBeltServices {
  readonly repository: Pick<ActionBeltRepository, 'getWidgets' | 'getActionBeltItems'>;
  readonly events: Pick<HomeEvents, 'customer' | 'refreshed' | 'returned'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  /** The latest choice and every later one. */
  readonly languages: Observable<LocaleInfo>;
}

/** The dashboard's quick actions, for the customer who is looking. It lives as long as the app. */
export class ActionBeltBloc extends Bloc<ActionBeltEvent, ActionBeltState> {
  readonly #services: ActionBeltServices;
  readonly #request = new CustomerRequest();
  readonly #sources = new Subscription();
  /**
   * Holds until `languages` gives its first value.
   */
  #language = 'en';

  constructor(services: ActionBeltServices) {
    super(record('ActionBeltState', { ...emptyBelt, user: undefined }));
    this.#services = services;
    const { events, languages } = services;
    this.#sources.add(events.customer.subscribe((user) => this.add(ActionBeltEvent.userChanged(user))));
    // The filter reads the state at each return, so a belt that is there is not fetched again.
    const missed = events.returned.pipe(filter(() => isBeltMissing(this.state)));
    this.#sources.add(
      merge(events.refreshed, missed).subscribe(() => this.add(ActionBeltEvent.loadWidgets())),
    );
    this.#sources.add(
      languages.subscribe(({ languageCode }) => {
        // Stored before the event is added, so that the reload asks in the new language.
        this.#language = languageCode ?? 'en';
        // The app's own actions follow its language by themselves.
        if (this.state.actionBeltWidgets) this.add(ActionBeltEvent.loadWidgets());
      }),
    );
  }

  protected readonly handlers: Handlers<ActionBeltEvent> = {
    userChanged: ({ user }) => {
      // The order counts: the former customer's request is forgotten and their belt cleared before
      // loading, and `#load` takes the user from the state patched here.
      this.#request.forget();
      this.patch({ ...emptyBelt, user });
      this.#load();
    },
    loadWidgets: () => this.#load(),
    // Ends the loading on failure too. After a failed first load both lists are still undefined,
    // which is what `isBeltMissing` looks for.
    loaded: ({ changes }) => this.patch({ ...changes, isLoading: false }),
  };

  override close(): void {
    // The sources are cut before the bloc closes, so that no event reaches it afterwards.
    this.#sources.unsubscribe();
    super.close();
  }

  /** What is shown stays until there is something new. */
  #load(): void {
    const { repository, flags } = this.#services;
    const { user } = this.state;
    // Nobody to ask for yet; the belt stays marked as loading.
    if (user === undefined) return;
    // A user without a sign-on state, with the flag off, gives status 'anonymous' and
    // `onlyEnabled` true.
    const query = {
      status: user.signOnState ?? 'anonymous',
      onlyEnabled: !flags.isEnabledCached('us_68485_action_belt_show_disabled_items'),
    } as const;
    // The flag is read at each load, so a change of it counts from the next one.
    const request = flags.isEnabledCached('us_58939_action_belt_dynamic')
      ? async () => {
          const items = await repository.getActionBeltItems(this.#language, query);
          // An empty list is still a list: `actionBeltWidgets` becomes [], so the belt is known to
          // be empty rather than missing. The identifiers are cleared, as the complete items
          // replace them.
          return items.map((actionBeltWidgets) => ({ actionBeltWidgets, widgets: undefined })).unwrapOr({});
        }
      : async () => {
          const widgets = await repository.getWidgets(query);
          return widgets.map((ids) => ({ widgets: ids })).unwrapOr({});
        };
    // The reply comes back as an event, so that the state changes in the handlers alone.
    this.#request.start<Partial<ActionBeltState>>(request, (changes) =>
      this.add(ActionBeltEvent.loaded(changes)),
    );
  }
}
export const ActionBeltBlocToken = token<ActionBeltBloc>('ActionBeltBloc');
