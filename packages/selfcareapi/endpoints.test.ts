/*
 * Sends each endpoint of the APIs in the index through a round trip without a network: the client
 * writes the request, a stubbed fetch reads it with the server half of sarvo_api and answers with
 * an example reply, and both directions are compared. The cases are built from the index, so an
 * endpoint is covered once its API is exported there. The last test guards that premise by
 * searching the sources for definitions.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type CallOptions, type Endpoint, model, type RawReply } from 'sarvo_api';
import { readCall, writeReply } from 'sarvo_api/server';
import { ChainHttpClient, fetchTransport, type HttpClient } from 'sarvo_http';
import { afterEach, expect, test, vi } from 'vitest';
import * as selfcareapi from './index.ts';

type Operation = (values: unknown, options?: CallOptions) => Promise<unknown>;

interface AnyApi {
  readonly name: string;
  readonly endpoints: Readonly<Record<string, Endpoint>>;
  over(client: HttpClient): object;
}

/**
 * A row is the title, the API and the endpoint's name, such as 'PhUloQrApi.qrGenerateV1', the API
 * object and 'qrGenerateV1'; the title fills the %s.
 */
const rows = Object.values<AnyApi>(selfcareapi).flatMap((api) =>
  Object.keys(api.endpoints).map((name) => [`${api.name}.${name}`, api, name] as const),
);

afterEach(() => vi.unstubAllGlobals());

/**
 * Built once, before fetch is stubbed, so the tests rely on the transport looking up the global
 * fetch at each call.
 */
const client = new ChainHttpClient(
  { baseUrl: 'https://api.test/', headers: { 'content-type': 'application/json' }, timeouts: {} },
  fetchTransport(),
);

/**
 * Placeholders get '../a b', whose dots, slash and space come back unchanged only if the client
 * escapes them. The table's examples are spread later and win, as a path value limited to a set,
 * like enumerationType, needs one of its members.
 */
function exampleValues({ path, table }: Endpoint) {
  const names = [...path.matchAll(/\{(\w+)\}/g)].map(([, name]) => [name, '../a b']);
  const body = table.body && 'optional' in table.body ? table.body.optional : table.body;
  return {
    ...Object.fromEntries(names),
    ...model({ ...table.path, ...table.query, ...table.headers, ...table.form, ...table.parts }).example(),
    ...(body && { body: body.example() }),
  };
}

/** A file arrives as another object. */
const asArrived = (values: object) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) =>
      value.content instanceof Blob ? [name, expect.objectContaining({ name: value.name })] : [name, value],
    ),
  );

test.each(rows)('%s reaches the back-end with its values, and its reply comes back', async (_, api, name) => {
  const endpoint = api.endpoints[name] as Endpoint;
  const { reply } = endpoint.table;
  const values = exampleValues(endpoint);
  const given = reply && ('raw' in reply ? reply.raw : reply).example();
  let received: unknown;
  vi.stubGlobal('fetch', async (...call: ConstructorParameters<typeof Request>) => {
    received = await readCall(endpoint, new Request(...call));
    return writeReply(endpoint, given);
  });

  const operation = (api.over(client) as Record<string, Operation>)[name] as Operation;
  const result = await operation(values);

  expect(received).toEqual(asArrived(values));
  expect(reply && 'raw' in reply ? (result as RawReply<unknown>).read() : result).toEqual(given);
});

// The pattern needs the call and its quoted name on one line. It does not match itself, because
// its own source has a backslash before the bracket. Both lists are sorted, as files and exports
// come in different orders.
test('the index names every API, or neither this test nor that of the local back-end knew it', () => {
  const folder = import.meta.dirname;
  const texts = globSync('*.ts', { cwd: folder }).map((file) => readFileSync(join(folder, file), 'utf8'));
  const defined = texts.flatMap((text) => [...text.matchAll(/ defineApi\('(\w+)'/g)].map(([, name]) => name));
  const named = Object.values<AnyApi>(selfcareapi).map(({ name }) => name);
  expect(defined.sort()).toEqual(named.sort());
});
