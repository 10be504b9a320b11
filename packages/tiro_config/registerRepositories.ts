import {
  FileRepository,
  IFileRepository,
  IIpAddressRepository,
  ILocationService,
  ImageServiceBase,
  ImageServiceProd,
  ImeiService,
  ImeiServiceToken,
  IPermissionsService,
  IPlatformService,
  IpAddressRepository,
  PermissionsRepository,
  PermissionVnService,
} from 'kub_platform';
import { KubStorageProvider } from 'kub_storage';
import { IKubVault, KubVault } from 'kub_vault';
import { IIdentityRepository } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { PendingActionsBloc, PendingActionsBlocToken } from 'sarvo_shared';
import {
  EventTrackingService,
  ICurrentUserRepository,
  IEnumerationsRepository,
  IFeatureFlagRepository,
  INewPendingActionsRepository,
  Logger,
} from 'sarvo_shared_core';
import { EnumerationsApi } from 'selfcareapi/enumerations';
import { EnvironmentConfigApi } from 'selfcareapi/environmentConfig';
import { LegalLogsApi } from 'selfcareapi/legalLogs';
import {
  LegalLogTrackingBloc,
  LegalLogTrackingBlocToken,
} from './application/legalLog/LegalLogTrackingBloc.ts';
import { CrashlyticsInitService } from './domain/CrashlyticsInitService.ts';
import { IEnvironmentConfigRepository } from './domain/IEnvironmentConfigRepository.ts';
import { IGaClientIdRepository } from './domain/IGaClientIdRepository.ts';
import { ILegalLogRepository } from './domain/ILegalLogRepository.ts';
import { EnumerationsRepository } from './infrastructure/EnumerationsRepository.ts';
import { EnvironmentConfigRepository } from './infrastructure/EnvironmentConfigRepository.ts';
import { LegalLogRepository } from './infrastructure/LegalLogRepository.ts';
import {
  UserAuthorizationRepository,
  UserAuthorizationRepositoryToken,
} from './infrastructure/UserAuthorizationRepository.ts';
import { hosts } from './settings/hosts.ts';
import type { MarketSettings } from './settings/MarketSettings.ts';

/** What reaches the back-end or the device, and belongs to no product. */
export function registerRepositories(locator: ServiceLocator, market: MarketSettings): void {
  registerDevice(locator);
  const logger = () => locator.get(Logger);
  locator.registerLazySingleton(
    IEnvironmentConfigRepository,
    () =>
      new EnvironmentConfigRepository(
        locator.get(EnvironmentConfigApi),
        logger(),
        market.environmentConfigSeed,
      ),
  );
  locator.registerLazySingleton(
    IEnumerationsRepository,
    () => new EnumerationsRepository(locator.get(EnumerationsApi), logger()),
  );
  locator.registerLazySingleton(
    ILegalLogRepository,
    () => new LegalLogRepository(locator.get(LegalLogsApi), logger()),
  );
  locator.registerLazySingleton(
    LegalLogTrackingBlocToken,
    () =>
      new LegalLogTrackingBloc({
        location: locator.get(ILocationService),
        imeis: locator.get(ImeiServiceToken),
        ipAddresses: locator.get(IIpAddressRepository),
        platform: locator.get(IPlatformService),
        currentUser: locator.get(ICurrentUserRepository),
        repository: locator.get(ILegalLogRepository),
      }),
  );
  locator.registerLazySingleton(
    PendingActionsBlocToken,
    () =>
      new PendingActionsBloc({
        repository: locator.get(INewPendingActionsRepository),
        users: locator.get(IIdentityRepository).streamIdentity(),
      }),
  );
  locator.registerLazySingleton(
    UserAuthorizationRepositoryToken,
    () =>
      new UserAuthorizationRepository({
        identity: locator.get(IIdentityRepository),
        currentUser: locator.get(ICurrentUserRepository),
        environment: locator.get(IEnvironmentConfigRepository),
        flags: locator.get(IFeatureFlagRepository),
        crashReports: locator.getIfRegistered(CrashlyticsInitService),
        analytics: locator.getIfRegistered(EventTrackingService),
        profile: locator.getIfRegistered(IGaClientIdRepository),
      }),
  );
}

function registerDevice(locator: ServiceLocator): void {
  locator.registerLazySingleton(
    IPermissionsService,
    () => new PermissionVnService(new PermissionsRepository(locator.get(KubStorageProvider))),
  );
  locator.registerLazySingleton(IKubVault, () => new KubVault());
  locator.registerLazySingleton(ImeiServiceToken, () => new ImeiService());
  locator.registerLazySingleton(IFileRepository, () => new FileRepository());
  locator.registerLazySingleton(IIpAddressRepository, () => new IpAddressRepository(hosts.ipEchoUrl));
  locator.registerLazySingleton(
    ImageServiceBase,
    () => new ImageServiceProd(locator.get(IFeatureFlagRepository), hosts.imageBaseUrl),
  );
}
