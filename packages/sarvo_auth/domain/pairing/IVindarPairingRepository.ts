import type {
  VindarIdentifierPairingResponseV2,
  VindarIdentifierPairingSessionResponse,
  VindarSecondIdType,
} from 'identityapi/pairing';
import type { Result } from 'neverthrow';
import type { VindarIdentifierPairingFailure } from '../failures/VindarIdentifierPairingFailure.ts';

type Outcome<T> = Promise<Result<T, VindarIdentifierPairingFailure>>;

/** Links an account to the contracts that the customer has with the lender already. */
export interface IVindarPairingRepository {
  /** A session without an id: there is nothing to pair. */
  vindarPairingSessionStart(): Outcome<VindarIdentifierPairingSessionResponse>;
  vindarPairingSessionVerify(
    sessionId: string,
    value: string,
    type: VindarSecondIdType,
  ): Outcome<VindarIdentifierPairingResponseV2>;
  vindarPairingSessionVerifyLater(sessionId: string): Promise<Result<void, void>>;
}
