import { type ApiClient, defineApi, get, json, model, number, post, text } from 'sarvo_api';

/** What the link behind a QR code replied to the back-end: a redirect, if all is well. */
const WrappedProxyResponse = model({
  httpCode: number,
  headers: json,
  bodyAsString: text,
});

export const IdDeeplinkExpandApi = defineApi('IdDeeplinkExpandApi', 'tiro_api_zud', {
  deeplinkQrExpandV1: get('/id/v1/deeplink-qr/expand/{code}', { reply: WrappedProxyResponse }),
});
export type IdDeeplinkExpandApi = ApiClient<typeof IdDeeplinkExpandApi>;

const DeeplinkDecodeRequest = model({
  encryptedMessage: text,
});

const DeeplinkDecodeResponseJsonData = model({
  deeplinkLatitude: text,
  deeplinkLongitude: text,
});

const DeeplinkDecodeResponse = model({
  code: text,
  description: text,
  jsonData: DeeplinkDecodeResponseJsonData,
});

export const IdDeeplinkDecodeApi = defineApi('IdDeeplinkDecodeApi', 'tiro_api_zud', {
  deeplinkQrDecodeV1: post('/id/v1/deeplink-qr/decode', {
    body: DeeplinkDecodeRequest,
    reply: DeeplinkDecodeResponse,
  }),
});
export type IdDeeplinkDecodeApi = ApiClient<typeof IdDeeplinkDecodeApi>;
