/*
 * Keeps the sessions by which several calls add up to one proof of identity. A journey is started
 * under a random id and stored in the world's map; later calls look it up by id and kind, and the
 * set of finished steps decides whether they may go on. Starts are limited per day, and a journey
 * closes by its age alone, without being removed from the map here.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { UserSecondIdType } from 'identityapi/common';
import { provesRecipient } from '../codes/oneTimeCodes.ts';
import type { prospects } from '../customers/prospects.ts';
import { malformed, refusal } from '../replies.ts';
import { countToday, now, type World } from '../World.ts';
import type { SignedInEnv } from './authorise.ts';
import type { Account } from './IdentityState.ts';

const lifeSeconds = 900;
const startsPerDay = 50;

export type JourneyKind =
  | 'authentication'
  | 'changePhone'
  | 'login'
  | 'pairing'
  | 'resetPassword'
  | 'signUp'
  | 'unblock'
  | 'verification';

type Step = 'code' | 'secondId' | 'password';

/** A session of several calls in which someone proves who they are. */
export interface Journey {
  readonly id: string;
  readonly kind: JourneyKind;
  readonly startedAt: number;
  readonly phoneNumber: string;
  deviceId: string;
  readonly done: Set<Step>;
  account?: Account;
  /** What a new customer told so far. */
  readonly secondIds: Partial<Record<UserSecondIdType, string>>;
  readonly prospect?: (typeof prospects)[number];
  newPhoneNumber?: string;
  wrongAnswers: number;
  polls: number;
}

type Start = Partial<Pick<Journey, 'account' | 'prospect' | 'deviceId' | 'phoneNumber'>>;

export function startJourney(world: World, kind: JourneyKind, start: Start): Journey {
  // Starts are counted per kind and person: by the account's id if there is one, else by the phone
  // number, else by the device.
  const who = start.account?.id ?? start.phoneNumber ?? start.deviceId;
  if (countToday(world, `${kind} ${who}`) > startsPerDay) throw refusal(429);
  // The given values are spread last and replace the defaults, so a phone number in `start` wins
  // over the account's.
  const journey: Journey = {
    id: randomUUID(),
    kind,
    startedAt: now(world),
    phoneNumber: start.account?.phoneNumber ?? '',
    deviceId: '',
    done: new Set(),
    secondIds: {},
    wrongAnswers: 0,
    polls: 0,
    ...start,
  };
  world.identity.journeys.set(journey.id, journey);
  return journey;
}

export function findJourney(world: World, kind: JourneyKind, id?: string): Journey | undefined {
  const journey = world.identity.journeys.get(id ?? '');
  // Started at 0, a journey is open up to 899,999 ms and closed at 900,000. One of another kind
  // counts as unknown, so an id can't be carried from one flow into another.
  const isOpen = journey?.kind === kind && now(world) < journey.startedAt + lifeSeconds * 1000;
  return isOpen ? journey : undefined;
}

/** The journey in the path. An unknown or old one ends the call, and so does a step out of order. */
export function journeyOf(c: Context<SignedInEnv>, kind: JourneyKind, ...needs: Step[]): Journey {
  const journey = findJourney(c.var.world, kind, c.req.param('session'));
  if (!journey) throw refusal(404);
  // Callers list the steps in order, and the first one not done is named in the refusal.
  const missing = needs.find((it) => !journey.done.has(it));
  if (missing) throw malformed(`the step ${missing} comes first`, undefined, 409);
  return journey;
}

export function proveByCode(world: World, journey: Journey, token: string): void {
  if (!provesRecipient(world, token, journey.phoneNumber)) throw refusal(409);
  journey.done.add('code');
}

export const loginSession = (world: World, account: Account, deviceId: string) => ({
  loginSessionId: startJourney(world, 'login', { account, deviceId }).id,
  passwordLength: account.password.length,
});
