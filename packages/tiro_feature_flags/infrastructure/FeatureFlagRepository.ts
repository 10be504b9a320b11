/*
 * Answers questions about flags from the flag client and turns what goes wrong into a
 * FeatureFlagFailure. isEnabledCached looks at the flags in memory, hasFeatureFlag and
 * getFeatureFlagValue wait for the store first, and fetching flags or sending traits goes to the
 * service. Store and service calls run through #read and #ask, which log differently but share
 * attempt. reset goes straight to the client, so its errors reach the caller as they are.
 */
import { err, ok, type Result } from 'neverthrow';
import type { Observable } from 'rxjs';
import { HttpError } from 'sarvo_http';
import { FeatureFlagFailure, type IFeatureFlagRepository, type Logger } from 'sarvo_shared_core';
import type { Flag } from '../seeds/FlagSeed.ts';
import type { FlagClient } from './FlagClient.ts';
import { WrongFlagFormat } from './flagFormats.ts';

interface FeatureFlagRepositoryOptions {
  readonly client: FlagClient;
  readonly logger: Logger;
  /** Nobody while no session is stored. */
  readonly currentUserId: () => Promise<string | undefined>;
}

export class FeatureFlagRepository implements IFeatureFlagRepository {
  readonly changes: Observable<void>;
  readonly #options: FeatureFlagRepositoryOptions;

  constructor(options: FeatureFlagRepositoryOptions) {
    this.#options = options;
    this.changes = options.client.changes;
  }

  /**
   * Does not wait for the store: until that is loaded, the built-in flags answer. An unknown key
   * counts as off.
   */
  isEnabledCached(key: string): boolean {
    return this.#find(key)?.enabled ?? false;
  }

  hasFeatureFlag(key: string): Promise<Result<boolean, FeatureFlagFailure>> {
    return this.#read('Flagsmith train error', async () => {
      await this.#options.client.load();
      return ok(this.isEnabledCached(key));
    });
  }

  /**
   * Does not look at whether the flag is enabled. The notFound is returned, not thrown, so it is
   * not logged.
   */
  getFeatureFlagValue(key: string): Promise<Result<string, FeatureFlagFailure>> {
    return this.#read('Bullet train error', async () => {
      await this.#options.client.load();
      const value = this.#find(key)?.value;
      return value === undefined ? err(FeatureFlagFailure.error('notFound')) : ok(value);
    });
  }

  /**
   * No user id is fine here and fetches everybody's flags. The result is also ok when a later
   * fetch or reset has made the client drop the answer.
   */
  fetchFeatureFlags(): Promise<Result<void, FeatureFlagFailure>> {
    return this.#ask(async () => ok(await this.#options.client.fetch(await this.#options.currentUserId())));
  }

  updateTraits(traits: Readonly<Record<string, string>>): Promise<Result<void, FeatureFlagFailure>> {
    return this.#ask(async () => {
      const userId = await this.#options.currentUserId();
      // Traits are stored under an identity, so without a user id there is nobody to send them
      // for. This err leaves without a request or a log line.
      if (userId === undefined || Object.keys(traits).length === 0) {
        return err(FeatureFlagFailure.unexpected('null trait'));
      }
      return ok(await this.#options.client.sendTraits(userId, traits));
    });
  }

  reset(): Promise<void> {
    return this.#options.client.reset();
  }

  #find(key: string): Flag | undefined {
    const { flags } = this.#options.client;
    // Without the check for own properties, a key such as "toString" would find what objects
    // inherit.
    return Object.hasOwn(flags, key) ? flags[key] : undefined;
  }

  /** From the store. */
  #read<T>(
    message: string,
    call: () => Promise<Result<T, FeatureFlagFailure>>,
  ): Promise<Result<T, FeatureFlagFailure>> {
    return attempt(call, (type, error) => this.#options.logger.wtf(`${message}: ${type}`, error));
  }

  /** From the service. Its HTTP client logs what got no answer. */
  #ask<T>(call: () => Promise<Result<T, FeatureFlagFailure>>): Promise<Result<T, FeatureFlagFailure>> {
    return attempt(call, (type, error) => {
      if (!(error instanceof HttpError)) this.#options.logger.w(`Bullet train error: ${type}`, error);
    });
  }
}

async function attempt<T>(
  call: () => Promise<Result<T, FeatureFlagFailure>>,
  log: (type: string, error: unknown) => void,
): Promise<Result<T, FeatureFlagFailure>> {
  try {
    // The await is needed: a promise returned bare would reject outside this try, and the caller
    // would get an exception instead of an err.
    return await call();
  } catch (error) {
    const type = errorType(error);
    log(type, error);
    return err(FeatureFlagFailure.error(type));
  }
}

/**
 * The type ends up both in the failure and in the log line. A lost connection, for one, gives
 * connectionSettings, and whatever is neither an HttpError nor a WrongFlagFormat gives
 * genericError.
 */
function errorType(error: unknown): string {
  if (error instanceof HttpError) return 'connectionSettings';
  return error instanceof WrongFlagFormat ? 'wrongFlagFormat' : 'genericError';
}
