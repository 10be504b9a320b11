import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { SandboxEnv } from '../SandboxEnv.ts';

/** One that was answered, or is about to be. */
export interface Call {
  readonly answer: Promise<Response>;
  /** The network is gone, so that no answer gets through. */
  isCut?: boolean;
}

export type ServedEnv = SandboxEnv & { Bindings: Partial<HttpBindings> };

/** Browsers don't wait longer than for a few others. */
const kept = 100;

/** Gateways may write the rest of the header anew. */
function keyOf({ req }: Context<ServedEnv>): string | undefined {
  const traceId = req.header('traceparent')?.split('-')[1];
  return traceId && `${traceId} ${req.header('Authorization') ?? ''}`;
}

/** As it happens in life: without a sign of a reply. What `isForgotten` is done once more where it comes again. */
export function disconnect(c: Context<ServedEnv>, isForGood: boolean, isForgotten = false): void {
  const { calls } = c.var.world;
  const key = keyOf(c) ?? '';
  const call = calls.get(key);
  if (call && isForGood) call.isCut = true;
  if (isForgotten) calls.delete(key);
  c.env?.incoming?.socket.destroy();
}

/**
 * Browsers send a call once more by themselves if its connection breaks before any answer. It is done once, and gets
 * the first answer, also while that is still worked on.
 */
export const answerOnce = createMiddleware<ServedEnv>(async (c, next) => {
  const { calls } = c.var.world;
  const key = keyOf(c);
  if (!key) return next();
  const first = calls.get(key);
  if (first) {
    const answer = await first.answer;
    if (first.isCut) disconnect(c, true);
    return answer.clone();
  }
  const { promise: answer, resolve } = Promise.withResolvers<Response>();
  calls.set(key, { answer });
  for (const [oldest] of calls) {
    if (calls.size <= kept) break;
    calls.delete(oldest);
  }
  await next();
  resolve(c.res.clone());
});
