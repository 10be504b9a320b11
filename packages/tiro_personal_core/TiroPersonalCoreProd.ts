/*
 * Plugs the package into the app by handing over its routes and registering one singleton under
 * the IProfileRepository token. The repository's module is reached only by a dynamic import, so
 * loading this package does not load it.
 */
import { err } from 'neverthrow';
import { ChildPackage, loadLater, type SarvoRoute, type ServiceLocator } from 'sarvo_core';
import { Failure } from 'sarvo_shared_core';
import { IProfileRepository } from './domain/IProfileRepository.ts';
import { personalCoreRoutes } from './routes.ts';

/** What customers change about themselves: name, gender, e-mail address, language, and whether they stay. */
export class TiroPersonalCoreProd extends ChildPackage {
  readonly name = 'TiroPersonalCoreProd';

  override get routes(): readonly SarvoRoute[] {
    return personalCoreRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(
      IProfileRepository,
      loadLater(
        async () =>
          (await import('./infrastructure/createProfileRepository.ts')).createProfileRepository(locator),
        err(Failure('unexpected', 'Unknown error')),
      ),
    );
  }
}
