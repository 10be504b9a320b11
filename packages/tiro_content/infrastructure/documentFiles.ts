/*
 * Loads a document's bytes from one of three places, chosen by the path. A path that starts with
 * "assets" is read from the app's files; the rest is resolved against the client's base address.
 * The back-end's own origin goes through the client with its headers, any other origin through a
 * plain fetch.
 */
import type { ServiceLocator } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { attemptContent } from './attemptContent.ts';
import { readPackagedFile } from './readPackagedFile';

/** Files that the back-end names: one of its own, one that came with the app, or a whole address. */
export function documentFiles(di: ServiceLocator) {
  const client = di.get(HttpClient, 'tiro_api_zud');
  const attempt = attemptContent(di.get(Logger), 'document files');
  return {
    load: (path: string) =>
      attempt<Uint8Array>(async () => {
        if (path.startsWith('assets')) return readPackagedFile(path);
        const { baseUrl, timeouts, headers } = client.options;
        const url = new URL(path.replace(/^\/+/, ''), baseUrl);
        // The customer's token is for the lender's own back-end only.
        if (url.origin !== new URL(baseUrl).origin) return loadFromElsewhere(url);
        const { body } = await client.send({
          method: 'GET',
          baseUrl: url.origin,
          path: url.pathname,
          query: [...url.searchParams],
          headers,
          responseType: 'bytes',
          timeouts,
          extra: {},
          disclosure: { path: '/{document}' },
        });
        if (body instanceof Uint8Array) return body;
        throw new TypeError('The client was asked for bytes');
      }),
  };
}

async function loadFromElsewhere(url: URL): Promise<Uint8Array> {
  if (url.protocol !== 'https:') throw new Error(`Documents come over https, not ${url.protocol}`);
  const reply = await fetch(url, { credentials: 'omit' });
  if (!reply.ok) throw new Error(`Status ${reply.status}`);
  return new Uint8Array(await reply.arrayBuffer());
}
