/*
 * Leads from a phone number or user name to a login session or a sign-up, in up to three calls.
 * The first starts a 'verification' journey, the second proves the code, and the third proves a
 * second identifier. The journey in the world carries the account, device and phone number between
 * the calls, so clients send only its identifier. Numbers without an account leave after the code
 * for a 'signUp' journey.
 */
import type { Context } from 'hono';
import { Hono } from 'hono';
import { UserSecondIdType } from 'identityapi/common';
import { prospects } from '../customers/prospects.ts';
import { malformed, readBody } from '../replies.ts';
import { oneOf, orNull, text } from '../shapes.ts';
import { findAccount, needsCode } from './accounts.ts';
import type { SignedInEnv } from './authorise.ts';
import { journeyOf, loginSession, proveByCode, startJourney } from './journeys.ts';
import { allowedIds, proveSecondId } from './secondIds.ts';

export const secondIdShape = { type: oneOf(UserSecondIdType.values), value: orNull(text) };
export const otpShape = { otp: text };

export function assertApp(c: Context): void {
  if (c.req.query('app') !== 'tiro') throw malformed('the query names no known app');
}

/** Who enters a phone number or user name to sign in or register. */
const verification = new Hono<SignedInEnv>()
  .post('/', async (c) => {
    assertApp(c);
    const { username, deviceId } = await readBody(c, { username: text, deviceId: text });
    const account = findAccount(c.var.world, username);
    // A known account on a device that needs no code skips the journey and gets its login session
    // at once.
    if (account && !needsCode(account, deviceId)) return c.json(loginSession(c.var.world, account, deviceId));
    // Without an account, what was typed is itself taken as the phone number, and the later search
    // for a prospect compares against it.
    const phoneNumber = account?.phoneNumber ?? username;
    const { id } = startJourney(c.var.world, 'verification', { account, deviceId, phoneNumber });
    return c.json({ sessionId: id });
  })
  .post('/:session/otp-verification', async (c) => {
    const journey = journeyOf(c, 'verification');
    proveByCode(c.var.world, journey, (await readBody(c, otpShape)).otp);
    const { account, phoneNumber, deviceId } = journey;
    if (account) return c.json({ result: 'need2ndId', allowed2ndIds: allowedIds(account) });
    const prospect = prospects.find((it) => it.phoneNumber === phoneNumber);
    // A sign-up gets a journey of its own, with a new identifier that the client must use from
    // here on.
    const signUp = startJourney(c.var.world, 'signUp', { phoneNumber, deviceId, prospect });
    if (!prospect)
      return c.json({
        result: 'signUp',
        allowed2ndIds: ['dateOfBirth', 'email'],
        signUpSessionId: signUp.id,
      });
    // For a prospect the second identifier counts as done already, so the reply offers no
    // allowed2ndIds.
    signUp.done.add('secondId');
    return c.json({ result: 'signUpProspect', signUpSessionId: signUp.id });
  })
  .post('/:session/second-id-verification', async (c) => {
    const journey = journeyOf(c, 'verification', 'code');
    const { type, value } = await readBody(c, secondIdShape);
    proveSecondId(journey, type, value, 429);
    // The first call also starts journeys without an account, so one can be absent here.
    if (!journey.account) throw malformed('nobody to sign in');
    return c.json(loginSession(c.var.world, journey.account, journey.deviceId));
  });

/**
 * Both paths share one set of handlers, so a change to a step affects both.
 */
export const verificationRoutes = new Hono<SignedInEnv>()
  .route('/users/username-verification-session', verification)
  .route('/v2/users/username-verification', verification);
