import { setTimeout as pause } from 'node:timers/promises';
import { createMiddleware } from 'hono/factory';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { expireAccessToken } from '../identity/signIns.ts';
import { refusal } from '../replies.ts';
import { anything, flag, number, oneOf, optional, type Shaped, text } from '../shapes.ts';
import { disconnect, type ServedEnv } from './answerOnce.ts';

/** What a test wants to go wrong with the next calls of a path. */
export const faultShape = {
  /** The whole path, or its beginning when it ends in "*". */
  path: text,
  method: optional(text),
  /** How many calls it hits; one unless given. */
  times: optional(number),
  /** Milliseconds to wait before anything else. */
  delay: optional(number),
  /** Answer this, and do nothing. */
  status: optional(number),
  body: optional(anything),
  /** Answer a page in place of the back-end, as proxies do: "success", or `status`. */
  page: optional(flag),
  /** Answer as the last time: the lender is slow to note what has reached him since. */
  stale: optional(flag),
  /**
   * Lose the network before the call is handled, or before its reply; or cut that one connection, as a proxy does that
   * is started anew: then browsers send the call once more by themselves.
   */
  drop: optional(oneOf(['request', 'reply', 'connection'])),
  /** With `drop: 'connection'`: as a lender who doesn't know that what comes twice is to be done once. */
  forget: optional(flag),
  /** Let the caller's access token run out. */
  expireToken: optional(flag),
};

export type Fault = Shaped<typeof faultShape>;

const proxyPage = '<!doctype html><title>Maintenance</title><p>Back soon';

const hits = (fault: Fault, method: string, path: string) =>
  (fault.method ?? method) === method &&
  (fault.path.endsWith('*') ? path.startsWith(fault.path.slice(0, -1)) : path === fault.path);

function takeFault(faults: Fault[], method: string, path: string): Fault | undefined {
  const fault = faults.find((it) => hits(it, method, path));
  if (!fault) return;
  const left = (fault.times ?? 1) - 1;
  faults.splice(faults.indexOf(fault), 1, ...(left > 0 ? [{ ...fault, times: left }] : []));
  return fault;
}

export const injectFaults = createMiddleware<ServedEnv>(async (c, next) => {
  const { faults, lastReplies } = c.var.world;
  const fault = takeFault(faults, c.req.method, c.req.path);
  if (!fault) {
    await next();
    if (c.req.method === 'GET') lastReplies.set(c.req.url, c.res.clone());
    return;
  }
  const lastReply = fault.stale && lastReplies.get(c.req.url);
  if (lastReply) return lastReply.clone();
  if (fault.delay) await pause(fault.delay);
  if (fault.expireToken) expireAccessToken(c.var.world, c.req.header('Authorization'));
  if (fault.drop === 'request') {
    disconnect(c, true);
    throw refusal(503);
  }
  if (fault.page) return c.html(proxyPage, fault.status as ContentfulStatusCode | undefined);
  if (fault.status) throw refusal(fault.status as ContentfulStatusCode, fault.body as object | undefined);
  await next();
  if (fault.drop) disconnect(c, fault.drop === 'reply', fault.forget);
});
