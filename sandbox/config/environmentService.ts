/*
 * Answers `/env-config` with the bundled JSON, which is the same for every world.
 */
import { Hono } from 'hono';
import type { SandboxEnv } from '../SandboxEnv.ts';
import environment from './environment.json' with { type: 'json' };

export const environmentService = new Hono<SandboxEnv>().get('/env-config', (c) => c.json(environment));
