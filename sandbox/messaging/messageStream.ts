import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { stream } from 'hono/streaming';
import { readBody } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { text } from '../shapes.ts';
import { now, type World } from '../World.ts';

interface Message {
  /** None for a silent one. */
  readonly notification?: { readonly title?: string | undefined; readonly body?: string | undefined };
  readonly data: Readonly<Record<string, string>>;
}

/**
 * Sends it to the customer's devices, or to all devices. Gives the tokens of those that it is for.
 * The letter that it announces is in the customer's inbox then.
 */
export function sendMessage(world: World, message: Message, cuid?: string): readonly string[] {
  const { listeners, pushTokens, selfcare } = world;
  const { notification: { title = '', body = '' } = {}, data } = message;
  const { inboxItemId: id } = data;
  if (id && cuid) selfcare.announced.unshift({ cuid, id, title, text: body, sentAt: now(world) });
  const tokens = [...pushTokens]
    .filter(([, owner]) => cuid === undefined || owner === cuid)
    .map(([it]) => it);
  const line = `${JSON.stringify({ id: randomUUID(), ...message })}\n`;
  for (const { token, hear } of listeners) if (tokens.includes(token)) hear(line);
  return tokens;
}

/** A browser hears here what is sent to its token, a message a line. */
export const messageStream = new Hono<SandboxEnv>().post('/messages', async (c) => {
  const { deviceMessagingToken: token } = await readBody(c, { deviceMessagingToken: text });
  const { listeners } = c.var.world;
  return stream(c, async (lines) => {
    const listener = { token, hear: (line: string) => void lines.write(line) };
    listeners.add(listener);
    await new Promise<void>((gone) => lines.onAbort(gone));
    listeners.delete(listener);
  });
});
