import { createMiddleware } from 'hono/factory';
import { malformedHeader } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';

/** A call as it was sent, secrets included, so that a test can search it for what must not be there. */
export interface LoggedRequest {
  readonly method: string;
  readonly path: string;
  readonly query: Partial<Record<string, string>>;
  readonly headers: Partial<Record<string, string>>;
  /** As text; uploads are left out. */
  readonly body?: string;
  readonly status: number;
  /** What no correct client would have sent. */
  readonly malformed?: string;
}

const longestLog = 10_000;

const isText = /json|x-www-form-urlencoded|^text\//;

export const logRequests = createMiddleware<SandboxEnv>(async (c, next) => {
  const { req } = c;
  const body = isText.test(req.header('Content-Type') ?? '') ? await req.text() : undefined;
  await next();
  const { requests } = c.var.world;
  if (requests.length >= longestLog) requests.shift();
  requests.push({
    method: req.method,
    path: req.path,
    query: req.query(),
    headers: req.header(),
    body,
    status: c.res.status,
    malformed: c.res.headers.get(malformedHeader) ?? undefined,
  });
});
