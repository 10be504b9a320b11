import { Subject } from 'rxjs';
import type { SarvoInitializationResult } from './initialisation/SarvoCoreInitializationService.ts';
import type { ServiceLocator, Token } from './locator/ServiceLocator.ts';
import { SarvoNavigator } from './navigator/SarvoNavigator.ts';
import type { ChildPackage } from './packages/ChildPackage.ts';

/** What the packages made of the app, for code that stands outside the component tree. */
export class SarvoCore {
  static #instance: SarvoCore | undefined;
  readonly di: ServiceLocator;
  readonly navigator: SarvoNavigator;
  readonly packages: readonly ChildPackage[];
  /**
   * Who leaves an Android app by Back closes its window, while its code goes on. They come back to a new window, and
   * maybe by a link or a message, of which only that window knows.
   */
  readonly windowOpenedAnew = new Subject<void>();

  constructor(di: ServiceLocator, { packages, routes }: SarvoInitializationResult) {
    this.di = di;
    this.navigator = new SarvoNavigator(routes);
    this.packages = packages;
  }

  static get I(): SarvoCore {
    if (SarvoCore.#instance === undefined) throw new Error('The app has not started yet');
    return SarvoCore.#instance;
  }

  static newInstance(di: ServiceLocator, result: SarvoInitializationResult): SarvoCore {
    SarvoCore.#instance = new SarvoCore(di, result);
    return SarvoCore.#instance;
  }
}

/** Resolves a dependency outside the component tree. */
export function get<T>(key: Token<T>, instanceName?: string): T {
  return SarvoCore.I.di.get(key, instanceName);
}
