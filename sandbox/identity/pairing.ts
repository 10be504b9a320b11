/*
 * Matches an account with a prospect by phone number and opens a pairing journey that carries
 * both. An account that already has a cuid has nothing to pair.
 */
import { prospects } from '../customers/prospects.ts';
import type { World } from '../World.ts';
import type { Account } from './IdentityState.ts';
import { startJourney } from './journeys.ts';

const prospectOf = ({ cuid, phoneNumber }: Account) =>
  cuid ? undefined : prospects.find((it) => it.phoneNumber === phoneNumber);

export const hasContractsToPair = (account: Account): boolean => !!prospectOf(account);

/** A session without an id means that there is nothing to pair. */
export function startPairing(world: World, account: Account): object {
  const prospect = prospectOf(account);
  if (!prospect) return {};
  const { id } = startJourney(world, 'pairing', { account, prospect });
  return { sessionId: id, vindar2ndIdentifiers: ['idNumber', 'dateOfBirth'] };
}
