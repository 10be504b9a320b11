export { ChainHttpClient } from './ChainHttpClient.ts';
export { fetchTransport } from './fetchTransport.ts';
export { HttpClient, type HttpClientOptions } from './HttpClient.ts';
export { HttpError, type HttpErrorKind, isNetworkError } from './HttpError.ts';
export { Answer, type HttpInterceptor } from './HttpInterceptor.ts';
export type { HttpBody, HttpMethod, HttpRequest, HttpResponse, HttpTimeouts } from './HttpRequest.ts';
export type { HttpTransport } from './HttpTransport.ts';
export { type JsonObject, type JsonValue, NumberToken, parseJson, stringifyJson } from './json/index.ts';
export { requestUrl } from './requestUrl.ts';
