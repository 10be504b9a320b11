/*
 * Plugs device scoring into the app: it offers the routes of the consent screen and two demo
 * screens, and registers the services behind them. The services are built from scoring.ts, which
 * is imported on demand and gets the locator to work with. Registration also adds to two shared
 * collections, the storage cleaners and the developer tools, so both must be in the locator
 * beforehand.
 */
import { StorageProviderCleanerToken } from 'kub_storage';
import {
  ChildPackage,
  loadLater,
  SarvoCore,
  type SarvoRoute,
  type ServiceLocator,
  screenRoute,
} from 'sarvo_core';
import { DevToolsItemsToken } from 'sarvo_shared';
import { IDeviceScoring, Screens } from 'tiro_domain';
import { ILegalConsent } from 'tiro_home_core';
import { DatascoreScreens } from './domain/screens.ts';
import { forgetKeptUpload } from './infrastructure/uploads/forgetKeptUpload';

/** Asks customers whether data of their device may be used to judge them, and collects it if so. */
export class TiroDatascore extends ChildPackage {
  readonly name = 'TiroDatascore';

  override get hasScreensOf() {
    return ['TiroCredolab'];
  }

  /**
   * Each loader imports a file of its own, so opening the consent screen does not request the demo
   * screens.
   */
  override get routes(): readonly SarvoRoute[] {
    return [
      screenRoute(
        Screens.LegalConsentScreen,
        { routeName: 'legal_consent_screen' },
        async () => (await import('./presentation/consent/LegalConsentScreen.tsx')).LegalConsentScreen,
      ),
      screenRoute(
        DatascoreScreens.DatascoreDemoScreen,
        { routeName: 'datascore_demo_screen' },
        async () => (await import('./presentation/demo/DatascoreDemoScreen.tsx')).DatascoreDemoScreen,
      ),
      screenRoute(
        DatascoreScreens.CredolabDemoScreen,
        { routeName: 'credolab_demo_screen' },
        async () => (await import('./presentation/demo/CredolabDemoScreen.tsx')).CredolabDemoScreen,
      ),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    // The import sits inside the function, so scoring.ts is requested when one of the two services
    // below calls for it, not by this line.
    const scoring = async () => (await import('./scoring.ts')).scoringOf(locator);
    locator.registerLazySingleton(ILegalConsent, () =>
      loadLater(async () => (await scoring()).legalConsent, false),
    );
    locator.registerLazySingleton(IDeviceScoring, () =>
      loadLater<IDeviceScoring>(async () => (await scoring()).scoring, undefined),
    );
    // Makes forgetKeptUpload run as the clearStorage step of this package when the collected
    // cleaners are called.
    locator.get(StorageProviderCleanerToken).add({ clearStorage: forgetKeptUpload });
    // Returns a tap handler rather than navigating: SarvoCore.I is read at the tap, not during
    // registration, and void drops the result of the push.
    const open = (screen: (typeof DatascoreScreens)[keyof typeof DatascoreScreens]) => () =>
      void SarvoCore.I.navigator.pushTyped(screen);
    locator.get(DevToolsItemsToken).appendAll([
      { title: 'Datascore Demo', onTap: open(DatascoreScreens.DatascoreDemoScreen) },
      { title: 'Credolab Demo', onTap: open(DatascoreScreens.CredolabDemoScreen) },
    ]);
  }
}
