/*
 * Decides which analytics channels the app has and builds them. It loads the event table, pairs
 * each enabling option with a function that builds its channel, and runs those whose option the
 * market has enabled. A function whose SDK is absent yields nothing, and its place is dropped from
 * the result. Every channel that looks events up shares the one table, whose codes and switches it
 * gets as plain functions.
 */
import type { IPlatformService } from 'kub_platform';
import type { KubStorageProvider } from 'kub_storage';
import type { IPushTokenStorage } from 'sarvo_shared';
import {
  type GlobalTrackingProperties,
  type IAppsflyerService,
  type IFeatureFlagRepository,
  type Logger,
  loadSarvoEvents,
} from 'sarvo_shared_core';
import type { EventForwarderApi } from 'selfcareapi/events';
import type { TiroTrackingSettings } from '../../domain/TiroTrackingSettings.ts';
import type { EventTrackingOption, TrackingChannel } from '../../domain/TrackingChannel.ts';
import { ForvarderEventStorage } from '../forwarder/ForvarderEventStorage.ts';
import { ForwarderEventTrackingService } from '../forwarder/ForwarderEventTrackingService.ts';
import { ForwarderRepository } from '../forwarder/ForwarderRepository.ts';
import { sdks as builtInSdks } from '../sdks/sdks';
import { AppsflyerEventTrackingService } from './AppsflyerEventTrackingService.ts';
import { ChannelTable } from './ChannelTable.ts';
import { FacebookEventTrackingService } from './FacebookEventTrackingService.ts';
import { FirebaseEventTrackingService } from './FirebaseEventTrackingService.ts';
import { GoogleAnalytics360EventTrackingService } from './GoogleAnalytics360EventTrackingService.ts';
import { Sas360EventTrackingService } from './Sas360EventTrackingService.ts';

/**
 * The attribution service may be absent, which leaves its channel out. The forwarder's API comes
 * as a function, so that it is made only if the forwarder is built.
 */
interface ChannelServices {
  readonly settings: TiroTrackingSettings;
  readonly properties: GlobalTrackingProperties;
  readonly logger: Logger;
  readonly attribution: IAppsflyerService | undefined;
  readonly platform: IPlatformService;
  readonly flags: Pick<IFeatureFlagRepository, 'hasFeatureFlag'>;
  readonly storage: KubStorageProvider;
  readonly forwarderApi: () => EventForwarderApi;
  readonly pushTokens: IPushTokenStorage | undefined;
}

/** The channels that the market enables and the build has an SDK for, in the order in which events reach them. */
export async function createChannels(
  services: ChannelServices,
  sdks = builtInSdks,
): Promise<readonly TrackingChannel[]> {
  const { settings, attribution, logger } = services;
  const { ga360, social, sas360 } = sdks;
  // Called whether or not the option is enabled. A missing result means that there is no Firebase
  // channel.
  const analytics = sdks.firebase(settings.browserAnalyticsUrl);
  const table = new ChannelTable(await loadSarvoEvents());
  // codeOf can be taken off the table because it is an arrow function bound to its instance.
  // switchOf is an ordinary method and has to be called on the table.
  const { codeOf } = table;
  const common = (channel: Parameters<typeof table.switchOf>[0]) => ({
    codeOf,
    takes: table.switchOf(channel),
  });

  // Works without the Google Analytics 360 SDK: ga360 is passed on as it is, and the channel is
  // built even if it is missing.
  const forwarder = () =>
    new ForwarderEventTrackingService({
      ...services,
      ...common('forwarder'),
      repository: new ForwarderRepository({ ...services, api: services.forwarderApi(), ga360 }),
      storage: new ForvarderEventStorage(services.storage, logger),
    });
  // The order of the rows is the order of the result, and the channel tests rely on it. An option
  // may stand in more than one row, and each of its rows then gives a channel.
  const channels: readonly [EventTrackingOption, () => TrackingChannel | null | undefined][] = [
    ['firebase', () => analytics && new FirebaseEventTrackingService({ ...common('firebase'), analytics })],
    [
      'googleAnalytics360',
      () =>
        ga360 &&
        new GoogleAnalytics360EventTrackingService({
          ...common('googleAnalytics360'),
          plugin: ga360,
          settings: settings.ga360,
        }),
    ],
    // The lender's own collector has no option of its own.
    ['googleAnalytics360', forwarder],
    ['facebook', () => social && new FacebookEventTrackingService({ ...common('facebook'), social })],
    [
      'sas360',
      () =>
        sas360 && new Sas360EventTrackingService({ codeOf, collector: sas360, settings: settings.sas360 }),
    ],
    [
      'appsflyer',
      () => attribution && new AppsflyerEventTrackingService({ ...common('appsflyer'), attribution }),
    ],
  ];
  // Options are checked before anything is built, so a disabled channel is never constructed. With
  // only 'facebook' enabled and its SDK present, the result is that one channel; an enabled option
  // without a row, such as 'crashlytics', adds nothing.
  return channels
    .filter(([option]) => settings.enabledChannels.includes(option))
    .map(([, create]) => create())
    .filter((channel) => !!channel);
}
