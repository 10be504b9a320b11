/*
 * Changes a card's PIN in two stages that share one set of failure rules. The first opens the
 * gateway, asks for a session key and encrypts the PIN, and ends with a function that has yet to
 * send it. The second calls that function. If the first fails, its error is returned and the PIN
 * is never sent.
 */
import { randomUuid } from 'kub_platform';
import { err, type Result } from 'neverthrow';
import type { IPinEncryption } from 'sarvo_auth/pinEncryption';
import { attempt, attemptOnce, type HttpError, type Unanswered } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';
import type { CardFailure } from '../../domain/CardFailure.ts';
import type { CardGateway } from './cardGateway.ts';

interface Services {
  readonly gateway: CardGateway;
  readonly encryption: IPinEncryption;
  readonly logger: Logger;
}

/** Changes PINs. Only the gateway can read them on their way, and none is kept here. */
export class CardPinRepository {
  readonly #services: Services;

  constructor(services: Services) {
    this.#services = services;
  }

  /** `otpToken` proves that the customer has entered a one-time code. */
  async change(pcid: string, otpToken: string, pin: string): Promise<Result<void, CardFailure | Unanswered>> {
    const { gateway, encryption, logger } = this.#services;
    const expectations = {
      unexpected: Failure('unexpected') as CardFailure,
      onHttpError: ({ status }: HttpError): CardFailure =>
        Failure(status === 404 ? 'cardNotFound' : 'unexpected'),
      logger,
      message: 'The PIN could not be changed',
    };
    const prepared = await attempt(async () => {
      const api = await gateway();
      // Both requests carry this same identifier and token, so it must be made once per change and
      // not once per request.
      const change = { requestId: randomUuid(), otpToken };
      const { publicKey } = await api.sessionKey(change);
      if (!publicKey) throw new Error('The card gateway gave no key for a PIN');
      const { encryptedPin, encryptedZpk } = await encryption.encryption(pin, publicKey);
      const body = { pcid, encryptedPinBlock: encryptedPin, sessionZpkKey: encryptedZpk, supressFee: true };
      // Handed out uncalled, so that sending falls under `attemptOnce`. A status 500 then ends as
      // 'unanswered', whereas the same status for the key ends as 'unexpected'.
      return () => api.pinChange({ ...change, body });
    }, expectations);
    return prepared.isErr() ? err(prepared.error) : attemptOnce(prepared.value, expectations);
  }
}
