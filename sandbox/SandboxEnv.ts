import type { World } from './World.ts';

/** What every router finds in its context. */
export interface SandboxEnv {
  Variables: { world: World };
}
