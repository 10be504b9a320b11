import {
  FileSystemService,
  IDefaultPositionProvider,
  IFileSystemService,
  IImageProcessor,
  ILocationRepository,
  ILocationService,
  ImageProcessor,
  IPermissionsService,
  IPlatformService,
  ISimService,
  LocationService,
  locationRepository,
  PlatformService,
  SimService,
} from 'kub_platform';
import {
  DocumentFileProvider,
  DocumentStorageProvider,
  DocumentStoreMigration,
  DocumentStoreMigrationToken,
  documentStorageNoCleanup,
  IKubSecureStorage,
  KubStorageProvider,
  ReactiveInMemoryStorageProvider,
  ReactiveInMemoryStorageProviderToken,
  registerFactoryStorageWithCleanup,
  registerLazySingletonStorageWithCleanupOriginal,
  SecureDocumentStorageProvider,
  StorageInstance,
  StorageProviderCleaner,
  StorageProviderCleanerOriginalToken,
  StorageProviderCleanerToken,
} from 'kub_storage';
import {
  ChildPackage,
  type IModuleInitializationService,
  type SarvoRoute,
  type ServiceLocator,
} from 'sarvo_core';
import {
  GlobalTrackingProperties,
  ICurrentUserRepository,
  IFeatureFlagInitService,
  IFeatureFlagRepository,
  initMarketFormats,
  Logger,
  PhoneNumberConfig,
  type SarvoSharedSettings,
} from 'sarvo_shared_core';
import { ProxyUrlProviderToken } from 'tiro_api';
import { ThemeModeCubit, ThemeModeCubitToken } from './application/ThemeModeCubit.ts';
import { DevToolsItems, DevToolsItemsToken } from './domain/DevToolsItems.ts';
import { BegunStore, BegunStoreToken } from './infrastructure/begun/BegunStore.ts';
import { EndFinders, EndFindersToken } from './infrastructure/begun/EndFinders.ts';
import { createLogger } from './infrastructure/logging/createLogger.ts';
import { LogConsole, LogConsoleToken } from './infrastructure/logging/LogConsole.ts';
import { SarvoSharedInitializationService } from './infrastructure/SarvoSharedInitializationService.ts';
import { sharedRoutes } from './routes.ts';

/** The services that almost every other package resolves. */
export class SarvoSharedProd extends ChildPackage {
  readonly name = 'SarvoSharedProd';
  readonly #settings: SarvoSharedSettings;

  constructor(settings: SarvoSharedSettings) {
    super();
    this.#settings = settings;
  }

  override get hasScreensOf() {
    return ['TiroConfig'];
  }

  override get routes(): readonly SarvoRoute[] {
    return sharedRoutes;
  }

  override async preRegisterDependencies(locator: ServiceLocator): Promise<void> {
    locator.registerLazySingleton(IPlatformService, () => new PlatformService());
    locator.registerLazySingleton(LogConsoleToken, () => new LogConsole());
    locator.registerLazySingleton(Logger, () => createLogger(locator.get(LogConsoleToken)));
    registerOlderStores(locator);
  }

  registerDependencies(locator: ServiceLocator): void {
    const logger = () => locator.get(Logger);
    // Texts and amounts may be drawn before anything is initialised.
    initMarketFormats(this.#settings);
    locator.registerSingleton(PhoneNumberConfig, this.#settings.phoneNumberConfig);
    locator.registerLazySingleton(ILocationRepository, () =>
      locationRepository(locator.get(KubStorageProvider)),
    );
    locator.registerLazySingleton(
      ILocationService,
      () =>
        new LocationService(
          logger(),
          locator.get(IPermissionsService),
          locator.get(IDefaultPositionProvider),
          locator.get(ILocationRepository),
        ),
    );
    locator.registerSingleton(GlobalTrackingProperties, {});
    locator.registerSingleton(DevToolsItemsToken, new DevToolsItems());
    locator.registerLazySingleton(ThemeModeCubitToken, () => new ThemeModeCubit(logger()));
    locator.registerLazySingleton(
      ISimService,
      () => new SimService(logger(), locator.get(PhoneNumberConfig)),
    );
    locator.registerLazySingleton(
      IFileSystemService,
      () => new FileSystemService(logger(), locator.get(IFeatureFlagRepository)),
    );
    locator.registerFactory(IImageProcessor, () => new ImageProcessor());
    locator.registerLazySingleton(
      BegunStoreToken,
      () =>
        new BegunStore({
          storage: locator.get(KubStorageProvider, StorageInstance.persistant),
          currentUser: locator.get(ICurrentUserRepository),
          logger: logger(),
        }),
    );
    locator.registerSingleton(EndFindersToken, new EndFinders());
    registerFactoryStorageWithCleanup(
      locator,
      ReactiveInMemoryStorageProviderToken,
      () => new ReactiveInMemoryStorageProvider(logger()),
    );
  }

  override getInitializationService(locator: ServiceLocator): IModuleInitializationService {
    return new SarvoSharedInitializationService({
      proxy: locator.get(ProxyUrlProviderToken),
      flags: locator.get(IFeatureFlagInitService),
      files: locator.get(IFileSystemService),
    });
  }
}

/** The stores of an earlier release, from which today's are filled once. */
function registerOlderStores(locator: ServiceLocator): void {
  const open = (fileName: string) => () => {
    const logger = locator.get(Logger);
    const documents = new DocumentFileProvider(logger, fileName);
    return new SecureDocumentStorageProvider(logger, locator.get(IPlatformService), documents);
  };
  locator.registerSingleton(StorageProviderCleanerToken, new StorageProviderCleaner());
  locator.registerSingleton(StorageProviderCleanerOriginalToken, new StorageProviderCleaner());
  locator.registerLazySingleton(
    DocumentStorageProvider,
    open('no-cleanup-common-data.db'),
    documentStorageNoCleanup,
  );
  registerLazySingletonStorageWithCleanupOriginal(locator, DocumentStorageProvider, open('common-data.db'));
  locator.registerLazySingleton(
    DocumentStoreMigrationToken,
    () =>
      new DocumentStoreMigration(locator.get(Logger), locator.get(IKubSecureStorage), {
        documents: locator.get(DocumentStorageProvider),
        documentsNoCleanup: locator.get(DocumentStorageProvider, documentStorageNoCleanup),
        secure: locator.get(KubStorageProvider, StorageInstance.secure),
        persistant: locator.get(KubStorageProvider, StorageInstance.persistant),
      }),
  );
}
