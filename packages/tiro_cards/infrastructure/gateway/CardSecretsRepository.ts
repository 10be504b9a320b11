/*
 * Reveals a card's number and CVV. A fresh key pair is made for the call, its public half goes to
 * the gateway with the one-time token, and the private half decrypts the two values that come
 * back. They are returned only if both are there and look like card data. Otherwise the result is
 * a failure, as it is when the request or the decryption throws.
 */
import { err, ok, type Result } from 'neverthrow';
import { model, text } from 'sarvo_api';
import { attempt, errorBody, type HttpError } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';
import type { CardFailure } from '../../domain/CardFailure.ts';
import type { CardSecrets } from '../../domain/CardSecrets.ts';
import type { AnswerKey } from './AnswerKey.ts';
import type { CardGateway } from './cardGateway.ts';

const Refusal = model({ error: text });

interface Services {
  readonly gateway: CardGateway;
  readonly createKey: () => Promise<AnswerKey>;
  readonly logger: Logger;
}

/** Number and CVV as they stand on the card. Nothing of them is kept here. */
export class CardSecretsRepository {
  readonly #services: Services;

  constructor(services: Services) {
    this.#services = services;
  }

  /** `otpToken` proves that the customer has entered a one-time code. */
  async reveal(pcid: string, otpToken: string): Promise<Result<CardSecrets, CardFailure>> {
    const { gateway, createKey, logger } = this.#services;
    const unexpected = Failure('unexpected') as CardFailure;
    const answer = await attempt(
      async () => {
        // Neither needs the other, so they run side by side. If one fails, the whole attempt does.
        const [api, key] = await Promise.all([gateway(), createKey()]);
        const body = { base64EncodedPublicKey: key.publicKey };
        const { pan, cvv } = await api.panCvv({ cardId: pcid, otpToken, body });
        const secrets = pan && cvv ? { pcid, number: key.decrypt(pan), cvv: key.decrypt(cvv) } : undefined;
        // Decrypting may give nonsense without throwing, so the form of the text decides whether
        // it counts as read.
        return secrets && isReadable(secrets) ? secrets : undefined;
      },
      { unexpected, onHttpError: failureOf, logger, message: 'Card data could not be read' },
    );
    return answer.andThen((secrets) => (secrets ? ok(secrets) : err(unexpected)));
  }
}

/**
 * The anchors make the whole text count: '5200001234564018' has 16 digits and passes, but one
 * stray character in it would fail.
 */
const isReadable = ({ number, cvv }: CardSecrets) => /^\d{12,19}$/.test(number) && /^\d{3,4}$/.test(cvv);

/**
 * Status 404 alone doesn't say that the card is unknown, so the body must name that error too. For
 * other statuses the body isn't looked at.
 */
function failureOf(error: HttpError): CardFailure {
  const isUnknown =
    error.status === 404 && Refusal.fromJson(errorBody(error)).error === 'CardNotFoundException';
  return Failure(isUnknown ? 'cardNotFound' : 'unexpected');
}
