import { randomInt, randomUUID } from 'node:crypto';
import { malformed, refusal } from '../replies.ts';
import { countOfToday, countToday, endOfDay, now, startCountAnew, type World } from '../World.ts';
import type { SentCode } from './CodeState.ts';

const validSeconds = 300;
const resendSeconds = 60;
const tokenSeconds = 900;
const attempts = 3;
/** That nobody has typed. */
const codesPerDay = 5;

const secondsUntil = (world: World, time: number) => Math.ceil((time - now(world)) / 1000);

const status = (world: World, sent: SentCode) => {
  const resendsLeft = codesPerDay - countOfToday(world, `code ${sent.recipient}`);
  const lockedUntil = resendsLeft > 0 ? sent.resendAt : endOfDay(world);
  return {
    sessionId: sent.id,
    validTo: new Date(sent.validUntil).toISOString(),
    // Below zero once the code has expired, by which the app tells it from a wrong one.
    validPeriodInSeconds: Math.floor((sent.validUntil - now(world)) / 1000),
    remainingAttempts: sent.attemptsLeft,
    remainingResendAttempts: resendsLeft,
    ...(lockedUntil > now(world) && {
      lockedUntil: new Date(lockedUntil).toISOString(),
      lockedPeriodInSeconds: secondsUntil(world, lockedUntil),
    }),
  };
};

/** Lets a caller who does not know the phone number have a code sent to it. */
export function prepareCode(world: World, phoneNumber: string): string {
  const id = randomUUID();
  world.codes.prepared.set(id, phoneNumber);
  return id;
}

export function sendCode(world: World, recipient: string, otpType: string) {
  const isEmail = recipient.includes('@');
  if (!isEmail && !/^0\d{9}$/.test(recipient))
    throw malformed('no phone number or e-mail address', undefined, 422);
  const last = world.codes.sent.findLast((it) => it.recipient === recipient);
  if (last && !last.token && now(world) < last.resendAt) throw refusal(400, status(world, last));
  if (countToday(world, `code ${recipient}`) > codesPerDay)
    throw refusal(400, { lockedUntil: new Date(endOfDay(world)).toISOString() });
  const length = isEmail ? 4 : 6;
  const sent: SentCode = {
    id: randomUUID(),
    recipient,
    otpType,
    code: String(randomInt(10 ** length)).padStart(length, '0'),
    sentAt: now(world),
    resendAt: now(world) + resendSeconds * 1000,
    validUntil: now(world) + validSeconds * 1000,
    attemptsLeft: attempts,
  };
  world.codes.sent.push(sent);
  return status(world, sent);
}

/** The code that was last sent for this, or a new one where another can be had. */
export function requestCode(world: World, recipient: string, otpType: string): void {
  const last = world.codes.sent.findLast((it) => it.recipient === recipient);
  const stillCounts = last?.otpType === otpType && !last.token && now(world) < last.resendAt;
  // Whoever has used up a signature's code need not wait for the next.
  if (stillCounts && last.attemptsLeft === 0) last.resendAt = now(world);
  else if (stillCounts) return;
  sendCode(world, recipient, otpType);
}

/** What a code is worth that is not used up by looking at it. */
export function judgeCode(world: World, recipient: string, code: string): 'right' | 'wrong' | 'expired' {
  const last = world.codes.sent.findLast((it) => it.recipient === recipient);
  if (last?.code !== code) return 'wrong';
  return now(world) < last.validUntil ? 'right' : 'expired';
}

export function checkCode(world: World, sessionId: string, code: string) {
  const sent = world.codes.sent.find((it) => it.id === sessionId);
  if (!sent || sent.token) throw refusal(404);
  if (now(world) < sent.validUntil && sent.attemptsLeft > 0) {
    if (code === sent.code) {
      sent.token = randomUUID();
      startCountAnew(world, `code ${sent.recipient}`);
      return { sessionId, validationToken: sent.token };
    }
    sent.attemptsLeft -= 1;
  }
  return status(world, sent);
}

/** Whether a token proves that its holder reads what is sent to this phone number or address. */
export const provesRecipient = (world: World, token: string | null, recipient: string): boolean =>
  world.codes.sent.some(
    (it) => it.token === token && it.recipient === recipient && now(world) < it.sentAt + tokenSeconds * 1000,
  );
