import { Hono } from 'hono';
import { readBody } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { flag, oneOf, text } from '../shapes.ts';

const tokens = '/common/notifications/messaging-token';

/** Registered push tokens by device. Only browsers get messages from here, by `messageStream`. */
export const pushService = new Hono<SandboxEnv>()
  .post(tokens, async (c) => {
    const body = { deviceMessagingToken: text, encoded: flag, deviceId: text };
    const { deviceId, deviceMessagingToken } = await readBody(c, body);
    c.var.world.pushTokens.set(deviceMessagingToken, deviceId);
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
  .post('/common/notifications/test/notify', (c) => c.body(null, 204))
  .post('/common/notifications/track/push-notification-status', async (c) => {
    await readBody(c, { messageId: text, status: oneOf(['delivered', 'read', 'error']) });
    return c.body(null, 204);
  });
