/*
 * Wires push messages into the app: which services exist, how they are built from one another, and
 * when registration begins. The services are lazy singletons that ask the locator for their parts
 * when first needed, so the order in which they are registered hardly matters. The repository, the
 * registration and the demo screen come in by dynamic import, which keeps their code out of the
 * start of the app. Once the modules are initialized, the registration is started without anyone
 * waiting for it.
 */
import { KubPlatform } from 'kub_platform';
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { IPushRegistration } from 'sarvo_auth';
import {
  ChildPackage,
  type IModuleInitializationService,
  loadLater,
  ModuleInitializationServiceBase,
  SarvoCore,
  type SarvoRoute,
  type ServiceLocator,
  screenRoute,
} from 'sarvo_core';
import { DevToolsItemsToken, IPushMessages, IPushTokenStorage, IPushTokens } from 'sarvo_shared';
import { IFeatureFlagRepository, Logger, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { sasCollector } from 'sas_collector';
import { PushMessages } from './application/PushMessages.ts';
import type { IPushDevice } from './domain/IPushDevice.ts';
import { MessagingScreens } from './domain/screens.ts';
import { firstTaps } from './infrastructure/firstTaps.ts';
import { openPushDevice } from './infrastructure/pushDevice';
import {
  MessagingRepositoryToken,
  PushDeviceToken,
  PushMessagesToken,
  PushRegistrationToken,
} from './services.ts';

/** Push messages: who gets them on this device, and what becomes of each. */
export class SarvoMessaging extends ChildPackage {
  readonly name = 'SarvoMessaging';
  readonly #messagesUrl: string;

  /** Browsers hear of messages at `messagesUrl`. */
  constructor(messagesUrl: string) {
    super();
    this.#messagesUrl = messagesUrl;
  }

  override get routes(): readonly SarvoRoute[] {
    return [
      screenRoute(
        MessagingScreens.SarvoMessagingDemoScreen,
        { routeName: 'sarvo_messaging_demo_screen' },
        async () => (await import('./presentation/SarvoMessagingDemoScreen.tsx')).SarvoMessagingDemoScreen,
      ),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    // These two are functions because nothing may be resolved while registering.
    // `DevToolsItemsToken` below is the exception: it is fetched at once, so it must be registered
    // before this method runs.
    const storage = () => locator.get(KubStorageProvider, StorageInstance.persistant);
    const device = () => locator.get(PushDeviceToken);
    locator.registerLazySingleton(PushDeviceToken, () => openPushDevice(this.#messagesUrl, storage()));
    locator.registerLazySingleton(MessagingRepositoryToken, () =>
      loadLater(async () => (await import('./createMessaging.ts')).createRepository(locator), undefined),
    );
    locator.registerLazySingleton(PushRegistrationToken, () =>
      loadLater(async () => (await import('./createMessaging.ts')).createRegistration(locator), undefined),
    );
    // Resolves to the instance behind `PushRegistrationToken`, so a caller that knows just the
    // interface removes or repeats the same registration that was started here.
    locator.registerLazySingleton(IPushRegistration, () => locator.get(PushRegistrationToken));
    locator.registerLazySingleton(
      PushMessagesToken,
      () =>
        new PushMessages({
          device: device(),
          isFirstTap: firstTaps(storage(), locator.get(Logger)),
          // The cached flag is asked first: where it is off, the collector is not called and the
          // message goes on to the app. Comparing with `true` makes the undefined of an absent
          // collector count as "not marketing's".
          isMarketings: async (data) =>
            locator.get(IFeatureFlagRepository).isEnabledCached('f_54179_sas_push_notifications') &&
            (await sasCollector?.handleMobileMessage(data)) === true,
          reportDelivery: (messageId) => locator.get(MessagingRepositoryToken).reportDelivery(messageId),
          // Asked anew for each event, so tracking that is registered later is still found, and
          // its absence means no event rather than an error.
          tracking: () => locator.getIfRegistered(SarvoTrackingServiceToken),
          logger: locator.get(Logger),
        }),
    );
    locator.registerLazySingleton(IPushMessages, () => locator.get(PushMessagesToken));
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Sarvo messaging',
        onTap: () => void SarvoCore.I.navigator.pushTyped(MessagingScreens.SarvoMessagingDemoScreen),
      },
    ]);
    // The address of a browser is of no use to others.
    if (KubPlatform.os !== 'web') registerTokens(locator, device);
  }

  override getInitializationService(locator: ServiceLocator): IModuleInitializationService {
    // Wrapped in a function, so the registration is not looked up until `initializeAfter` runs it.
    return new MessagingInitialization(() => locator.get(PushRegistrationToken).start());
  }
}

function registerTokens(locator: ServiceLocator, device: () => IPushDevice): void {
  // Does not reject: a failed or absent token gives the fallback text, as a caller of
  // `getPushToken` expects a string.
  const getPushToken = async () =>
    (await device()
      .getToken()
      .catch(() => undefined)) ?? '';
  // Resolving `IPushTokens` opens the device, as `tokenChanged` is read right then; the tokens
  // themselves are fetched at each call.
  locator.registerLazySingleton(IPushTokens, () => ({
    getPushToken,
    getApnsToken: () =>
      device()
        .getApnsToken()
        .catch(() => undefined),
    tokenChanged: device().tokenChanged,
  }));
  locator.registerSingleton(IPushTokenStorage, {
    // Here a falsy token counts as none, so callers get undefined instead.
    getPushToken: async () => (await getPushToken()) || undefined,
  });
}

class MessagingInitialization extends ModuleInitializationServiceBase {
  readonly #start: () => Promise<void>;

  constructor(start: () => Promise<void>) {
    super();
    this.#start = start;
  }

  async initialize(): Promise<void> {}

  /** Nobody waits for it. */
  override async initializeAfter(): Promise<void> {
    void this.#start();
  }
}
