/*
 * Sets up the part of the app that varies by market, in steps that build on each other. First the
 * stores are opened and registered, then the repositories and services are registered with the
 * market's settings, and last an initialization service is built from what the locator holds by
 * then. The one route it brings is a general web view.
 */
import { IDefaultPositionProvider, IPlatformService, positionAt } from 'kub_platform';
import {
  BoxStorageProvider,
  IKubSecureStorage,
  KubSecureStorage,
  KubStorageProvider,
  StorageBox,
  StorageInstance,
} from 'kub_storage';
import {
  ChildPackage,
  type IModuleInitializationService,
  type ServiceLocator,
  screenRoute,
  screenType,
} from 'sarvo_core';
import {
  IAppVersion,
  IFeatureFlagInitService,
  IFeatureFlagRepository,
  Logger,
  WebPages,
} from 'sarvo_shared_core';
import type { WebViewArguments } from 'sarvo_ui_components';
import { AppVersion } from './infrastructure/AppVersion.ts';
import {
  RemoteConfigRepository,
  RemoteConfigRepositoryToken,
} from './infrastructure/RemoteConfigRepository.ts';
import { remoteConfigClient } from './infrastructure/remoteConfigClient';
import { TiroCoreInitializationService } from './infrastructure/TiroCoreInitializationService.ts';
import { registerRepositories } from './registerRepositories.ts';
import { MarketSettings } from './settings/MarketSettings.ts';
import { webPages } from './settings/webPages.ts';

/** Opens the app's stores, and brings the services that depend on the market and belong to no product. */
export class TiroConfigProd extends ChildPackage {
  readonly name: string;
  readonly #market: MarketSettings;

  constructor(market: MarketSettings) {
    super();
    // The market is part of the name, and through it of the web view's screen type: a market named
    // A gives TiroConfigProdA.
    this.name = `TiroConfigProd${market.name}`;
    this.#market = market;
  }

  override get routes() {
    return [
      screenRoute(
        screenType<WebViewArguments>(this.name, 'WebViewScreen'),
        { routeName: 'general/web_view' },
        async () => (await import('./presentation/WebViewPage.tsx')).WebViewPage,
      ),
    ];
  }

  override async preRegisterDependencies(locator: ServiceLocator): Promise<void> {
    // Must be ready before any box is opened, since each one is handed it.
    const secureStorage = await KubSecureStorage.asyncInit();
    locator.registerSingleton(IKubSecureStorage, secureStorage);
    const open = async (box: StorageBox, instance?: string) =>
      locator.registerSingleton(
        KubStorageProvider,
        await BoxStorageProvider.asyncInit(box, locator.get(Logger), secureStorage),
        instance,
      );
    // The boxes open side by side, and the step ends when all three are registered; one that fails
    // makes the whole step reject. The session box is registered without an instance name.
    await Promise.all([
      open(StorageBox.secure, StorageInstance.secure),
      open(StorageBox.persistant, StorageInstance.persistant),
      open(StorageBox.session),
    ]);
  }

  registerDependencies(locator: ServiceLocator): void {
    const { storeAppId, applicationId, defaultPosition } = this.#market;
    locator.registerSingleton(MarketSettings, this.#market);
    registerRepositories(locator, this.#market);
    locator.registerSingleton(WebPages, webPages);
    // Lazy, so the platform service and the feature flags are looked up when the version is first
    // asked for, and may be registered after this.
    locator.registerLazySingleton(
      IAppVersion,
      () =>
        new AppVersion({
          platform: locator.get(IPlatformService),
          flags: locator.get(IFeatureFlagRepository),
          appStoreId: storeAppId,
          googlePlayId: applicationId,
        }),
    );
    locator.registerLazySingleton(
      RemoteConfigRepositoryToken,
      () => new RemoteConfigRepository(remoteConfigClient, locator.get(Logger)),
    );
    locator.registerSingleton(IDefaultPositionProvider, {
      getDefaultPosition: () => positionAt(defaultPosition.latitude, defaultPosition.longitude),
    });
  }

  /**
   * Needs registerDependencies to have run: looking up the remote config here creates the lazy
   * repository registered there.
   */
  override getInitializationService(locator: ServiceLocator): IModuleInitializationService {
    return new TiroCoreInitializationService({
      appCode: this.#market.appCode,
      flags: locator.get(IFeatureFlagInitService),
      remoteConfig: locator.get(RemoteConfigRepositoryToken),
    });
  }
}
