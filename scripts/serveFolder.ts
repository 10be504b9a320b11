import { createReadStream, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { createGzip } from 'node:zlib';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
};

const namedByContent = /^\/(_expo|assets)\//;

/** The app's own page is at every other address, but not in place of what browsers keep for ever. */
function fileOf(folder: string, address: string): string | undefined {
  try {
    const { pathname } = new URL(address, 'http://localhost');
    const asked = join(folder, normalize(decodeURIComponent(pathname)));
    if (statSync(asked).isFile()) return asked;
  } catch {
    // There is no such file, or the address can't be read.
  }
  return namedByContent.test(address) ? undefined : join(folder, 'index.html');
}

/** Serves a built site on the loopback address, compressed as a real host would. */
export async function serveFolder(
  folder: string,
  headers: Readonly<Record<string, string>> = {},
): Promise<{ url: string; close(): void }> {
  const server = createServer((request, response) => {
    const file = fileOf(folder, request.url ?? '/');
    response.setHeaders(new Map(Object.entries(headers)));
    if (file === undefined) {
      response.writeHead(404).end();
      return;
    }
    response.setHeader('content-type', types[extname(file)] ?? 'application/octet-stream');
    response.setHeader(
      'cache-control',
      namedByContent.test(file.slice(folder.length)) ? 'max-age=31536000, immutable' : 'no-cache',
    );
    response.setHeader('content-encoding', 'gzip');
    createReadStream(file).pipe(createGzip()).pipe(response);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://localhost:${port}`,
    close: () => {
      server.close();
      server.closeAllConnections();
    },
  };
}
