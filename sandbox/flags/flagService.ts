/*
 * Answers flag and trait requests from the world's state. Every request passes the key check
 * first; flag lists then merge a customer's own flags with the server's, and posted traits are
 * kept for later identity requests.
 */
import { Hono } from 'hono';
import { malformed } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { listOf, objectOf, text } from '../shapes.ts';
import type { World } from '../World.ts';
import type { Flag } from './FlagState.ts';

const isTraitList = listOf(objectOf({ identity: objectOf({ identifier: text }), key: text, value: text }));

/**
 * Without a userId, or with an unknown one, no customer matches and just the server's flags
 * remain.
 */
const flagList = ({ flags, identity }: World, userId?: string) => {
  const customer = identity.accounts.find(({ id }) => id === userId);
  const own = [
    ...(customer?.asksForConsent ? ['us_44941_homescreen_legal_check'] : []),
    ...(customer?.flags ?? []),
  ].map((name) => [name, { enabled: true }] as const);
  // Later entries win in a Map, so a server flag replaces a customer's own flag of the same name.
  return [...new Map<string, Flag>([...own, ...flags.byName])].map(([name, { enabled, value }]) => ({
    feature: { name },
    enabled,
    value: value ?? null,
  }));
};

/** The outside flag service, below its version-1 API root. */
export const flagService = new Hono<SandboxEnv>()
  .use(async (c, next) => {
    // A missing header is tested as an empty string, which fails the pattern too.
    if (!/^[A-Za-z0-9]{22}$/.test(c.req.header('X-Environment-Key') ?? ''))
      throw malformed('no environment key', undefined, 403);
    return next();
  })
  .get('/flags/', (c) => c.json(flagList(c.var.world)))
  .get('/identities/', (c) => {
    const identifier = c.req.query('identifier');
    if (!identifier) throw malformed('identifier is missing');
    const traits = c.var.world.flags.traits.get(identifier) ?? new Map<string, string>();
    return c.json({
      identifier,
      flags: flagList(c.var.world, identifier),
      traits: [...traits].map(([key, value]) => ({ key, value })),
    });
  })
  .post('/traits/', async (c) => {
    const updates: unknown = await c.req.json().catch(() => undefined);
    if (!isTraitList(updates)) throw malformed('a list of traits, each with its identity, is expected');
    const { traits } = c.var.world.flags;
    // Map.set returns the map, so one expression creates a user's traits if needed, adds the value
    // and stores them again. A repeated key keeps its last value.
    for (const { identity, key, value } of updates)
      traits.set(identity.identifier, (traits.get(identity.identifier) ?? new Map()).set(key, value));
    return c.json(updates);
  });
