/*
 * Registers the package's services with a service locator. Each entry of `namedClients` becomes an
 * HTTP client under its own key, with connection options picked from the sets that are derived
 * from the settings. The factories look up what they need inside their own bodies, so a client's
 * factory may stand above the proxy, header and inspector services that `buildClient` fetches for
 * it.
 */
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { buildClient } from './buildClient.ts';
import { RetrofitCache, RetrofitCacheToken } from './cache/RetrofitCache.ts';
import { ApiLocker, ApiLockerToken } from './gate/ApiLocker.ts';
import { FFInterceptor, FFInterceptorToken } from './inspector/FFInterceptor.ts';
import { HttpInspector, HttpInspectorToken } from './inspector/HttpInspector.ts';
import { type NamedClient, namedClients } from './namedClients.ts';
import { ProxyCubit, ProxyCubitToken } from './proxy/ProxyCubit.ts';
import { ProxyUrlProvider, ProxyUrlProviderToken } from './proxy/ProxyUrlProvider.ts';
import { registerApiClients } from './registerApiClients.ts';
import { optionSets, type TiroApiSettings } from './TiroApiSettings.ts';
import {
  CustomHeaderRepository,
  CustomHeaderRepositoryToken,
} from './testScenarios/CustomHeaderRepository.ts';

/** The way to the back-end: its named HTTP clients and what they share. */
export class TiroApiProd extends ChildPackage {
  readonly name = 'TiroApiProd';
  readonly #settings: TiroApiSettings;

  constructor(settings: TiroApiSettings) {
    super();
    this.#settings = settings;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.registerLazySingleton(ApiLockerToken, () => new ApiLocker());
    locator.registerLazySingleton(RetrofitCacheToken, () => new RetrofitCache());
    // Made once and captured by the factories below, so clients that name the same option set
    // receive the same options object.
    const sets = optionSets(this.#settings);
    for (const [name, client] of Object.entries<NamedClient>(namedClients)) {
      // The token is the same for all these clients; the key from `namedClients`, passed last, is
      // what tells them apart.
      locator.registerLazySingleton(
        HttpClient,
        () => buildClient(locator, sets[client.options], client),
        name,
      );
    }
    registerApiClients(locator);
    this.#registerDeveloperTools(locator);
  }

  #registerDeveloperTools(locator: ServiceLocator): void {
    locator.registerLazySingleton(
      ProxyUrlProviderToken,
      () => new ProxyUrlProvider(locator.get(KubStorageProvider, StorageInstance.persistant)),
    );
    // The provider behind the cubit has to be the shared one, because `buildClient` registers the
    // clients with that same instance.
    locator.registerFactory(ProxyCubitToken, () => new ProxyCubit(locator.get(ProxyUrlProviderToken)));
    locator.registerLazySingleton(
      CustomHeaderRepositoryToken,
      () => new CustomHeaderRepository(locator.get(KubStorageProvider)),
    );
    locator.registerLazySingleton(HttpInspectorToken, () => new HttpInspector());
    locator.registerLazySingleton(
      FFInterceptorToken,
      () => new FFInterceptor(locator.get(HttpInspectorToken), locator.get(IFeatureFlagRepository)),
    );
  }
}
