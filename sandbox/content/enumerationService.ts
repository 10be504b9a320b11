/*
 * Serves bundled lists as pages of items, each list picked by the last part of the path.
 */
import { Hono } from 'hono';
import type { SandboxEnv } from '../SandboxEnv.ts';
import enumerations from './enumerations.json' with { type: 'json' };

interface Entry {
  readonly key: string;
  readonly title: string;
  readonly description?: string;
}

const lists: Partial<Record<string, readonly Entry[]>> = enumerations;

export const enumerationService = new Hono<SandboxEnv>().get('/enumerations/list/:type', (c) => {
  const enumerationType = c.req.param('type');
  // An unknown type gives an empty page, not a 404. `order` counts from 0 in the order of the
  // JSON, and the type within the id keeps equal keys of two lists apart.
  const items = (lists[enumerationType] ?? []).map(({ key, title, description = '' }, order) => ({
    id: `${enumerationType}-${key}`,
    enumerationType,
    title,
    description,
    icons: [],
    key,
    order,
  }));
  return c.json({ page: 1, pageSize: items.length, totalCount: items.length, items });
});
