import { err, ok, type Result } from 'neverthrow';
import { waitAtMost } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import { Failure, type Logger } from 'sarvo_shared_core';

/** The platform's service. A build for phones brings it as a native module of the name "KubRemoteConfig". */
export interface RemoteConfigClient {
  /** In milliseconds. */
  setSettings(settings: {
    readonly fetchTimeout: number;
    readonly minimumFetchInterval: number;
  }): Promise<void>;
  /** Answers whether anything changed. */
  fetchAndActivate(): Promise<boolean>;
  getInt(key: string): number;
}

/** The start waits no longer for new values, which hold from when they come. */
const patience = 2000;

/** Values that the platform's remote configuration can change without a new app. */
export class RemoteConfigRepository {
  readonly #client: RemoteConfigClient | null;
  readonly #logger: Logger;

  constructor(client: RemoteConfigClient | null, logger: Logger) {
    this.#client = client;
    this.#logger = logger;
  }

  /** Never fails. */
  async init(): Promise<void> {
    if (this.#client) await waitAtMost(patience, this.#fetch(this.#client));
  }

  /** 0 for a key without a value. */
  getIntValueByKey(key: string): Result<number, Failure<'unexpected'>> {
    try {
      return ok(this.#client?.getInt(key) ?? 0);
    } catch {
      return err(Failure('unexpected'));
    }
  }

  async #fetch(client: RemoteConfigClient): Promise<void> {
    try {
      await client.setSettings({ fetchTimeout: 60_000, minimumFetchInterval: 12 * 3_600_000 });
      const isNew = await client.fetchAndActivate();
      this.#logger.i(`Firebase remote config ${isNew ? 'updated' : 'not updated, up to date already'}`);
    } catch (error) {
      // Native modules reject with a code.
      const isPlatforms = error instanceof Error && 'code' in error;
      const kind = isPlatforms ? 'Platform exception' : 'Unexpected error';
      this.#logger.wtf(`${kind} in remote config repository`, error);
    }
  }
}
export const RemoteConfigRepositoryToken = token<RemoteConfigRepository>('RemoteConfigRepository');
