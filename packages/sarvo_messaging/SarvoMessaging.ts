import { KubPlatform } from 'kub_platform';
import { IPushRegistration } from 'sarvo_auth';
import {
  ChildPackage,
  type IModuleInitializationService,
  loadLater,
  ModuleInitializationServiceBase,
  type ServiceLocator,
  token,
} from 'sarvo_core';
import { IPushMessages, IPushTokenStorage, IPushTokens } from 'sarvo_shared';
import { IFeatureFlagRepository, Logger, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { sasCollector } from 'sas_collector';
import { PushMessages } from './application/PushMessages.ts';
import type { IPushDevice } from './domain/IPushDevice.ts';
import type { MessagingRepository } from './infrastructure/MessagingRepository.ts';
import { openPushDevice } from './infrastructure/pushDevice';

const PushDeviceToken = token<IPushDevice>('PushDevice');
const RepositoryToken =
  token<Pick<MessagingRepository, 'start' | 'remove' | 'reportDelivery'>>('MessagingRepository');

/** Push messages: who gets them on this device, and what becomes of each. */
export class SarvoMessaging extends ChildPackage {
  readonly name = 'SarvoMessaging';
  readonly #messagesUrl: string;

  /** Browsers hear of messages at `messagesUrl`. */
  constructor(messagesUrl: string) {
    super();
    this.#messagesUrl = messagesUrl;
  }

  registerDependencies(locator: ServiceLocator): void {
    const device = () => locator.get(PushDeviceToken);
    const repository = () => locator.get(RepositoryToken);
    locator.registerLazySingleton(PushDeviceToken, () => openPushDevice(this.#messagesUrl));
    locator.registerLazySingleton(RepositoryToken, () =>
      loadLater(
        async () =>
          (await import('./createMessagingRepository.ts')).createMessagingRepository(locator, device()),
        undefined,
      ),
    );
    locator.registerLazySingleton(IPushRegistration, repository);
    locator.registerLazySingleton(
      IPushMessages,
      () =>
        new PushMessages({
          device: device(),
          isMarketings: async (data) =>
            locator.get(IFeatureFlagRepository).isEnabledCached('f_54179_sas_push_notifications') &&
            (await sasCollector?.handleMobileMessage(data)) === true,
          reportDelivery: (messageId) => repository().reportDelivery(messageId),
          tracking: () => locator.getIfRegistered(SarvoTrackingServiceToken),
          logger: locator.get(Logger),
        }),
    );
    // The address of a browser's tab is of no use to others.
    if (KubPlatform.os !== 'web') registerTokens(locator, device);
  }

  override getInitializationService(locator: ServiceLocator): IModuleInitializationService {
    return new MessagingInitialization(() => locator.get(RepositoryToken).start());
  }
}

function registerTokens(locator: ServiceLocator, device: () => IPushDevice): void {
  const getPushToken = async () =>
    (await device()
      .getToken()
      .catch(() => undefined)) ?? '';
  locator.registerLazySingleton(IPushTokens, () => ({
    getPushToken,
    getApnsToken: getPushToken,
    tokenChanged: device().tokenChanged,
  }));
  locator.registerSingleton(IPushTokenStorage, {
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
