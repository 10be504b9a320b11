/*
 * Builds one HTTP client from its option set and its `NamedClient` entry. The client gets a fetch
 * transport, is made known to the proxy provider, and then receives a chain of interceptors in two
 * parts: `ownChain` follows the entry's token, identity, address and cache settings, while
 * `commonChain` adds the rest and looks at the entry only to decide about retries.
 */
import { IPlatformService } from 'kub_platform';
import { Platform } from 'react-native';
import type { ServiceLocator } from 'sarvo_core';
import {
  ChainHttpClient,
  fetchTransport,
  type HttpClientOptions,
  type HttpInterceptor,
  isConnected,
} from 'sarvo_http';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { RetrofitCacheToken } from './cache/RetrofitCache.ts';
import { FFInterceptorToken } from './inspector/FFInterceptor.ts';
import { AppVersionInterceptor } from './interceptors/AppVersionInterceptor.ts';
import { BaseUrlInterceptor } from './interceptors/BaseUrlInterceptor.ts';
import { ContentInterceptor } from './interceptors/ContentInterceptor.ts';
import { CustomHeaderInterceptor } from './interceptors/CustomHeaderInterceptor.ts';
import { GAErrorInterceptor, IHttpErrorChannel } from './interceptors/GAErrorInterceptor.ts';
import { IdentityInterceptor } from './interceptors/IdentityInterceptor.ts';
import { LoggingInterceptor } from './interceptors/LoggingInterceptor.ts';
import { RetryInterceptor } from './interceptors/RetryInterceptor.ts';
import { TraceInterceptor } from './interceptors/TraceInterceptor.ts';
import type { NamedClient } from './namedClients.ts';
import { ProxyUrlProviderToken } from './proxy/ProxyUrlProvider.ts';
import { TokenInterceptorFactory } from './TokenInterceptorFactory.ts';
import { CustomHeaderRepositoryToken } from './testScenarios/CustomHeaderRepository.ts';

const isWeb = Platform.OS === 'web';

export function buildClient(
  locator: ServiceLocator,
  options: HttpClientOptions,
  named: NamedClient,
): ChainHttpClient {
  // The client has to exist before its chain, since the cache, token and retry interceptors are
  // given the client itself.
  const client = new ChainHttpClient(options, fetchTransport());
  locator.get(ProxyUrlProviderToken).registerZud(client);
  // The own part goes first, which puts the cache interceptors at the head of the whole chain,
  // where `RetrofitCache` wants them.
  client.interceptors = [...ownChain(locator, client, named), ...commonChain(locator, client, named)];
  return client;
}

function ownChain(locator: ServiceLocator, client: ChainHttpClient, named: NamedClient): HttpInterceptor[] {
  const { token, isIdentity, baseUrlFlag, isCached } = named;
  // 'default' stands for the factory registered without a name; another value, such as
  // "authorized_token_manager", is itself the name. If none is registered at this moment, the
  // client is built without a token interceptor.
  const tokens =
    token && locator.getIfRegistered(TokenInterceptorFactory, token === 'default' ? undefined : token);
  return [
    ...(isCached ? locator.get(RetrofitCacheToken).interceptorsFor(client) : []),
    ...(tokens ? [tokens(client)] : []),
    ...(isIdentity ? [new IdentityInterceptor(isWeb)] : []),
    ...(baseUrlFlag ? [new BaseUrlInterceptor(baseUrlFlag, locator.get(IFeatureFlagRepository))] : []),
  ];
}

function commonChain(
  locator: ServiceLocator,
  client: ChainHttpClient,
  { isNeverRepeated }: NamedClient,
): HttpInterceptor[] {
  const platform = locator.get(IPlatformService);
  // Optional: without a registered channel the chain simply has no `GAErrorInterceptor`.
  const errorChannel = locator.getIfRegistered(IHttpErrorChannel);
  return [
    new TraceInterceptor(),
    new ContentInterceptor(),
    new AppVersionInterceptor(platform),
    new LoggingInterceptor(locator.get(Logger)),
    ...(errorChannel ? [new GAErrorInterceptor(errorChannel)] : []),
    locator.get(FFInterceptorToken),
    new CustomHeaderInterceptor({ platform, testScenarios: locator.get(CustomHeaderRepositoryToken), isWeb }),
    ...(isNeverRepeated ? [] : [new RetryInterceptor(client, { isConnected })]),
  ];
}
