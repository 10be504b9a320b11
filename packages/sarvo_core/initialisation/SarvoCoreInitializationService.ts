import type { ServiceLocator } from '../locator/ServiceLocator.ts';
import type { ChildPackage } from '../packages/ChildPackage.ts';
import type { MainPackage } from '../packages/MainPackage.ts';
import type { SarvoRoute } from '../routes/SarvoRoute.ts';
import { ISarvoInitializationService, SarvoInitializationService } from './SarvoInitializationService.ts';

export interface SarvoInitializationResult {
  readonly packages: readonly ChildPackage[];
  readonly routes: readonly SarvoRoute[];
}

/** The synchronous part of the start-up: every package's routes and registrations, in list order. */
export class SarvoCoreInitializationService {
  readonly #serviceLocator: ServiceLocator;

  constructor(serviceLocator: ServiceLocator) {
    this.#serviceLocator = serviceLocator;
  }

  initialize(module: MainPackage): SarvoInitializationResult {
    this.#serviceLocator.registerLazySingleton(
      ISarvoInitializationService,
      () => new SarvoInitializationService(module, this.#serviceLocator),
    );
    const routes: SarvoRoute[] = [];
    for (const childPackage of [module, ...module.childPackages]) {
      routes.push(...childPackage.routes);
      childPackage.registerDependencies(this.#serviceLocator);
    }
    return { packages: module.childPackages, routes };
  }
}
