/*
 * Passes tokens to and from the identity storage without keeping a copy, so each read reflects
 * what the storage holds at that moment. The subclass changes reading only: tokens can still be
 * written or deleted while the app is locked.
 */
import type { AuthTokens } from '../../domain/session/AuthTokens.ts';
import type { ITokenManager } from '../../domain/session/ITokenManager.ts';
import type { IdentityStorage } from './IdentityStorage.ts';

export class TokenManager implements ITokenManager {
  protected readonly storage: IdentityStorage;

  constructor(storage: IdentityStorage) {
    this.storage = storage;
  }

  getTokens(): Promise<AuthTokens | undefined> {
    return this.storage.getTokens();
  }

  async setTokens(tokens: AuthTokens | undefined): Promise<void> {
    if (tokens) await this.storage.insertTokens(tokens);
    else await this.storage.deleteTokens();
  }
}

/** Has no tokens while the app is locked. */
export class AuthorizedTokenManager extends TokenManager {
  override async getTokens(): Promise<AuthTokens | undefined> {
    // The lock is asked about on each read, so the tokens are back as soon as it is lifted.
    return (await this.storage.isAppLocked()) ? undefined : super.getTokens();
  }
}
