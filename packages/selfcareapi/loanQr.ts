import { type ApiClient, defineApi, model, post, required, type TypeOf, text } from 'sarvo_api';

export const QrGenerateRequestV1 = model({
  offerId: text,
  applicationCode: text,
});
export type QrGenerateRequestV1 = TypeOf<typeof QrGenerateRequestV1>;

export const QrGenerateResponseV1 = model({
  qrUuid: required(text),
  qr: required(text),
  claimCode: required(text),
});
export type QrGenerateResponseV1 = TypeOf<typeof QrGenerateResponseV1>;

export const QrInvalidateRequestV1 = model({
  qrUuid: text,
});
export type QrInvalidateRequestV1 = TypeOf<typeof QrInvalidateRequestV1>;

export const PhUloQrApi = defineApi('PhUloQrApi', 'tiro_api_zud', {
  qrGenerateV1: post('/ph-ulo/v1/qr/generate', { body: QrGenerateRequestV1, reply: QrGenerateResponseV1 }),
  qrInvalidateV1: post('/ph-ulo/v1/qr/invalidate', { body: QrInvalidateRequestV1 }),
});
export type PhUloQrApi = ApiClient<typeof PhUloQrApi>;
