import type { HttpTimeouts } from 'sarvo_http';

/** What one call brings along, beside the endpoint's own arguments. */
export interface CallOptions {
  /** They give way to the client's headers, and those to the endpoint's own. */
  readonly headers?: Readonly<Record<string, string>>;
  /** Statuses that count as success; 200 to 299 where left out. */
  readonly accepts?: readonly number[];
  /** Values for the client's interceptors, such as a cache policy. */
  readonly extra?: Readonly<Record<string, unknown>>;
  readonly signal?: AbortSignal;
  /** In place of the client's. */
  readonly timeouts?: HttpTimeouts | undefined;
}
