import { Subscription } from 'rxjs';
import { Bloc, type CaseOf, record, union } from 'sarvo_bloc';
import { type ICurrentUserRepository, type IFeatureFlagRepository, isInsider } from 'sarvo_shared_core';

export interface AccountMenuState {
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

/** What the account and settings menus have to know of the customer. */
export class AccountMenuBloc extends Bloc<AccountMenuEvent, AccountMenuState> {
  readonly #services: AccountMenuServices;
  #flagChanges = Subscription.EMPTY;

  constructor(services: AccountMenuServices) {
    super(
      record('AccountMenuState', {
        isLoaded: false,
        isAnonymous: true,
        isInsider: false,
        isClient: false,
        supportsBiometrics: false,
      }),
    );
    this.#services = services;
    this.#flagChanges = services.flags.changes.subscribe(() => this.add(AccountMenuEvent.init()));
  }

  protected readonly handlers = {
    init: async () => {
      const { currentUser, canCheckBiometrics } = this.#services;
      const [user, supportsBiometrics] = await Promise.all([
        currentUser.getCurrentUser(),
        canCheckBiometrics(),
      ]);
      this.emit(
        record('AccountMenuState', {
          isLoaded: true,
          isAnonymous: user === undefined || user.signOnState === 'anonymous',
          isInsider: user !== undefined && isInsider(user),
          isClient: user?.signOnState === 'client',
          supportsBiometrics,
        }),
      );
    },
  };

  override close(): void {
    this.#flagChanges.unsubscribe();
    super.close();
  }
}
