import { IPermissionsService, IPlatformService } from 'kub_platform';
import {
  DocumentStorageProvider,
  documentStorageNoCleanup,
  ReactiveStorage,
  ReactiveStorageInstance,
  ReactiveStorageToken,
} from 'kub_storage';
import { createElement } from 'react';
import {
  ChildPackage,
  SarvoCore,
  type ServiceLocator,
  sarvoRoute,
  screenRoute,
  UnknownScreenType,
} from 'sarvo_core';
import { EventTrackingService, IAppsflyerService, IAppVersion, Logger } from 'sarvo_shared_core';
import { DeeplinkResolverBlocToken, hosts } from 'tiro_config';
import { IDeeplinkService } from 'tiro_domain';
import { DeeplinkService } from './deeplinks/DeeplinkService.ts';
import { platformLinks } from './deeplinks/platformLinks';
import { SplashView } from './presentation/SplashView.tsx';
import { NavigationHistory, NavigationHistoryToken } from './shell/NavigationHistory.ts';

/** The app's own package: its first screen, and how it deals with links. */
export class TiroProd extends ChildPackage {
  readonly name = 'TiroProd';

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
        child: () => createElement(SplashView),
      }),
      screenRoute(
        UnknownScreenType,
        { routeName: 'unknown' },
        async () => (await import('./presentation/UnknownScreen.tsx')).UnknownScreen,
      ),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    registerOlderStores(locator);
    locator.registerLazySingleton(NavigationHistoryToken, () => new NavigationHistory(SarvoCore.I.navigator));
    locator.registerLazySingleton(
      IDeeplinkService,
      () =>
        new DeeplinkService({
          links: platformLinks,
          attribution: locator.getIfRegistered(IAppsflyerService),
          analytics: locator.getIfRegistered(EventTrackingService),
          resolver: () => locator.get(DeeplinkResolverBlocToken),
          navigator: SarvoCore.I.navigator,
          permissions: locator.get(IPermissionsService),
          platform: locator.get(IPlatformService),
          logger: locator.get(Logger),
          storeAppId: locator.get(IAppVersion).appStoreId,
          webBaseUrl: hosts.webBaseUrl,
          dynamicLinkPrefix: hosts.dynamicLinkPrefix,
          cameraPages: [hosts.registrationUrl, hosts.payLaterUrl].filter(Boolean),
        }),
    );
  }
}

/** Where packages look for what an earlier release kept. */
function registerOlderStores(locator: ServiceLocator): void {
  const { noCleanup, secure } = ReactiveStorageInstance;
  const over = (documents?: string) => () =>
    new ReactiveStorage(locator.get(Logger), locator.get(DocumentStorageProvider, documents));
  locator.registerLazySingleton(ReactiveStorageToken, over());
  locator.registerLazySingleton(ReactiveStorageToken, over(), secure);
  locator.registerLazySingleton(ReactiveStorageToken, over(documentStorageNoCleanup), noCleanup);
}
