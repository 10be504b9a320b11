/*
 * Builds the current-user repository as a plain object whose methods share one identity storage,
 * resolved when the factory runs. Nothing is cached between calls, so a sign-in or sign-out shows
 * in the next answer. The methods differ in how they report a missing identity: undefined, a
 * failure, or a plain yes or no.
 */
import { err, ok } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { CurrentUser, type ICurrentUserRepository, isInsider, UserFailure } from 'sarvo_shared_core';
import { IdentityStorageToken } from '../session/IdentityStorage.ts';

export function currentUserRepository(di: ServiceLocator): ICurrentUserRepository {
  const storage = di.get(IdentityStorageToken);
  return {
    getCurrentUser: () => storage.getIdentity(),
    async getUser() {
      const nickname = await storage.getNickname();
      const user = await storage.getIdentity();
      // `nickname` comes last to win over the identity's own; without an identity the nickname
      // read before is dropped.
      return user ? ok(CurrentUser({ ...user, nickname })) : err(UserFailure.unauthorized());
    },
    userId: async () => (await storage.getIdentity())?.id,
    async isCurrentUserAnonymous() {
      const user = await storage.getIdentity();
      return user === undefined || user.signOnState === 'anonymous';
    },
    async isInsider() {
      const user = await storage.getIdentity();
      return user !== undefined && isInsider(user);
    },
    // A length that is not stored arrives as ok(undefined), not as a failure.
    getCurrentUserPasswordLength: async () => ok(await storage.getLastLoginPasswordLength()),
    passwordLengthStream: () => storage.passwordLengthStream(),
  };
}
