import { Hono } from 'hono';
import type { SandboxEnv } from '../SandboxEnv.ts';
import type { World } from '../World.ts';

interface TraitUpdate {
  identity: { identifier: string };
  key: string;
  value: string;
}

const isTraitUpdate = (it: Partial<TraitUpdate>): it is TraitUpdate =>
  typeof it?.identity?.identifier === 'string' && typeof it.key === 'string' && typeof it.value === 'string';

const flagList = ({ flags }: World) =>
  [...flags.byName].map(([name, { enabled, value }]) => ({
    feature: { name },
    enabled,
    value: value ?? null,
  }));

/** The outside flag service, below its version-1 API root. */
export const flagService = new Hono<SandboxEnv>()
  .use(async (c, next) => {
    if (!/^[A-Za-z0-9]{22}$/.test(c.req.header('X-Environment-Key') ?? ''))
      return c.json({ detail: 'Invalid or missing Environment Key' }, 403);
    return next();
  })
  .get('/flags/', (c) => c.json(flagList(c.var.world)))
  .get('/identities/', (c) => {
    const identifier = c.req.query('identifier');
    if (!identifier) return c.json({ detail: 'identifier is missing' }, 400);
    const traits = c.var.world.flags.traits.get(identifier) ?? new Map<string, string>();
    return c.json({
      identifier,
      flags: flagList(c.var.world),
      traits: [...traits].map(([key, value]) => ({ key, value })),
    });
  })
  .post('/traits/', async (c) => {
    const updates: unknown = await c.req.json().catch(() => undefined);
    if (!Array.isArray(updates) || !updates.every(isTraitUpdate))
      return c.json({ detail: 'A list of traits, each with its identity, is expected' }, 400);
    const { traits } = c.var.world.flags;
    for (const { identity, key, value } of updates)
      traits.set(identity.identifier, (traits.get(identity.identifier) ?? new Map()).set(key, value));
    return c.json(updates);
  });
