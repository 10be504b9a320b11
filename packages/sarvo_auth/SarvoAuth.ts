import { TiroVindarIdentifierPairingControllerV2Api } from 'identityapi/pairing';
import { ChangeEmailApi, TIROSignUpV5Api } from 'identityapi/signUp';
import { TokenApi } from 'identityapi/token';
import { UserApi } from 'identityapi/user';
import { IFileSystemService, IPlatformService } from 'kub_platform';
import {
  KubStorageProvider,
  StorageInstance,
  StorageProviderCleanerOriginalToken,
  StorageProviderCleanerToken,
} from 'kub_storage';
import { distinctUntilChanged, Subject } from 'rxjs';
import { ChildPackage, ISarvoInitializationService, type ServiceLocator, token } from 'sarvo_core';
import type { HttpClient } from 'sarvo_http';
import {
  IAppStateRepository,
  IAppVersion,
  ICurrentUserRepository,
  IFeatureFlagInitService,
  IFeatureFlagRepository,
  Logger,
} from 'sarvo_shared_core';
import { ApiLockerToken, RetrofitCacheToken, TokenInterceptorFactory } from 'tiro_api';
import { AuthBloc, AuthBlocToken, AuthEvent } from './application/AuthBloc.ts';
import { IConnectUserRepository } from './domain/session/IConnectUserRepository.ts';
import { IdentityConfig } from './domain/session/IdentityConfig.ts';
import { IIdentityRepository } from './domain/session/IIdentityRepository.ts';
import { IPushRegistration } from './domain/session/IPushRegistration.ts';
import { ITokenManager } from './domain/session/ITokenManager.ts';
import { IUserBiometricRepository } from './domain/user/IUserBiometricRepository.ts';
import { VindarPairingRepository } from './infrastructure/pairing/VindarPairingRepository.ts';
import { hasMobileServices } from './infrastructure/platform/hasMobileServices';
import { ConnectUserRepository } from './infrastructure/session/ConnectUserRepository.ts';
import { CustomerEntries, CustomerEntriesToken } from './infrastructure/session/CustomerEntries.ts';
import { IdentityRepository } from './infrastructure/session/IdentityRepository.ts';
import { IdentityStorage, IdentityStorageToken } from './infrastructure/session/IdentityStorage.ts';
import { RefreshTokenInterceptor } from './infrastructure/session/RefreshTokenInterceptor.ts';
import { TokenGrants, TokenGrantsToken } from './infrastructure/session/TokenGrants.ts';
import { AuthorizedTokenManager, TokenManager } from './infrastructure/session/tokenManagers.ts';
import { watchOtherTabs } from './infrastructure/session/watchOtherTabs';
import { TiroSignUpRepository } from './infrastructure/signUp/TiroSignUpRepository.ts';
import { CurrentUserRepository } from './infrastructure/user/CurrentUserRepository.ts';
import { UserBiometricRepository } from './infrastructure/user/UserBiometricRepository.ts';
import { UserRepository } from './infrastructure/user/UserRepository.ts';

const authorizedManager = 'authorized_token_manager';
const AuthorizedSubject = token<Subject<boolean>>('AuthorizedSubject');

/** The session: who the customer is, the tokens that say so, and the way in and out. */
export class SarvoAuth extends ChildPackage {
  readonly name = 'SarvoAuth';
  readonly #config: IdentityConfig;

