import { SarvoAuth } from 'sarvo_auth';
import { AppModule, type ChildPackage } from 'sarvo_core';
import { ComingSoon } from '../coming/ComingSoon.ts';
import { AppWidget } from '../presentation/AppWidget.tsx';
import { TiroProd } from '../TiroProd.ts';

/** The packages of the app for Vietnam. Their order is that of registration and start-up. */
const tiroProdPackages: readonly ChildPackage[] = [new TiroProd(), new SarvoAuth(), new ComingSoon()];

class TiroProdModule extends AppModule {
  readonly name = 'TiroProdModule';
  readonly bootstrap = AppWidget;

  registerDependencies(): void {}
}

export const tiroProdModule: AppModule = new TiroProdModule(tiroProdPackages);
