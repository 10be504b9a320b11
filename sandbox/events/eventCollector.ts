/*
 * Accepts analytics events in bulk, checks their shape and number, and stores none of them.
 */
import { Hono } from 'hono';
import { malformed } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { anything, listOf, objectOf, orNull, text } from '../shapes.ts';

const eventsPerCall = 99;

const isEventList = listOf(
  objectOf({
    device: objectOf({
      deviceId: text,
      pushToken: orNull(text),
      googleId: orNull(text),
      appVersion: orNull(text),
    }),
    data: objectOf({
      eventName: text,
      category: orNull(text),
      label: orNull(text),
      properties: anything,
      userProperties: anything,
    }),
    timestamp: text,
  }),
);

/** Takes analytics events and forgets them; tests read them in the request log. */
export const eventCollector = new Hono<SandboxEnv>().post('/event/bulk', async (c) => {
  // A body that is no JSON becomes undefined, so it fails the shape check below and gets the same
  // refusal as a wrong list.
  const events: unknown = await c.req.json().catch(() => undefined);
  if (!isEventList(events)) throw malformed('a list of events is expected');
  // Ninety-nine events pass and a hundred are refused as a whole.
  if (events.length > eventsPerCall) throw malformed('too many events in one call');
  return c.body(null, 204);
});
