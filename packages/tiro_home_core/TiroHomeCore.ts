import { IIdentityRepository } from 'sarvo_auth';
import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { DashboardWidgets, DashboardWidgetsToken } from './domain/DashboardWidgets.ts';
import { HomeEvents, HomeEventsToken } from './domain/HomeEvents.ts';

/** Home, as all markets have it. */
export class TiroHomeCore extends ChildPackage {
  readonly name = 'TiroHomeCore';

  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(DashboardWidgetsToken, new DashboardWidgets());
    locator.registerLazySingleton(
      HomeEventsToken,
      () => new HomeEvents(locator.get(IIdentityRepository).streamIdentity()),
    );
  }
}
