import { type Context, Hono } from 'hono';
import { type Api, DecodingError, type Endpoint } from 'sarvo_api';
import { type Given, readCall, writeReply } from 'sarvo_api/server';
import { malformed } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';
import type { Caller } from './Caller.ts';

type Endpoints = Readonly<Record<string, Endpoint>>;

type Answer<E> =
  E extends Endpoint<infer A, infer R> ? (args: A, caller: Caller) => Given<R> | Promise<Given<R>> : never;

export type Answers<E extends Endpoints> = { readonly [K in keyof E]?: Answer<E[K]> };

/** Some values that fit the table. */
const example = ({ table: { reply } }: Endpoint) => reply && ('raw' in reply ? reply.raw : reply).example();

/** What is answered without a rule of its own, where it is marked: an example, or nothing where nothing is expected. */
function standIn(name: string, endpoint: Endpoint, examples: RegExp | undefined): Answer<Endpoint> {
  if (examples?.test(name)) return () => example(endpoint);
  return () => {
    throw malformed(`the local back-end has no answer to ${name} yet`, undefined, 501);
  };
}

const toRoute = (path: string) => path.replace(/\{(\w+)\}/g, ':$1');

const callerOf = ({ req, var: { world, signIn } }: Context<SandboxEnv>): Caller => ({
  world,
  account: signIn?.account,
  language: req.header('content-language') ?? 'vi-VN',
  origin: new URL(req.url).origin,
  sentHeader: (name) => req.header(name),
  headers: new Headers(),
});

/** The request log may have read the body already. */
const asSent = async ({ req }: Context) =>
  req.raw.bodyUsed
    ? new Request(req.url, { method: req.method, headers: req.raw.headers, body: await req.text() })
    : req.raw;

/**
 * Serves an API by its table: what comes in must fit it, and so must what goes out.
 * `examples` names endpoints that need no rule: they serve products of other markets, or only take notice.
 */
export function serveApi<E extends Endpoints>(
  api: Api<E>,
  answers: Answers<E>,
  examples?: RegExp,
): Hono<SandboxEnv> {
  const routes = new Hono<SandboxEnv>();
  for (const [name, endpoint] of Object.entries(api.endpoints)) {
    const answer: Answer<Endpoint> = answers[name] ?? standIn(name, endpoint, examples);
    routes.on(endpoint.method, toRoute(endpoint.path), async (c) => {
      const args = await readCall(endpoint, await asSent(c)).catch((error) => {
        throw error instanceof DecodingError ? malformed(error.message) : error;
      });
      const caller = callerOf(c);
      return writeReply(endpoint, await answer(args, caller), { headers: caller.headers });
    });
  }
  return routes;
}

/** For an API that needs no rule at all. */
export const serveExamples = <E extends Endpoints>(api: Api<E>) => serveApi(api, {}, /^/);