  constructor(config: IdentityConfig) {
    super();
    this.#config = config;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(IdentityConfig, this.#config);
    registerStorage(locator);
    registerTokens(locator);
    registerRepositories(locator);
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
  locator.registerLazySingletonCallback(
    IdentityStorageToken,
    () => new IdentityStorage(locator.get(KubStorageProvider, StorageInstance.secure), locator.get(Logger)),
    (storage) => {
      // Kept replies belong to one customer.
      const changes = storage.userIdStream.pipe(distinctUntilChanged());
      changes.subscribe(() => locator.get(RetrofitCacheToken).clear());
      watchOtherTabs(storage);
    },
  );
}

function registerTokens(locator: ServiceLocator): void {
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
  const interceptor = (manager?: string) => (client: HttpClient) =>
    new RefreshTokenInterceptor(client, {
      gate: locator.get(ApiLockerToken),
      tokens: locator.get(ITokenManager, manager),
      grants: locator.get(TokenGrantsToken),
      scope: locator.get(IdentityConfig).scope,
      logger: locator.get(Logger),
      session: () => storage().session,
      onRefused: (reason) => locator.get(AuthBlocToken).add(AuthEvent.logout(reason, true)),
      startSession: async () => {
        // Before, the start itself gets the first session; and a locked app has one, though it can't be seen.
        const isStarted = locator.get(AuthBlocToken).state.status === 'isCompleted';
        if (isStarted && manager === undefined) await locator.get(TokenGrantsToken).startAnonymous();
      },
    });
  locator.registerSingleton(TokenInterceptorFactory, interceptor());
  locator.registerSingleton(TokenInterceptorFactory, interceptor(authorizedManager), authorizedManager);
}

function registerRepositories(locator: ServiceLocator): void {
  const storage = () => locator.get(IdentityStorageToken);
  const logger = () => locator.get(Logger);
  locator.registerSingleton(AuthorizedSubject, new Subject<boolean>());
  locator.registerLazySingleton(ICurrentUserRepository, () => new CurrentUserRepository(storage()));
  locator.registerFactory(
    IUserBiometricRepository,
    () => new UserBiometricRepository(storage(), locator.get(UserApi)),
  );
  locator.registerLazySingleton(
    CustomerEntriesToken,
    () =>
      new CustomerEntries({
        storage: storage(),
        wipes: [
          () => locator.get(StorageProviderCleanerToken).cleanAll(),
          () => locator.get(StorageProviderCleanerOriginalToken).cleanAll(),
          () => locator.get(KubStorageProvider).clearStorage(),
          () => locator.get(IFileSystemService).clearTempFolder(),
        ],
        logger: logger(),
      }),
  );
  locator.registerLazySingleton(
    IConnectUserRepository,
    () =>
      new ConnectUserRepository({
        grants: locator.get(TokenGrantsToken),
        storage: storage(),
        entries: locator.get(CustomerEntriesToken),
        users: locator.get(UserApi),
        flags: locator.get(IFeatureFlagInitService),
        platform: locator.get(IPlatformService),
        config: locator.get(IdentityConfig),
        gate: locator.get(ApiLockerToken),
        logger: logger(),
        authorized: locator.get(AuthorizedSubject),
      }),
  );
  locator.registerLazySingleton(
    IIdentityRepository,
    () =>
      new IdentityRepository({
        user: userRepository(locator),
        connect: locator.get(IConnectUserRepository),
        signUp: signUpRepository(locator),
        pairing: new VindarPairingRepository(
          locator.get(TiroVindarIdentifierPairingControllerV2Api),
          logger(),
        ),
        storage: storage(),
        flags: locator.get(IFeatureFlagRepository),
        authorized: locator.get(AuthorizedSubject),
      }),
  );
}

function userRepository(locator: ServiceLocator): UserRepository {
  return new UserRepository({
    storage: locator.get(IdentityStorageToken),
    users: locator.get(UserApi),
    platform: locator.get(IPlatformService),
    entries: locator.get(CustomerEntriesToken),
    authorized: locator.get(AuthorizedSubject),
    pushRegistration: () => locator.getIfRegistered(IPushRegistration),
    logger: locator.get(Logger),
  });
}

function signUpRepository(locator: ServiceLocator): TiroSignUpRepository {
  return new TiroSignUpRepository({
    signUp: locator.get(TIROSignUpV5Api),
    users: locator.get(UserApi),
    emails: locator.get(ChangeEmailApi),
    connect: locator.get(IConnectUserRepository),
    platform: locator.get(IPlatformService),
    config: locator.get(IdentityConfig),
    logger: locator.get(Logger),
  });
}
