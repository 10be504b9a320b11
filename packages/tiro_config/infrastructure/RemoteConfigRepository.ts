import { err, ok, type Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { Logger } from 'sarvo_shared_core';

export const RemoteConfigFailure = union('RemoteConfigFailure', { unexpected: () => ({}) });
export type RemoteConfigFailure = CaseOf<typeof RemoteConfigFailure>;

/** The platform's service. */
export interface RemoteConfigClient {
  setSettings(settings: {
    readonly fetchTimeout: number;
    readonly minimumFetchInterval: number;
  }): Promise<void>;
  /** Answers whether anything changed. */
  fetchAndActivate(): Promise<boolean>;
  /** 0 for a key without a value. */
  getInt(key: string): number;
}

/** For builds without such a service: nothing is ever changed from outside. */
export const noRemoteConfig: RemoteConfigClient = {
  setSettings: async () => {},
  fetchAndActivate: async () => false,
  getInt: () => 0,
};

/** Values that the platform's remote configuration can change without a new app. */
export class RemoteConfigRepository {
  readonly #client: RemoteConfigClient;
  readonly #logger: Logger;

  constructor(client: RemoteConfigClient, logger: Logger) {
    this.#client = client;
    this.#logger = logger;
  }

  /** The app starts without new values too. */
  async init(): Promise<void> {
    try {
      await this.#client.setSettings({ fetchTimeout: 60_000, minimumFetchInterval: 12 * 3_600_000 });
      const isNew = await this.#client.fetchAndActivate();
      this.#logger.i(`Firebase remote config ${isNew ? 'updated' : 'not updated, up to date already'}`);
    } catch (error) {
      this.#logger.wtf('Unexpected error in remote config repository', error);
    }
  }

  getIntValueByKey(key: string): Result<number, RemoteConfigFailure> {
    try {
      return ok(this.#client.getInt(key));
    } catch {
      return err(RemoteConfigFailure.unexpected());
    }
  }
}
export const RemoteConfigRepositoryToken = token<RemoteConfigRepository>('RemoteConfigRepository');
