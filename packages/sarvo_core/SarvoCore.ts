import { Subject } from 'rxjs';
import type { ServiceLocator, Token } from './locator/ServiceLocator.ts';
import { SarvoNavigator } from './navigator/SarvoNavigator.ts';
import type { Routes } from './routes/PackageRoutes.ts';
import type { SarvoRoute } from './routes/SarvoRoute.ts';

/** What the packages made of the app, for code that stands outside the component tree. */
export class SarvoCore {
  static #instance: SarvoCore | undefined;
  readonly di: ServiceLocator;
  readonly navigator: SarvoNavigator;
  /**
   * Who leaves an Android app by Back closes its window, while its code goes on. They come back to a new window, and
   * maybe by a link or a message, of which only that window knows.
   */
  readonly windowOpenedAnew = new Subject<void>();

  constructor(di: ServiceLocator, routes: Routes | readonly SarvoRoute[]) {
    this.di = di;
    this.navigator = new SarvoNavigator(routes);
  }

  static get I(): SarvoCore {
    if (SarvoCore.#instance === undefined) throw new Error('The app has not started yet');
    return SarvoCore.#instance;
  }

  static newInstance(di: ServiceLocator, routes: Routes | readonly SarvoRoute[]): SarvoCore {
    SarvoCore.#instance = new SarvoCore(di, routes);
    return SarvoCore.#instance;
  }
}

/** Resolves a dependency outside the component tree. */
export function get<T>(key: Token<T>, instanceName?: string): T {
  return SarvoCore.I.di.get(key, instanceName);
}
