import { token } from 'sarvo_core';
import type { HttpResponse } from 'sarvo_http';

/** Downloads the texts of an application's version. Rejects with an `HttpError`. */
export interface ILocalizationProvider {
  localizationsApplicationVersionGet(
    application: string,
    version: string,
    contentLanguage: string,
  ): Promise<HttpResponse>;
}
export const ILocalizationProvider = token<ILocalizationProvider>('ILocalizationProvider');
