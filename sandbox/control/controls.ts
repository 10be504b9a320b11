/*
 * Lets tests and developers read and change the sandbox's world over HTTP while the app is using
 * it. The handlers work on `c.var.world` directly, so a change holds for the calls that follow.
 * Only the reset is handed in from outside, because it replaces the world as a whole and does not
 * empty it.
 */
import { Hono } from 'hono';
import { findAccount } from '../identity/accounts.ts';
import { letDaysPass } from '../letDaysPass.ts';
import { sendMessage } from '../messaging/messageStream.ts';
import { readBody, refusal } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { cardShape } from '../selfcare/origination/identityCards.ts';
import { payInShop } from '../selfcare/payments/repayments.ts';
import { daysBetween, onDay } from '../selfcare/values.ts';
import { flag, number, optional, text } from '../shapes.ts';
import { now } from '../World.ts';
import { standAt } from '../workflow/flows.ts';
import { faultShape } from './faults.ts';

/** How tests and developers look behind the scenes and move them. */
export const controls = (reset: () => void) =>
  new Hono<SandboxEnv>()
    .post('/reset', (c) => {
      reset();
      return c.body(null, 204);
    })
    .post('/clock', async (c) => {
      const { advanceSeconds } = await readBody(c, { advanceSeconds: number });
      const { world } = c.var;
      // The day has to be read before the offset moves, or there would be nothing to compare the
      // new one with. Offsets add up: 3600 seconds sent twice put the clock 7,200,000 milliseconds
      // ahead.
      const before = onDay(world, 0);
      world.clockOffset += advanceSeconds * 1000;
      letDaysPass(world, daysBetween(before, onDay(world, 0)));
      return c.json({ now: new Date(now(world)).toISOString() });
    })
    .post('/faults', async (c) => {
      // Faults wait in the order they came, and a call uses up the first that fits it: `/env-*`
      // goes before a `/env-config` that was added later.
      c.var.world.faults.push(await readBody(c, faultShape));
      return c.body(null, 204);
    })
    .get('/faults', (c) => c.json(c.var.world.faults))
    .delete('/faults', (c) => {
      // `World` declares the field readonly, so the array is emptied in place.
      c.var.world.faults.length = 0;
      return c.body(null, 204);
    })
    .get('/requests', (c) => c.json(c.var.world.requests))
    .get('/codes', (c) =>
      c.json(
        c.var.world.codes.sent.map(({ recipient, otpType, code, sentAt }) => ({
          recipient,
          otpType,
          code,
          sentAt,
        })),
      ),
    )
    .put('/flags/:name', async (c) => {
      const wanted = await readBody(c, { enabled: flag, value: optional(text) });
      c.var.world.flags.byName.set(c.req.param('name'), wanted);
      return c.body(null, 204);
    })
    .put('/texts/:language', async (c) => {
      c.var.world.texts.set(c.req.param('language'), await c.req.json());
      return c.body(null, 204);
    })
    .post('/repayments', async (c) => {
      payInShop(c.var.world, await readBody(c, { contractNumber: text, amount: number }));
      return c.body(null, 204);
    })
    /** A push message to a customer's devices, whose tokens are the answer. */
    .post('/messages/:name', async (c) => {
      const account = findAccount(c.var.world, c.req.param('name'));
      // An account can be there without a `cuid`, by which the message is addressed, so that case
      // is refused like an unknown name.
      if (!account?.cuid) throw refusal(404);
      return c.json(sendMessage(c.var.world, await c.req.json(), account.cuid));
    })
    .put('/cards', async (c) => {
      c.var.world.selfcare.cards.next = await readBody(c, cardShape);
      return c.body(null, 204);
    })
    /** What the next changes of credit cards are answered with, and whether somebody takes video calls. */
    .put('/card-service', async (c) => {
      const { selfcare } = c.var.world;
      const { codes = [], isClosed = false } = await c.req.json<{ codes?: number[]; isClosed?: boolean }>();
      // Takes out everything from index 0 on and puts the given codes into the same array. A body
      // of `{}` therefore clears the list and opens the video calls again, as both fields fall
      // back to their defaults.
      selfcare.cardCodes.splice(0, Number.POSITIVE_INFINITY, ...codes);
      selfcare.isClosedForCalls = isClosed;
      return c.body(null, 204);
    })
    /** The app is in another phase then, and has to start anew. */
    .put('/applications/:name', async (c) => {
      const account = findAccount(c.var.world, c.req.param('name'));
      if (!account) throw refusal(404);
      const { step } = await readBody(c, { step: text });
      standAt(c.var.world, account, step);
      return c.body(null, 204);
    })
    /** Changes any field of an account, named by user name or phone number. */
    .patch('/accounts/:name', async (c) => {
      const account = findAccount(c.var.world, c.req.param('name'));
      if (!account) throw refusal(404);
      // Fields that the body leaves out stay as they are. JSON knows no `undefined`, so a field
      // can be set to null here but not removed.
      Object.assign(account, await c.req.json());
      return c.body(null, 204);
    });
