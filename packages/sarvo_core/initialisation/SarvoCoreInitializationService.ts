/*
 * Registers the asynchronous start-up as a lazy singleton, then has the main package and its
 * children fill the same locator, and returns the routes built from that list. Nothing is awaited
 * here.
 */
import type { ServiceLocator } from '../locator/ServiceLocator.ts';
import type { MainPackage } from '../packages/MainPackage.ts';
import { PackageRoutes } from '../routes/PackageRoutes.ts';
import { ISarvoInitializationService, SarvoInitializationService } from './SarvoInitializationService.ts';

/** The synchronous part of the start-up: every package's registrations, in list order. */
export class SarvoCoreInitializationService {
  readonly #serviceLocator: ServiceLocator;

  constructor(serviceLocator: ServiceLocator) {
    this.#serviceLocator = serviceLocator;
  }

  initialize(module: MainPackage): PackageRoutes {
    this.#serviceLocator.registerLazySingleton(
      ISarvoInitializationService,
      () => new SarvoInitializationService(module, this.#serviceLocator),
    );
    // The main package registers first, so a child using the same token and name replaces its
    // entry.
    const packages = [module, ...module.childPackages];
    for (const childPackage of packages) childPackage.registerDependencies(this.#serviceLocator);
    return new PackageRoutes(packages);
  }
}
