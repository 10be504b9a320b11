/*
 * Sends the steps of a pairing session to the API and returns each outcome as a `Result`, so
 * callers read a failure instead of catching it. Every method passes its request to `#attempt`,
 * which adds the logger and the translation by `toFailure`. The two later steps need the id of a
 * session that was started before.
 */
import {
  type TiroVindarIdentifierPairingControllerV2Api,
  type VindarIdentifierPairingResponseV2,
  type VindarIdentifierPairingSessionResponse,
  VindarPairingErrorResponse,
  type VindarSecondIdType,
} from 'identityapi/pairing';
import type { Result } from 'neverthrow';
import { attempt, errorBody, type HttpError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import { VindarIdentifierPairingFailure } from '../../domain/failures/VindarIdentifierPairingFailure.ts';
import type { IVindarPairingRepository } from '../../domain/pairing/IVindarPairingRepository.ts';

type Outcome<T> = Promise<Result<T, VindarIdentifierPairingFailure>>;

const unexpected = VindarIdentifierPairingFailure.unexpected();

export class VindarPairingRepository implements IVindarPairingRepository {
  readonly #api: TiroVindarIdentifierPairingControllerV2Api;
  readonly #logger: Logger;

  constructor(api: TiroVindarIdentifierPairingControllerV2Api, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  vindarPairingSessionStart(): Outcome<VindarIdentifierPairingSessionResponse> {
    return this.#attempt(() => this.#api.tiroV2VindarIdentifierPairingSessionPost());
  }

  vindarPairingSessionVerify(
    sessionId: string,
    value: string,
    type: VindarSecondIdType,
  ): Outcome<VindarIdentifierPairingResponseV2> {
    return this.#attempt(() =>
      this.#api.tiroV2VindarIdentifierPairingSessionSessionIdPairSecondIdentifierPost({
        sessionId,
        body: { type, value },
      }),
    );
  }

  /**
   * Callers learn only whether it worked: the reason is dropped here, after `#attempt` has dealt
   * with it.
   */
  async vindarPairingSessionVerifyLater(sessionId: string): Promise<Result<void, void>> {
    const outcome = await this.#attempt(() =>
      this.#api.tiroV2VindarIdentifierPairingSessionSessionIdPairLaterPost({ sessionId }),
    );
    return outcome.mapErr(() => undefined);
  }

  /**
   * Takes a function, not a promise, so that the request starts inside `attempt`.
   */
  #attempt<T>(call: () => Promise<T>): Outcome<T> {
    const message = 'Unexpected error in vindar pairing repository';
    return attempt(call, { onHttpError: toFailure, unexpected, logger: this.#logger, message });
  }
}

/**
 * Only a 429 that says when the lock ends gets a failure of its own. With `lockedUntil`
 * '2026-07-01T10:00:00Z' it becomes `tooManyRequests` with that time; a 429 with the body {} is
 * `unexpected`, like a 500.
 */
function toFailure(error: HttpError): VindarIdentifierPairingFailure {
  if (error.status !== 429) return unexpected;
  const { lockedUntil } = VindarPairingErrorResponse.fromJson(errorBody(error));
  return lockedUntil ? VindarIdentifierPairingFailure.tooManyRequests(lockedUntil) : unexpected;
}
