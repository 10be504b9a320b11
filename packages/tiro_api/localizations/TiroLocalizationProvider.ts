/*
 * Fetches an app's texts for one version and language by building the whole request itself, with
 * address, headers and time-outs taken from the client's options.
 */
import type { HttpClient, HttpResponse } from 'sarvo_http';
import type { ILocalizationProvider } from 'sarvo_localizations';

export class TiroLocalizationProvider implements ILocalizationProvider {
  readonly #client: HttpClient;

  constructor(client: HttpClient) {
    this.#client = client;
  }

  /**
   * Both names are encoded, so that a slash in one can't add a path segment: "1/2" becomes
   * "1%2F2". The language given replaces one in the client's headers.
   */
  localizationsApplicationVersionGet(
    application: string,
    version: string,
    contentLanguage: string,
  ): Promise<HttpResponse> {
    const { baseUrl, headers, timeouts } = this.#client.options;
    return this.#client.send({
      method: 'GET',
      baseUrl,
      path: `/localizations/${encodeURIComponent(application)}/${encodeURIComponent(version)}`,
      query: [],
      // The empty tag asks for the texts whatever was sent before.
      headers: { ...headers, 'if-none-match': '', 'content-language': contentLanguage },
      responseType: 'json',
      timeouts,
      extra: {},
    });
  }
}
