/*
 * Hears messages over a long-lived request to the back-end, which sends one JSON delivery per
 * line. The address is a random token in storage; each new token makes `received` drop its
 * connection and open another. Lines go from readLines through hear to the subscribers, and every
 * end of a connection counts as an error, so that the retry connects again.
 */
import { randomUuid } from 'kub_platform';
import { asText, type KubStorageProvider } from 'kub_storage';
import { defer, filter, Observable, retry, share, skip, switchMap, timer } from 'rxjs';
import type { Delivery } from '../domain/Delivery.ts';
import { type IPushDevice, noPushDevice } from '../domain/IPushDevice.ts';

const tokenKey = 'messages_token';

/** What phones get as push messages, a browser hears from the back-end: in all its tabs, under one address. */
export function openPushDevice(messagesUrl: string, storage: KubStorageProvider): IPushDevice {
  if (!messagesUrl) return noPushDevice;
  const renewToken = () => storage.insert(tokenKey, randomUuid());
  // A token is made on subscribing if there is none. The stream gives the stored one first and
  // then each change, which is why tokenChanged skips one. Should the token be removed, null is
  // filtered out and the present connection goes on.
  const tokens = defer(async () => storage.exists(tokenKey) || renewToken()).pipe(
    switchMap(() => storage.getStream(tokenKey, asText)),
    filter((token) => token !== null),
  );
  return {
    ...noPushDevice,
    received: tokens.pipe(
      switchMap((token) => hear(messagesUrl, token)),
      share(),
    ),
    // Another tab may have renewed it.
    tokenChanged: tokens.pipe(skip(1)),
    async getToken() {
      if (!storage.exists(tokenKey)) await renewToken();
      return (await storage.get(tokenKey, asText)) ?? undefined;
    },
    renewToken,
  };
}

/** Goes on for as long as somebody listens, whatever becomes of the connection. */
const hear = (url: string, deviceMessagingToken: string): Observable<Delivery> =>
  new Observable<Delivery>((subscriber) => {
    const gone = new AbortController();
    readLines(url, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ deviceMessagingToken }),
      signal: gone.signal,
      // A line that is not JSON throws here, which ends the connection like any other error and
      // leads to a retry.
      onLine: (line) => subscriber.next(JSON.parse(line)),
    }).catch((error) => subscriber.error(error));
    // Ends the request when nobody listens any more or the token changes. Failures in a row wait
    // 2, 4, 8, 16, 32 and then 60 seconds; a message starts the count afresh.
    return () => gone.abort();
  }).pipe(retry({ delay: (_, times) => timer(Math.min(2 ** times, 60) * 1000), resetOnSuccess: true }));

/**
 * Never returns normally: it reads until something throws, be it a refusal, the end of the stream
 * or an abort.
 */
async function readLines(
  url: string,
  { onLine, ...request }: RequestInit & { readonly onLine: (line: string) => void },
): Promise<never> {
  const { ok, status, body } = await fetch(url, request);
  if (!ok || body === null) throw new Error(`The back-end sends no messages: ${status}`);
  const reader = body.pipeThrough(new TextDecoderStream()).getReader();
  let rest = '';
  while (true) {
    const { done, value } = await reader.read();
    if (done) throw new Error('The connection has ended');
    const lines = (rest + value).split('\n');
    // The last piece may be half a line and waits for the next chunk: '{"i' followed by
    // 'd":"2"}\n' gives one whole line. After a line break it is empty. What is unfinished when
    // the connection ends is dropped.
    rest = lines.pop() ?? '';
    // A blank one keeps the connection open.
    for (const line of lines.filter((it) => it.trim())) onLine(line);
  }
}
