import { ChildPackage, sarvoRoute } from 'sarvo_core';
import { splashScreen } from './presentation/SplashScreen.tsx';

/** The app's own package: its first screen, and what only this build registers. */
export class TiroProd extends ChildPackage {
  readonly name = 'TiroProd';

  override get routes() {
    return [
      sarvoRoute({
        module: 'TiroProd',
        type: 'SplashScreen',
        routeName: '/',
        bussinesRouteName: 'splash_screen',
        prefix: '',
        child: splashScreen,
      }),
    ];
  }

  registerDependencies(): void {}
}
