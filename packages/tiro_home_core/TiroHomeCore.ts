/*
 * Binds the services behind the home screens into the locator and hands over their routes. A
 * market passes its settings to the constructor, and `registerDependencies` shares them under
 * `TiroHomeSettings`. Plain objects are registered at once; what depends on identity or on the
 * pending actions service is registered lazily, so that it is looked up when first needed.
 */
import { IIdentityRepository } from 'sarvo_auth';
import { ChildPackage, type SarvoRoute, type ServiceLocator } from 'sarvo_core';
import { IOtpExternalPkgNavigator } from 'sarvo_otp';
import { DevToolsItemsToken, PendingActionsBloc, PendingActionsBlocToken } from 'sarvo_shared';
import { IFeatureFlagRepository, INewPendingActionsRepository, Logger } from 'sarvo_shared_core';
import { PendingActionsApi } from 'selfcareapi/pendingActions';
import { hasSdk, hosts } from 'tiro_config';
import { IAppFeedback, Screens } from 'tiro_domain';
import { appFeedback } from './appFeedback.ts';
import { AccountMenuRows, AccountMenuRowsToken } from './domain/AccountMenuRows.ts';
import { DashboardWidgets, DashboardWidgetsToken } from './domain/DashboardWidgets.ts';
import { HomeEvents, HomeEventsToken } from './domain/HomeEvents.ts';
import { TiroHomeSettings } from './domain/TiroHomeSettings.ts';
import { homeDevTools } from './homeDevTools.ts';
import { NewPendingActionsRepository } from './infrastructure/NewPendingActionsRepository.ts';
import { homeCoreRoutes } from './routes.ts';

/** Home, as all markets have it. */
export class TiroHomeCore extends ChildPackage {
  readonly name = 'TiroHomeCore';
  readonly #settings: TiroHomeSettings;

  constructor(settings: TiroHomeSettings) {
    super();
    this.#settings = settings;
  }

  override get routes(): readonly SarvoRoute[] {
    return homeCoreRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    // This lookup happens at once, unlike those in the factories below, so the list must be
    // registered before this method runs.
    locator.get(DevToolsItemsToken).appendAll(homeDevTools);
    locator.registerSingleton(TiroHomeSettings, this.#settings);
    locator.registerSingleton(AccountMenuRowsToken, new AccountMenuRows());
    locator.registerSingleton(DashboardWidgetsToken, new DashboardWidgets());
    // One shared instance, so that the blocs that listen to home's events hear the same ones.
    locator.registerLazySingleton(
      HomeEventsToken,
      () => new HomeEvents(locator.get(IIdentityRepository).streamIdentity()),
    );
    locator.registerLazySingleton(
      INewPendingActionsRepository,
      () =>
        new NewPendingActionsRepository({
          // Passed as functions, so that the API and the flags are looked up when the repository
          // asks for them; the logger is resolved as soon as the repository is built.
          api: () => locator.get(PendingActionsApi),
          flags: () => locator.get(IFeatureFlagRepository),
          logger: locator.get(Logger),
          hasMandates: hasSdk(hosts.providerPagesUrl),
        }),
    );
    // Built on the repository registered above, with the identity stream telling it whose actions
    // to show.
    locator.registerLazySingleton(
      PendingActionsBlocToken,
      () =>
        new PendingActionsBloc({
          repository: locator.get(INewPendingActionsRepository),
          users: locator.get(IIdentityRepository).streamIdentity(),
        }),
    );
    locator.registerSingleton(IAppFeedback, appFeedback);
    locator.registerSingleton(IOtpExternalPkgNavigator, {
      // Replaces the screen on top, so that going back from the contact page does not lead to it
      // again.
      toContactUsScreen(navigator) {
        void navigator.pushReplacementTyped(Screens.ContactUsScreen);
      },
    });
  }
}
