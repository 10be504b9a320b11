/*
 * Takes legal log events and answers with an empty text, without storing them itself.
 */
import { Hono } from 'hono';
import { readBody } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { listOf, number, objectOf, orNull, text } from '../shapes.ts';

export const legalLog = new Hono<SandboxEnv>().post('/legal-logs/log-event', async (c) => {
  // Read for the check of its shape alone, as the result is not used. `location` is the one field
  // not wrapped in `orNull`.
  await readBody(c, {
    eventType: orNull(text),
    category: orNull(text),
    eventDateTime: orNull(text),
    eventAtributes: orNull(listOf(objectOf({ attributeType: orNull(text), value: orNull(text) }))),
    location: objectOf({ latitude: number, longitude: number }),
    deviceId: orNull(text),
    imeiCode: orNull(text),
    ipAddress: orNull(text),
  });
  return c.text('');
});
