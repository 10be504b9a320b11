/*
 * Unblocks an account in two steps: open a session with a proven code, then confirm a second
 * identifier under that session's id. Both go through `#attempt`, so refusals are translated in
 * one way and returned as a `Result`.
 */
import type { UserSecondIdType } from 'identityapi/common';
import type { TIROUnblockAccountApi } from 'identityapi/recovery';
import type { IPlatformService } from 'kub_platform';
import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { UserVerificationFailure } from '../../domain/failures/UserVerificationFailure.ts';
import type {
  IUnblockAccountRepository,
  UnblockAccountSessionResponse,
} from '../../domain/recovery/IUnblockAccountRepository.ts';
import { toVerificationFailure, unexpectedVerification } from '../failures/verificationFailures.ts';

type Verified<T> = Promise<Result<T, UserVerificationFailure>>;

export class UnblockAccountRepository implements IUnblockAccountRepository {
  readonly #api: TIROUnblockAccountApi;
  readonly #platform: IPlatformService;
  readonly #logger: Logger;

  constructor(api: TIROUnblockAccountApi, platform: IPlatformService, logger: Logger) {
    this.#api = api;
    this.#platform = platform;
    this.#logger = logger;
  }

  initSession(otpToken: string, username: string): Verified<UnblockAccountSessionResponse> {
    return this.#attempt(async () => {
      const deviceId = await this.#platform.getDeviceId();
      const body = { username, otpToken, deviceId };
      const reply = await this.#api.tiroV2UsersUnblockAccountSessionPost({ body });
      // The empty list is only a fallback: `allowed2ndIds` from the reply replaces it, as the
      // spread comes later.
      return { allowed2ndIds: [], ...reply };
    });
  }

  /**
   * For the type 'none' the value is dropped, whatever the caller passed.
   */
  postSecondId(type: UserSecondIdType, sessionId: string, value: string | undefined): Verified<void> {
    return this.#attempt(() =>
      this.#api.tiroV2UsersUnblockAccountSessionSessionIdSecondIdentifierPost({
        sessionId,
        body: { type, value: type === 'none' ? undefined : value },
      }),
    );
  }

  /**
   * Both steps read a status alike: a 409 is 'invalidOtp', a 404 'sessionNotFoundOrExpired', and
   * one missing from the table, such as 500, 'unexpected'.
   */
  #attempt<T>(call: () => Promise<T>): Verified<T> {
    return attempt(call, {
      onHttpError: toVerificationFailure,
      unexpected: unexpectedVerification,
      logger: this.#logger,
      message: 'Unexpected error in unblock account repository',
    });
  }
}
