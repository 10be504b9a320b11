import { token } from 'sarvo_core';
import type { HttpRequest, HttpResponse, HttpTimeouts } from './HttpRequest.ts';

export interface HttpClientOptions {
  readonly baseUrl: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly timeouts: HttpTimeouts;
}

/** The instance names under which the service locator holds the app's clients. */
export type ClientName =
  | 'tiro_api_zud'
  | 'tiro_api_zud_extend_timeout'
  | 'tiro_flag_controlled_base_url_zud'
  | 'forwarder_zud'
  | 'mc_api_zud'
  | 'identity_api_zud'
  | 'identity_api_zud_authorized'
  | 'identity_refresh_api_zud'
  | 'external_api_zud';

/** One of the app's named clients. */
export interface HttpClient {
  readonly options: HttpClientOptions;
  /** Rejects with an `HttpError`, also for a status outside 200 to 299. */
  send(request: HttpRequest): Promise<HttpResponse>;
}
export const HttpClient = token<HttpClient>('HttpClient');
