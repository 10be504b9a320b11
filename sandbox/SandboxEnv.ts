import type { SignIn } from './identity/signIns.ts';
import type { World } from './World.ts';

/** What every router finds in its context. */
export interface SandboxEnv {
  Variables: { world: World; signIn?: SignIn };
}
