/*
 * Joins the session's repositories into one `IIdentityRepository` by spreading their members into
 * a single object, where a later member replaces an earlier one of the same name. On top of that
 * it adds what needs more than one of them: an email change followed by a refresh of the claims,
 * and the check of how long ago the last login was. The streams and the app lock go straight to
 * the identity storage.
 */
import { ok } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { epochMilliseconds, IFeatureFlagRepository } from 'sarvo_shared_core';
import { IConnectUserRepository } from '../../domain/session/IConnectUserRepository.ts';
import type { IIdentityRepository } from '../../domain/session/IIdentityRepository.ts';
import { vindarPairingRepository } from '../pairing/vindarPairingRepository.ts';
import { tiroSignUpRepository } from '../signUp/tiroSignUpRepository.ts';
import { userRepository } from '../user/userRepository.ts';
import { AuthorizedSubject } from './AuthorizedSubject.ts';
import { IdentityStorageToken } from './IdentityStorage.ts';

const thresholdFlag = 'inactivity.force.logout.threshold.days';
const day = 24 * 60 * 60 * 1000;

/** One face for the repositories of the session. */
export function identityRepository(di: ServiceLocator): IIdentityRepository {
  const storage = di.get(IdentityStorageToken);
  const flags = di.get(IFeatureFlagRepository);
  const authorized = di.get(AuthorizedSubject);
  const connect = di.get(IConnectUserRepository);
  const signUp = tiroSignUpRepository(di);
  const user = userRepository(di);
  return {
    ...connect,
    ...user,
    ...signUp,
    ...vindarPairingRepository(di),

    async postChangeVerifiedEmail(address) {
      const changed = await signUp.postChangeVerifiedEmail(address);
      // Without new claims, the old address would come back.
      await connect.refreshToken({ updateClaims: true });
      // The outcome of the refresh plays no part here: a successful change counts even if the new
      // claims could not be fetched.
      if (changed.isOk()) return changed;
      // By a call whose reply got lost, it may be the customer's own: the back-end refuses it as taken then.
      const current = (await user.currentUser()).unwrapOr(undefined);
      return current && (current.email ?? '') === address.email ? ok(undefined) : changed;
    },

    authorizedStream: authorized,
    userIdStream: storage.userIdStream,
    streamIdentity: () => storage.streamIdentity(),
    refreshIdentity: () => storage.refreshIdentity(),
    setAppLocked: (isLocked) => storage.setAppLocked(isLocked),
    appLockedStream: () => storage.appLockedStream(),

    async isLastLoginInValidDateRange() {
      const lastLogin = await storage.getLastLoginDateTime();
      if (lastLogin === undefined) return false;
      // A flag that is off or cannot be read switches the limit off, so a known login counts as
      // recent whatever its age.
      if (!(await flags.hasFeatureFlag(thresholdFlag)).unwrapOr(false)) return true;
      const value = (await flags.getFeatureFlagValue(thresholdFlag)).unwrapOr('');
      // Takes a whole number, signed or hexadecimal: '30' gives 30, and so does '0x1E'. Other
      // text, such as '' or '2.5', gives infinity, which moves the limit to minus infinity and
      // lets the login pass.
      const days = /^\s*([+-]?\d+|0x[\da-f]+)\s*$/i.test(value) ? Number(value) : Number.POSITIVE_INFINITY;
      return epochMilliseconds(lastLogin) > Date.now() - days * day;
    },
    isUserInsider: async () => (await user.getAccessLevel()).unwrapOr(undefined) === 'Insider',
    close: () => authorized.complete(),
  };
}
