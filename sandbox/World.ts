import { type CodeState, createCodeState } from './codes/CodeState.ts';
import type { Call } from './control/answerOnce.ts';
import type { Fault } from './control/faults.ts';
import type { LoggedRequest } from './control/requestLog.ts';
import { createFlagState, type FlagState } from './flags/FlagState.ts';
import { createIdentityState, type IdentityState } from './identity/IdentityState.ts';
import { createSelfcareState, type SelfcareState } from './selfcare/SelfcareState.ts';

/** Everything that one sandbox remembers; a reset puts a new one in its place. */
export interface World {
  /** How far the server's clock is ahead of the machine's, in milliseconds. */
  clockOffset: number;
  /** How often something happened on a day, by day and name. */
  readonly counts: Map<string, number>;
  readonly faults: Fault[];
  readonly requests: LoggedRequest[];
  /** The latest, by what tells one from another. */
  readonly calls: Map<string, Call>;
  /** To what was read, by address. */
  readonly lastReplies: Map<string, Response>;
  readonly codes: CodeState;
  readonly flags: FlagState;
  /** Texts in place of built-in ones, by language tag. */
  readonly texts: Map<string, Record<string, string>>;
  /** The customer number for each device's token; guests have none. */
  readonly pushTokens: Map<string, string | undefined>;
  /** Tabs of browsers that wait for messages. */
  readonly listeners: Set<{ readonly token: string; readonly hear: (line: string) => void }>;
  readonly identity: IdentityState;
  readonly selfcare: SelfcareState;
}

export const createWorld = (): World => ({
  clockOffset: 0,
  counts: new Map(),
  faults: [],
  requests: [],
  calls: new Map(),
  lastReplies: new Map(),
  codes: createCodeState(),
  flags: createFlagState(),
  texts: new Map([
    ['vi-VN', {}],
    ['en-VN', {}],
  ]),
  pushTokens: new Map(),
  listeners: new Set(),
  identity: createIdentityState(),
  selfcare: createSelfcareState(),
});

export const now = (world: World): number => Date.now() + world.clockOffset;

/** The next local midnight, when daily limits start anew. */
export const endOfDay = (world: World): number => new Date(now(world)).setHours(24, 0, 0, 0);

const keyOfToday = (world: World, what: string) => `${endOfDay(world)} ${what}`;

export const countOfToday = (world: World, what: string): number =>
  world.counts.get(keyOfToday(world, what)) ?? 0;

export const startCountAnew = (world: World, what: string) => world.counts.delete(keyOfToday(world, what));

export function countToday(world: World, what: string): number {
  const key = keyOfToday(world, what);
  const count = countOfToday(world, what) + 1;
  world.counts.set(key, count);
  return count;
}
