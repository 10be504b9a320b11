/*
 * Signs up a new customer whose phone number was proven in a verification journey. That journey is
 * only read: a sign-up journey takes over its number and collects a date of birth, an e-mail
 * address or both. One of them is enough to set a password, which creates the account and signs
 * the customer in.
 */
import { Hono } from 'hono';
import { provesRecipient } from '../codes/oneTimeCodes.ts';
import { malformed, readBody, refusal } from '../replies.ts';
import { flag, oneOf, orNull, text } from '../shapes.ts';
import type { SignedInEnv } from './authorise.ts';
import { findJourney, journeyOf, startJourney } from './journeys.ts';
import { startPairing } from './pairing.ts';
import { newPasswordShape, register } from './register.ts';

export const emailShape = { email: text, otp: orNull(text), isScraped: flag };

const availableIds = ['dateOfBirth', 'email'] as const;

export const signUpRoutes = new Hono<SignedInEnv>()
  .basePath('/tiro/v5/sign-up')
  .post('/', async (c) => {
    const { verificationSessionId, deviceId } = await readBody(c, {
      verificationSessionId: text,
      deviceId: text,
    });
    const verification = findJourney(c.var.world, 'verification', verificationSessionId);
    if (!verification) throw refusal(404);
    if (!verification.done.has('code')) throw refusal(400, { errorType: 'sessionIncomplete' });
    const { phoneNumber } = verification;
    // The number comes from the verification and not from the request, so only a proven one can be
    // signed up.
    const { id } = startJourney(c.var.world, 'signUp', { phoneNumber, deviceId });
    return c.json({ sessionId: id, available2ndIds: availableIds });
  })
  .post('/:session/second-identifier', async (c) => {
    const journey = journeyOf(c, 'signUp');
    const { type, value } = await readBody(c, { type: oneOf(availableIds), value: text });
    if (type === 'email') throw malformed('an e-mail address is proven by a code');
    if (Number.isNaN(Date.parse(value))) throw refusal(400, { errorType: 'invalidRequest' });
    // Drops the time of day: 1990-05-17T00:00:00Z is kept as 1990-05-17. Later answers are
    // compared with this beginning, and the password check splits it at the hyphens.
    journey.secondIds[type] = value.slice(0, 10);
    journey.done.add('secondId');
    return c.body(null, 204);
  })
  .post('/:session/email-second-identifier', async (c) => {
    const journey = journeyOf(c, 'signUp');
    const { email, otp, isScraped } = await readBody(c, emailShape);
    // An address from the phone's own accounts needs no code.
    if (!isScraped && !provesRecipient(c.var.world, otp, email)) throw refusal(409);
    // An address belongs to one account at most, because it serves as a second id later.
    if (c.var.world.identity.accounts.some((it) => it.email === email))
      throw refusal(400, { errorType: 'emailAlreadyRegistered' });
    journey.secondIds.email = email;
    journey.done.add('secondId');
    return c.body(null, 204);
  })
  .post('/:session/completeWithPassword', async (c) => {
    const journey = journeyOf(c, 'signUp', 'secondId');
    // Throws for a password that is not taken and keeps the journey; success deletes it, so a
    // session makes one account only.
    const { account, reply } = register(c.var.world, journey, await readBody(c, newPasswordShape));
    const pairing = journey.prospect && startPairing(c.var.world, account);
    return c.json({ ...reply, vindarIdentifierPairingSession: pairing });
  });
