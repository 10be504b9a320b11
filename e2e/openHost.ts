import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

/** How the build names files by their content. */
const names = /(\/_expo\/[^"]+-)(\w{32}\.js)/g;
const mark = 'next';

/**
 * Serves the app's build at an address of its own until it is closed. Once `deploy` is called, as the next version. The
 * `missing` file is there once `upload` is called.
 */
export async function openHost(appUrl: string, missing = '') {
  let isNext = false;
  let isUploaded = missing === '';
  const server = createServer(async (request, response) => {
    const path = request.url ?? '/';
    const isGone = isNext && path.startsWith('/_expo/') && !path.includes(mark);
    const isMissing = !isUploaded && path.includes(missing);
    const reply = await fetch(new URL(isMissing ? '/' : path.replace(mark, ''), appUrl));
    const type = reply.headers.get('content-type') ?? '';
    response.writeHead(isGone ? 404 : reply.status, {
      'content-type': type,
      // By its address alone, as some hosts do it.
      'cache-control': path.startsWith('/_expo/') ? 'max-age=31536000, immutable' : 'no-cache',
    });
    if (isGone) response.end();
    else if (isNext && /html|javascript/.test(type))
      response.end((await reply.text()).replace(names, `$1${mark}$2`));
    else response.end(new Uint8Array(await reply.arrayBuffer()));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    /** As some hosts do it: the files of this version are gone. */
    deploy: () => {
      isNext = true;
    },
    upload: () => {
      isUploaded = true;
    },
    close: () => void server.close(),
  };
}
