import type { ComponentType } from 'react';
import type { ServiceLocator } from '../locator/ServiceLocator.ts';
import { ChildPackage } from './ChildPackage.ts';

/** A package made of others, in a fixed order. */
export abstract class MainPackage extends ChildPackage {
  readonly childPackages: readonly ChildPackage[];

  constructor(childPackages: readonly ChildPackage[]) {
    super();
    this.childPackages = childPackages;
  }

  override async preRegisterDependencies(serviceLocator: ServiceLocator): Promise<void> {
    // In order: a package may resolve what an earlier one registered.
    for (const child of this.childPackages) await child.preRegisterDependencies(serviceLocator);
  }
}

/** The application: the market's packages and the root of what is seen. */
export abstract class AppModule extends MainPackage {
  abstract readonly bootstrap: ComponentType;
}
