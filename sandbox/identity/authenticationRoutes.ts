/*
 * Leads a caller from a phone number to a login session or a new account. The first call either
 * ends the matter at once or starts a journey, whose id the later calls carry in their path. After
 * the code, a customer proves a second identifier, polls for a result or sets a password, and the
 * journey keeps the account and the poll count between calls.
 */
import { Hono } from 'hono';
import { UserSecondIdType } from 'identityapi/common';
import { malformed, readBody } from '../replies.ts';
import { listOf, oneOf, orNull, text } from '../shapes.ts';
import type { World } from '../World.ts';
import { findAccount, needsCode } from './accounts.ts';
import type { SignedInEnv } from './authorise.ts';
import { type Journey, journeyOf, loginSession, proveByCode, startJourney } from './journeys.ts';
import { newPasswordShape, register } from './register.ts';
import { allowedIdFlags, proveSecondId } from './secondIds.ts';

/**
 * A journey without an account yields an empty object, so spreading it into a reply adds nothing.
 */
const login = (world: World, { account, deviceId }: Journey) =>
  account ? { loginSessionId: loginSession(world, account, deviceId).loginSessionId } : {};

/** Sign-in and registration that begin with a phone number. */
export const authenticationRoutes = new Hono<SignedInEnv>()
  .basePath('/authentication')
  .post('/', async (c) => {
    const { phoneNumber, deviceId } = await readBody(c, { phoneNumber: text, deviceId: text });
    const account = findAccount(c.var.world, phoneNumber);
    // A known customer who needs no code skips the journey and gets the login session directly.
    if (account && !needsCode(account, deviceId)) return c.json(loginSession(c.var.world, account, deviceId));
    const { id } = startJourney(c.var.world, 'authentication', { account, deviceId, phoneNumber });
    // For an unknown number passwordLength is undefined, which JSON leaves out of the reply.
    return c.json({ sessionId: id, passwordLength: account?.password.length });
  })
  .post('/:session/otp-verification', async (c) => {
    const journey = journeyOf(c, 'authentication');
    proveByCode(c.var.world, journey, (await readBody(c, { otp: text })).otp);
    // No list at all leads a new customer on to the password.
    return c.json(
      journey.account
        ? { allowed2ndIds: allowedIdFlags(journey.account), allowedAlternativeSteps: { escape: false } }
        : {},
    );
  })
  .post('/:session/second-id-verification', async (c) => {
    const journey = journeyOf(c, 'authentication', 'code');
    const { type, value } = await readBody(c, { type: oneOf(UserSecondIdType.values), value: orNull(text) });
    proveSecondId(journey, type, value, 429);
    return c.json(login(c.var.world, journey));
  })
  .get('/:session/authenticate-result', (c) => {
    const journey = journeyOf(c, 'authentication', 'code');
    journey.polls += 1;
    // The first poll gets an empty reply, so the app has to ask again; the second gets the result.
    if (journey.polls < 2) return c.json({});
    if (journey.account?.mustShowDocuments) {
      const allowedNextSteps = { retry: true, escape: false, identify: true, helpdesk: true };
      return c.json({ bosResult: { clientNotFound: true }, allowedNextSteps });
    }
    return c.json({ bosResult: { approvedNotUpdated: true }, ...login(c.var.world, journey) });
  })
  .post('/:session/identify', async (c) => {
    const journey = journeyOf(c, 'authentication', 'code');
    await readBody(c, { userDocumentIds: listOf(text), customerInfomation: (it) => it === null });
    // Both result routes share this counter. Without the reset, the polls made before would make
    // the first identify attempt count as the third or later.
    journey.polls = 0;
    return c.json({ initialWaitTime: 1 });
  })
  .get('/:session/identify-result', (c) => {
    const journey = journeyOf(c, 'authentication', 'code');
    journey.polls += 1;
    // The count rises before the check, so attempt=1 is told to call again and attempt=2 gets the
    // result. A refused call uses up a number too.
    if (c.req.query('attempt') !== String(journey.polls)) throw malformed('attempts are counted from 1');
    if (journey.polls < 2) return c.json({ callAgainInterval: 1 });
    return c.json({ bosResult: { existingNotUpdated: true }, ...login(c.var.world, journey) });
  })
  .post('/:session/set-password', async (c) => {
    const journey = journeyOf(c, 'authentication', 'code');
    const { reply } = register(c.var.world, journey, await readBody(c, newPasswordShape));
    return c.json(reply);
  });
