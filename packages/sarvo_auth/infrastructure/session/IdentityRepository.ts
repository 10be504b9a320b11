/*
 * Puts the session's repositories behind one object. Most calls go unchanged to the connect, user,
 * sign-up or pairing repository, while identity, user id and app lock come from IdentityStorage.
 * The class keeps no state beyond the options it is given. It decides something itself in a few
 * places: a changed e-mail address is followed by a token refresh, the last login is measured
 * against a threshold from the feature flags, and the access level is compared with one value.
 */
import { ok } from 'neverthrow';
import type { Observable, Subject } from 'rxjs';
import { epochMilliseconds, type IFeatureFlagRepository } from 'sarvo_shared_core';
import type { IVindarPairingRepository } from '../../domain/pairing/IVindarPairingRepository.ts';
import type { IConnectUserRepository } from '../../domain/session/IConnectUserRepository.ts';
import type { IIdentityRepository } from '../../domain/session/IIdentityRepository.ts';
import type { ITiroSignUpRepository } from '../../domain/signUp/ITiroSignUpRepository.ts';
import type { IUserRepository } from '../../domain/user/IUserRepository.ts';
import type { IdentityStorage } from './IdentityStorage.ts';

interface IdentityRepositoryOptions {
  readonly user: IUserRepository;
  readonly connect: IConnectUserRepository;
  readonly signUp: ITiroSignUpRepository;
  readonly pairing: IVindarPairingRepository;
  readonly storage: IdentityStorage;
  readonly flags: IFeatureFlagRepository;
  /**
   * This class emits nothing on it: it hands it out as authorizedStream and completes it in
   * close().
   */
  readonly authorized: Subject<boolean>;
}

/**
 * Read twice under the same name: first whether the flag is on, then for its value in days.
 */
const thresholdFlag = 'inactivity.force.logout.threshold.days';
/**
 * In milliseconds, 86,400,000. A day is a fixed 24 hours here, whatever the clock change.
 */
const day = 24 * 60 * 60 * 1000;

/** One face for the repositories of the session. */
export class IdentityRepository implements IIdentityRepository {
  readonly #options: IdentityRepositoryOptions;

  constructor(options: IdentityRepositoryOptions) {
    this.#options = options;
  }

  /**
   * The forwarding members are arrow functions, so they keep their `this` when passed on by
   * themselves. They read #options at the call and not at creation, which matters because field
   * initialisers run before the constructor body has set it. Their types are taken from the
   * repository interfaces, so a changed signature there carries over.
   */
  connectAsAnonymous: IConnectUserRepository['connectAsAnonymous'] = (...args) =>
    this.#options.connect.connectAsAnonymous(...args);
  connectWithCredentials: IConnectUserRepository['connectWithCredentials'] = (...args) =>
    this.#options.connect.connectWithCredentials(...args);
  unlockWithPasswordAndId: IConnectUserRepository['unlockWithPasswordAndId'] = (...args) =>
    this.#options.connect.unlockWithPasswordAndId(...args);
  unlockWithBiometric: IConnectUserRepository['unlockWithBiometric'] = (...args) =>
    this.#options.connect.unlockWithBiometric(...args);
  loginWithSessionId: IConnectUserRepository['loginWithSessionId'] = (...args) =>
    this.#options.connect.loginWithSessionId(...args);
  refreshToken: IConnectUserRepository['refreshToken'] = (...args) =>
    this.#options.connect.refreshToken(...args);
  fetchUserData: IConnectUserRepository['fetchUserData'] = (...args) =>
    this.#options.connect.fetchUserData(...args);
  resetUser: IConnectUserRepository['resetUser'] = (...args) => this.#options.connect.resetUser(...args);

  currentUser: IUserRepository['currentUser'] = (...args) => this.#options.user.currentUser(...args);
  getUsername: IUserRepository['getUsername'] = (...args) => this.#options.user.getUsername(...args);
  getAccessLevel: IUserRepository['getAccessLevel'] = (...args) => this.#options.user.getAccessLevel(...args);
  userCuid: IUserRepository['userCuid'] = (...args) => this.#options.user.userCuid(...args);
  isExistingUser: IUserRepository['isExistingUser'] = (...args) => this.#options.user.isExistingUser(...args);
  getAccountStatus: IUserRepository['getAccountStatus'] = (...args) =>
    this.#options.user.getAccountStatus(...args);
  userLogout: IUserRepository['userLogout'] = (...args) => this.#options.user.userLogout(...args);

