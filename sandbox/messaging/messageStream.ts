import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { SandboxEnv } from '../SandboxEnv.ts';
import type { World } from '../World.ts';

interface Message {
  readonly title?: string;
  readonly body?: string;
  readonly data: Readonly<Record<string, string>>;
}

/** Sends it to the customer's devices, or to all devices. Gives the tokens of those that it is for. */
export function sendMessage(
  { listeners, pushTokens }: World,
  message: Message,
  cuid?: string,
): readonly string[] {
  const tokens = [...pushTokens]
    .filter(([, owner]) => cuid === undefined || owner === cuid)
    .map(([it]) => it);
  for (const token of tokens) listeners.get(token)?.({ id: randomUUID(), ...message });
  return tokens;
}

/** A browser's tab hears here what is sent to its token. */
export const messageStream = new Hono<SandboxEnv>().get('/messages', (c) =>
  streamSSE(c, async (stream) => {
    const { listeners } = c.var.world;
    const send = (message: object) => void stream.writeSSE({ data: JSON.stringify(message) });
    const token = c.req.query('token') ?? '';
    listeners.set(token, send);
    await new Promise<void>((gone) => stream.onAbort(gone));
    listeners.delete(token);
  }),
);
