/*
 * Fills the service locator with the repositories and device services that every market shares.
 * Each registration pairs a token with a factory, and the factories ask the locator for what they
 * need only when they run, so the order of registrations here does not matter. What they ask for,
 * such as Logger, EnvironmentConfigApi, KubStorageProvider and IFeatureFlagRepository, is not
 * registered here and must be in the locator before such a factory runs.
 */
import {
  fileRepository,
  IFileRepository,
  IIpAddressRepository,
  ImageServiceBase,
  ImageServiceProd,
  ImeiService,
  ImeiServiceToken,
  IPermissionsService,
  ipAddressRepository,
  PermissionVnService,
  permissionsRepository,
} from 'kub_platform';
import { KubStorageProvider } from 'kub_storage';
import { IKubVault, KubVault } from 'kub_vault';
import type { ServiceLocator } from 'sarvo_core';
import { IEnumerationsRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { EnvironmentConfigApi } from 'selfcareapi/environmentConfig';
import { IEnvironmentConfigRepository } from './domain/IEnvironmentConfigRepository.ts';
import { EnvironmentConfigRepository } from './infrastructure/EnvironmentConfigRepository.ts';
import { enumerationsRepository } from './infrastructure/enumerationsRepository.ts';
import { hosts } from './settings/hosts.ts';
import type { MarketSettings } from './settings/MarketSettings.ts';

/** What reaches the back-end or the device, and belongs to no product. */
export function registerRepositories(locator: ServiceLocator, market: MarketSettings): void {
  registerDevice(locator);
  // The market's seed goes in beside the API, which makes this the one registration that depends
  // on the market.
  locator.registerLazySingleton(
    IEnvironmentConfigRepository,
    () =>
      new EnvironmentConfigRepository(
        locator.get(EnvironmentConfigApi),
        locator.get(Logger),
        market.environmentConfigSeed,
      ),
  );
  // Gets the locator itself, not services already taken from it.
  locator.registerLazySingleton(IEnumerationsRepository, () => enumerationsRepository(locator));
}

/**
 * Needs nothing of the market; the addresses it uses come from hosts.
 */
function registerDevice(locator: ServiceLocator): void {
  locator.registerLazySingleton(
    IPermissionsService,
    () => new PermissionVnService(permissionsRepository(locator.get(KubStorageProvider))),
  );
  locator.registerLazySingleton(IKubVault, () => new KubVault());
  locator.registerLazySingleton(ImeiServiceToken, () => new ImeiService());
  locator.registerLazySingleton(IFileRepository, () => fileRepository());
  locator.registerLazySingleton(IIpAddressRepository, () => ipAddressRepository(hosts.ipEchoUrl));
  // Registered under the base class, so callers ask for ImageServiceBase and need not know which
  // implementation they get.
  locator.registerLazySingleton(
    ImageServiceBase,
    () => new ImageServiceProd(locator.get(IFeatureFlagRepository), hosts.imageBaseUrl),
  );
}
