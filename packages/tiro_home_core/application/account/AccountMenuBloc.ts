/*
 * Keeps what the account and settings menus need to know of the customer: guest, insider or
 * client, and whether the device can check biometrics. The first state is built from a customer
 * known beforehand, if there is one. An `init` event then reads the customer and the biometrics
 * afresh, and a change of feature flags adds the same event.
 */
import type { Subscription } from 'rxjs';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import {
  type CurrentUser,
  type ICurrentUserRepository,
  type IFeatureFlagRepository,
  isGuest,
  isInsider,
} from 'sarvo_shared_core';

export interface AccountMenuState {
  /**
   * False until a customer is known or the first `init` has finished; it does not go back to
   * false.
   */
  readonly isLoaded: boolean;
  readonly isAnonymous: boolean;
  readonly isInsider: boolean;
  readonly isClient: boolean;
  readonly supportsBiometrics: boolean;
}

export const AccountMenuEvent = union('AccountMenuEvent', { init: () => ({}) });
export type AccountMenuEvent = CaseOf<typeof AccountMenuEvent>;

interface AccountMenuServices {
  readonly currentUser: Pick<ICurrentUserRepository, 'getCurrentUser'>;
  readonly flags: Pick<IFeatureFlagRepository, 'changes'>;
  readonly canCheckBiometrics: () => Promise<boolean>;
}

/**
 * With no user the customer is anonymous and neither insider nor client. With `signOnState`
 * 'client', `isClient` is true.
 */
const stateOf = (
  user: CurrentUser | undefined,
  rest: Pick<AccountMenuState, 'isLoaded' | 'supportsBiometrics'>,
): AccountMenuState =>
  record('AccountMenuState', {
    isAnonymous: user === undefined || isGuest(user),
    isInsider: user !== undefined && isInsider(user),
    isClient: user?.signOnState === 'client',
    ...rest,
  });

/** What the account and settings menus have to know of the customer. */
export class AccountMenuBloc extends Bloc<AccountMenuEvent, AccountMenuState> {
  readonly #services: AccountMenuServices;
  readonly #flagChanges: Subscription;

  /** A customer who is known already has the menu at once. */
  constructor(services: AccountMenuServices, known: CurrentUser | undefined) {
    // Biometrics can't be known without waiting, so they count as unsupported until `init` has
    // asked.
    super(stateOf(known, { isLoaded: known !== undefined, supportsBiometrics: false }));
    this.#services = services;
    this.#flagChanges = services.flags.changes.subscribe(() => this.add(AccountMenuEvent.init()));
  }

  protected readonly handlers: Handlers<AccountMenuEvent> = {
    init: async () => {
      const { currentUser, canCheckBiometrics } = this.#services;
      // Both are asked at the same time; if either rejects, `emit` is not reached and the former
      // state stays.
      const [user, supportsBiometrics] = await Promise.all([
        currentUser.getCurrentUser(),
        canCheckBiometrics(),
      ]);
      this.emit(stateOf(user, { isLoaded: true, supportsBiometrics }));
    },
  };

  override close(): void {
    // Unsubscribed first, so that a later flag change adds no event to a closed bloc.
    this.#flagChanges.unsubscribe();
    super.close();
  }
}
