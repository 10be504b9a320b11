/*
 * Keeps the map from device tokens to customers that sendMessage reads to choose its receivers.
 * Registering and deleting change that map; the test route sends a message through it.
 */
import { Hono } from 'hono';
import type { SignedInEnv } from '../identity/authorise.ts';
import { readBody } from '../replies.ts';
import { flag, oneOf, text } from '../shapes.ts';
import { sendMessage } from './messageStream.ts';

const tokens = '/common/notifications/messaging-token';

/** Who gets messages where. A device has one customer: whoever registers it last. */
export const pushService = new Hono<SignedInEnv>()
  .post(tokens, async (c) => {
    const body = { deviceMessagingToken: text, encoded: flag, deviceId: text };
    const { deviceMessagingToken } = await readBody(c, body);
    // Setting a known token again replaces its owner. A session without a cuid stores undefined,
    // so that device gets only messages meant for all.
    c.var.world.pushTokens.set(deviceMessagingToken, c.var.signIn.account?.cuid);
    return c.body(null, 204);
  })
  .post(`${tokens}/delete`, async (c) => {
    const { deviceMessagingToken } = await readBody(c, { deviceMessagingToken: text, encoded: flag });
    c.var.world.pushTokens.delete(deviceMessagingToken);
    return c.body(null, 204);
  })
  .delete(`${tokens}/:token`, (c) => {
    c.var.world.pushTokens.delete(c.req.param('token'));
    return c.body(null, 204);
  })
  .post('/common/notifications/test/notify', async (c) => {
    const { title, body } = c.req.query();
    const data = await c.req.json<Record<string, string>>();
    // Without a title and a body the notification is left out altogether, which makes the message
    // a silent one.
    const notification = title || body ? { notification: { title, body } } : {};
    // If the caller has no cuid, sendMessage gets undefined and addresses every registered token.
    sendMessage(c.var.world, { ...notification, data }, c.var.signIn.account?.cuid);
    return c.body(null, 204);
  })
  .post('/common/notifications/track/push-notification-status', async (c) => {
    // The report is checked for its shape and then dropped.
    await readBody(c, { messageId: text, status: oneOf(['delivered', 'read', 'error']) });
    return c.body(null, 204);
  });
