/*
 * Registers the feature flag services with the service locator. One HTTP client and one flag
 * client are built at registration and shared by the services, so flags fetched through the
 * repository also show up in the overview. The services themselves are made when first asked for,
 * and the init service takes its repository from the locator, which is the same one that other
 * callers get.
 */
import { IPlatformService } from 'kub_platform';
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { ChainHttpClient, fetchTransport } from 'sarvo_http';
import {
  ICurrentUserRepository,
  IFeatureFlagInitService,
  IFeatureFlagOverview,
  IFeatureFlagRepository,
  Logger,
} from 'sarvo_shared_core';
import { ProxyUrlProviderToken } from 'tiro_api';
import { FeatureFlagInitService } from './infrastructure/FeatureFlagInitService.ts';
import { FeatureFlagOverview } from './infrastructure/FeatureFlagOverview.ts';
import { FeatureFlagRepository } from './infrastructure/FeatureFlagRepository.ts';
import { FlagClient } from './infrastructure/FlagClient.ts';
import type { FlagSeed } from './seeds/FlagSeed.ts';

interface TiroFeatureFlagsSettings {
  /** The flag service's version-1 root, ending in "/". */
  readonly apiRoot: string;
  /** Names the market and environment to the flag service. */
  readonly environmentKey: string;
  /**
   * These flags hold until stored or fetched ones arrive, and afterwards for names that those
   * leave out.
   */
  readonly seed: FlagSeed;
}

export class TiroFeatureFlagsProd extends ChildPackage {
  readonly name = 'TiroFeatureFlagsProd';
  readonly #settings: TiroFeatureFlagsSettings;

  constructor(settings: TiroFeatureFlagsSettings) {
    super();
    this.#settings = settings;
  }

  registerDependencies(locator: ServiceLocator): void {
    const { apiRoot, environmentKey, seed } = this.#settings;
    const http = new ChainHttpClient(
      {
        baseUrl: apiRoot,
        headers: { 'x-environment-key': environmentKey },
        timeouts: { connect: 10_000, receive: 20_000, send: 20_000 },
      },
      fetchTransport(),
    );
    const client = new FlagClient({
      http,
      // Looked up when used, like the logger, so neither has to be registered before the client is
      // built.
      storage: () => locator.get(KubStorageProvider, StorageInstance.persistant),
      logger: () => locator.get(Logger),
      seed,
    });
    locator.registerLazySingleton(
      IFeatureFlagOverview,
      () => new FeatureFlagOverview(client, locator.get(Logger)),
    );
    // Gives undefined where no user repository is registered. The user id is then undefined too,
    // and the client fetches everybody's flags.
    const currentUser = () => locator.getIfRegistered(ICurrentUserRepository);
    locator.registerLazySingleton(
      IFeatureFlagRepository,
      () =>
        new FeatureFlagRepository({
          client,
          logger: locator.get(Logger),
          currentUserId: async () => currentUser()?.userId(),
        }),
    );
    // The user repository is looked up once for this service, when it is made, whereas
    // currentUserId above asks the locator each time. It therefore has to be registered before the
    // init service is first requested.
    locator.registerLazySingleton(
      IFeatureFlagInitService,
      () =>
        new FeatureFlagInitService({
          repository: locator.get(IFeatureFlagRepository),
          // The stored flags come first. The proxy provider, where there is one, gets the flag
          // service's HTTP client after that.
          load: async () => {
            await client.load();
            locator.getIfRegistered(ProxyUrlProviderToken)?.registerZud(http);
          },
          platform: locator.get(IPlatformService),
          currentUser: currentUser(),
        }),
    );
  }
}
