/*
 * Puts together the objects behind push messages from what the locator holds. The registration
 * gets a repository of its own through createRepository, and besides it the streams that tell it
 * of the app's lifecycle and of test messages. Those services must be registered before either
 * function runs; tracking alone may be absent, and MessagingRepository then sends no analytics.
 */
import { IPermissionsService, IPlatformService } from 'kub_platform';
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { MessagingApi } from 'mobilecommonapi';
import { filter, Observable } from 'rxjs';
import { IIdentityRepository } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { watchLifecycle } from 'sarvo_shared';
import { IFeatureFlagRepository, Logger, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { SarvoSnackBar } from 'sarvo_ui';
import { PushRegistration } from './application/PushRegistration.ts';
import { MessagingRepository } from './infrastructure/MessagingRepository.ts';
import { PushDeviceToken, PushMessagesToken } from './services.ts';

export const createRepository = (locator: ServiceLocator) =>
  new MessagingRepository({
    api: locator.get(MessagingApi),
    platform: locator.get(IPlatformService),
    permissions: locator.get(IPermissionsService),
    flags: locator.get(IFeatureFlagRepository),
    tracking: locator.getIfRegistered(SarvoTrackingServiceToken),
    logger: locator.get(Logger),
  });

export function createRegistration(locator: ServiceLocator): PushRegistration {
  const identity = locator.get(IIdentityRepository);
  const { received, history } = locator.get(PushMessagesToken);
  // Nothing is watched until somebody subscribes, and each subscription calls watchLifecycle anew,
  // with what it returns as the teardown. The computed key sets a single hook:
  // lifecycle('onPaused') passes only { onPaused }.
  const lifecycle = (hook: 'onResumed' | 'onPaused') =>
    new Observable<void>((subscriber) => watchLifecycle({ [hook]: () => subscriber.next() }));
  return new PushRegistration({
    device: locator.get(PushDeviceToken),
    repository: createRepository(locator),
    history,
    identity,
    storage: locator.get(KubStorageProvider, StorageInstance.persistant),
    logger: locator.get(Logger),
    resumed: lifecycle('onResumed'),
    left: lifecycle('onPaused'),
    tested: received.pipe(filter(({ data }) => data?.notificationType === 'testNotification')),
    async onFailed() {
      // The lender's own staff may be trying it out.
      if (await identity.isUserInsider()) SarvoSnackBar.show('Push token not registered', { duration: 3000 });
    },
  });
}
