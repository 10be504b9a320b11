/*
 * Turns navigation events into screen names for analytics, and keeps the current and previous one
 * in the shared `properties`. Pushes, replacements and returns to a page all end in `#report`,
 * which picks the name, updates `properties` and then tracks it.
 */
import type { NavigatorEntry, NavigatorObserver } from 'sarvo_core';
import type { GlobalTrackingProperties, Logger, SarvoTrackingService } from 'sarvo_shared_core';

interface ScreenNameRouterObserverOptions {
  readonly tracking: Pick<SarvoTrackingService, 'trackScreenEvent'> | undefined;
  readonly properties: GlobalTrackingProperties;
  readonly logger: Logger;
}

/** Routes that come in between: the screen after them still follows the one before. */
const interruptions = ['get_loan_wizard', 'lock_screen'];

/** Reports every page that the customer arrives at to analytics. */
export class ScreenNameRouterObserver implements NavigatorObserver {
  readonly #options: ScreenNameRouterObserverOptions;

  constructor(options: ScreenNameRouterObserverOptions) {
    this.#options = options;
  }

  didPush(page: NavigatorEntry): void {
    this.#report(page);
  }

  didReplace(page: NavigatorEntry): void {
    this.#report(page);
  }

  didPop(_closed: NavigatorEntry, next: NavigatorEntry | undefined): void {
    // What is uncovered counts as arrived at only if it is a page.
    if (next?.isPage) this.#report(next);
  }

  #report({ content: { name: routeName, routeArguments } }: NavigatorEntry): void {
    const { tracking, properties, logger } = this.#options;
    const { analyticsScreenName } = routeArguments?.arguments ?? {};
    // The most specific name wins. `??` lets an empty `analyticsScreenName` through, which
    // silences the page.
    const name = analyticsScreenName ?? routeArguments?.route.bussinesRouteName ?? routeName;
    if (name === '') return;
    logger.v(`Screen name called ${name}`);
    // Compared by route name, as a business name may differ. A screen reported twice running must
    // not become its own predecessor.
    if (!interruptions.includes(routeName) && name !== properties.currentScreen) {
      properties.previousScreen = properties.currentScreen;
      properties.currentScreen = name;
    }
    tracking?.trackScreenEvent(name);
  }
}
