/*
 * Has a QR code made for a loan offer and can invalidate it later. The qrUuid from the first reply
 * is what the second call needs, so the caller must keep it.
 */
import { type ApiClient, defineApi, model, post, required, text } from 'sarvo_api';

const QrGenerateRequestV1 = model({
  offerId: text,
  applicationCode: text,
});

const QrGenerateResponseV1 = model({
  qrUuid: required(text),
  qr: required(text),
  claimCode: required(text),
});

const QrInvalidateRequestV1 = model({
  qrUuid: text,
});

export const PhUloQrApi = defineApi('PhUloQrApi', 'tiro_api_zud', {
  qrGenerateV1: post('/ph-ulo/v1/qr/generate', { body: QrGenerateRequestV1, reply: QrGenerateResponseV1 }),
  qrInvalidateV1: post('/ph-ulo/v1/qr/invalidate', { body: QrInvalidateRequestV1 }),
});
export type PhUloQrApi = ApiClient<typeof PhUloQrApi>;
