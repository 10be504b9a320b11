/*
 * Keeps the customer's products as card state and decides when they are loaded again. The
 * constructor turns outside signals (customer, home, app lock, flags, product changes, push
 * messages) into events; the handlers pass them to #load, and its reply comes back as one more
 * event that updates the state. Two private fields steer this: the customer, without whom nothing
 * is loaded, and the time of the last refresh, from which home events tell whether the products
 * are stale.
 */
import type { Result } from 'neverthrow';
import { filter, merge, type Observable, Subscription } from 'rxjs';
import { type CaseOf, type Handlers, record, ScheduledBloc, union } from 'sarvo_bloc';
import { hasLostConnection, token } from 'sarvo_core';
import { type IAppLock, type IPushMessages, newsOf, type PushMessage } from 'sarvo_shared';
import { type CurrentUser, CustomerRequest, type IFeatureFlagRepository } from 'sarvo_shared_core';
import type { ProductChanges } from 'tiro_domain';
import type { HomeEvents } from 'tiro_home_core';
import { type FinancialCardState, isActiveCard } from '../products/FinancialCardState.ts';
import type { ContractFailure } from './ContractFailure.ts';
import type { ContractOverviewDetails } from './ContractOverview.ts';
import { type CardRules, toCards } from './toCards.ts';

interface InstallmentOverviewState {
  /** False until the customer's products are known, or can't be had. */
  readonly loaded: boolean;
  /** Of the last load. The cards of the one before stay. */
  readonly errorLoad: ContractFailure | undefined;
  /** It failed for want of a network. */
  readonly isOffline: boolean;
  readonly financialCards: readonly FinancialCardState[];
  /** Finished and sold contracts. */
  readonly finishedCards: readonly FinancialCardState[];
}

type Overview = Result<ContractOverviewDetails, ContractFailure>;

const InstallmentOverviewEvent = union('InstallmentOverviewEvent', {
  userChanged: (user: CurrentUser | undefined) => ({ user }),
  /** Looks whether the products have to be loaded anew. */
  homeRefreshInstallmentOverview: () => ({}),
  // Loads anew without asking how old the products are.
  refreshInstallmentOverview: () => ({}),
  /** Draws the cards anew from what is known already. */
  loadContracts: () => ({}),
  // Brings the reply back as an event, so that the state is changed in the handlers alone.
  contractsLoaded: (overview: Overview) => ({ overview }),
});
type InstallmentOverviewEvent = CaseOf<typeof InstallmentOverviewEvent>;

interface OverviewServices {
  readonly contracts: { getContractsOverviewDetails(refresh: boolean): Promise<Overview> };
  readonly rules: CardRules;
  readonly events: Pick<HomeEvents, 'customer' | 'opened' | 'refreshed' | 'returned'>;
  readonly changes: ProductChanges;
  readonly flags: Pick<IFeatureFlagRepository, 'changes' | 'isEnabledCached' | 'getFeatureFlagValue'>;
  readonly lock: Pick<IAppLock, 'transitions'>;
  readonly messages: Pick<IPushMessages, 'received'>;
  readonly trackMessage: (message: PushMessage) => void;
}

/**
 * Emitted again at each change of customer, which wipes the cards of the one before.
 */
const initialState: InstallmentOverviewState = record('InstallmentOverviewState', {
  loaded: false,
  errorLoad: undefined,
  isOffline: false,
  financialCards: [],
  finishedCards: [],
});

const refreshMinutesFlag = 'us_58686_homeRefreshTimer';
/**
 * Stands in when the flag is off or its value is not a whole number.
 */
const defaultRefreshMinutes = 60;
/** When the back-end may have caught up with a change: at once, if the customer is lucky. */
const followUps = [0, 5_000, 15_000, 30_000];

/**
 * undefined belongs to the element type so that includes accepts the type of a message without
 * data.
 */
const messageTypes: readonly (string | undefined)[] = [
  'contractsAccountBalanceChanged',
  'contractsOverviewChanged',
  'contractsCardBlockChanged',
  'contractsCardStatusChanged',
];

/** The customer's products, for every screen that shows them. It lives as long as the app. */
export class InstallmentOverviewBloc extends ScheduledBloc<
  InstallmentOverviewEvent,
  InstallmentOverviewState
