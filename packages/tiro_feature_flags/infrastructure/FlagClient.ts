import { asModel, type KubStorageProvider } from 'kub_storage';
import { type Observable, Subject } from 'rxjs';
import { onlyLatest } from 'sarvo_bloc';
import type { HttpClient, HttpRequest, HttpResponse } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { FlagSeed } from '../seeds/FlagSeed.ts';
import { flagsFromReply, flagsFromStore, flagsToStore } from './flagFormats.ts';

interface FlagClientOptions {
  readonly http: HttpClient;
  /** Asked for late: flags are read before any store is open. */
  readonly storage: () => KubStorageProvider;
  readonly logger: () => Logger;
  readonly seed: FlagSeed;
}

const storageKey = 'featureFlags';

/** The flag service's client. It always has flags: the seed's, then those of the last run, then new ones. */
export class FlagClient {
  readonly #options: FlagClientOptions;
  readonly #changes = new Subject<void>();
  #flags: FlagSeed;
  #loading: Promise<void> | undefined;
  readonly #beginFetch = onlyLatest();

  constructor(options: FlagClientOptions) {
    this.#options = options;
    this.#flags = options.seed;
  }

  get http(): HttpClient {
    return this.#options.http;
  }

  /** The flags that the app was built with. */
  get seed(): FlagSeed {
    return this.#options.seed;
  }

  get flags(): FlagSeed {
    return this.#flags;
  }

  /** Told whenever the flags are new. */
  get changes(): Observable<void> {
    return this.#changes;
  }

  /** Takes over the flags of the last run, once. */
  load(): Promise<void> {
    this.#loading ??= this.#load();
    return this.#loading;
  }

  /** Asks for a customer's flags, or for everybody's. */
  async fetch(identifier: string | undefined): Promise<void> {
    await this.load();
    const isLatest = this.#beginFetch();
    const { body } = await (identifier === undefined
      ? this.#send('GET', 'flags/')
      : this.#send('GET', 'identities/', { query: [['identifier', identifier]] }));
    const fetched = flagsFromReply(body);
    // A later fetch or reset is for whoever is signed in by now. What the service no longer has is as it was built in.
    if (isLatest()) this.#replace({ ...this.#options.seed, ...fetched });
  }

  async sendTraits(identifier: string, traits: Readonly<Record<string, string>>): Promise<void> {
    const identity = { identifier };
    const value = Object.entries(traits).map(([key, text]) => ({ identity, key, value: text }));
    await this.#send('POST', 'traits/', { body: { kind: 'json', value } });
  }

  async reset(): Promise<void> {
    await this.load();
    this.#beginFetch();
    this.#replace(this.#options.seed);
  }

  async #load(): Promise<void> {
    const stored = await this.#options.storage().get(storageKey, asModel(flagsFromStore));
    this.#replace({ ...this.#options.seed, ...stored });
  }

  #replace(flags: FlagSeed): void {
    this.#flags = flags;
    this.#changes.next();
    void this.#keep(flags);
  }

  async #keep(flags: FlagSeed): Promise<void> {
    try {
      await this.#options.storage().insert(storageKey, flagsToStore(flags));
    } catch (error) {
      // They hold until the app ends.
      this.#options.logger().w('Feature flags are not kept', error);
    }
  }

  #send(
    method: HttpRequest['method'],
    path: string,
    parts: Partial<HttpRequest> = {},
  ): Promise<HttpResponse> {
    return this.http.send({
      ...this.http.options,
      method,
      path,
      query: [],
      responseType: 'json',
      extra: {},
      disclosure: { path },
      ...parts,
    });
  }
}
