import { token } from 'sarvo_core';
import type { HttpRequest, HttpResponse, HttpTimeouts } from './HttpRequest.ts';

export interface HttpClientOptions {
  readonly baseUrl: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly timeouts: HttpTimeouts;
}

/** One of the app's named clients: "tiro_api_zud" and its like. */
export interface HttpClient {
  readonly options: HttpClientOptions;
  /** Rejects with an `HttpError`, also for a status outside 200 to 299. */
  send(request: HttpRequest): Promise<HttpResponse>;
}
export const HttpClient = token<HttpClient>('HttpClient');