> {
  readonly #services: OverviewServices;
  readonly #sources = new Subscription();
  readonly #request = new CustomerRequest();
  #user: CurrentUser | undefined;
  /**
   * When the last refresh was started, not when its reply came. Undefined means that none was
   * started for this customer, which counts as stale.
   */
  #refreshedAt: number | undefined;

  constructor(services: OverviewServices) {
    super(initialState);
    this.#services = services;
    const { events, changes, flags, lock, messages } = services;
    this.#on(events.customer, (user) => {
      // At once: a reply that comes while the event waits is not for the new customer.
      this.#request.forget();
      this.add(InstallmentOverviewEvent.userChanged(user));
    });
    const unlocked = lock.transitions.pipe(filter(({ next }) => !next.locked));
    this.#on(merge(events.opened, events.refreshed, events.returned, unlocked), () =>
      this.add(InstallmentOverviewEvent.homeRefreshInstallmentOverview()),
    );
    // Flags decide which products get a card, so the known contracts are enough here.
    this.#on(flags.changes, () => this.add(InstallmentOverviewEvent.loadContracts()));
    this.#on(changes.done, () => this.add(InstallmentOverviewEvent.refreshInstallmentOverview()));
    // All the looks are scheduled at the outset; a reply to an early one does not cancel the later
    // ones.
    this.#on(changes.underWay, () => {
      for (const delay of followUps) {
        this.addScheduled(InstallmentOverviewEvent.refreshInstallmentOverview(), delay);
      }
    });
    // Matching messages are tracked one by one, while the loads below go through newsOf, which
    // makes one of those that come together.
    this.#on(messages.received, (message) => {
      if (messageTypes.includes(message.data?.notificationType)) services.trackMessage(message);
    });
    const news = newsOf(messages, ({ notificationType }) => messageTypes.includes(notificationType));
    this.#on(news, () => this.add(InstallmentOverviewEvent.refreshInstallmentOverview()));
  }

  protected readonly handlers: Handlers<InstallmentOverviewEvent> = {
    userChanged: ({ user }) => {
      this.#user = user;
      // The time belongs to the customer before; for a client #load sets a new one.
      this.#refreshedAt = undefined;
      // The blank state has to come first: #load leaves the state alone, so the former customer's
      // cards would stay until the reply, or for good if the new one is no client.
      this.emit(initialState);
      this.#load(true);
    },

    homeRefreshInstallmentOverview: async () => {
      if (await this.#isStale()) this.#load(true);
    },

    refreshInstallmentOverview: () => this.#load(true),

    loadContracts: () => this.#load(false),

    contractsLoaded: ({ overview }) => {
      const { flags, rules } = this.#services;
      const errorLoad = overview.isErr() ? overview.error : undefined;
      // This patch leaves out both card lists, so those on screen survive. The other failures,
      // noContent and notRegistered, go on below and empty both lists.
      if (errorLoad?.case === 'unexpectedInstallmentFailure') {
        this.patch({ loaded: true, errorLoad, isOffline: hasLostConnection() });
        return;
      }
      const cards = overview.isOk()
        ? toCards(overview.value, rules, (flag) => flags.isEnabledCached(flag))
        : [];
      this.patch({
        loaded: true,
        errorLoad,
        financialCards: cards.filter(isActiveCard),
        finishedCards: cards.filter((card) => !isActiveCard(card)),
      });
    },
  };

  override close(): void {
    // Sources first, so that none of them adds an event to a closed bloc.
    this.#sources.unsubscribe();
    super.close();
  }

  #on<T>(source: Observable<T>, listener: (value: T) => void): void {
    this.#sources.add(source.subscribe(listener));
  }

  /** What is shown stays until the reply is there. Only those who have or had products are asked about. */
  #load(refresh: boolean): void {
    if (this.#user?.signOnState !== 'client') return;
    // Set before the reply is there, so further home events find the products fresh, unless the
    // last load had failed. Drawing from known contracts leaves the time as it is.
    if (refresh) this.#refreshedAt = Date.now();
    this.#request.start(
      () => this.#services.contracts.getContractsOverviewDetails(refresh),
      (overview) => this.add(InstallmentOverviewEvent.contractsLoaded(overview)),
    );
  }

  async #isStale(): Promise<boolean> {
    const { errorLoad } = this.state;
    // After a failure home tries again however little time has passed, but noContent is an answer
    // like any other and waits for the limit.
    if (this.#refreshedAt === undefined || (errorLoad && errorLoad.case !== 'noContent')) return true;
    // Full minutes count, and they must exceed the limit: with 60, a return after 60 min 59 s
    // loads nothing, and one after 61 min does.
    const minutes = Math.floor((Date.now() - this.#refreshedAt) / 60_000);
    return minutes > (await this.#refreshMinutes());
  }

  async #refreshMinutes(): Promise<number> {
    const { flags } = this.#services;
    if (!flags.isEnabledCached(refreshMinutesFlag)) return defaultRefreshMinutes;
    const value = (await flags.getFeatureFlagValue(refreshMinutesFlag)).unwrapOr('');
    // Digits alone count: '15' gives 15 and '0' means after one full minute, while '1.5' falls
    // back to 60.
    return /^\d+$/.test(value) ? Number(value) : defaultRefreshMinutes;
  }
}
export const InstallmentOverviewBlocToken = token<InstallmentOverviewBloc>('InstallmentOverviewBloc');
