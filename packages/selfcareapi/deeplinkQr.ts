import { type ApiClient, defineApi, get, json, model, number, post, type TypeOf, text } from 'sarvo_api';

/** What the link behind a QR code replied to the back-end: a redirect, if all is well. */
export const WrappedProxyResponse = model({
  httpCode: number,
  headers: json,
  bodyAsString: text,
});
export type WrappedProxyResponse = TypeOf<typeof WrappedProxyResponse>;

export const IdDeeplinkExpandApi = defineApi('IdDeeplinkExpandApi', 'tiro_api_zud', {
  deeplinkQrExpandV1: get('/id/v1/deeplink-qr/expand/{code}', { reply: WrappedProxyResponse }),
});
export type IdDeeplinkExpandApi = ApiClient<typeof IdDeeplinkExpandApi>;

export const DeeplinkDecodeRequest = model({
  encryptedMessage: text,
});
export type DeeplinkDecodeRequest = TypeOf<typeof DeeplinkDecodeRequest>;

export const DeeplinkDecodeResponseJsonData = model({
  deeplinkLatitude: text,
  deeplinkLongitude: text,
});
export type DeeplinkDecodeResponseJsonData = TypeOf<typeof DeeplinkDecodeResponseJsonData>;

export const DeeplinkDecodeResponse = model({
  code: text,
  description: text,
  jsonData: DeeplinkDecodeResponseJsonData,
});
export type DeeplinkDecodeResponse = TypeOf<typeof DeeplinkDecodeResponse>;

export const IdDeeplinkDecodeApi = defineApi('IdDeeplinkDecodeApi', 'tiro_api_zud', {
  deeplinkQrDecodeV1: post('/id/v1/deeplink-qr/decode', {
    body: DeeplinkDecodeRequest,
    reply: DeeplinkDecodeResponse,
  }),
});
export type IdDeeplinkDecodeApi = ApiClient<typeof IdDeeplinkDecodeApi>;
