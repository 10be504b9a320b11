import { mkdtemp, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { Worker } from 'node:worker_threads';
import type { HttpClient, HttpRequest } from 'sarvo_http';
import { build } from 'vite';

/** Sends requests through the app's whole HTTP chain and through plain `fetch`, in turn, and compares the times. */
const requests = 1000;
const warmUp = 300;

const root = fileURLToPath(new URL('..', import.meta.url));

/** Bundles the client as a release does: Node alone can't read the packages' components. */
async function loadClient(): Promise<(baseUrl: string) => HttpClient> {
  const outDir = await mkdtemp(join(root, 'node_modules/.bench-'));
  try {
    await build({
      root,
      configFile: false,
      logLevel: 'error',
      define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
      resolve: {
        extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
        alias: { 'react-native': 'react-native-web' },
      },
      ssr: { noExternal: true },
      build: { ssr: 'bench/http/client.ts', outDir, minify: true },
    });
    return (await import(pathToFileURL(join(outDir, 'client.js')).href)).createClient;
  } finally {
    await rm(outDir, { recursive: true });
  }
}

const createClient = await loadClient();
const backEnd = new Worker(new URL('http/backEnd.ts', import.meta.url));
const port = await new Promise<number>((resolve) => backEnd.once('message', resolve));
const baseUrl = `http://127.0.0.1:${port}/`;
const client = createClient(baseUrl);

const request: HttpRequest = {
  method: 'GET',
  baseUrl,
  path: '/contracts',
  query: [['page', '1']],
  headers: client.options.headers,
  responseType: 'json',
  timeouts: client.options.timeouts,
  extra: {},
};
const { headers } = (await client.send(request)).request;

const send = {
  chain: () => client.send(request),
  fetch: async () => (await fetch(`${baseUrl}contracts?page=1`, { headers })).json(),
};
const times: Record<keyof typeof send, number[]> = { chain: [], fetch: [] };

for (let index = -warmUp; index < requests; index++) {
  // Each goes first every other time.
  const order = index % 2 ? (['chain', 'fetch'] as const) : (['fetch', 'chain'] as const);
  for (const way of order) {
    const start = performance.now();
    await send[way]();
    if (index >= 0) times[way].push(performance.now() - start);
  }
}
await backEnd.terminate();

// The median: what else the machine does shows in single requests.
const median = (way: keyof typeof send) => times[way].sort((a, b) => a - b)[requests / 2] ?? 0;
const [chain, plain] = [median('chain'), median('fetch')];
console.log(
  `HTTP: ${(chain / plain).toFixed(2)} times plain fetch ` +
    `(${chain.toFixed(3)} and ${plain.toFixed(3)} ms a request, ${requests} requests each)`,
);
