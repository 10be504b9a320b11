import type { ChildPackage } from '../packages/ChildPackage.ts';
import type { SarvoRoute } from './SarvoRoute.ts';

/** Where the navigator looks for screens. */
export interface Routes {
  /** The routes of the packages whose name begins so. */
  under(packageName: string): Iterable<SarvoRoute>;
}

/**
 * The routes of all packages. A package's table is read when somebody first looks for a screen there, so that
 * the start does not grow with the screens of packages that nobody has opened.
 */
export class PackageRoutes implements Routes {
  readonly #packages: readonly ChildPackage[];
  readonly #tables = new Map<ChildPackage, readonly SarvoRoute[]>();

  constructor(packages: readonly ChildPackage[]) {
    this.#packages = packages;
  }

  *under(packageName: string): Iterable<SarvoRoute> {
    for (const childPackage of this.#packages) {
      const names = [childPackage.name, ...childPackage.hasScreensOf];
      if (names.some((name) => name.startsWith(packageName))) yield* this.#tableOf(childPackage);
    }
  }

  #tableOf(childPackage: ChildPackage): readonly SarvoRoute[] {
    const table = this.#tables.get(childPackage) ?? childPackage.routes;
    this.#tables.set(childPackage, table);
    return table;
  }
}