  signUpV5InitSession: ITiroSignUpRepository['signUpV5InitSession'] = (...args) =>
    this.#options.signUp.signUpV5InitSession(...args);
  signUpV5SecondaryIdentifier: ITiroSignUpRepository['signUpV5SecondaryIdentifier'] = (...args) =>
    this.#options.signUp.signUpV5SecondaryIdentifier(...args);
  postSignupVerifiedEmail: ITiroSignUpRepository['postSignupVerifiedEmail'] = (...args) =>
    this.#options.signUp.postSignupVerifiedEmail(...args);
  signUpV5Complete: ITiroSignUpRepository['signUpV5Complete'] = (...args) =>
    this.#options.signUp.signUpV5Complete(...args);
  getAllowedSecondIds: ITiroSignUpRepository['getAllowedSecondIds'] = (...args) =>
    this.#options.signUp.getAllowedSecondIds(...args);
  postChangedSecondId: ITiroSignUpRepository['postChangedSecondId'] = (...args) =>
    this.#options.signUp.postChangedSecondId(...args);
  /**
   * Succeeds when the back-end took the change, or when it reported a failure but the user read
   * afterwards already has the wanted address. Otherwise the first failure is returned, not one
   * from the steps after it.
   */
  postChangeVerifiedEmail: ITiroSignUpRepository['postChangeVerifiedEmail'] = async (address) => {
    const changed = await this.#options.signUp.postChangeVerifiedEmail(address);
    // Without new claims, the old address would come back.
    await this.refreshToken({ updateClaims: true });
    if (changed.isOk()) return changed;
    // By a call whose reply got lost, it may be the customer's own: the back-end refuses it as taken then.
    const user = (await this.currentUser()).unwrapOr(undefined);
    // The addresses are compared exactly, letter case included. Without a readable user there is
    // no proof that the change went through, so the failure stands.
    return user && (user.email ?? '') === address.email ? ok(undefined) : changed;
  };

  vindarPairingSessionStart: IVindarPairingRepository['vindarPairingSessionStart'] = (...args) =>
    this.#options.pairing.vindarPairingSessionStart(...args);
  vindarPairingSessionVerify: IVindarPairingRepository['vindarPairingSessionVerify'] = (...args) =>
    this.#options.pairing.vindarPairingSessionVerify(...args);
  vindarPairingSessionVerifyLater: IVindarPairingRepository['vindarPairingSessionVerifyLater'] = (...args) =>
    this.#options.pairing.vindarPairingSessionVerifyLater(...args);

  /**
   * The subject itself, typed as an Observable so that callers are not offered next().
   */
  get authorizedStream(): Observable<boolean> {
    return this.#options.authorized;
  }

  /**
   * Undefined stands for a reset session. Since the id comes before the write, a subscriber that
   * reads the storage at once may still find the former user.
   */
  get userIdStream(): Observable<string | undefined> {
    return this.#options.storage.userIdStream;
  }

  /**
   * One watch of the storage is shared by all subscribers, and a late one gets the latest identity
   * first.
   */
  streamIdentity(): ReturnType<IIdentityRepository['streamIdentity']> {
    return this.#options.storage.streamIdentity();
  }

  /**
   * Subscribers of appLockedStream hear the new state before it is written. A failed write is
   * logged by the store and does not reject.
   */
  setAppLocked(isLocked: boolean): Promise<void> {
    return this.#options.storage.setAppLocked(isLocked);
  }

  /**
   * Starts with false where nothing is stored. A late subscriber gets the latest state.
   */
  appLockedStream(): Observable<boolean> {
    return this.#options.storage.appLockedStream();
  }

  /**
   * Without a known login the answer is false. With the flag off, or not readable, any known login
   * will do.
   */
  async isLastLoginInValidDateRange(): Promise<boolean> {
    const { storage, flags } = this.#options;
    const lastLogin = await storage.getLastLoginDateTime();
    if (lastLogin === undefined) return false;
    if (!(await flags.hasFeatureFlag(thresholdFlag)).unwrapOr(false)) return true;
    const value = (await flags.getFeatureFlagValue(thresholdFlag)).unwrapOr('');
    // Takes whole numbers, decimal with an optional sign or hexadecimal: '30' and '0x1E' both give
    // 30. Anything else, such as '1.5', gives infinity, and the limit below then becomes minus
    // infinity, which every login passes.
    const days = /^\s*([+-]?\d+|0x[\da-f]+)\s*$/i.test(value) ? Number(value) : Number.POSITIVE_INFINITY;
    // With 30 days the login must be less than 2,592,000,000 ms old; one of exactly that age
    // fails. With 0 days only a login dated in the future would pass.
    return epochMilliseconds(lastLogin) > Date.now() - days * day;
  }

  /**
   * A failure to read the access level counts as not being one.
   */
  async isUserInsider(): Promise<boolean> {
    return (await this.getAccessLevel()).unwrapOr(undefined) === 'Insider';
  }

  /**
   * Ends authorizedStream for its subscribers; a later next() on the subject has no effect. The
   * streams of the storage go on.
   */
  close(): void {
    this.#options.authorized.complete();
  }
}
