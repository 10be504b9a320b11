import { type ApiClient, boolean, defineApi, fixed, get, id, model, named, post, text } from 'sarvo_api';

const otpToken = named('x-otp-token', text);

/** What only the holder of a card may see, each encrypted for the key that came with the question. */
const PanCvvDto = model({ pan: text, cvv: text });

/** The gateway for what nobody but a card's holder may read. It has an address of its own. */
export const CmsgApi = defineApi('CmsgApi', 'tiro_api_zud', {
  panCvv: post('/api/v1/secured-card-payment-data/cards/{cardId}', {
    headers: { otpToken },
    body: model({ base64EncodedPublicKey: text }),
    reply: PanCvvDto,
  }),
  /** Begins a change of PIN. */
  sessionKey: get('/api/v1/cards/pin/{requestId}/sessionKey', {
    headers: { 'content-type': fixed('application/json'), otpToken },
    reply: model({ publicKey: text }),
  }),
  pinChange: post('/api/v1/cards/pin/{requestId}', {
    headers: { otpToken },
    body: model({ pcid: id, encryptedPinBlock: text, sessionZpkKey: text, supressFee: boolean }),
  }),
});
export type CmsgApi = ApiClient<typeof CmsgApi>;
