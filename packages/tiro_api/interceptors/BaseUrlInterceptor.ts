/*
 * Holds the replacement address as a promise, which requests await before they leave. It is read
 * at the start and again at each change of the flags, at first from the cached state of the flag.
 * A value passes `isTrustedAddress` before it is used, and where none is found the request keeps
 * its own base URL.
 */
import type { HttpInterceptor, HttpRequest } from 'sarvo_http';
import type { IFeatureFlagRepository, ValueFlagKey } from 'sarvo_shared_core';

/** Sends a client's requests to another address while a feature flag says so. */
export class BaseUrlInterceptor implements HttpInterceptor {
  readonly #flagKey: ValueFlagKey;
  readonly #flags: IFeatureFlagRepository;
  #baseUrl: Promise<string | undefined>;

  constructor(flagKey: ValueFlagKey, flags: IFeatureFlagRepository) {
    this.#flagKey = flagKey;
    this.#flags = flags;
    const read = () => (flags.isEnabledCached(flagKey) ? this.#value() : Promise.resolve(undefined));
    this.#baseUrl = read();
    flags.changes.subscribe(() => {
      this.#baseUrl = read();
    });
  }

  async onRequest(request: HttpRequest): Promise<HttpRequest> {
    let baseUrl = await this.#baseUrl;
    // The cache may not know the flag yet, so the flag is asked for properly. An address found is
    // kept until the flags change; while there is none, later requests ask again.
    if (baseUrl === undefined) {
      this.#baseUrl = this.#valueIfEnabled();
      baseUrl = await this.#baseUrl;
    }
    return baseUrl ? { ...request, baseUrl } : request;
  }

  async #valueIfEnabled(): Promise<string | undefined> {
    const isEnabled = await this.#flags.hasFeatureFlag(this.#flagKey);
    return isEnabled.unwrapOr(false) ? this.#value() : undefined;
  }

  async #value(): Promise<string | undefined> {
    const value = (await this.#flags.getFeatureFlagValue(this.#flagKey)).unwrapOr(undefined);
    return value !== undefined && isTrustedAddress(value) ? value : undefined;
  }
}

/** Requests carry the customer's token: it goes nowhere in the clear but to a developer's own machine. */
export function isTrustedAddress(address: string): boolean {
  // `new URL` throws on text that it can't parse, such as "nowhere", so this check comes first.
  if (!URL.canParse(address)) return false;
  const { protocol, hostname, username } = new URL(address);
  const isLocal = __DEV__ && protocol === 'http:' && ['localhost', '127.0.0.1'].includes(hostname);
  return username === '' && (protocol === 'https:' || isLocal);
}
