/*
 * Registers tracking with the service locator and builds the service that starts it. Events, HTTP
 * errors and the start-up work share one `LateChannels`, whose channel code sits behind a dynamic
 * import. The settings decide whether crash reports get a reporter and whether HTTP errors have a
 * channel. Registration has to come before `getInitializationService`, which resolves its services
 * at once.
 */
import { IPlatformService } from 'kub_platform';
import { err } from 'neverthrow';
import { IIdentityRepository } from 'sarvo_auth';
import {
  ChildPackage,
  type IModuleInitializationService,
  loadLater,
  SarvoCore,
  type ServiceLocator,
  screenRoute,
  screenType,
  token,
} from 'sarvo_core';
import { crashReporter } from 'sarvo_shared';
import {
  EventTrackingService,
  Failure,
  GlobalTrackingProperties,
  IAppStateRepository,
  ICurrentUserRepository,
  IFeatureFlagRepository,
  Logger,
  SarvoTrackingServiceToken,
} from 'sarvo_shared_core';
import { IHttpErrorChannel } from 'tiro_api';
import { IEnvironmentConfigRepository } from 'tiro_config';
import { IDiagnosticsRepository } from './domain/IDiagnosticsRepository.ts';
import type { TiroTrackingSettings } from './domain/TiroTrackingSettings.ts';
import { AndroidPlayReferrerService } from './infrastructure/AndroidPlayReferrerService.ts';
import { CrashReports } from './infrastructure/CrashReports.ts';
import { gaClientIdRepository } from './infrastructure/gaClientIdRepository.ts';
import { LateChannels } from './infrastructure/LateChannels.ts';
import { ProductionEventTrackingService } from './infrastructure/ProductionEventTrackingService.ts';
import { readInstallReferrer } from './infrastructure/readInstallReferrer';
import {
  StartupMeasurementService,
  StartupMeasurementServiceToken,
} from './infrastructure/StartupMeasurementService.ts';
import { TiroTrackingService, TiroTrackingServiceToken } from './infrastructure/TiroTrackingService.ts';
import { TrackingInitializationService } from './infrastructure/TrackingInitializationService.ts';
import {
  UserAuthorizationRepository,
  UserAuthorizationRepositoryToken,
} from './infrastructure/UserAuthorizationRepository.ts';
import { registerLegalLog } from './legalLog/registerLegalLog.ts';

/**
 * These two tokens are not exported: they link the registrations below with the initialization
 * service.
 */
const CrashReportsToken = token<CrashReports>('CrashReports');
const LateChannelsToken = token<LateChannels>('LateChannels');

/** Analytics, crash reports and error reports, as the market's settings want them. */
export class TiroTrackingProd extends ChildPackage {
  readonly name = 'TiroTrackingProd';
  readonly #settings: TiroTrackingSettings;

  constructor(settings: TiroTrackingSettings) {
    super();
    this.#settings = settings;
  }

  /**
   * The screen's module is imported when the route asks for its component, which keeps it out of
   * the start of the app.
   */
  override get routes() {
    return [
      screenRoute(
        screenType<undefined, boolean>('TiroTracking', 'ReportErrorScreen'),
        { routeName: 'report_error' },
        async () => (await import('./presentation/ReportErrorHost.tsx')).ReportErrorHost,
      ),
    ];
  }

  /**
   * The lazy factories look up what they need when first asked for, so a service may be registered
   * here before those it depends on.
   */
  registerDependencies(locator: ServiceLocator): void {
    const { enabledChannels } = this.#settings;
    this.#registerChannels(locator);
    locator.registerLazySingleton(
      TiroTrackingServiceToken,
      () =>
        new TiroTrackingService({
          events: locator.get(EventTrackingService),
          currentUser: locator.get(ICurrentUserRepository),
          identity: locator.get(IIdentityRepository),
        }),
    );
    // Hands on the instance of the other token, so both names lead to one service. A second `new`
    // here would split whatever state it holds.
    locator.registerLazySingleton(SarvoTrackingServiceToken, () => locator.get(TiroTrackingServiceToken));
    locator.registerLazySingleton(
      StartupMeasurementServiceToken,
      () => new StartupMeasurementService(locator.get(TiroTrackingServiceToken)),
    );
    // Without the channel `CrashReports` is still registered, with null for a reporter, because
    // the customer's repository and the initialization service ask for it regardless of the
    // settings.
    const reporter = enabledChannels.includes('crashlytics') ? crashReporter : null;
    locator.registerLazySingleton(CrashReportsToken, () => new CrashReports(reporter));
    registerCustomer(locator);
    registerErrorReports(locator);
    registerLegalLog(locator);
  }

