/*
 * Reads and sets the current user's biometric choice, with the device's storage as the source of
 * truth. Reading asks the storage alone. Setting may also report the choice to the back-end, but
 * the result depends on the local write.
 */
import type { UserApi } from 'identityapi/user';
import { err, ok, type Result } from 'neverthrow';
import { UserFailure } from 'sarvo_shared_core';
import type { IUserBiometricRepository } from '../../domain/user/IUserBiometricRepository.ts';
import type { IdentityStorage } from '../session/IdentityStorage.ts';

export class UserBiometricRepository implements IUserBiometricRepository {
  readonly #storage: IdentityStorage;
  readonly #users: UserApi;

  constructor(storage: IdentityStorage, users: UserApi) {
    this.#storage = storage;
    this.#users = users;
  }

  async getCurrentUserBiometricEnabled(): Promise<Result<boolean | undefined, UserFailure>> {
    return ok(await this.#storage.getBiometricEnabled());
  }

  async setCurrentUserBiometricEnabled(
    isEnabled: boolean,
    { upload = true } = {},
  ): Promise<Result<void, UserFailure>> {
    // A failure is in the log already, and the choice holds on this device all the same.
    if (upload) this.#users.tiroUsersBiometricPost({ body: { enabled: isEnabled } }).catch(() => undefined);
    try {
      // The `await` inside the `try` matters: returning the bare promise would let a failed write
      // bypass the `catch`.
      return ok(await this.#storage.setBiometricEnabled(isEnabled));
    } catch {
      return err(UserFailure.unexpected());
    }
  }
}
