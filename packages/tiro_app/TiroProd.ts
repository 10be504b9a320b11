/*
 * Describes what the app itself brings: the routes of its splash and unknown screens, and the
 * registration of older stores, app state and links. The stores and the app state are registered
 * as factories that look up what they need when they run. So the logger and the document storage
 * need not be registered before them.
 */
import {
  DocumentStorageProvider,
  documentStorageNoCleanup,
  ReactiveStorage,
  ReactiveStorageInstance,
  ReactiveStorageToken,
} from 'kub_storage';
import { createElement } from 'react';
import { ChildPackage, type ServiceLocator, sarvoRoute, screenRoute, UnknownScreenType } from 'sarvo_core';
import { IAppStateRepository, Logger } from 'sarvo_shared_core';
import { registerLinks } from './deeplinks/registerLinks.ts';
import { SplashView } from './presentation/SplashView.tsx';
import { appStateRepository } from './start/appStateRepository.ts';

/** The app's own package: its first screen, and how it deals with links. */
export class TiroProd extends ChildPackage {
  readonly name = 'TiroProd';

  /**
   * The route of UnknownScreenType is declared below under that type's own package, so that
   * package is named here.
   */
  override get hasScreensOf() {
    return [UnknownScreenType.package];
  }

  override get routes() {
    return [
      sarvoRoute({
        module: 'TiroProd',
        type: 'SplashScreen',
        routeName: '/',
        bussinesRouteName: 'splash_screen',
        prefix: '',
        // SplashView is imported statically, unlike UnknownScreen, so that the first screen waits
        // for no further code.
        child: () => createElement(SplashView),
      }),
      screenRoute(
        UnknownScreenType,
        { routeName: 'unknown', bussinesRouteName: '/unknown' },
        async () => (await import('./presentation/UnknownScreen.tsx')).UnknownScreen,
      ),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    registerOlderStores(locator);
    locator.registerLazySingleton(IAppStateRepository, () => appStateRepository(locator));
    registerLinks(locator);
  }
}

/** Where packages look for what an earlier release kept. */
function registerOlderStores(locator: ServiceLocator): void {
  const { noCleanup, secure } = ReactiveStorageInstance;
  // Gives back a factory, not a store: the outer call fixes the name of the document storage, and
  // the inner one does the lookups once a store is asked for. Without a name it takes the unnamed
  // document storage.
  const over = (documents?: string) => () =>
    new ReactiveStorage(locator.get(Logger), locator.get(DocumentStorageProvider, documents));
  locator.registerLazySingleton(ReactiveStorageToken, over());
  // Shares the document storage of the unnamed store above, but is a ReactiveStorage instance of
  // its own.
  locator.registerLazySingleton(ReactiveStorageToken, over(), secure);
  locator.registerLazySingleton(ReactiveStorageToken, over(documentStorageNoCleanup), noCleanup);
}
