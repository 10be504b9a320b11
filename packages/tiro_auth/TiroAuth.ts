/*
 * Gives the app what signing in needs: routes, singletons, an entry among the developer tools and
 * a service for initialization. The logout dialog and the deletion of a tester's account are
 * imported only when somebody uses them, so registering does not load their code. Both build on
 * the base URL that the constructor keeps.
 */
import {
  ChildPackage,
  type IModuleInitializationService,
  SarvoCore,
  type SarvoRoute,
  type ServiceLocator,
} from 'sarvo_core';
import { DevToolsItemsToken } from 'sarvo_shared';
import { IInsiderLogoutDialog } from './domain/IInsiderLogoutDialog.ts';
import { RegistrationLegalLogData } from './domain/RegistrationLegalLogData.ts';
import { SignInCallbacks } from './domain/SignInCallbacks.ts';
import { SignOutPreparation } from './infrastructure/SignOutPreparation.ts';
import { authRoutes } from './routes.ts';

/** Signing in and out, registering, and what leads back into an account. */
export class TiroAuth extends ChildPackage {
  readonly name = 'TiroAuth';
  readonly #insiderBaseUrl: string;

  /** `insiderBaseUrl` is where the portal for the lender's own staff stands. It ends in "/". */
  constructor(insiderBaseUrl: string) {
    super();
    this.#insiderBaseUrl = insiderBaseUrl;
  }

  override get routes(): readonly SarvoRoute[] {
    return authRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    const baseUrl = this.#insiderBaseUrl;
    locator.registerSingleton(RegistrationLegalLogData, {});
    locator.registerSingleton(SignInCallbacks, {});
    locator.registerSingleton(IInsiderLogoutDialog, {
      show: async () => {
        const { showInsiderLogoutDialog } = await import(
          './presentation/insider/showInsiderLogoutDialog.tsx'
        );
        // The core is looked up when the dialog is shown, so registering needs nothing but the
        // locator.
        await showInsiderLogoutDialog(SarvoCore.I, baseUrl);
      },
    });
    // The list is fetched right here, so it has to be registered before this package is.
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Delete account - KUB tester',
        onTap: async () => {
          const { deleteTesterAccount } = await import('./presentation/insider/deleteTesterAccount.ts');
          // Nothing is put between the two parts, which is why the base must end in "/": `/staff/`
          // gives `/staff/delete`.
          await deleteTesterAccount(SarvoCore.I, `${baseUrl}delete`);
        },
      },
    ]);
  }

  override getInitializationService(): IModuleInitializationService {
    return new SignOutPreparation();
  }
}