  /**
   * Unlike the factories above, these lookups run right away, apart from the navigator's. What
   * this class doesn't register itself, such as the logger, must be there by then.
   */
  override getInitializationService(locator: ServiceLocator): IModuleInitializationService {
    return new TrackingInitializationService({
      crashReports: locator.get(CrashReportsToken),
      referrer: new AndroidPlayReferrerService({
        appState: locator.get(IAppStateRepository),
        tracking: locator.get(EventTrackingService),
        logger: locator.get(Logger),
        readReferrer: readInstallReferrer,
      }),
      channels: locator.get(LateChannelsToken),
      properties: locator.get(GlobalTrackingProperties),
      platform: locator.get(IPlatformService),
      // A function, so that the navigator is read when it is needed and not while this service is
      // being built.
      navigator: () => SarvoCore.I.navigator,
      logger: locator.get(Logger),
    });
  }

  #registerChannels(locator: ServiceLocator): void {
    // Nothing is imported until `LateChannels` calls this; it gets the loader and not the channels
    // themselves.
    const load = async () =>
      (await import('./infrastructure/channels/loadChannels.ts')).loadChannels(locator, this.#settings);
    locator.registerLazySingleton(
      LateChannelsToken,
      () => new LateChannels(locator.get(GlobalTrackingProperties), load, locator.get(Logger)),
    );
    // Looked up on each use: a direct `get` here would build `LateChannels` during registration.
    // It is a singleton, so events and HTTP errors still go through the same one.
    const channels = () => locator.get(LateChannelsToken);
    locator.registerLazySingleton(
      EventTrackingService,
      () => new ProductionEventTrackingService(locator.get(GlobalTrackingProperties), channels()),
    );
    // Everything below this line exists only with this channel enabled. Registrations that others
    // need in any case belong above it.
    if (!this.#settings.enabledChannels.includes('googleAnalytics360')) return;
    // HTTP errors go through the shared channels, but only the one with this name takes them; for
    // the others the callback returns undefined. The moment it is given is passed on with the
    // event.
    locator.registerLazySingleton(IHttpErrorChannel, () => ({
      trackEvent: (name, properties, event) =>
        channels().use((channel, moment) =>
          channel.name === 'googleAnalytics360'
            ? channel.trackEvent(name, properties, { event, userProperty: {} }, moment)
            : undefined,
        ),
    }));
  }
}

/** Whose app it is. */
function registerCustomer(locator: ServiceLocator): void {
  // Ties the customer's identity to both crash reports and analytics, through the same instances
  // that the rest of this package uses.
  locator.registerLazySingleton(
    UserAuthorizationRepositoryToken,
    () =>
      new UserAuthorizationRepository({
        identity: locator.get(IIdentityRepository),
        currentUser: locator.get(ICurrentUserRepository),
        environment: locator.get(IEnvironmentConfigRepository),
        flags: locator.get(IFeatureFlagRepository),
        crashReports: locator.get(CrashReportsToken),
        analytics: locator.get(EventTrackingService),
        profile: gaClientIdRepository(locator),
      }),
  );
}

/** Hardly anybody reports an error: what it takes loads then. */
function registerErrorReports(locator: ServiceLocator): void {
  // Not lazy, unlike the others: only the wrapper from `loadLater` is made now, and the import
  // inside it waits. The locator is kept for then, so the repository finds its own services only
  // once it is loaded.
  locator.registerSingleton(
    IDiagnosticsRepository,
    loadLater(
      async () =>
        (await import('./infrastructure/report/diagnosticsRepository.ts')).diagnosticsRepository(locator),
      err<never, Failure<'unexpected'>>(Failure('unexpected')),
    ),
  );
}
