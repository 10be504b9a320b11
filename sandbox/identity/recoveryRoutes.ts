/*
 * Helps customers who can't sign in: it sends codes, resets passwords, lifts locks and tells
 * forgotten usernames. Reset and unblock are journeys that share their start, where a code for the
 * account's phone is proven; a second id must follow before anything changes. The last two
 * endpoints keep no session and ask for the code in the call itself.
 */
import type { Context } from 'hono';
import { Hono } from 'hono';
import { UserSecondIdType } from 'identityapi/common';
import { OtpRequestType } from 'mobilecommonapi';
import { prepareCode, provesRecipient } from '../codes/oneTimeCodes.ts';
import { readBody, refusal } from '../replies.ts';
import { oneOf, orNull, text } from '../shapes.ts';
import { countToday } from '../World.ts';
import { findAccount } from './accounts.ts';
import type { SignedInEnv } from './authorise.ts';
import { type JourneyKind, journeyOf, loginSession, proveByCode, startJourney } from './journeys.ts';
import { changePassword, isLocked, unlock } from './passwords.ts';
import { allowedIds, isRightId, proveSecondId } from './secondIds.ts';
import { secondIdShape } from './verificationRoutes.ts';

const preparedCodesPerDay = 10;

async function startRecovery(c: Context<SignedInEnv>, kind: JourneyKind) {
  const { world } = c.var;
  const { username, otpToken, deviceId } = await readBody(c, {
    username: text,
    otpToken: text,
    deviceId: text,
  });
  const account = findAccount(world, username);
  if (!account) throw refusal(404);
  const journey = startJourney(world, kind, { account, deviceId });
  // The journey took its phone number from the account, so the code is checked against that
  // number. A wrong code ends the call before the session id is handed out, yet the start has
  // counted for the day.
  proveByCode(world, journey, otpToken);
  return { account, reply: { sessionId: journey.id, allowed2ndIds: allowedIds(account) } };
}

/** Answered for someone who reads the codes of an account's phone number only. */
async function accountByPhone(c: Context<SignedInEnv>, phoneNumber: string, otpToken: string) {
  if (!provesRecipient(c.var.world, otpToken, phoneNumber)) throw refusal(400);
  const account = c.var.world.identity.accounts.find((it) => it.phoneNumber === phoneNumber);
  if (!account) throw refusal(404);
  return account;
}

export const recoveryRoutes = new Hono<SignedInEnv>()
  .post('/tiro/v2/users/prepare-otp', async (c) => {
    const { username } = await readBody(c, { username: text, otpType: oneOf(OtpRequestType.values) });
    const account = findAccount(c.var.world, username);
    if (!account) throw refusal(400);
    // Counted per account and before the code is prepared, so a call over the limit sends nothing.
    if (countToday(c.var.world, `prepared ${account.id}`) > preparedCodesPerDay) throw refusal(429);
    // Each character with four more behind it becomes a star: 0123456789 turns into ******6789.
    const phoneNumber = account.phoneNumber.replace(/.(?=.{4})/g, '*');
    return c.json({ sessionId: prepareCode(c.var.world, account.phoneNumber), phoneNumber });
  })
  .post('/tiro/v2/users/reset-password-session', async (c) =>
    c.json((await startRecovery(c, 'resetPassword')).reply),
  )
  .post('/tiro/v2/users/reset-password-session/:session/second-identifier', async (c) => {
    const journey = journeyOf(c, 'resetPassword', 'code');
    const { type, value } = await readBody(c, secondIdShape);
    // A third wrong answer gives 403 here, where unblocking gives 429.
    proveSecondId(journey, type, value, 403);
    return c.body(null, 204);
  })
  .post('/tiro/v2/users/reset-password-session/:session/complete', async (c) => {
    // Asking for the second id is enough, as that step can't be reached without the code.
    const { account } = journeyOf(c, 'resetPassword', 'secondId');
    const { newPassword, deviceId } = await readBody(c, { newPassword: text, deviceId: text });
    if (!account) throw refusal(404);
    // Throws for a password that is not taken, before the lock is lifted. The journey stays open,
    // so the customer can try another one.
    changePassword(c.var.world, account, newPassword, 409);
    unlock(account);
    // The login that follows gets its own journey; the password length that comes with it is left
    // out.
    return c.json({ loginSessionId: loginSession(c.var.world, account, deviceId).loginSessionId });
  })
  .post('/tiro/v2/users/unblock-account-session', async (c) => {
    const { account, reply } = await startRecovery(c, 'unblock');
    // A reply without a session says that the account is open.
    return c.json(isLocked(c.var.world, account) ? reply : {});
  })
  .post('/tiro/v2/users/unblock-account-session/:session/second-identifier', async (c) => {
    const journey = journeyOf(c, 'unblock', 'code');
    const { type, value } = await readBody(c, secondIdShape);
    proveSecondId(journey, type, value, 429);
    // Reached only after a right answer, since a wrong one throws above. It clears the count of
    // wrong passwords and of locks as well.
    if (journey.account) unlock(journey.account);
    return c.body(null, 204);
  })
  .post('/tiro/users/second-ids', async (c) => {
    const { phoneNumber, otpToken } = await readBody(c, { phoneNumber: text, otpToken: text });
    return c.json({ available2ndIds: allowedIds(await accountByPhone(c, phoneNumber, otpToken)) });
  })
  .post('/tiro/users/forgot-username', async (c) => {
    const { phoneNumber, otpToken, secondIdType, secondIdvalue } = await readBody(c, {
      phoneNumber: text,
      otpToken: text,
      secondIdType: oneOf(UserSecondIdType.values),
      secondIdvalue: orNull(text),
    });
    const account = await accountByPhone(c, phoneNumber, otpToken);
    // The phone's code alone doesn't reveal the username; the second id has to fit the same
    // account. A null value never fits.
    if (!isRightId(account, secondIdType, secondIdvalue)) throw refusal(400);
    return c.json({ username: account.username });
  });
