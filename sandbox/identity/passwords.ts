import environment from '../config/environment.json' with { type: 'json' };
import { refusal } from '../replies.ts';
import { countToday, now, type World } from '../World.ts';
import type { Account } from './IdentityState.ts';

const attempts = 5;
const lockSeconds = 300;
const locksBeforePermanent = 3;
const changesPerDay = 3;

export interface Lock {
  until: string;
  seconds: number;
  permanent: boolean;
  /** This very attempt brought it about. */
  caused: boolean;
}

function lockOf(world: World, account: Account, caused: boolean): Lock | undefined {
  const permanent = account.locks >= locksBeforePermanent;
  // A lock for good names an end too: the app takes a refusal without one for a wrong password.
  const end = permanent ? now(world) + 86_400_000 : (account.lockedUntil ?? 0);
  if (end <= now(world)) return;
  const seconds = Math.ceil((end - now(world)) / 1000);
  return { until: new Date(end).toISOString(), seconds, permanent, caused };
}

/** The body of a refusal outside the token endpoint. */
export const blockedDetails = ({ until, seconds, permanent, caused }: Lock) => ({
  lockedUntil: until,
  lockedSeconds: seconds,
  permanentLock: permanent,
  causedLock: caused,
});

/** Counts the attempt. A lock holds against the right password too. */
export function tryPassword(world: World, account: Account, password: string): 'right' | 'wrong' | Lock {
  const lock = lockOf(world, account, false);
  if (lock) return lock;
  if (account.password === password) {
    unlock(account);
    return 'right';
  }
  account.wrongPasswords += 1;
  if (account.wrongPasswords < attempts) return 'wrong';
  account.wrongPasswords = 0;
  account.locks += 1;
  account.lockedUntil = now(world) + lockSeconds * 1000;
  return lockOf(world, account, true) ?? 'wrong';
}

export const isLocked = (world: World, account: Account): boolean => !!lockOf(world, account, false);

export function unlock(account: Account): void {
  account.wrongPasswords = 0;
  account.locks = 0;
  account.lockedUntil = undefined;
}

const rules = new RegExp(environment.tiroIdentity.passwordRegex);

/** Throws what the app shows for a password that is not taken; `status` differs from call to call. */
export function assertNewPassword(password: string, status: 400 | 409, account?: Account): void {
  const [year = '', month = '', day = ''] = account?.secondIds.dateOfBirth?.split('-') ?? [];
  const birthday = year ? [day + month + year, year + month + day, day + month + year.slice(2)] : [];
  const errors = [
    account && [account.password, ...account.oldPasswords].includes(password) && 'usedOldPassword',
    birthday.some((it) => password.includes(it)) && 'usedDateOfBirth',
    !rules.test(password) && 'weakPassword',
  ].filter((it) => !!it);
  if (errors.length > 0) throw refusal(status, { errors });
}

export function changePassword(world: World, account: Account, password: string, status: 400 | 409): void {
  assertNewPassword(password, status, account);
  if (countToday(world, `password ${account.id}`) > changesPerDay) throw refusal(429);
  account.oldPasswords.push(account.password);
  account.password = password;
  account.mustChangePassword = false;
}
