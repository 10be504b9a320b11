import type { Token } from 'sarvo_core';
import type { ClientName, HttpClient } from 'sarvo_http';
import type { CallOptions } from './CallOptions.ts';
import type { Endpoint } from './Endpoint.ts';
import { toReply } from './toReply.ts';
import { toRequest } from './toRequest.ts';
import type { Arguments } from './toTexts.ts';

type Endpoints = Readonly<Record<string, Endpoint>>;

type Operation<E> =
  E extends Endpoint<infer A, infer R>
    ? Partial<A> extends A
      ? (args?: A, options?: CallOptions) => Promise<R>
      : (args: A, options?: CallOptions) => Promise<R>
    : never;

type Operations<E extends Endpoints> = { readonly [K in keyof E]: Operation<E[K]> };

/** A group of endpoints, and the key under which the service locator holds its client. */
export interface Api<E extends Endpoints> extends Token<Operations<E>> {
  /** Which of the app's clients its requests go through. */
  readonly httpClient: ClientName;
  readonly endpoints: E;
  /** The group's client: one operation an endpoint. */
  over(client: HttpClient): Operations<E>;
}

/** What `api.over(client)` gives. */
export type ApiClient<A extends { over(client: HttpClient): unknown }> = ReturnType<A['over']>;

export const defineApi = <E extends Endpoints>(
  name: string,
  httpClient: ClientName,
  endpoints: E,
): Api<E> => ({
  name,
  httpClient,
  endpoints,
  over: (client) =>
    Object.fromEntries(
      Object.entries(endpoints).map(([operation, endpoint]) => [
        operation,
        async (values: Arguments = {}, options: CallOptions = {}) =>
          toReply(endpoint, await client.send(await toRequest(client, endpoint, values, options))),
      ]),
    ) as Operations<E>,
});
