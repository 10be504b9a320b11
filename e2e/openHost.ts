import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

/** How the build names files by their content. */
const names = /(\/_expo\/[^"]+-)(\w{32}\.js)/g;
const mark = 'next';

interface HostFaults {
  /** A file that is there once `upload` is called. */
  readonly missing?: string;
  /** A file whose second half takes longer than the page waits until it offers another try. */
  readonly slow?: string;
  /** A file whose first request gets no answer. */
  readonly hanging?: string;
}

/** Serves the app's build at an address of its own until it is closed. Once `deploy` is called, as the next version. */
export async function openHost(appUrl: string, { missing, slow, hanging }: HostFaults = {}) {
  let isNext = false;
  let isUploaded = false;
  let hangs = hanging;
  const server = createServer(async (request, response) => {
    const path = request.url ?? '/';
    if (hangs !== undefined && path.includes(hangs)) {
      hangs = undefined;
      return;
    }
    const isGone = isNext && path.startsWith('/_expo/') && !path.includes(mark);
    const isMissing = missing !== undefined && !isUploaded && path.includes(missing);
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
    else {
      const file = new Uint8Array(await reply.arrayBuffer());
      const half = slow !== undefined && path.includes(slow) ? file.length / 2 : 0;
      response.write(file.subarray(0, half));
      if (half > 0) await wait(18_000);
      response.end(file.subarray(half));
    }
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
