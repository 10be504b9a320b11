/*
 * Moves an account to a new phone number in a session of several calls. A signed-in customer
 * begins with the password step done and goes straight to the new number. Anyone else first names
 * an account, then gives a second id and the password. The new number waits in the journey until a
 * code sent to it is proven, and only then reaches the account.
 */
import type { Context } from 'hono';
import { Hono } from 'hono';
import { provesRecipient } from '../codes/oneTimeCodes.ts';
import { malformed, readBody, refusal } from '../replies.ts';
import { text } from '../shapes.ts';
import { findAccount } from './accounts.ts';
import type { SignedInEnv } from './authorise.ts';
import { type Journey, journeyOf, startJourney } from './journeys.ts';
import { blockedDetails, tryPassword } from './passwords.ts';
import { allowedIds, proveSecondId } from './secondIds.ts';
import { endOtherSignIns } from './signIns.ts';
import { assertApp, otpShape, secondIdShape } from './verificationRoutes.ts';

const older = '/users/change-phone-number-session';
const newer = `/v2${older}` as const;

function accountIn({ account }: Journey) {
  if (!account) throw malformed('nobody has been named yet', undefined, 409);
  return account;
}

async function takeNewNumber(c: Context<SignedInEnv>): Promise<void> {
  const journey = journeyOf(c, 'changePhone', 'password');
  const { otp } = await readBody(c, otpShape);
  const { newPhoneNumber } = journey;
  // The code must belong to the new number, not to the one the journey started with. Without a new
  // number set before, the call is refused in the same way.
  if (!newPhoneNumber || !provesRecipient(c.var.world, otp, newPhoneNumber)) throw refusal(409);
  const account = accountIn(journey);
  account.phoneNumber = newPhoneNumber;
  // Sign-ins on other devices end, while those on the journey's device go on.
  endOtherSignIns(c.var.world, account, journey.deviceId, 'phone_updated');
}

export const phoneChangeRoutes = new Hono<SignedInEnv>()
  .post(newer, async (c) => {
    assertApp(c);
    await readBody(c, {});
    const { account, deviceId } = c.var.signIn;
    const journey = startJourney(c.var.world, 'changePhone', { account, deviceId });
    // Being signed in to an account stands in for the login steps.
    if (account) journey.done.add('password');
    return c.json({ sessionId: journey.id, result: account ? 'setPhoneNumber' : 'login' });
  })
  .post(`${older}/:session/login/phone-number`, async (c) => {
    const journey = journeyOf(c, 'changePhone');
    const { phoneNumber, deviceId } = await readBody(c, { phoneNumber: text, deviceId: text });
    journey.deviceId = deviceId;
    journey.account = findAccount(c.var.world, phoneNumber);
    if (!journey.account) throw refusal(404);
    return c.json({ available2ndIds: allowedIds(journey.account) });
  })
  .post(`${older}/:session/login/second-id-verification`, async (c) => {
    const journey = journeyOf(c, 'changePhone');
    const { type, value } = await readBody(c, secondIdShape);
    // Throws unless the answer is right: 400 for the first two wrong ones, 429 from the third on.
    // It also refuses while no account is named, so the line below finds one.
    proveSecondId(journey, type, value, 429);
    return c.json({ passwordLength: accountIn(journey).password.length });
  })
  .post(`${older}/V2/:session/login/password`, async (c) => {
    const journey = journeyOf(c, 'changePhone', 'secondId');
    const { password } = await readBody(c, { password: text });
    const outcome = tryPassword(c.var.world, accountIn(journey), password);
    if (outcome === 'wrong') throw refusal(400);
    // What is neither 'wrong' nor 'right' is a lock, whose details go into the reply.
    if (outcome !== 'right') throw refusal(403, blockedDetails(outcome));
    journey.done.add('password');
    return c.body(null, 204);
  })
  .post(`${older}/:session/new-phone-number`, async (c) => {
    const journey = journeyOf(c, 'changePhone', 'password');
    const { phoneNumber } = await readBody(c, { phoneNumber: text });
    // A zero and nine more digits: 0123456789 passes, +123456789 doesn't.
    if (!/^0\d{9}$/.test(phoneNumber)) throw malformed('no phone number');
    // A number that already leads to an account can't be taken.
    if (findAccount(c.var.world, phoneNumber)) throw refusal(400);
    journey.newPhoneNumber = phoneNumber;
    return c.body(null, 204);
  })
  .post(`${older}/:session/new-phone-number/otp-verification`, async (c) => {
    await takeNewNumber(c);
    return c.body(null, 204);
  })
  .post(`${newer}/:session/new-phone-number/otp-verification`, async (c) => {
    await takeNewNumber(c);
    return c.json({ extraStepToComplete: false });
  });
