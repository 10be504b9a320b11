import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';

export interface IGaClientIdRepository {
  getGaClientId(): Promise<string | undefined>;
  /** Sends the client id of the analytics to the customer's profile. */
  updateGaClientId(): Promise<Result<void, unknown>>;
}
export const IGaClientIdRepository = token<IGaClientIdRepository>('IGaClientIdRepository');
