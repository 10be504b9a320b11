/*
 * Fills a service locator with what a session needs: the identity storage, token managers and
 * grants, request interceptors, repositories and the bloc that signs customers in and out. The
 * token managers, the grants and the customer entries work on the one identity storage.
 * Interceptors and bloc meet at run time: a refused session becomes a logout event, and the bloc's
 * state decides whether an interceptor may start an anonymous session.
 */
import { TokenApi } from 'identityapi/token';
import { IFileSystemService, IPlatformService } from 'kub_platform';
import {
  KubStorageProvider,
  StorageInstance,
  StorageProviderCleanerOriginalToken,
  StorageProviderCleanerToken,
} from 'kub_storage';
import { distinctUntilChanged, Subject } from 'rxjs';
import { ChildPackage, ISarvoInitializationService, type ServiceLocator } from 'sarvo_core';
import type { HttpClient } from 'sarvo_http';
import { IAppStateRepository, IAppVersion, ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { ApiLockerToken, RetrofitCacheToken, TokenInterceptorFactory } from 'tiro_api';
import { AuthBloc, AuthBlocToken, AuthEvent } from './application/AuthBloc.ts';
import { IConnectUserRepository } from './domain/session/IConnectUserRepository.ts';
import { IdentityConfig } from './domain/session/IdentityConfig.ts';
import { IIdentityRepository } from './domain/session/IIdentityRepository.ts';
import { ITokenManager } from './domain/session/ITokenManager.ts';
import { IUserBiometricRepository } from './domain/user/IUserBiometricRepository.ts';
import { hasMobileServices } from './infrastructure/platform/hasMobileServices';
import { AuthorizedSubject } from './infrastructure/session/AuthorizedSubject.ts';
import { CustomerEntries, CustomerEntriesToken } from './infrastructure/session/CustomerEntries.ts';
import { connectUserRepository } from './infrastructure/session/connectUserRepository.ts';
import { IdentityStorage, IdentityStorageToken } from './infrastructure/session/IdentityStorage.ts';
import { identityRepository } from './infrastructure/session/identityRepository.ts';
import { RefreshTokenInterceptor } from './infrastructure/session/RefreshTokenInterceptor.ts';
import { TokenGrants, TokenGrantsToken } from './infrastructure/session/TokenGrants.ts';
import { AuthorizedTokenManager, TokenManager } from './infrastructure/session/tokenManagers.ts';
import { watchOtherTabs } from './infrastructure/session/watchOtherTabs';
import { currentUserRepository } from './infrastructure/user/currentUserRepository.ts';
import { userBiometricRepository } from './infrastructure/user/userBiometricRepository.ts';

/**
 * The name that sets the second token manager and interceptor apart; a look-up without a name gets
 * the first ones.
 */
const authorizedManager = 'authorized_token_manager';

/** The session: who the customer is, the tokens that say so, and the way in and out. */
export class SarvoAuth extends ChildPackage {
  readonly name = 'SarvoAuth';
  readonly #config: IdentityConfig;

  constructor(config: IdentityConfig) {
    super();
    this.#config = config;
  }

  /**
   * The look-ups sit inside callbacks, so a dependency has to be registered by the time something
   * is resolved, not before this method runs.
   */
  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(IdentityConfig, this.#config);
    registerStorage(locator);
    registerTokens(locator);
    registerRepositories(locator);
    // App state and app version may be absent. The bloc then skips the version check and treats
    // the start as the first one.
    locator.registerLazySingleton(
      AuthBlocToken,
      () =>
        new AuthBloc({
          initialization: locator.get(ISarvoInitializationService),
          identity: locator.get(IIdentityRepository),
          currentUser: locator.get(ICurrentUserRepository),
          tokens: locator.get(ITokenManager),
          gate: locator.get(ApiLockerToken),
          logger: locator.get(Logger),
          appState: locator.getIfRegistered(IAppStateRepository),
          appVersion: locator.getIfRegistered(IAppVersion),
          hasMobileServices,
        }),
    );
  }
}

function registerStorage(locator: ServiceLocator): void {
  // The last callback gets the finished storage, so the subscription and the watch on other tabs
  // belong to the instance that everyone shares.
  locator.registerLazySingletonCallback(
    IdentityStorageToken,
    () => new IdentityStorage(locator.get(KubStorageProvider, StorageInstance.secure), locator.get(Logger)),
    (storage) => {
      // Kept replies belong to one customer.
      const changes = storage.userIdStream.pipe(distinctUntilChanged());
      // An id that repeats the one before has no effect: 7, 7, 8 clears the cache for the first 7
      // and for the 8. The cache is looked up only at that moment.
      changes.subscribe(() => locator.get(RetrofitCacheToken).clear());
      watchOtherTabs(storage);
    },
  );
}

function registerTokens(locator: ServiceLocator): void {
  // A function, so that registering doesn't yet create the storage.
  const storage = () => locator.get(IdentityStorageToken);
  locator.registerFactory(ITokenManager, () => new TokenManager(storage()));
  locator.registerFactory(ITokenManager, () => new AuthorizedTokenManager(storage()), authorizedManager);
  locator.registerLazySingleton(
    TokenGrantsToken,
    () =>
      new TokenGrants({
        api: locator.get(TokenApi),
        config: locator.get(IdentityConfig),
        platform: locator.get(IPlatformService),
        storage: storage(),
      }),
  );
  // Works in two steps: the first call picks the token manager, the second gets the client that
  // the interceptor serves. The look-ups wait for the second step.
  const interceptor = (manager?: string) => (client: HttpClient) =>
    new RefreshTokenInterceptor(client, {
      gate: locator.get(ApiLockerToken),
      tokens: locator.get(ITokenManager, manager),
      grants: locator.get(TokenGrantsToken),
      scope: locator.get(IdentityConfig).scope,
      logger: locator.get(Logger),
      // Gives the session of the moment it is called, not the one from when the client was made.
      session: () => storage().session,
      // The bloc is looked up only on a refusal, so making a client doesn't create it. `true` asks
      // for the sign-out to be indicated on screen.
      onRefused: (reason) => locator.get(AuthBlocToken).add(AuthEvent.logout(reason, true)),
      startSession: async () => {
        // Before, the start itself gets the first session; and a locked app has one, though it can't be seen.
        const isStarted = locator.get(AuthBlocToken).state.status === 'isCompleted';
        // With the authorized manager this does nothing: an anonymous session would be no use to
        // calls that need a signed-in customer.
        if (isStarted && manager === undefined) await locator.get(TokenGrantsToken).startAnonymous();
      },
    });
  locator.registerSingleton(TokenInterceptorFactory, interceptor());
  locator.registerSingleton(TokenInterceptorFactory, interceptor(authorizedManager), authorizedManager);
}

function registerRepositories(locator: ServiceLocator): void {
  // A plain subject keeps no value, so whoever subscribes late misses what was sent before.
  locator.registerSingleton(AuthorizedSubject, new Subject<boolean>());
  locator.registerLazySingleton(ICurrentUserRepository, () => currentUserRepository(locator));
  locator.registerFactory(IUserBiometricRepository, () => userBiometricRepository(locator));
  // The wipes are functions: registering cleans nothing, and each store is looked up when its wipe
  // runs. A store that is missing from the list is not reached by them.
  locator.registerLazySingleton(
    CustomerEntriesToken,
    () =>
      new CustomerEntries({
        storage: locator.get(IdentityStorageToken),
        wipes: [
          () => locator.get(StorageProviderCleanerToken).cleanAll(),
          () => locator.get(StorageProviderCleanerOriginalToken).cleanAll(),
          () => locator.get(KubStorageProvider).clearStorage(),
          () => locator.get(IFileSystemService).clearTempFolder(),
        ],
        logger: locator.get(Logger),
      }),
  );
  locator.registerLazySingleton(IConnectUserRepository, () => connectUserRepository(locator));
  locator.registerLazySingleton(IIdentityRepository, () => identityRepository(locator));
}
