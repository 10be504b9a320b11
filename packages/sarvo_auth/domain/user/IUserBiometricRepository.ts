import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { UserFailure } from 'sarvo_shared_core';

/** Whether the customer unlocks the app by fingerprint or face. */
export interface IUserBiometricRepository {
  getCurrentUserBiometricEnabled(): Promise<Result<boolean | undefined, UserFailure>>;
  /** Tells the identity service too, unless `upload` is false. Nobody waits for its answer. */
  setCurrentUserBiometricEnabled(
    isEnabled: boolean,
    options?: { readonly upload?: boolean },
  ): Promise<Result<void, UserFailure>>;
}
export const IUserBiometricRepository = token<IUserBiometricRepository>('IUserBiometricRepository');
