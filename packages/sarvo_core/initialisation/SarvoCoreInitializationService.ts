import type { ServiceLocator } from '../locator/ServiceLocator.ts';
import type { ChildPackage } from '../packages/ChildPackage.ts';
import type { MainPackage } from '../packages/MainPackage.ts';
import { PackageRoutes, type Routes } from '../routes/PackageRoutes.ts';
import type { SarvoRoute } from '../routes/SarvoRoute.ts';
import { ISarvoInitializationService, SarvoInitializationService } from './SarvoInitializationService.ts';

export interface SarvoInitializationResult {
  readonly packages: readonly ChildPackage[];
  readonly routes: Routes | readonly SarvoRoute[];
}

/** The synchronous part of the start-up: every package's registrations, in list order. */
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
    const packages = [module, ...module.childPackages];
    for (const childPackage of packages) childPackage.registerDependencies(this.#serviceLocator);
    return { packages: module.childPackages, routes: new PackageRoutes(packages) };
  }
}
