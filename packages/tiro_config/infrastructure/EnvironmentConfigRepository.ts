/*
 * Serves the identity rules from a built-in seed until the back-end has delivered its own. The
 * first successful load is merged with the seed and kept for the life of the object, and both
 * config and later loads then answer from it. A failed load leaves the state untouched, so the
 * next call asks again.
 */
import { ok, type Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';
import type { EnvironmentConfigApi, TiroIdentityConfig } from 'selfcareapi/environmentConfig';
import type { IEnvironmentConfigRepository } from '../domain/IEnvironmentConfigRepository.ts';
import type { ConfigurationRoot, TiroIdentityConfiguration } from '../settings/ConfigurationRoot.ts';

export class EnvironmentConfigRepository implements IEnvironmentConfigRepository {
  readonly #api: EnvironmentConfigApi;
  readonly #logger: Logger;
  readonly #seed: ConfigurationRoot;
  /**
   * Set once a reply has been merged; calls that overlap before then each send their own request.
   */
  #loaded: ConfigurationRoot | undefined;

  constructor(api: EnvironmentConfigApi, logger: Logger, seed: ConfigurationRoot) {
    this.#api = api;
    this.#logger = logger;
    this.#seed = seed;
  }

  get config(): ConfigurationRoot {
    return this.#loaded ?? this.#seed;
  }

  async getEnvironmentConfig(): Promise<Result<ConfigurationRoot, Failure<'unexpected'>>> {
    if (this.#loaded) return ok(this.#loaded);
    return attempt(
      async () => {
        // A reply without this part still counts as loaded, with all rules taken from the seed.
        const { tiroIdentity = {} } = await this.#api.envConfigGet();
        this.#loaded = { tiroIdentity: complete(tiroIdentity, this.#seed.tiroIdentity, this.#logger) };
        return this.#loaded;
      },
      {
        unexpected: Failure('unexpected'),
        logger: this.#logger,
        message: 'Unknown error in environment configuration repository',
      },
    );
  }
}

/** Rules that the back-end leaves out, or that no browser can read, stay as the app was built with them. */
function complete(
  rules: TiroIdentityConfig,
  seed: TiroIdentityConfiguration,
  logger: Logger,
): TiroIdentityConfiguration {
  const read = ([name, own]: [string, number | RegExp]) => {
    const rule = rules[name as keyof TiroIdentityConfiguration];
    // Numbers are taken over as they come; only rules whose seed is a RegExp are compiled below.
    if (rule === undefined || typeof own === 'number') return [name, rule ?? own];
    try {
      return [name, new RegExp(String(rule))];
    } catch (error) {
      logger.e(`The rule ${name} is in another dialect`, error);
      return [name, own];
    }
  };
  // The seed's names drive the merge, so the result has exactly its keys and a rule unknown to the
  // seed is dropped.
  return Object.fromEntries(Object.entries(seed).map(read));
}
