/*
 * Serves card number and CVV, and changes a PIN, with the secrets encrypted on the way. Reading
 * encrypts number and CVV under a public key that the caller sends. A PIN change takes two calls:
 * the first records the request id and hands out the gateway's public key, the second must bring
 * the same id and the PIN sealed for that key. Both ways ask for a one-time code sent to the
 * customer's phone.
 */
import {
  constants,
  createDecipheriv,
  createPublicKey,
  generateKeyPairSync,
  privateDecrypt,
  publicEncrypt,
} from 'node:crypto';
import { CmsgApi } from 'selfcareapi/cardGateway';
import { provesRecipient } from '../../codes/oneTimeCodes.ts';
import { malformed, refusal } from '../../replies.ts';
import { type Caller, customer } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { type Card, findCard } from './Card.ts';

/** The gateway's own key. Each change of PIN has another in truth. */
const gatewayKey = generateKeyPairSync('rsa', { modulusLength: 2048 });

function checkCode(caller: Caller, token: string | undefined): void {
  if (!provesRecipient(caller.world, token ?? null, customer(caller).phoneNumber)) {
    throw refusal(403, { error: 'KubOtpValidationException' });
  }
}

function openCard(caller: Caller, pcid: string | number, token: string | undefined): Card {
  // The code is checked before the card is looked up, so a wrong code gives 403 even where the
  // card doesn't exist.
  checkCode(caller, token);
  const card = findCard(caller, pcid);
  if (!card) throw refusal(404, { error: 'CardNotFoundException' });
  return card;
}

function encryptFor(publicKey: string, secret: string): string {
  // The key must be base64 of a DER-encoded SPKI structure. The empty default can't be parsed, so
  // a missing key makes this throw.
  const key = createPublicKey({ key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki' });
  return publicEncrypt({ key, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(secret)).toString('base64');
}

/** The PIN under a key of its own, and that key under the gateway's. */
function decryptPin(pinBlock: string, sessionKey: string): string {
  // The sender must wrap the key with OAEP and SHA-256, as Node would otherwise assume SHA-1. The
  // result must be 32 bytes long for AES-256.
  const key = privateDecrypt(
    { key: gatewayKey.privateKey, oaepHash: 'sha256' },
    Buffer.from(sessionKey, 'base64'),
  );
  // The block is a 12-byte nonce, the ciphertext and a 16-byte tag. A four-digit PIN thus comes as
  // 12 + 4 + 16 = 32 bytes. The tag must be set before final, which throws if the block was
  // altered.
  const sealed = Buffer.from(pinBlock, 'base64');
  const decipher = createDecipheriv('aes-256-gcm', key, sealed.subarray(0, 12));
  decipher.setAuthTag(sealed.subarray(-16));
  return decipher.update(sealed.subarray(12, -16)).toString() + decipher.final('utf8');
}

/** Number, CVV and PIN travel encrypted, each for whoever may read it. */
export const gatewayRoutes = serveApi(CmsgApi, {
  panCvv({ cardId, otpToken, body: { base64EncodedPublicKey = '' } }, caller) {
    const { number, cvv } = openCard(caller, cardId, otpToken);
    return { pan: encryptFor(base64EncodedPublicKey, number), cvv: encryptFor(base64EncodedPublicKey, cvv) };
  },
  sessionKey({ requestId, otpToken }, caller) {
    checkCode(caller, otpToken);
    caller.world.selfcare.pinChanges.add(String(requestId));
    return { publicKey: gatewayKey.publicKey.export({ type: 'spki', format: 'der' }).toString('base64') };
  },
  pinChange({ requestId, otpToken, body }, caller) {
    const { pcid = '', encryptedPinBlock = '', sessionZpkKey = '' } = body;
    const card = openCard(caller, pcid, otpToken);
    // Deleting the id both checks and spends it, so it serves one change. A wrong code or card
    // fails earlier and leaves the id usable, while a PIN rejected below has already used it up.
    if (!caller.world.selfcare.pinChanges.delete(String(requestId)))
      throw malformed('this change has not begun');
    const pin = decryptPin(encryptedPinBlock, sessionZpkKey);
    if (!/^\d{4,6}$/.test(pin)) throw malformed('this is no PIN');
    card.pin = pin;
  },
});
