import type { CurrentUserResponse } from 'identityapi/user';
import { randomUuid } from 'kub_platform';
import { asBoolean, asNumber, asText, type KubStorageProvider, type StorageReader } from 'kub_storage';
import {
  firstValueFrom,
  from,
  map,
  merge,
  type Observable,
  ReplaySubject,
  Subject,
  shareReplay,
  takeUntil,
  tap,
} from 'rxjs';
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
import { SessionStore } from './SessionStore.ts';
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
const keys = { ...sessionKeys, appLocked: 'appLocked', owner: 'entriesOwner' } as const;

const asDateTime: StorageReader<DateTime> = (stored) => parseDateTime(asText(stored));

/** The session as the device keeps it, encrypted. */
export class IdentityStorage {
  readonly #store: SessionStore;
  readonly #identity: Observable<CurrentUser | undefined>;
  readonly #appLocked = new ReplaySubject<boolean>(1);
  readonly #ownLock = new Subject<boolean>();
  readonly #userIds = new Subject<string | undefined>();
  #session = new AbortController();

  constructor(storage: KubStorageProvider, logger: Logger) {
    this.#store = new SessionStore(storage, logger);
    this.#identity = this.#store.watch(keys.identity, readUser).pipe(
      tap((user) => logger.i(`streamIdentity: ${user?.signOnState}`)),
      shareReplay(1),
    );
    const stored = from(this.#store.get(keys.appLocked, asBoolean)).pipe(
      map((isLocked) => isLocked ?? false),
      takeUntil(this.#ownLock),
    );
    merge(stored, this.#ownLock).subscribe(this.#appLocked);
  }

  /** Aborted at a sign-out: what the customer was waiting for must not reach the next one. */
  get session(): AbortSignal {
    return this.#session.signal;
  }

  /** This page belongs to a customer who has left: it asks for nothing more in the name of the next one. */
  endSession(): void {
    this.#session.abort('signed out elsewhere');
  }

  getTokens(): Promise<AuthTokens | undefined> {
    return this.#store.get(keys.tokens, readTokens);
  }

  /** Sees what another browser tab has just stored. */
  async getLatestTokens(): Promise<AuthTokens | undefined> {
    await this.#store.refresh(keys.tokens);
    return this.getTokens();
  }

  insertTokens(tokens: AuthTokens): Promise<void> {
    return this.#store.insert(keys.tokens, writeTokens(tokens));
  }

  deleteTokens(): Promise<void> {
    return this.#store.delete(keys.tokens);
  }

  getIdentity(): Promise<CurrentUser | undefined> {
    return this.#store.get(keys.identity, readUser);
  }

  async insertIdentity(user: CurrentUserResponse): Promise<void> {
    this.#userIds.next(user.id);
    await this.#store.insert(keys.identity, writeUser(user));
  }

  /** The customer now and at every change, sign-outs included. */
  streamIdentity(): Observable<CurrentUser | undefined> {
    return this.#identity;
  }

  /** Sees whether another browser tab has signed somebody in or out. */
  refreshIdentity(): Promise<void> {
    return this.#store.refresh(keys.identity);
  }

  /** Told before the change is stored; nothing is replayed. */
  get userIdStream(): Observable<string | undefined> {
    return this.#userIds;
  }

  getNickname(): Promise<string | undefined> {
    return this.#store.get(keys.nickname, asText);
  }

  /** Made once, and kept until the session is reset. */
  async anonymousSessionId(): Promise<string> {
    const kept = await this.#store.get(keys.anonymousSessionId, asText);
    if (kept !== undefined) return kept;
    const created = randomUuid();
    await this.#store.insert(keys.anonymousSessionId, created);
    return created;
  }

  async setLoginDateTime(): Promise<void> {
    await this.#store.insert(keys.lastLogin, toIsoText(now()));
  }

  getLastLoginDateTime(): Promise<DateTime | undefined> {
    return this.#store.get(keys.lastLogin, asDateTime);
  }

  async setLastLoginPasswordLength(length: number): Promise<void> {
    await this.#store.insert(keys.passwordLength, length);
  }

  getLastLoginPasswordLength(): Promise<number | undefined> {
    return this.#store.get(keys.passwordLength, asNumber);
  }

  passwordLengthStream(): Observable<number | undefined> {
    return this.#store.watch(keys.passwordLength, asNumber);
  }

  async setBiometricEnabled(isEnabled: boolean): Promise<void> {
    await this.#store.insert(keys.biometric, isEnabled);
  }

  getBiometricEnabled(): Promise<boolean | undefined> {
    return this.#store.get(keys.biometric, asBoolean);
  }

  async setAppLocked(isLocked: boolean): Promise<void> {
    this.#ownLock.next(isLocked);
    await this.#store.insert(keys.appLocked, isLocked);
  }

  /** As the last run left it, and from then on what this browser tab says: each has a lock of its own. */
  appLockedStream(): Observable<boolean> {
    return this.#appLocked;
  }

  isAppLocked(): Promise<boolean> {
    return firstValueFrom(this.#appLocked);
  }

  /** Whose entries the device keeps besides the session, which may have ended by itself. */
  getOwner(): Promise<string | undefined> {
    return this.#store.get(keys.owner, asText);
  }

  setOwner(userId: string): Promise<void> {
    return this.#store.insert(keys.owner, userId);
  }

  /** Forgets the session; the app stays locked if it is. */
  async reset(): Promise<void> {
    this.#session.abort('signed out');
    this.#session = new AbortController();
    this.#userIds.next(undefined);
    await Promise.all(Object.values(sessionKeys).map((key) => this.#store.delete(key)));
  }

  /** Forgets the customer too, who has signed out. */
  async clear(): Promise<void> {
    await Promise.all([this.reset(), this.setAppLocked(false), this.#store.delete(keys.owner)]);
  }
}
export const IdentityStorageToken = token<IdentityStorage>('IdentityStorage');
