/*
 * Starts with nothing to change and takes over the account's status once init has asked for it.
 */
import type { AccountStatus, IIdentityRepository } from 'sarvo_auth';
import { Cubit, record } from 'sarvo_bloc';

/** What the back-end wants the customer to change before going on. */
export class MainGuardCubit extends Cubit<AccountStatus> {
  readonly #identity: Pick<IIdentityRepository, 'getAccountStatus'>;

  constructor(identity: Pick<IIdentityRepository, 'getAccountStatus'>) {
    super(
      record('MainGuardState', {
        mustChangeUsername: false,
        mustChangePassword: false,
        mustChangeSecondIdentifier: false,
      }),
    );
    this.#identity = identity;
  }

  async init(): Promise<void> {
    const status = await this.#identity.getAccountStatus();
    // A failed request leaves the state as it was, so a customer isn't held up by it.
    if (status.isOk()) this.emit(record('MainGuardState', { ...status.value }));
  }
}
