/*
 * Builds a pairing repository as a plain object whose methods share one API client and one logger
 * through closures. Each request goes through `ask`, which turns its outcome into a `Result` with
 * the failures of `toFailure`.
 */
import { TiroVindarIdentifierPairingControllerV2Api, VindarPairingErrorResponse } from 'identityapi/pairing';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, errorBody, type HttpError } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { VindarIdentifierPairingFailure } from '../../domain/failures/VindarIdentifierPairingFailure.ts';
import type { IVindarPairingRepository } from '../../domain/pairing/IVindarPairingRepository.ts';

const unexpected = VindarIdentifierPairingFailure.unexpected();
const message = 'Unexpected error in vindar pairing repository';

/**
 * The client and the logger are looked up once, when the repository is made, so both must be
 * available from `di` by then.
 */
export function vindarPairingRepository(di: ServiceLocator): IVindarPairingRepository {
  const api = di.get(TiroVindarIdentifierPairingControllerV2Api);
  const logger = di.get(Logger);
  const ask = <T>(call: () => Promise<T>) =>
    attempt(call, { onHttpError: toFailure, unexpected, logger, message });
  return {
    vindarPairingSessionStart: () => ask(() => api.tiroV2VindarIdentifierPairingSessionPost()),
    vindarPairingSessionVerify(sessionId, value, type) {
      const step = { sessionId, body: { type, value } };
      return ask(() => api.tiroV2VindarIdentifierPairingSessionSessionIdPairSecondIdentifierPost(step));
    },
    // The failure is reduced to `undefined`: callers can tell that postponing failed, not why.
    async vindarPairingSessionVerifyLater(sessionId) {
      const outcome = await ask(() =>
        api.tiroV2VindarIdentifierPairingSessionSessionIdPairLaterPost({ sessionId }),
      );
      return outcome.mapErr(() => undefined);
    },
  };
}

/**
 * The body is read for a 429 only, and without a `lockedUntil` there is no time to report, so the
 * failure stays `unexpected`.
 */
function toFailure(error: HttpError): VindarIdentifierPairingFailure {
  if (error.status !== 429) return unexpected;
  const { lockedUntil } = VindarPairingErrorResponse.fromJson(errorBody(error));
  return lockedUntil ? VindarIdentifierPairingFailure.tooManyRequests(lockedUntil) : unexpected;
}
