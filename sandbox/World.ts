import type { FlagState } from './flags/FlagState.ts';
import { createFlagState } from './flags/FlagState.ts';
import type { IdentityState } from './identity/IdentityState.ts';
import { createIdentityState } from './identity/IdentityState.ts';

/** Everything that one sandbox remembers; a reset puts a new one in its place. */
export interface World {
  /** How far the server's clock is ahead of the machine's, in milliseconds. */
  clockOffset: number;
  readonly identity: IdentityState;
  readonly flags: FlagState;
}

export const createWorld = (): World => ({
  clockOffset: 0,
  identity: createIdentityState(),
  flags: createFlagState(),
});

export const now = (world: World): number => Date.now() + world.clockOffset;
