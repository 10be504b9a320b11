import { ChildPackage, lazyScreen, sarvoRoute } from 'sarvo_core';

/** The market's main screen. */
export class TiroHome extends ChildPackage {
  readonly name = 'TiroHome';

  override get routes() {
    return [
      sarvoRoute({
        module: 'TiroHome',
        type: 'MainScreen',
        routeName: 'home_screen',
        child: lazyScreen(async () => (await import('tiro_home_core/screens')).mainScreen),
      }),
    ];
  }

  registerDependencies(): void {}
}
