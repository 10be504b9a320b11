import { ChildPackage, type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { GoldenScreens } from './domain/screens.ts';

const screens = () => import('./presentation/screens.ts');

/** The sample that new packages begin as a copy of: a list, its detail and a form. */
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

  registerDependencies(): void {}
}
