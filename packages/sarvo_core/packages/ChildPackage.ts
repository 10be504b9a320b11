import type { IModuleInitializationService } from '../initialisation/ModuleInitializationService.ts';
import type { ServiceLocator } from '../locator/ServiceLocator.ts';
import type { SarvoRoute } from '../routes/SarvoRoute.ts';

/** What a package gives the app: its routes, its dependencies and its part in the start-up. */
export abstract class ChildPackage {
  /** The package object's own name, market and environment included ("TiroConfigProdVn"). */
  abstract readonly name: string;

  /** Read once somebody looks for one of them. */
  get routes(): readonly SarvoRoute[] {
    return [];
  }

  /** Names of other packages under which its screens are looked for. */
  get hasScreensOf(): readonly string[] {
    return [];
  }

  /** Registers what must exist before any package's `registerDependencies` runs. */
  async preRegisterDependencies(_serviceLocator: ServiceLocator): Promise<void> {}

  abstract registerDependencies(serviceLocator: ServiceLocator): void;

  getInitializationService(_serviceLocator: ServiceLocator): IModuleInitializationService | undefined {
    return undefined;
  }
}
