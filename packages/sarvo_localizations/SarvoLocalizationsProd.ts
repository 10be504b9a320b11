/*
 * Registers the repository that keeps the chosen language and downloads texts, and the bloc that
 * drives it. Both are built on first use and fetch what they need from the locator then, so
 * registering alone starts no download.
 */
import { IPlatformService } from 'kub_platform';
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { LocalizationApi } from 'selfcareapi/localizations';
import { LocalizationBloc, LocalizationBlocToken } from './application/LocalizationBloc.ts';
import { ILocalizationRepository } from './domain/ILocalizationRepository.ts';
import { LocalizationDataStorage } from './infrastructure/LocalizationDataStorage.ts';
import { LocalizationRepository } from './infrastructure/LocalizationRepository.ts';

export class SarvoLocalizationsProd extends ChildPackage {
  readonly name = 'SarvoLocalizationsProd';

  registerDependencies(locator: ServiceLocator): void {
    // Has to be a singleton: the storage it wraps holds this run's latest locale and its stream in
    // memory, so a second instance would not hear of choices made through the first.
    locator.registerLazySingleton(
      ILocalizationRepository,
      () =>
        new LocalizationRepository(
          locator.get(LocalizationApi),
          new LocalizationDataStorage(locator.get(KubStorageProvider, StorageInstance.persistant)),
          locator.get(Logger),
        ),
    );
    locator.registerLazySingleton(
      LocalizationBlocToken,
      () => new LocalizationBloc(locator.get(ILocalizationRepository), locator.get(IPlatformService)),
    );
  }
}
