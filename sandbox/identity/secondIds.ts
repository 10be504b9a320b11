import type { UserSecondIdType } from 'identityapi/common';
import { refusal } from '../replies.ts';
import type { Account } from './IdentityState.ts';
import type { Journey } from './journeys.ts';

const wrongAnswersAllowed = 3;

const knownIds = ({ email, secondIds }: Account): Journey['secondIds'] => ({ ...secondIds, email });

/** What an account can be asked for; screens without a field for documents take three kinds only. */
export const allowedIds = (account: Account, withDocuments = false): UserSecondIdType[] => {
  const known = knownIds(account);
  const kinds: UserSecondIdType[] = ['dateOfBirth', 'email', 'loanAccount'];
  if (withDocuments) kinds.unshift('idCard');
  return kinds.filter((kind) => known[kind]);
};

/** The same as an object of flags, as authentication sessions list them. */
export const allowedIdFlags = (account: Account) => {
  const allowed = allowedIds(account, true);
  const has = (kind: UserSecondIdType) => allowed.includes(kind);
  return {
    none: false,
    idCard: has('idCard'),
    pan: false,
    ktp: false,
    lan: has('loanAccount'),
    selfie: account.secondIds.selfie !== undefined,
    dateOfBirth: has('dateOfBirth'),
    email: has('email'),
  };
};

/** Dates arrive with a time of day behind them. */
const same = (kind: UserSecondIdType, known: string, given: string) =>
  kind === 'dateOfBirth' ? given.startsWith(known) : given.toLowerCase() === known.toLowerCase();

export function isRightId(account: Account, kind: UserSecondIdType, value: string | null): boolean {
  const known = knownIds(account)[kind];
  return !!known && !!value && same(kind, known, value);
}

/** A few wrong answers end the journey for the day, by a status that differs from journey to journey. */
export function proveSecondId(
  journey: Journey,
  kind: UserSecondIdType,
  value: string | null,
  whenExhausted: 403 | 429,
): void {
  if (journey.wrongAnswers >= wrongAnswersAllowed) throw refusal(whenExhausted);
  if (!journey.account || !isRightId(journey.account, kind, value)) {
    journey.wrongAnswers += 1;
    throw refusal(journey.wrongAnswers < wrongAnswersAllowed ? 400 : whenExhausted);
  }
  journey.done.add('secondId');
}
