/*
 * Builds a MessagingRepository around a device that the caller hands in, with its services taken
 * from the locator, where they must be registered beforehand. The resumed stream does nothing by
 * itself: watchLifecycle is called when somebody subscribes, once for each subscriber, and
 * whatever it returns serves as the teardown.
 */
import { IPermissionsService, IPlatformService } from 'kub_platform';
import { KubStorageProvider } from 'kub_storage';
import { MessagingApi } from 'mobilecommonapi';
import { Observable } from 'rxjs';
import { IIdentityRepository } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { watchLifecycle } from 'sarvo_shared';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import type { IPushDevice } from './domain/IPushDevice.ts';
import { MessagingRepository } from './infrastructure/MessagingRepository.ts';

export const createMessagingRepository = (locator: ServiceLocator, device: IPushDevice) =>
  new MessagingRepository({
    device,
    api: locator.get(MessagingApi),
    identity: locator.get(IIdentityRepository),
    storage: locator.get(KubStorageProvider),
    platform: locator.get(IPlatformService),
    permissions: locator.get(IPermissionsService),
    flags: locator.get(IFeatureFlagRepository),
    logger: locator.get(Logger),
    resumed: new Observable<void>((subscriber) => watchLifecycle({ onResumed: () => subscriber.next() })),
  });
