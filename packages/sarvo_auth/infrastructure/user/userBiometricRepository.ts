/*
 * Builds the repository for the biometric choice over the identity storage and the user API. The
 * stored value is what reads return. A change is written there and, unless the caller turns
 * `upload` off, sent to the back-end alongside.
 */
import { UserApi } from 'identityapi/user';
import { err, ok } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { UserFailure } from 'sarvo_shared_core';
import type { IUserBiometricRepository } from '../../domain/user/IUserBiometricRepository.ts';
import { IdentityStorageToken } from '../session/IdentityStorage.ts';

export function userBiometricRepository(di: ServiceLocator): IUserBiometricRepository {
  const storage = di.get(IdentityStorageToken);
  const users = di.get(UserApi);
  return {
    getCurrentUserBiometricEnabled: async () => ok(await storage.getBiometricEnabled()),
    // Leaving out the options, or just `upload`, means the choice is sent.
    async setCurrentUserBiometricEnabled(isEnabled, { upload = true } = {}) {
      // A failure is in the log already, and the choice holds on this device all the same.
      if (upload) users.tiroUsersBiometricPost({ body: { enabled: isEnabled } }).catch(() => undefined);
      try {
        return ok(await storage.setBiometricEnabled(isEnabled));
      } catch {
        // Reached through a failed local write alone; the upload handles its own rejection.
        return err(UserFailure.unexpected());
      }
    },
  };
}
