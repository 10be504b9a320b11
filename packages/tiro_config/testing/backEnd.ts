/*
 * Gives tests an HTTP client that answers from a list, and a logger that only records. Both are
 * made anew by each call, so tests share no state.
 */
import { ChainHttpClient, type HttpRequest, type HttpResponse } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import { vi } from 'vitest';

type Reply = HttpResponse['body'] | { readonly status: number };

/** A back-end that gives the replies in turn, and what it and the log have heard. */
export function backEnd(...replies: readonly Reply[]) {
  const requests: HttpRequest[] = [];
  const client = new ChainHttpClient({ baseUrl: '', headers: {}, timeouts: {} }, async (request) => {
    // The count of earlier requests picks the reply, so this must come before the push. When the
    // replies run out, the body is empty and the status 200.
    const reply = replies[requests.length] ?? '';
    requests.push(request);
    // An object with a status sets it, and is the body as well; other replies count as 200.
    const status = typeof reply === 'object' && 'status' in reply ? Number(reply.status) : 200;
    return { request, status, headers: {}, body: reply as HttpResponse['body'] };
  });
  const log = vi.fn();
  // All levels share one spy, so logged() gives the messages in order, without their level.
  const logger: Logger = { v: log, d: log, i: log, w: log, e: log, wtf: log };
  return { client, requests, logger, logged: () => log.mock.calls.map(([message]) => message) };
}
