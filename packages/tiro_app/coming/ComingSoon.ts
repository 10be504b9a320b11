import { ChildPackage, screenRoute, UnknownScreenType } from 'sarvo_core';

/**
 * Stands in for packages that are still to come, or that the market does not have. It is last in the
 * package list, so a package that brings the real thing takes its place by being listed.
 */
export class ComingSoon extends ChildPackage {
  readonly name = 'ComingSoon';

  override get routes() {
    return [
      screenRoute(
        UnknownScreenType,
        { routeName: 'coming_soon' },
        async () => (await import('./ComingScreen.tsx')).ComingScreen,
      ),
    ];
  }

  registerDependencies(): void {}
}
