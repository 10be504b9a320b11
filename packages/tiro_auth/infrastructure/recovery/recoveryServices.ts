/*
 * Hands out the repositories of three recovery journeys from the locator.
 */
import {
  IChangePhoneRepository,
  IResetPasswordRepository,
  IUnblockAccountRepository,
  registerRecovery,
} from 'sarvo_auth/recovery';
import type { ServiceLocator, Token } from 'sarvo_core';

/** Registered when the first of the journeys begins. */
const recovery =
  <T>(key: Token<T>) =>
  (di: ServiceLocator): T => {
    // Tested on every call, so registration happens once and later calls just resolve the key.
    // Without it, get would be asked for a key that nobody registered.
    if (!di.isRegistered(key)) registerRecovery(di);
    return di.get(key);
  };

export const resetPasswordRepository = recovery(IResetPasswordRepository);
export const unblockAccountRepository = recovery(IUnblockAccountRepository);
export const changePhoneRepository = recovery(IChangePhoneRepository);
