/*
 * Registers the history, the queue and the service for links with the locator. All three are lazy,
 * so nothing is built until someone asks for it, and the queue and the service then fetch their
 * own parts from the same locator. The service shares the queue that other callers get under its
 * token.
 */
import { IPermissionsService, IPlatformService } from 'kub_platform';
import { AuthBlocToken } from 'sarvo_auth';
import { loadCode, SarvoCore, type ServiceLocator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { IAppLock } from 'sarvo_shared';
import { IAppVersion, ICurrentUserRepository } from 'sarvo_shared_core';
import { hosts } from 'tiro_config';
import { IDeeplinkService } from 'tiro_domain';
import { HomeEventsToken } from 'tiro_home_core';
import { DeeplinkQueue, DeeplinkQueueToken } from './DeeplinkQueue.ts';
import { DeeplinkService } from './DeeplinkService.ts';
import { NavigationHistory, NavigationHistoryToken } from './NavigationHistory.ts';

export function registerLinks(locator: ServiceLocator): void {
  // SarvoCore.I is read inside the function, so the core need not exist yet when this is
  // registered.
  locator.registerLazySingleton(NavigationHistoryToken, () => new NavigationHistory(SarvoCore.I.navigator));
  locator.registerLazySingleton(
    DeeplinkQueueToken,
    () =>
      new DeeplinkQueue({
        home: locator.get(HomeEventsToken),
        lock: locator.get(IAppLock),
        session: locator.get(AuthBlocToken),
        users: locator.get(ICurrentUserRepository),
        load: () =>
          loadCode(SarvoCore.I.navigator, async () => {
            // Importing here keeps the link targets out of the code that loads at the start.
            const { openLink } = await import('./openLink.ts');
            // The opener is handed over only once the messages are ready, since targets show
            // texts.
            await Messages.ready();
            return (link) => openLink(SarvoCore.I, link);
          }),
      }),
  );
  locator.registerLazySingleton(
    IDeeplinkService,
    () =>
      new DeeplinkService({
        links: locator.get(DeeplinkQueueToken),
        navigator: SarvoCore.I.navigator,
        permissions: locator.get(IPermissionsService),
        platform: locator.get(IPlatformService),
        storeAppId: locator.get(IAppVersion).appStoreId,
        webBaseUrl: hosts.webBaseUrl,
        dynamicLinkPrefix: hosts.dynamicLinkPrefix,
        cameraPages: [hosts.registrationUrl, hosts.payLaterUrl].filter(Boolean),
      }),
  );
}
