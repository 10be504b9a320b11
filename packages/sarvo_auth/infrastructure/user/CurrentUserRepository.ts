/*
 * Answers questions about the current user from the identity storage, without any request of its
 * own. The identity is read again on each call and no copy is kept here, so answers follow what
 * the storage holds at that moment. A missing identity is an expected case, which the methods
 * answer in their own ways.
 */
import { err, ok, type Result } from 'neverthrow';
import type { Observable } from 'rxjs';
import { CurrentUser, type ICurrentUserRepository, isInsider, UserFailure } from 'sarvo_shared_core';
import type { IdentityStorage } from '../session/IdentityStorage.ts';

export class CurrentUserRepository implements ICurrentUserRepository {
  readonly #storage: IdentityStorage;

  constructor(storage: IdentityStorage) {
    this.#storage = storage;
  }

  getCurrentUser(): Promise<CurrentUser | undefined> {
    return this.#storage.getIdentity();
  }

  async getUser(): Promise<Result<CurrentUser, UserFailure>> {
    // The nickname is stored apart from the identity and goes in after the spread, so it replaces
    // one the identity may carry; `getCurrentUser` skips this merge.
    const nickname = await this.#storage.getNickname();
    const user = await this.#storage.getIdentity();
    return user ? ok(CurrentUser({ ...user, nickname })) : err(UserFailure.unauthorized());
  }

  async userId(): Promise<string | undefined> {
    return (await this.#storage.getIdentity())?.id;
  }

  async isCurrentUserAnonymous(): Promise<boolean> {
    const user = await this.#storage.getIdentity();
    // Without an identity the user counts as anonymous here and as no insider below.
    return user === undefined || user.signOnState === 'anonymous';
  }

  async isInsider(): Promise<boolean> {
    const user = await this.#storage.getIdentity();
    return user !== undefined && isInsider(user);
  }

  async getCurrentUserPasswordLength(): Promise<Result<number | undefined, UserFailure>> {
    return ok(await this.#storage.getLastLoginPasswordLength());
  }

  passwordLengthStream(): Observable<number | undefined> {
    return this.#storage.passwordLengthStream();
  }
}
