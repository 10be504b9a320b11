export { attempt } from './attempt.ts';
export { attemptOnce, isUnanswered, type Unanswered } from './attemptOnce.ts';
export { byStatus } from './byStatus.ts';
export { ChainHttpClient } from './ChainHttpClient.ts';
export { errorBody } from './errorBody.ts';
export { fetchTransport } from './fetchTransport.ts';
export { type ClientName, HttpClient, type HttpClientOptions } from './HttpClient.ts';
export { endpointOf, HttpError, type HttpErrorKind, isConnectionLost, isNetworkError } from './HttpError.ts';
export { Answer, type HttpInterceptor } from './HttpInterceptor.ts';
export type {
  Disclosure,
  HttpBody,
  HttpMethod,
  HttpRequest,
  HttpResponse,
  HttpTimeouts,
} from './HttpRequest.ts';
export { isConnected } from './isConnected';
export { isPage } from './isPage.ts';
export {
  isJsonObject,
  type JsonObject,
  type JsonValue,
  NumberToken,
  parseJson,
  stringifyJson,
} from './json/index.ts';
export { requestUrl } from './requestUrl.ts';
