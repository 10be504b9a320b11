/*
 * Fetches the texts of one application version as a JSON object without a fixed shape;
 * `ifNoneMatch` travels as `If-None-Match`, HTTP's header for conditional requests.
 */
import { type ApiClient, defineApi, get, jsonObject, named, raw, text } from 'sarvo_api';
import { contentLanguage } from './contentLanguage.ts';

export const LocalizationApi = defineApi('LocalizationApi', 'tiro_flag_controlled_base_url_zud', {
  localizationsApplicationVersionGet: get('/localizations/{application}/{version}', {
    headers: { ifNoneMatch: named('If-None-Match', text), contentLanguage },
    reply: raw(jsonObject),
  }),
});
export type LocalizationApi = ApiClient<typeof LocalizationApi>;
