/*
 * Ties the sample's four screens to their routes and registers a finder that lists the orders of a
 * record. Screens and repository are imported when first asked for, so registering the package
 * does not load them.
 */
import { ChildPackage, type SarvoRoute, type ServiceLocator, screenRoute } from 'sarvo_core';
import { EndFindersToken } from 'sarvo_shared';
import { Screens } from 'tiro_domain';
import { GoldenScreens } from './domain/screens.ts';

/**
 * The four routes share this import; the module is evaluated once, and later calls get the same
 * one.
 */
const screens = () => import('./presentation/screens.ts');

/** The sample that new packages begin as a copy of: a list, its detail, a form and an order. */
export class TiroGolden extends ChildPackage {
  readonly name = 'TiroGolden';

  override get routes(): readonly SarvoRoute[] {
    return [
      screenRoute(
        GoldenScreens.GoldenFooListScreen,
        { routeName: 'GoldenFooListScreen' },
        async () => (await screens()).GoldenFooListScreen,
      ),
      screenRoute(
        Screens.GoldenFooViewScreen,
        { routeName: 'GoldenFooViewScreen' },
        async () => (await screens()).GoldenFooViewScreen,
      ),
      screenRoute(
        Screens.GoldenFooEditScreen,
        { routeName: 'GoldenFooEditScreen' },
        async () => (await screens()).GoldenFooEditScreen,
      ),
      screenRoute(
        GoldenScreens.GoldenDynamicFormsScreen,
        { routeName: 'GoldenDynamicFormsScreen' },
        async () => (await screens()).GoldenDynamicFormsScreen,
      ),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    // `EndFindersToken` is fetched at once, so it has to be registered in the locator before this
    // runs.
    locator.get(EndFindersToken).add('golden order', {
      async list(id) {
        const { goldenFooRepository } = await import('./infrastructure/goldenFooRepository.ts');
        return goldenFooRepository(locator).getOrders(id);
      },
    });
  }
}
