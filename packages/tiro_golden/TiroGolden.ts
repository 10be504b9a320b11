import { ChildPackage, type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { GoldenScreens } from './domain/screens.ts';

/** A sample: one record, stored, shown and changed. */
export class TiroGolden extends ChildPackage {
  readonly name = 'TiroGolden';

  override get routes(): readonly SarvoRoute[] {
    return [
      screenRoute(
        Screens.GoldenFooViewScreen,
        { routeName: 'GoldenFooViewScreen' },
        async () => (await import('./presentation/GoldenFooViewScreen.tsx')).GoldenFooViewScreen,
      ),
      screenRoute(
        Screens.GoldenFooEditScreen,
        { routeName: 'GoldenFooEditScreen' },
        async () => (await import('./presentation/GoldenFooEditScreen.tsx')).GoldenFooEditScreen,
      ),
      screenRoute(
        GoldenScreens.GoldenDynamicFormsScreen,
        { routeName: 'GoldenDynamicFormsScreen' },
        async () => (await import('./presentation/GoldenDynamicFormsScreen.tsx')).GoldenDynamicFormsScreen,
      ),
    ];
  }

  registerDependencies(): void {}
}
