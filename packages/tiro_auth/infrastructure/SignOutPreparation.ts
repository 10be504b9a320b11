import { ModuleInitializationServiceBase, SarvoCore } from 'sarvo_core';
import { AuthScreens } from '../domain/screens.ts';

/** Has the sign-out screen ready before it is wanted: customers may leave without a connection too. */
export class SignOutPreparation extends ModuleInitializationServiceBase {
  async initialize(): Promise<void> {}

  override async initializeAfter(): Promise<void> {
    void SarvoCore.I.navigator.prepare(AuthScreens.LogoutScreen);
  }
}
