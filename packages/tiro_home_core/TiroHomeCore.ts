import { IIdentityRepository } from 'sarvo_auth';
import { ChildPackage, lazyScreen, type ScreenBuilder, type ServiceLocator, sarvoRoute } from 'sarvo_core';
import { IOtpExternalPkgNavigator } from 'sarvo_otp';
import { DevToolsItemsToken } from 'sarvo_shared';
import { IFeatureFlagRepository, INewPendingActionsRepository, Logger } from 'sarvo_shared_core';
import { PendingActionsApi } from 'selfcareapi/pendingActions';
import { IAppFeedback } from 'tiro_config';
import { appFeedback } from './appFeedback.ts';
import { DashboardWidgets, DashboardWidgetsToken } from './domain/DashboardWidgets.ts';
import { HomeEvents, HomeEventsToken } from './domain/HomeEvents.ts';
import { MenuScreens } from './domain/screens.ts';
import { TiroHomeSettings } from './domain/TiroHomeSettings.ts';
import { homeDevTools } from './homeDevTools.ts';
import { NewPendingActionsRepository } from './infrastructure/NewPendingActionsRepository.ts';

const screen = (type: string, routeName: string, load: () => Promise<ScreenBuilder>) =>
  sarvoRoute({ module: 'TiroHomeCore', type, routeName, child: lazyScreen(load) });

/** Home, as all markets have it. */
export class TiroHomeCore extends ChildPackage {
  readonly name = 'TiroHomeCore';
  readonly #settings: TiroHomeSettings;

  constructor(settings: TiroHomeSettings) {
    super();
    this.#settings = settings;
  }

  override get routes() {
    return [
      screen(
        'SettingsMenuScreen',
        'settings_menu',
        async () => (await import('./screens.tsx')).settingsMenuScreen,
      ),
      screen('AccountScreen', 'account_screen', async () => (await import('./screens.tsx')).accountScreen),
      screen('LoansScreen', 'loans_screen', async () => (await import('./screens.tsx')).loansScreen),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.get(DevToolsItemsToken).appendAll(homeDevTools);
    locator.registerSingleton(TiroHomeSettings, this.#settings);
    locator.registerSingleton(DashboardWidgetsToken, new DashboardWidgets());
    locator.registerLazySingleton(
      HomeEventsToken,
      () => new HomeEvents(locator.get(IIdentityRepository).streamIdentity()),
    );
    locator.registerLazySingleton(
      INewPendingActionsRepository,
      () =>
        new NewPendingActionsRepository({
          api: () => locator.get(PendingActionsApi),
          flags: () => locator.get(IFeatureFlagRepository),
          logger: locator.get(Logger),
        }),
    );
    locator.registerSingleton(IAppFeedback, appFeedback);
    locator.registerSingleton(IOtpExternalPkgNavigator, {
      toContactUsScreen(navigator) {
        void navigator.pushReplacementTyped(MenuScreens.ContactUsScreen);
      },
    });
  }
}
