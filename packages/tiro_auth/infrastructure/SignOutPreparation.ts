import { fetchAhead, ModuleInitializationServiceBase, SarvoCore } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { AuthScreens } from '../domain/screens.ts';

/** Has the sign-out screen ready before it is wanted: customers may leave without a connection too. */
export class SignOutPreparation extends ModuleInitializationServiceBase {
  async initialize(): Promise<void> {}

  override async initializeAfter(): Promise<void> {
    const { di, navigator } = SarvoCore.I;
    // Whoever signs in later brings it with the sign-in screens.
    if (await di.get(ICurrentUserRepository).isCurrentUserAnonymous()) return;
    fetchAhead(() => navigator.prepare(AuthScreens.LogoutScreen));
  }
}
