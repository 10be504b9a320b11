import { IPlatformService } from 'kub_platform';
import { err } from 'neverthrow';
import { ChildPackage, loadLater, type SarvoRoute, type ServiceLocator } from 'sarvo_core';
import { Failure, Logger } from 'sarvo_shared_core';
import { UserV2Api } from 'selfcareapi/userProfiles';
import { IGaClientIdRepository } from 'tiro_config';
import { getGaClientId } from 'tiro_tracking';
import { IProfileRepository } from './domain/IProfileRepository.ts';
import { GaClientIdRepository } from './infrastructure/GaClientIdRepository.ts';
import { personalCoreRoutes } from './routes.ts';

/** What customers change about themselves: name, gender, e-mail address, language, and whether they stay. */
export class TiroPersonalCoreProd extends ChildPackage {
  readonly name = 'TiroPersonalCoreProd';

  override get routes(): readonly SarvoRoute[] {
    return personalCoreRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    const logger = () => locator.get(Logger);
    locator.registerSingleton(
      IProfileRepository,
      loadLater(
        async () =>
          (await import('./infrastructure/createProfileRepository.ts')).createProfileRepository(locator),
        err(Failure('unexpected', 'Unknown error')),
      ),
    );
    locator.registerLazySingleton(
      IGaClientIdRepository,
      () =>
        new GaClientIdRepository({
          api: locator.get(UserV2Api),
          getGaClientId,
          getDeviceId: () => locator.get(IPlatformService).getDeviceId(),
          logger: logger(),
        }),
    );
  }
}
