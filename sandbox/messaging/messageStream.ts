import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { SandboxEnv } from '../SandboxEnv.ts';
import type { World } from '../World.ts';

/** Tells all browsers: each app asks the back-end for what concerns its customer. */
export function sendMessage({ listeners }: World, data: { readonly notificationType: string }): void {
  for (const send of listeners) send({ id: randomUUID(), isDataMessage: true, data });
}

export const messageStream = new Hono<SandboxEnv>().get('/messages', (c) =>
  streamSSE(c, async (stream) => {
    const { listeners } = c.var.world;
    const send = (message: object) => void stream.writeSSE({ data: JSON.stringify(message) });
    listeners.add(send);
    await new Promise<void>((gone) => stream.onAbort(gone));
    listeners.delete(send);
  }),
);
