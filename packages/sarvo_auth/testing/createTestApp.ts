import { IFileSystemService, IPlatformService } from 'kub_platform';
import {
  KubStorageProvider,
  ReactiveInMemoryStorageProvider,
  StorageInstance,
  StorageProviderCleaner,
  StorageProviderCleanerOriginalToken,
  StorageProviderCleanerToken,
} from 'kub_storage';
import { TabStorage, TestDisk } from 'kub_storage/testing';
import { ok } from 'neverthrow';
import { filter, firstValueFrom } from 'rxjs';
import { ISarvoInitializationService, ServiceLocator } from 'sarvo_core';
import {
  IAppStateRepository,
  IFeatureFlagInitService,
  IFeatureFlagRepository,
  Logger,
} from 'sarvo_shared_core';
import { type TestFlags, testFlags } from 'sarvo_shared_core/testing';
import { TiroApiProd } from 'tiro_api';
import { AuthBlocToken, AuthEvent, type AuthState } from '../application/AuthBloc.ts';
import { IIdentityRepository } from '../domain/session/IIdentityRepository.ts';
import { SarvoAuth } from '../SarvoAuth.ts';

export { TestBackEnd } from './TestBackEnd.ts';

interface TestAppOptions {
  readonly url: string;
  readonly disk?: TestDisk;
  readonly deviceId?: string;
  readonly isFirstStart?: boolean;
  /** How long a call may take, in milliseconds. */
  readonly timeout?: number;
  /** Feature flags that have a value. */
  readonly flags?: TestFlags;
}

/** The local back-end knows him. */
export const testCustomer = { username: 'nam.bui02', password: 'Tiro@2026' };

/** The app's session and its HTTP clients, without screens. Another with the same disk is a second tab, or a restart. */
export function createTestApp({
  url,
  disk = new TestDisk(),
  deviceId = 'phone-1',
  isFirstStart = false,
  timeout = 20_000,
  flags = {},
}: TestAppOptions) {
  const locator = new ServiceLocator();
  const lines: unknown[][] = [];
  const log = (...line: unknown[]) => void lines.push(line);
  const logger: Logger = { v: log, d: log, i: log, w: log, e: log, wtf: log };
  const persistant = new ReactiveInMemoryStorageProvider(logger);
  locator.registerSingleton(Logger, logger);
  locator.registerSingleton(KubStorageProvider, new TabStorage(disk, logger), StorageInstance.secure);
  locator.registerSingleton(KubStorageProvider, persistant, StorageInstance.persistant);
  locator.registerSingleton(KubStorageProvider, new ReactiveInMemoryStorageProvider(logger));
  locator.registerSingleton(StorageProviderCleanerToken, new StorageProviderCleaner());
  locator.registerSingleton(StorageProviderCleanerOriginalToken, new StorageProviderCleaner());
  locator.registerSingleton(IFileSystemService, { init: async () => {}, clearTempFolder: async () => {} });
  locator.registerSingleton(ISarvoInitializationService, { initialize: async () => {} });
  locator.registerSingleton(IPlatformService, {
    getPackageInfo: async () => ({ appName: '', packageName: '', version: '1.4.0', buildNumber: '612' }),
    getUserAgent: async () => 'UA:Tiro/1.4.0:',
    getDeviceId: async () => deviceId,
  });
  locator.registerSingleton(IAppStateRepository, {
    isFirstStart: async () => ok(isFirstStart),
  } as IAppStateRepository);
  const flagLoads: string[] = [];
  registerFlags(locator, flags, flagLoads);
  new SarvoAuth({
    clientId: 'ofv-fgbm-rfbizx-srb',
    clientSecret: 'plume-vorax',
    scope: 'qzd-tiro-api qzd-user-profile offline_access',
  }).registerDependencies(locator);
  const timeouts = { connect: timeout, receive: timeout, send: timeout };
  new TiroApiProd({
    apiBaseUrl: url,
    mobileCommonBaseUrl: url,
    identityBaseUrl: url,
    timeouts,
    extendedTimeouts: timeouts,
  }).registerDependencies(locator);
  return { locator, disk, lines, flagLoads };
}

function registerFlags(locator: ServiceLocator, flags: TestFlags, loads: string[]): void {
  locator.registerSingleton(IFeatureFlagRepository, testFlags(flags).repository);
  locator.registerSingleton(IFeatureFlagInitService, {
    init: () => {},
    preInit: async () => {},
    setUserScopeTraits: async () => ok(undefined),
    onUserChanged: async () => void loads.push('user'),
    reset: async () => void loads.push('reset'),
  });
}

/** An app whose customer has just signed in. */
export async function createSignedInApp({
  username = testCustomer.username,
  ...options
}: TestAppOptions & { readonly username?: string }) {
  const app = createTestApp(options);
  await decision(app.locator);
  const identity = app.locator.get(IIdentityRepository);
  (await identity.connectWithCredentials({ ...testCustomer, username }))._unsafeUnwrap();
  return app;
}

/** Waits for the machine's next decision after `cause`. */
export async function decision(locator: ServiceLocator, cause?: () => void): Promise<AuthState> {
  const bloc = locator.get(AuthBlocToken);
  const decided = firstValueFrom(bloc.transitions.pipe(filter(({ next }) => next.status === 'isCompleted')));
  if (cause) cause();
  else bloc.add(AuthEvent.init());
  return (await decided).next;
}
