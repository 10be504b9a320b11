import { IPlatformService } from 'kub_platform';
import { KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { ok } from 'neverthrow';
import { NEVER } from 'rxjs';
import { ServiceLocator } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { defaultTimeouts, TiroApiProd, TokenInterceptorFactory } from 'tiro_api';

/**
 * 800 letters, which give the authorization header some weight in each request.
 */
const accessToken = Buffer.alloc(800, 't').toString();

/** The app's main HTTP client, with its whole chain, as a signed-in customer has it. */
export function createClient(baseUrl: string): HttpClient {
  const locator = new ServiceLocator();
  const silent = () => {};
  const logger: Logger = { v: silent, d: silent, i: silent, w: silent, e: silent, wtf: silent };
  // One storage serves both the plain and the named registration, so what is written through
  // either shows in the other.
  const storage = new ReactiveInMemoryStorageProvider(logger);
  locator.registerSingleton(Logger, logger);
  locator.registerSingleton(KubStorageProvider, storage);
  locator.registerSingleton(KubStorageProvider, storage, 'persistant');
  locator.registerSingleton(IPlatformService, {
    getPackageInfo: async () => ({ appName: 'Tiro', packageName: '', version: '1.4.0', buildNumber: '612' }),
    getUserAgent: async () => 'UA:Tiro/1.4.0:',
    getDeviceId: async () => '',
  });
  // `NEVER` neither emits nor completes, so no flag changes while the bench runs.
  locator.registerSingleton(IFeatureFlagRepository, {
    changes: NEVER,
    isEnabledCached: () => false,
    hasFeatureFlag: async () => ok(false),
    getFeatureFlagValue: async () => ok(''),
    fetchFeatureFlags: async () => ok(undefined),
    updateTraits: async () => ok(undefined),
    reset: async () => {},
  });
  // Adds the header to a copy and leaves the given request as it was. No token is fetched or
  // renewed.
  locator.registerSingleton(TokenInterceptorFactory, () => ({
    onRequest: async (request) => ({
      ...request,
      headers: { ...request.headers, authorization: `Bearer ${accessToken}` },
    }),
  }));
  new TiroApiProd({
    apiBaseUrl: baseUrl,
    mobileCommonBaseUrl: baseUrl,
    identityBaseUrl: baseUrl,
    ...defaultTimeouts,
  }).registerDependencies(locator);
  // This must follow `registerDependencies`, since nothing above registers an `HttpClient`.
  return locator.get(HttpClient, 'tiro_api_zud');
}
