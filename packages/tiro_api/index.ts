export { RetrofitCacheToken } from './cache/RetrofitCache.ts';
export { RetrofitRequestOptions } from './cache/RetrofitRequestOptions.ts';
export { ApiLocker, ApiLockerToken } from './gate/ApiLocker.ts';
export { type HttpExchange, HttpInspector, HttpInspectorToken } from './inspector/HttpInspector.ts';
export { isTrustedAddress } from './interceptors/BaseUrlInterceptor.ts';
export { IHttpErrorChannel } from './interceptors/GAErrorInterceptor.ts';
export { ProxyCubitToken } from './proxy/ProxyCubit.ts';
export { type ProxyUrlProvider, ProxyUrlProviderToken } from './proxy/ProxyUrlProvider.ts';
export { TiroApiProd } from './TiroApiProd.ts';
export { defaultTimeouts } from './TiroApiSettings.ts';
export { TokenInterceptorFactory } from './TokenInterceptorFactory.ts';
export {
  type CustomHeaderRepository,
  CustomHeaderRepositoryToken,
} from './testScenarios/CustomHeaderRepository.ts';
