/*
 * Links an account to the customer record found for it. Opening a session needs a signed-in
 * account; the customer then answers with an id number or a date of birth, and only the right id
 * number copies the record's cuid to the account. The journey holds the expected answers and the
 * count of wrong ones between calls.
 */
import { Hono } from 'hono';
import { VindarSecondIdType } from 'identityapi/pairing';
import { malformed, readBody, refusal } from '../replies.ts';
import { oneOf, text } from '../shapes.ts';
import { endOfDay } from '../World.ts';
import { accountOf, type SignedInEnv } from './authorise.ts';
import { journeyOf } from './journeys.ts';
import { startPairing } from './pairing.ts';

const wrongAnswersAllowed = 3;

export const pairingRoutes = new Hono<SignedInEnv>()
  .basePath('/tiro/v2/vindar-identifier-pairing/session')
  .post('/', async (c) => {
    await readBody(c, {});
    return c.json(startPairing(c.var.world, accountOf(c)));
  })
  .post('/:session/pair-second-identifier', async (c) => {
    const journey = journeyOf(c, 'pairing');
    const { type, value } = await readBody(c, { type: oneOf(VindarSecondIdType.values), value: text });
    // Checked before the answer is looked at: three wrong answers each get 'failed', and a fourth
    // call is refused even with the right value.
    if (journey.wrongAnswers >= wrongAnswersAllowed)
      throw refusal(429, { lockedUntil: new Date(endOfDay(c.var.world)).toISOString() });
    const { idNumber = '', dateOfBirth = '', cuid } = journey.prospect ?? {};
    const isRight =
      type === 'idNumber' ? value === idNumber : type === 'dateOfBirth' && value.startsWith(dateOfBirth);
    if (!isRight) {
      journey.wrongAnswers += 1;
      return c.json({ result: 'failed' });
    }
    // The date of birth alone fits too many people.
    if (type === 'dateOfBirth')
      return c.json({ result: 'moreIdentifiersNeeded', remainingVindarIdentifiers: ['idNumber'] });
    // With a cuid the account no longer matches a prospect, so it can't be paired a second time.
    accountOf(c).cuid = cuid;
    c.var.world.identity.journeys.delete(journey.id);
    return c.json({ result: 'successfullyPaired' });
  })
  .post('/:session/pair-later', async (c) => {
    journeyOf(c, 'pairing');
    await readBody(c, {});
    if (c.req.query('dismiss') !== 'true') throw malformed('dismiss is missing');
    return c.body(null, 204);
  });
