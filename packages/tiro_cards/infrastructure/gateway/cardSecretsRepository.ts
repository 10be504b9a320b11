/*
 * Reveals number and CVV, and changes the PIN, through a gateway that is opened anew for each
 * call. To reveal, it sends a fresh public key and decrypts the answer with the private half. To
 * change a PIN, it goes the other way: it asks the gateway for a key, encrypts the PIN by it, and
 * sends that as a separate last step. What throws on the way comes back as a failed result, not as
 * an exception.
 */
import { randomUuid } from 'kub_platform';
import { err, ok } from 'neverthrow';
import { model, text } from 'sarvo_api';
import { pinEncryption } from 'sarvo_auth/pinEncryption';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, attemptOnce, errorBody, HttpClient, type HttpError } from 'sarvo_http';
import { Failure, ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { CmsgApi } from 'selfcareapi/cardGateway';
import type { CardFailure } from '../../domain/CardFailure.ts';
import { isCardId } from '../../domain/CardInfo.ts';
import type { CardSecrets } from '../../domain/CardSecrets.ts';
import { CardsSettingsToken } from '../../domain/CardsSettings.ts';
import { createAnswerKey as createKey } from './createAnswerKey';

/**
 * The one field that is read from the body of a refusal.
 */
const Refusal = model({ error: text });

/**
 * What only a card's holder may know: the gateway and this device encrypt it for each other, and nothing of it is
 * kept here. An `otpToken` proves that the customer has entered a one-time code.
 */
export function cardSecretsRepository(di: ServiceLocator, createAnswerKey = createKey) {
  const logger = di.get(Logger);
  const unexpected: CardFailure = Failure('unexpected');

  /** The lender's staff have a gateway to test. */
  const openGateway = async () => {
    // Looked up when the gateway is opened, not when the repository is made, so a change of user
    // is taken into account at the next call.
    const client = di.get(HttpClient, CmsgApi.httpClient);
    const { insider, prod } = di.get(CardsSettingsToken).cmsgBaseUrl;
    const baseUrl = (await di.get(ICurrentUserRepository).isInsider()) ? insider : prod;
    return CmsgApi.over({
      options: { ...client.options, baseUrl },
      // Wrapped so that `send` is called on the client itself. Only the options, with the chosen
      // address, differ from the client's own.
      send: (request) => client.send(request),
    });
  };

  return {
    /** Number and CVV as they stand on the card. */
    async reveal(pcid: string, otpToken: string) {
      const answer = await attempt(
        async () => {
          // The key doesn't depend on the gateway, so both are awaited together. A new pair for
          // each call means that an earlier answer can't be read by a later key.
          const [api, key] = await Promise.all([openGateway(), createAnswerKey()]);
          const body = { base64EncodedPublicKey: key.publicKey };
          const { pan, cvv } = await api.panCvv({ cardId: pcid, otpToken, body });
          // With only one of the two values nothing is decrypted, and the missing result becomes
          // 'unexpected' below.
          return pan && cvv ? { pcid, number: key.decrypt(pan), cvv: key.decrypt(cvv) } : undefined;
        },
        { unexpected, onHttpError: toRevealFailure, logger, message: 'Card data could not be read' },
      );
      // A request that succeeded can still end here as a failure: decryption by the wrong key may
      // give nonsense without throwing.
      return answer.andThen((secrets) => (secrets && isReadable(secrets) ? ok(secrets) : err(unexpected)));
    },

    async changePin(pcid: string, otpToken: string, pin: string) {
      const expectations = {
        unexpected,
        onHttpError: ({ status }: HttpError): CardFailure =>
          Failure(status === 404 ? 'cardNotFound' : 'unexpected'),
        logger,
        message: 'The PIN could not be changed',
      };
      const prepared = await attempt(async () => {
        // Thrown inside the attempt, so that the caller gets 'unexpected' as a result. It stands
        // first, so that no request goes out for such a card.
        if (!isCardId(pcid)) throw new TypeError('The card has an identifier that is no number');
        const api = await openGateway();
        // Shared by the question for the key and the change, which thus carry the same identifier
        // and token.
        const change = { requestId: randomUuid(), otpToken };
        const { publicKey } = await api.sessionKey(change);
        // Covers an empty key as well as none. The PIN must not go on without one.
        if (!publicKey) throw new Error('The card gateway gave no key for a PIN');
        const { encryptedPin, encryptedZpk } = await pinEncryption.encryption(pin, publicKey);
        const body = { pcid, encryptedPinBlock: encryptedPin, sessionZpkKey: encryptedZpk, supressFee: true };
        // Returns the sending as a function without calling it. Up to here a failure leaves the
        // PIN as it was, but once this has been called, a failure may leave that unknown.
        return () => api.pinChange({ ...change, body });
      }, expectations);
      // Only a change that was fully prepared is sent. An error 500 from here on is 'unanswered',
      // not 'unexpected'.
      return prepared.isErr() ? err(prepared.error) : attemptOnce(prepared.value, expectations);
    },
  };
}

export type CardSecretsRepository = ReturnType<typeof cardSecretsRepository>;

/**
 * Demands 12 to 19 digits and 3 or 4 digits, with nothing around them. A number with spaces
 * between its groups would fail.
 */
const isReadable = ({ number, cvv }: CardSecrets) => /^\d{12,19}$/.test(number) && /^\d{3,4}$/.test(cvv);

/**
 * A 404 can have other reasons than an unknown card, such as an argument of the wrong type, so the
 * error's name decides.
 */
function toRevealFailure(error: HttpError): CardFailure {
  const isUnknown =
    error.status === 404 && Refusal.fromJson(errorBody(error)).error === 'CardNotFoundException';
  return Failure(isUnknown ? 'cardNotFound' : 'unexpected');
}
