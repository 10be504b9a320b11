import { Worker } from 'node:worker_threads';
import type { HttpRequest } from 'sarvo_http';
import { importBundled } from './bundle.ts';

/** Sends requests through the app's whole HTTP chain and through plain `fetch`, in turn, and compares the times. */
const requests = 1000;
const warmUp = 300;

const { createClient } = await importBundled<typeof import('./http/client.ts')>('http/client.ts');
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
