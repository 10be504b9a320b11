export { HttpClient, type HttpClientOptions } from './HttpClient.ts';
export { HttpError, type HttpErrorKind, isNetworkError } from './HttpError.ts';
export type { HttpBody, HttpMethod, HttpRequest, HttpResponse, HttpTimeouts } from './HttpRequest.ts';
export { type JsonObject, type JsonValue, NumberToken } from './json/JsonValue.ts';
