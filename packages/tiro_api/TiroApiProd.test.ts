import { IPlatformService } from 'kub_platform';
import { KubStorageProvider, ReactiveInMemoryStorageProvider } from 'kub_storage';
import { ServiceLocator } from 'sarvo_core';
import { type ClientName, HttpClient } from 'sarvo_http';
import { testRequest } from 'sarvo_http/testing';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { recordingLogger, testFlags } from 'sarvo_shared_core/testing';
import { LocalizationApi } from 'selfcareapi';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ProxyUrlProviderToken } from './proxy/ProxyUrlProvider.ts';
import { TiroApiProd } from './TiroApiProd.ts';
import { defaultTimeouts } from './TiroApiSettings.ts';
import { TokenInterceptorFactory } from './TokenInterceptorFactory.ts';
import { CustomHeaderRepositoryToken } from './testScenarios/CustomHeaderRepository.ts';

const backEnd = vi.fn<typeof fetch>();
const lastCall = () => {
  const [url, init] = backEnd.mock.lastCall ?? [];
  return { url, headers: init?.headers as Record<string, string> };
};

beforeEach(() => {
  vi.stubGlobal('fetch', backEnd);
  backEnd.mockReset().mockImplementation(async () => new Response('{}'));
});
afterEach(() => void vi.unstubAllGlobals());

function setUp() {
  const locator = new ServiceLocator();
  const logger = recordingLogger();
  const storage = new ReactiveInMemoryStorageProvider(logger);
  locator.registerSingleton(Logger, logger);
  locator.registerSingleton(KubStorageProvider, storage);
  locator.registerSingleton(KubStorageProvider, storage, 'persistant');
  locator.registerSingleton(IFeatureFlagRepository, testFlags().repository);
  locator.registerSingleton(IPlatformService, {
    getPackageInfo: async () => ({ appName: '', packageName: '', version: '1.4.0', buildNumber: '612' }),
    getUserAgent: async () => 'UA:Tiro/1.4.0:',
    getDeviceId: async () => '',
  });
  for (const name of ['default', 'authorized_token_manager']) {
    locator.registerSingleton(
      TokenInterceptorFactory,
      () => ({
        onRequest: (request) => ({ ...request, headers: { ...request.headers, authorization: name } }),
      }),
      name === 'default' ? undefined : name,
    );
  }
  new TiroApiProd({
    apiBaseUrl: 'https://api.test/',
    mobileCommonBaseUrl: 'https://mc.test/',
    identityBaseUrl: 'https://id.test/',
    ...defaultTimeouts,
  }).registerDependencies(locator);
  return locator;
}

test('a request carries what every back-end call must', async () => {
  await setUp()
    .get(LocalizationApi)
    .localizationsApplicationVersionGet({ application: 'tiro', version: '1.4.0', ifNoneMatch: '' });
  const { url, headers } = lastCall();
  expect(url).toBe('https://api.test/localizations/tiro/1.4.0');
  expect(headers).toEqual({
    'x-zud': 'tiro_api_zud',
    'if-none-match': '',
    'content-language': 'vi_VN',
    authorization: 'default',
    traceparent: expect.stringMatching(/^00-[\da-f]{12}1[\da-f]{19}-[\da-f]{12}1[\da-f]{3}-01$/),
    'x-client-version': '1.4.0 (612)',
    accept: 'application/json',
  });
});

test('no two requests share a trace', async () => {
  const client = setUp().get(HttpClient, 'tiro_api_zud');
  const traces = new Set<string | undefined>();
  for (let count = 0; count < 20; count++) {
    await client.send(testRequest());
    traces.add(lastCall().headers.traceparent);
  }
  expect(traces.size).toBe(20);
  expect(lastCall().headers['content-language']).toBe('vi_VN');
});

test.each<[ClientName, baseUrl: string, token: string | undefined]>([
  ['mc_api_zud', 'https://mc.test/', 'default'],
  ['identity_api_zud_authorized', 'https://id.test/', 'authorized_token_manager'],
  ['identity_refresh_api_zud', 'https://id.test/', undefined],
  ['external_api_zud', '', undefined],
])('%s has its own address and token', async (name, baseUrl, token) => {
  const client = setUp().get(HttpClient, name);
  await client.send(testRequest());
  expect([client.options.baseUrl, lastCall().headers.authorization]).toEqual([baseUrl, token]);
});

test.each<[ClientName, calls: number]>([
  ['identity_api_zud', 2],
  ['identity_refresh_api_zud', 1],
])('%s sends a failing read %i times', async (name, calls) => {
  backEnd.mockImplementation(async () => new Response('', { status: 503 }));
  await expect(setUp().get(HttpClient, name).send(testRequest())).rejects.toMatchObject({ status: 503 });
  expect(backEnd).toHaveBeenCalledTimes(calls);
});

test('a proxy is used by clients old and new, from the next start on too', async () => {
  const locator = setUp();
  const proxy = locator.get(ProxyUrlProviderToken);
  const url = async (name: ClientName) => {
    await locator.get(HttpClient, name).send(testRequest());
    return lastCall().url;
  };
  expect(await url('tiro_api_zud')).toBe('https://api.test/loans');
  await proxy.changeProxy('10.0.0.2:8888');
  const proxied = 'http://10.0.0.2:8888/https://api.test/loans';
  expect([await url('tiro_api_zud'), await url('mc_api_zud')]).toEqual([proxied, proxied]);

  await proxy.changeProxy('');
  await proxy.init();
  expect(await url('tiro_api_zud')).toBe('https://api.test/loans');
});

test('a tester chooses the calls that are answered with test data', async () => {
  const locator = setUp();
  const scenarios = locator.get(CustomHeaderRepositoryToken);
  const headers = async (path: string) => {
    await locator.get(HttpClient, 'tiro_api_zud').send(testRequest({ path }));
    const { 'x-test-scenario': scenario, 'x-test': test } = lastCall().headers;
    return { scenario, test };
  };
  await scenarios.saveXTestScenarioHeader('approved');
  await scenarios.saveXTestScenarioUrlForLoan(false, true);
  expect(await headers('/banner/dashboard')).toEqual({ scenario: 'approved' });
  expect(await headers('/vn-qr/pay')).toEqual({});
  await scenarios.saveXTestScenarioUrlForLoan(false, false);
  expect(await headers('/banner/dashboard')).toEqual({});
  await scenarios.setXTestScenarioRetentionTransaction(true);
  expect(await headers('/vn-qr/pay')).toEqual({ scenario: 'approved' });
  await scenarios.saveTransactionHistoryUrl(true);
  expect(await headers('/v2/transaction-history')).toEqual({ test: 'true' });
});
