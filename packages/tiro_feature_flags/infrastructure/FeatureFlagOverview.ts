/*
 * Turns the flag client's records into lists of named flags: those built in, those in memory now,
 * and those in memory once the store has been read. No request goes to the flag service from here.
 */
import { err, ok, type Result } from 'neverthrow';
import {
  type FeatureFlag,
  FeatureFlagFailure,
  type IFeatureFlagOverview,
  type Logger,
} from 'sarvo_shared_core';
import type { FlagSeed } from '../seeds/FlagSeed.ts';
import type { FlagClient } from './FlagClient.ts';

export class FeatureFlagOverview implements IFeatureFlagOverview {
  readonly #client: FlagClient;
  readonly #logger: Logger;

  constructor(client: FlagClient, logger: Logger) {
    this.#client = client;
    this.#logger = logger;
  }

  get initialFlags(): readonly FeatureFlag[] {
    return listOf(this.#client.seed);
  }

  get cachedFlags(): readonly FeatureFlag[] {
    return listOf(this.#client.flags);
  }

  /**
   * Waits for the client's load, which reads the store once, and then lists what is in memory,
   * fetched flags included.
   */
  async getFeatureFlags(): Promise<Result<readonly FeatureFlag[], FeatureFlagFailure>> {
    try {
      await this.#client.load();
      return ok(this.cachedFlags);
    } catch (error) {
      this.#logger.wtf('Bullet train error: genericError', error);
      return err(FeatureFlagFailure.error('genericError'));
    }
  }
}

/**
 * The record's key becomes the name: { a: flag } gives one entry with the name "a" and the fields
 * of flag.
 */
const listOf = (flags: FlagSeed): readonly FeatureFlag[] =>
  Object.entries(flags).map(([name, flag]) => ({ name, ...flag }));
