import { ModuleInitializationServiceBase } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';

/** Has the sign-out screen ready before it is wanted: customers may leave without a connection too. */
export class SignOutPreparation extends ModuleInitializationServiceBase {
  async initialize(): Promise<void> {}

  override async initializeAfter(): Promise<void> {
    // Nobody waits for it, and without a connection the screen is tried again when it opens.
    void import('../presentation/logout/LogoutScreen.tsx')
      .then(() => Messages.ready())
      .catch(() => undefined);
  }
}
