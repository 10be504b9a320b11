import { randomUuid } from 'kub_platform';
import type { Result } from 'neverthrow';
import type { IPinEncryption } from 'sarvo_auth/pinEncryption';
import { attempt } from 'sarvo_http';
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
  change(pcid: string, otpToken: string, pin: string): Promise<Result<void, CardFailure>> {
    const { gateway, encryption, logger } = this.#services;
    return attempt(
      async () => {
        const api = await gateway();
        const change = { requestId: randomUuid(), otpToken };
        const { publicKey } = await api.sessionKey(change);
        if (!publicKey) throw new Error('The card gateway gave no key for a PIN');
        const { encryptedPin, encryptedZpk } = await encryption.encryption(pin, publicKey);
        await api.pinChange({
          ...change,
          body: { pcid, encryptedPinBlock: encryptedPin, sessionZpkKey: encryptedZpk, supressFee: true },
        });
      },
      {
        unexpected: Failure('unexpected') as CardFailure,
        onHttpError: ({ status }) => Failure(status === 404 ? 'cardNotFound' : 'unexpected'),
        logger,
        message: 'The PIN could not be changed',
      },
    );
  }
}
