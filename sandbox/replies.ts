import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode, StatusCode } from 'hono/utils/http-status';
import { complaint, type Shape, type Shaped } from './shapes.ts';

/** Marks the answer to a call that no correct client makes; the request log shows it. */
export const malformedHeader = 'X-Malformed';

/** To be thrown: ends the call with this reply. */
export const refusal = (status: StatusCode, body?: object, headers?: HeadersInit) =>
  new HTTPException(status as ContentfulStatusCode, {
    res: body ? Response.json(body, { status, headers }) : new Response(null, { status, headers }),
  });

export const malformed = (message: string, body: object = { message }, status: StatusCode = 400) =>
  refusal(status, body, { [malformedHeader]: message });

/** The JSON body, which must have exactly these fields. */
export async function readBody<S extends Shape>(c: Context, shape: S): Promise<Shaped<S>> {
  const body: unknown = await c.req.json().catch(() => undefined);
  const wrong = complaint(body, shape);
  if (wrong) throw malformed(wrong);
  return body as Shaped<S>;
}
