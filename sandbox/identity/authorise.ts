import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import { refusal } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';
import type { Account } from './IdentityState.ts';
import { findSignIn, type SignIn, startSignIn } from './signIns.ts';

export interface SignedInEnv extends SandboxEnv {
  Variables: SandboxEnv['Variables'] & { signIn: SignIn };
}

/** A locked app sends no token there: the caller is taken for someone who has yet to sign in. */
const isOpen = (path: string) => /^(\/v2)?\/users\/change-phone-number-session(\/|$)/.test(path);

/** Lets only calls with a living access token through, an anonymous one included. */
export const authorise = createMiddleware<SignedInEnv>(async (c, next) => {
  const { world } = c.var;
  const header = c.req.header('Authorization');
  const signIn =
    header === undefined && isOpen(c.req.path)
      ? startSignIn(world, randomUUID(), '')
      : findSignIn(world, header);
  if (!signIn) throw refusal(401, { error: 'invalid_token' }, { 'WWW-Authenticate': 'Bearer' });
  c.set('signIn', signIn);
  await next();
});

/** The customer who calls; anonymous sessions have none. */
export function accountOf(c: Context<SignedInEnv>): Account {
  const { account } = c.var.signIn;
  if (!account) throw refusal(403);
  return account;
}
