/*
 * Gathers from the service locator what createChannels needs and passes on its promise of the
 * channels. Most services are looked up at once and so must be registered before the call. The
 * attribution service and the push token storage are optional.
 */
import { IPlatformService } from 'kub_platform';
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { IPushTokenStorage } from 'sarvo_shared';
import {
  GlobalTrackingProperties,
  IAppsflyerService,
  IFeatureFlagRepository,
  Logger,
} from 'sarvo_shared_core';
import { EventForwarderApi } from 'selfcareapi/events';
import type { TiroTrackingSettings } from '../../domain/TiroTrackingSettings.ts';
import type { TrackingChannel } from '../../domain/TrackingChannel.ts';
import { createChannels } from './createChannels.ts';

export function loadChannels(
  locator: ServiceLocator,
  settings: TiroTrackingSettings,
): Promise<readonly TrackingChannel[]> {
  return createChannels({
    settings,
    properties: locator.get(GlobalTrackingProperties),
    logger: locator.get(Logger),
    attribution: locator.getIfRegistered(IAppsflyerService),
    platform: locator.get(IPlatformService),
    flags: locator.get(IFeatureFlagRepository),
    storage: locator.get(KubStorageProvider),
    // Given as a function, so the API is looked up only when a channel asks for it.
    forwarderApi: () => locator.get(EventForwarderApi),
    pushTokens: locator.getIfRegistered(IPushTokenStorage),
  });
}
