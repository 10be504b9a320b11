import type { CurrentUserResponse } from 'identityapi/user';
import { randomUuid } from 'kub_platform';
import { asBoolean, asNumber, asText, type KubStorageProvider, type StorageReader } from 'kub_storage';
import { defer, distinctUntilChanged, map, type Observable, repeat, Subject, shareReplay, tap } from 'rxjs';
import { isEqual } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import {
  type CurrentUser,
  type DateTime,
  type Logger,
  now,
  parseDateTime,
  toIsoText,
} from 'sarvo_shared_core';
import type { AuthTokens } from '../../domain/session/AuthTokens.ts';
import { readTokens, readUser, writeTokens, writeUser } from './sessionModels.ts';

const sessionKeys = {
  tokens: 'authTokens',
  identity: 'identity',
  anonymousSessionId: 'anonymousSessionId',
  lastLogin: 'lastLogin',
  passwordLength: 'passwordLength',
  biometric: 'biometric',
  nickname: 'identityNickname',
  // Left by earlier releases.
  avatar: 'identityAvatar',
  clothesImage: 'identityClothesImage',
  faceImage: 'identityFaceImage',
} as const;
const keys = { ...sessionKeys, appLocked: 'appLocked' } as const;

const asDateTime: StorageReader<DateTime> = (stored) => parseDateTime(asText(stored));

/** The session as the device keeps it, encrypted. */
export class IdentityStorage {
  readonly #storage: KubStorageProvider;
  readonly #logger: Logger;
  readonly #identity: Observable<CurrentUser | undefined>;
  readonly #userIds = new Subject<string | undefined>();
  /** Newer than what is stored, while the store takes nothing. */
  #unsavedTokens: AuthTokens | undefined;
  #session = new AbortController();

  constructor(storage: KubStorageProvider, logger: Logger) {
    this.#storage = storage;
    this.#logger = logger;
    this.#identity = this.#watch(keys.identity, readUser).pipe(
      tap((user) => logger.i(`streamIdentity: ${user?.signOnState}`)),
      shareReplay(1),
    );
  }

  /** Aborted at a sign-out: what the customer was waiting for must not reach the next one. */
  get session(): AbortSignal {
    return this.#session.signal;
  }

  async getTokens(): Promise<AuthTokens | undefined> {
    return this.#unsavedTokens ?? (await this.#storage.get(keys.tokens, readTokens)) ?? undefined;
  }

  /** Sees what another browser tab has just stored. */
  async getLatestTokens(): Promise<AuthTokens | undefined> {
    try {
      await this.#storage.refresh(keys.tokens);
    } catch (error) {
      this.#logger.w('Stored tokens could not be read again', error);
    }
    return this.getTokens();
  }

  async insertTokens(tokens: AuthTokens): Promise<void> {
    this.#unsavedTokens = undefined;
    await this.#storage.insert(keys.tokens, writeTokens(tokens));
  }

  /** These count even when they can't be stored: the identity service no longer takes those that they replace. */
  async renewTokens(tokens: AuthTokens): Promise<void> {
    try {
      await this.insertTokens(tokens);
    } catch (error) {
      this.#unsavedTokens = tokens;
      this.#logger.e('Renewed tokens could not be stored', error);
    }
  }

  async deleteTokens(): Promise<void> {
    this.#unsavedTokens = undefined;
    await this.#storage.delete(keys.tokens);
  }

  async getIdentity(): Promise<CurrentUser | undefined> {
    return (await this.#storage.get(keys.identity, readUser)) ?? undefined;
  }

  async insertIdentity(user: CurrentUserResponse): Promise<void> {
    this.#userIds.next(user.id);
    await this.#storage.insert(keys.identity, writeUser(user));
  }

  /** The customer now and at every change, sign-outs included. */
  streamIdentity(): Observable<CurrentUser | undefined> {
    return this.#identity;
  }

  /** Told before the change is stored; nothing is replayed. */
  get userIdStream(): Observable<string | undefined> {
    return this.#userIds;
  }

  async getNickname(): Promise<string | undefined> {
    return (await this.#storage.get(keys.nickname, asText)) ?? undefined;
  }

  /** Made once, and kept until the session is reset. */
  async anonymousSessionId(): Promise<string> {
    const kept = await this.#storage.get(keys.anonymousSessionId, asText);
    if (kept !== null) return kept;
    const created = randomUuid();
    await this.#storage.insert(keys.anonymousSessionId, created);
    return created;
  }

  async setLoginDateTime(): Promise<void> {
    await this.#storage.insert(keys.lastLogin, toIsoText(now()));
  }

  async getLastLoginDateTime(): Promise<DateTime | undefined> {
    return (await this.#storage.get(keys.lastLogin, asDateTime)) ?? undefined;
  }

  async setLastLoginPasswordLength(length: number): Promise<void> {
    await this.#storage.insert(keys.passwordLength, length);
  }

  async getLastLoginPasswordLength(): Promise<number | undefined> {
    return (await this.#storage.get(keys.passwordLength, asNumber)) ?? undefined;
  }

  passwordLengthStream(): Observable<number | undefined> {
    return this.#watch(keys.passwordLength, asNumber);
  }

  async setBiometricEnabled(isEnabled: boolean): Promise<void> {
    await this.#storage.insert(keys.biometric, isEnabled);
  }

  async getBiometricEnabled(): Promise<boolean | undefined> {
    return (await this.#storage.get(keys.biometric, asBoolean)) ?? undefined;
  }

  async setAppLocked(isLocked: boolean): Promise<void> {
    await this.#storage.insert(keys.appLocked, isLocked);
  }

  appLockedStream(): Observable<boolean> {
    return this.#watch(keys.appLocked, asBoolean).pipe(map((isLocked) => isLocked === true));
  }

  async isAppLocked(): Promise<boolean> {
    return (await this.#storage.get(keys.appLocked, asBoolean)) === true;
  }

  /** Forgets the session; the app stays locked if it is. */
  async reset(): Promise<void> {
    this.#session.abort('signed out');
    this.#session = new AbortController();
    this.#unsavedTokens = undefined;
    this.#userIds.next(undefined);
    await Promise.all(Object.values(sessionKeys).map((key) => this.#storage.delete(key)));
  }

  #watch<T>(key: string, read: StorageReader<T>): Observable<T | undefined> {
    return defer(() => this.#storage.getStream(key, read)).pipe(
      // The store ends its stream when the key is deleted; the next customer belongs to this one.
      repeat(),
      map((value) => value ?? undefined),
      distinctUntilChanged<T | undefined>(isEqual),
    );
  }
}
export const IdentityStorageToken = token<IdentityStorage>('IdentityStorage');
