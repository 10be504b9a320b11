import { Hono } from 'hono';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { settings } from '../settings.ts';
import type { World } from '../World.ts';
import type { SignIn } from './IdentityState.ts';
import { startSignIn, tokenReply } from './issueTokens.ts';

type Form = Record<string, string>;
type Refusal = { error: string; error_description?: string };

const malformed = (what: string): Refusal => ({ error: 'invalid_request', error_description: what });

const grants: Record<string, (world: World, form: Form) => SignIn | Refusal> = {
  anonymous(world, { session_id, device_id }) {
    if (!session_id) return malformed('session_id is missing');
    return startSignIn(world, session_id, device_id);
  },
  password(world, { username, password, device_id }) {
    if (!username || !password) return malformed('username or password is missing');
    const account = world.identity.accounts.find(
      (it) => it.username === username || it.phoneNumber === username,
    );
    if (account?.password !== password) return { error: 'invalid_grant' };
    return startSignIn(world, account.id, device_id, account);
  },
};

export const tokenEndpoint = new Hono<SandboxEnv>().post('/connect/token', async (c) => {
  const form = Object.fromEntries(new URLSearchParams(await c.req.text()));
  if (form.client_id !== settings.clientId || form.client_secret !== settings.clientSecret)
    return c.json({ error: 'invalid_client' }, 400);
  const grant = grants[form.grant_type ?? ''];
  if (!grant) return c.json({ error: 'unsupported_grant_type' }, 400);
  const outcome = grant(c.var.world, form);
  if ('error' in outcome) return c.json(outcome, 400);
  return c.json(tokenReply(outcome, form.scope, form.includeCurrentUser === 'true'));
});
